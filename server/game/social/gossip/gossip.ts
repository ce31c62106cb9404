import { HOUR } from '../../../../content/rules/time';
import type { Person } from '../../../world/people/person';
import { dice, shuffled } from '../../../world/random';
import { happens, minutes, type Server } from '../../diary';
import { proto } from '../../protocol';
import { quote, WORLD } from '../chat';
import { TOPICS, type Topic } from './topics';

/** Stages after which somebody may write to everybody. */
const FIRST_STAGE = 50;

/** When somebody last spoke of each topic, and how often that has been. */
const talks = ({ realm, serverId }: Server) =>
  realm.disk.open<Record<string, { time: number; count: number }>>(`gossip/${serverId}`, () => ({}));

/** The world's people say something when there is something to say, and a player to hear it. */
happens({
  at: minutes(8 * HOUR, 23 * HOUR),
  act(server) {
    const { game, realm, serverId } = server;
    if (!game.playersOn(serverId).length) return;
    const now = realm.clock.seconds();
    const lines = realm.chat.on(serverId).filter(({ channel, msg }) => channel === WORLD && !msg.txtId);
    const silence = now - (lines.at(-1)?.msg.time ?? 0);
    // dice of its own: what is said changes nobody's luck
    const people = shuffled(realm.people.ofWorld(serverId), dice(now));
    const there = people.filter(({ lastlogout, passLv }) => !lastlogout && passLv >= FIRST_STAGE);
    for (const [name, topic] of Object.entries(TOPICS)) {
      if (silence >= topic.lull && speakOf(server, name, topic, there)) return;
    }
  },
});

/** False when there is nothing new, or nobody to tell it. */
function speakOf(server: Server, topic: string, { fresh, lines, about }: Topic, there: readonly Person[]): boolean {
  const now = server.realm.clock.seconds();
  const { time, count } = talks(server)[topic] ?? { time: 0, count: Math.floor(lines.length * dice(now)()) };
  const {
    name,
    aid = 0,
    speaker = there.find(person => person.name !== name),
  } = about(server, Math.max(time, now - fresh), there);
  if (!name || !speaker) return false;
  talks(server)[topic] = { time: now, count: count + 1 };
  const { roleId, name: speakerName, lv, serverId: servId } = speaker;
  const words = { str: [lines[count % lines.length].replace('#', () => name)], aid };
  quote(server, WORLD, { roleId, name: speakerName, lv, servId }, words, proto.Chat.MsgLoginWorldChat);
  return true;
}
