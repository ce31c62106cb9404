import type { Chat } from '../../../content/made/messages';
import { SECOND } from '../../../content/rules/time';
import { visible } from '../../../content/schema/names';
import { Limit } from '../../world/limit';
import { masked } from '../../world/stopwords';
import { answer } from '../answers';
import { greet } from '../arrival';
import { ownBanquet } from '../city/banquets/banquets';
import type { Server } from '../diary';
import { ownHero } from '../heroes/team';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

export const WORLD = 1;
/** The same lines are told on another channel to those of other servers. */
const [ALL_SERVERS, FROM_OTHERS] = [4, 12];
/** Stages that the writer must have won. */
const ALL_SERVERS_STAGE = 350;
/** Chat lines that show the line-up of whoever sent them. */
const SHARED = { channel: 11, txtId: 1001465 };
const MAX_LENGTH = 100;

type Speaker = Pick<Chat.ChatMsg, 'roleId' | 'name' | 'lv' | 'servId'>;
/** Own words, or those of a text. What has `expired` is no longer told to who comes. */
type Words = Partial<Pick<Chat.ChatMsg, 'str' | 'txtId' | 'key' | 'aid' | 'cityId' | 'expired' | 'player' | 'item'>>;

/** Where only some speak with each other. */
interface Circle {
  /** Below 0: what is said there is remembered under it. Refuses who does not belong there. */
  room(player: Player): number;
  hearers(game: Player['game'], room: number): Player[];
}
const circles = new Map<number, Circle>();

/** Opens a channel for a circle of players. */
export const circle = (channel: number, who: Circle) => void circles.set(channel, who);

/** What one role can say. */
const pace = new Limit(5, 10 * SECOND);

/** What invites to a banquet, by its kind. */
const INVITATIONS = [1002352, 1002353];

answer(proto.Chat.MsgSendWorldChatReq, (player, { channel = 0, msg, key }) => {
  const room = circles.get(channel)?.room(player);
  if (room) {
    keepPace(player);
    speakIn(player, room, channel, speakerOf(player), speech(msg));
    return;
  }
  const maySpeak = channel === ALL_SERVERS && campaign(player.role).passLv >= ALL_SERVERS_STAGE;
  if (channel !== WORLD && !maySpeak) throw new Refusal();
  if (key) say(player, WORLD, { txtId: INVITATIONS[ownBanquet(player, key).type - 1], key });
  else say(player, channel, { str: [speech(msg)] });
});

answer(proto.Card.MsgShareGroupReq, (player, { channel }) => {
  if (channel !== SHARED.channel) throw new Refusal();
  say(player, channel, { txtId: SHARED.txtId });
});

/** What a player writes, as others may see it. Refuses the request at hand when that is nothing, or too much. */
export function speech(text = ''): string {
  const words = text.length > MAX_LENGTH ? '' : visible(text.replace(/\s+/g, ' ')).trim();
  if (!words) throw new Refusal(ErrorId.WrongLength);
  return masked(words);
}

/** Refuses the request at hand when somebody speaks without a pause. */
export function keepPace({ role }: Player): void {
  if (!pace.allows(role.roleId)) throw new Refusal(ErrorId.TooFast);
}

function speakerOf({ role, serverId: servId }: Player): Speaker {
  const { roleId, name } = role;
  return { roleId, name, lv: ownHero(role).lv, servId };
}

function lineOf({ realm }: Pick<Server, 'realm'>, channel: number, speaker: Speaker, words: Words): Chat.ChatLine {
  const msg = { ...speaker, txtId: 0, key: 0, aid: 0, cityId: 0, time: realm.clock.seconds(), expired: 0, ...words };
  return { channel, roleId: speaker.roleId, msg };
}

/** A line of a player, for everybody on the server or on all of them. */
function say(player: Player, channel: number, words: Words): void {
  keepPace(player);
  quote(player, channel, speakerOf(player), words);
}

/** The same of anybody, played or not, without asking. What comes like old lines is no news that lights a badge. */
export function quote(
  server: Server,
  channel: number,
  speaker: Speaker,
  words: Words,
  message: typeof proto.Chat.MsgWorldChatUpdate | typeof proto.Chat.MsgLoginWorldChat = proto.Chat.MsgWorldChatUpdate,
): void {
  const { game, realm, serverId } = server;
  const line = lineOf(server, channel, speaker, words);
  const isForAll = channel === ALL_SERVERS;
  realm.chat.add(isForAll ? 0 : serverId, line);
  for (const hearer of isForAll ? game.playingAll() : game.playersOn(serverId)) {
    hearer.send(message, { msgList: [heardBy(hearer, line)] });
  }
}

/** Somebody, played or not, says something to a circle, about a city if one is given. */
export function speakIn(
  server: Pick<Server, 'game' | 'realm'>,
  room: number,
  channel: number,
  speaker: Speaker,
  text: string,
  cityId = 0,
): void {
  const line = lineOf(server, channel, speaker, { str: [text], cityId });
  server.realm.chat.add(room, line);
  const hearers = circles.get(channel)?.hearers(server.game, room) ?? [];
  for (const hearer of hearers) hearer.send(proto.Chat.MsgWorldChatUpdate, { msgList: [line] });
}

/** Clients sort by `expired` before `time`: such a line would stay below all that is said until then. */
function heardBy({ serverId }: Player, { channel, roleId, msg }: Chat.ChatLine): Chat.ChatLine {
  const isForeign = channel === ALL_SERVERS && msg.servId !== serverId;
  return { channel: isForeign ? FROM_OTHERS : channel, roleId, msg: { ...msg, expired: 0 } };
}

greet(player => {
  const { chat, clock } = player.realm;
  const now = clock.seconds();
  const lines = [...chat.on(player.serverId), ...chat.on(0)].filter(({ msg }) => !msg.expired || msg.expired > now);
  player.send(proto.Chat.MsgLoginWorldChat, { msgList: lines.map(line => heardBy(player, line)) });
});
