import { BUTTON } from '../../../../content/names';
import { table } from '../../../world/tables';
import { isFunctionOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { circle, speakIn } from '../../social/chat';
import { nameOf, type Team, type Turn, zoneOf } from './war';

const CHANNEL = 7;
/** Not everything that happens is worth a word. */
const CHANCE = 0.2;

/** Whoever makes war together also speaks with each other. */
circle(CHANNEL, {
  room(player) {
    if (!isFunctionOpen(player, BUTTON.countryWar)) throw new Refusal(ErrorId.Closed);
    return -zoneOf(player.serverId);
  },
  hearers: (game, room) => game.playingAll().filter(({ serverId }) => zoneOf(serverId) === -room),
});

/** One of the world's people may call something out, to the own country, about a city. */
export function callOut(
  { server, zone }: Turn,
  { roleId, isPlayed, country }: Team,
  city: number,
  words: (country: string, city: string) => string,
): void {
  const person = isPlayed || server.realm.random() > CHANCE ? undefined : server.realm.people.byId(roleId);
  if (!person) return;
  const { name, lv, serverId: servId } = person;
  speakIn(
    server,
    -zone,
    CHANNEL,
    { roleId, name, lv, servId },
    words(nameOf(country), table('countrycity')[city].name ?? ''),
    city,
  );
}

/** Whoever comes hears what was said before. */
export function tellTalk(player: Player): void {
  const msgList = player.realm.chat.on(-zoneOf(player.serverId));
  player.send(proto.Chat.MsgLoginWorldChat, { msgList });
}
