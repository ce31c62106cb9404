import { DAY, HOUR, MINUTE } from '../../../../content/rules/time';
import type { Person } from '../../../world/people/person';
import { shuffled } from '../../../world/random';
import { happens, minutes, type Server } from '../../diary';
import { cityIds, specialCities } from './cities';
import { enter, garrison, goHome, oreWar, roomIn } from './garrisons';
import { strike } from './strikes';

/** By day the world's people fight, and others come for those who have been driven out. */
const DAYTIME = minutes(8 * HOUR, DAY - 1).filter(second => second % (10 * MINUTE) === 0);
/** Of each legion the best come. */
const SENT = 8;
/** So many set out each time. */
const COMERS = 3;
/** Places in each city that they leave to players. */
const LEFT = 3;
/** How often somebody in a city attacks. */
const ZEAL = 0.25;
const ALL_TROOPS = 100;
/** Who has fewer only defends itself. */
const ENOUGH = 50;

happens({
  at: [0],
  act(server) {
    goHome(server);
    gather(server, Number.POSITIVE_INFINITY);
  },
});

happens({
  at: DAYTIME,
  latest: 24,
  act(server) {
    gather(server, COMERS);
    for (const city of cityIds) if (server.realm.random() < ZEAL) attackIn(server, city);
  },
});

/** Whoever looks first finds the cities as if somebody had always looked. */
export function beginDay(server: Server): void {
  const { clock } = server.realm;
  if (oreWar(server).stays.length) return;
  clock.holdAt(clock.startOf(), () => gather(server, Number.POSITIVE_INFINITY));
}

/** Some of the world's people come. */
function gather(server: Server, most: number): void {
  for (const person of shuffled(warriors(server), server.realm.random).slice(0, most)) send(server, person);
}

/** Who of them could come. */
function warriors(server: Server): Person[] {
  const busy = new Set(oreWar(server).stays.flatMap(({ roleId, city }) => (city ? [roleId] : [])));
  const others = server.realm.people.ofWorld(server.serverId).filter(({ aid }) => aid);
  others.sort((one, other) => other.passLv - one.passLv);
  const legions = new Set(others.map(({ aid }) => aid));
  const best = [...legions].flatMap(id => others.filter(({ aid }) => aid === id).slice(0, SENT));
  return best.filter(({ roleId }) => !busy.has(roleId));
}

/** Each legion has a city in mind, another one every day; any other will do when there is no room. */
function send(server: Server, { aid, roleId }: Person): void {
  const first = (aid + server.realm.clock.day()) % cityIds.length;
  const wanted = [...cityIds.slice(first), ...cityIds.slice(0, first)];
  const city = wanted.find(id => roomIn(id, garrison(server, id)) > LEFT);
  if (city) enter(server, roleId, city, ALL_TROOPS);
}

function attackIn(server: Server, city: number): void {
  if (city === specialCities(server).truce) return;
  const members = shuffled(garrison(server, city), server.realm.random);
  const attacker = members.find(({ stay }) => stay.troops >= ENOUGH);
  const target = members.find(({ aid }) => aid !== attacker?.aid);
  if (attacker && target) strike(server, attacker, target);
}
