import type { Chat } from '../../../content/made/messages';
import { playerText } from '../../../content/schema/player_text';
import { SECOND } from '../../world/clock';
import { Limit } from '../../world/limit';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { ownHero } from '../heroes/team';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

const WORLD = 1;
const MAX_LENGTH = 100;
/** What one role can say. */
const pace = new Limit(5, 10 * SECOND);

answer(proto.Chat.MsgSendWorldChatReq, (player, { channel, msg = '' }) => {
  const text = msg.length > MAX_LENGTH ? '' : mask(playerText(msg));
  if (channel !== WORLD || !text.trim()) throw new Refusal(ErrorId.Unavailable);
  say(player, channel, { str: [text] });
});

/** A line of a player, in own words or those of a text, for everybody on the server. */
export function say(player: Player, channel: number, words: Partial<Pick<Chat.ChatMsg, 'str' | 'txtId'>>): void {
  const { role, serverId, realm } = player;
  const { roleId, name } = role;
  if (!pace.allows(roleId)) throw new Refusal(ErrorId.TooFast);
  const time = realm.clock.seconds();
  const line = {
    channel,
    roleId,
    msg: { roleId, name, lv: ownHero(role).lv, servId: serverId, txtId: 0, key: 0, time, expired: 0, ...words },
  };
  realm.chat.add(serverId, line);
  for (const hearer of player.game.playersOn(serverId)) {
    hearer.send(proto.Chat.MsgWorldChatUpdate, { msgList: [line] });
  }
}

function mask(text: string): string {
  const blocked = Object.values(table('stopword'));
  return blocked.reduce((clean, { word }) => clean.replaceAll(word, '*'.repeat(word.length)), text);
}

function tellHistory(player: Player): void {
  player.send(proto.Chat.MsgLoginWorldChat, { msgList: player.realm.chat.on(player.serverId) });
}
greet(tellHistory);
