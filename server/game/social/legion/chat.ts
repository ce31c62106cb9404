import type { Chat } from '../../../../content/made/messages';
import { answer } from '../../answers';
import { greet } from '../../arrival';
import { ownHero } from '../../heroes/team';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { keepPace, speech } from '../chat';
import { ownLegion } from './legions';
import { membership } from './membership';
import { partOfLegion } from './posts';

/** As many as a client keeps. */
const KEPT = 80;

/** What was last said. An older version had a file for each legion. */
const linesOf = partOfLegion(
  'legionchat',
  ({ realm, serverId }, id) => realm.disk.read<Chat.LegionLine[]>(`legionchat/${serverId}-${id}`) ?? [],
);

answer(proto.Chat.MsgSendAMReq, (player, { msg }) => {
  const { role, realm, game, serverId } = player;
  const { id } = ownLegion(player);
  const { roleId, name } = role;
  const text = speech(msg);
  keepPace(player);
  const line = { roleId, name, lv: ownHero(role).lv, msg: text, txtId: 0, time: realm.clock.seconds(), expired: 0 };
  const lines = linesOf(player, id);
  lines.push(line);
  if (lines.length > KEPT) lines.shift();
  const hearers = game.playersOn(serverId).filter(hearer => membership(hearer.role).aid === id);
  for (const hearer of hearers) hearer.send(proto.Chat.MsgAMUpdate, { list: [line] });
});

/** What was said before the player came, or joined: nothing for who belongs to no legion any more. */
export function tellLines(player: Player): void {
  const { aid } = membership(player.role);
  player.send(proto.Chat.MsgAMLogin, { list: aid ? linesOf(player, aid) : [] });
}
greet(tellLines);
