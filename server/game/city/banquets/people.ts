import { HOUR } from '../../../../content/rules/time';
import type { Person } from '../../../world/people/person';
import { endOfWork } from '../../../world/people/presence';
import { seen } from '../../../world/people/seen';
import { dice, oneOf } from '../../../world/random';
import { table } from '../../../world/tables';
import type { Where } from '../../diary';
import { purse } from '../../goods/purse';
import { type Banquet, endOf, guestWith, rowOf, type Visit } from './banquet';

declare module '../../../world/people/person' {
  interface Person {
    readonly prestige: number;
  }
}

/** What one of the world's people earns in a day, and spends as soon as the best adviser can be had for it. */
const [EARNED, SPENT] = [150, 1710];
const TURN = 977;
seen(
  'prestige',
  role => purse(role).prestige,
  ({ life, roleId }) => Math.floor(EARNED * life.day + TURN * roleId) % SPENT,
);

/** Those who have come farthest go to banquets. */
const COMPANY = 64;
/** At each place one banquet follows the other; at the later places there is none as often as not. */
const [PLACES, ALWAYS] = [8, 4];
const KINDS = 2;

export const company = ({ realm, serverId }: Where): Person[] => realm.people.ofWorld(serverId).slice(0, COMPANY);

/** What the world's people hold now: four to eight banquets. */
export function heldBy(people: readonly Person[], { realm }: Where): Banquet[] {
  return Array.from({ length: PLACES }, (_, place) => place).flatMap(place => {
    const type = 1 + (place % KINDS);
    const { time = 0 } = rowOf({ type });
    const end = endOfWork(place, time, realm.clock);
    const key = PLACES * end + place;
    const die = dice(key);
    if (place >= ALWAYS && die() < 0.5) return [];
    // nobody is host at two places
    const hosts = people.filter((_person, number) => number % PLACES === place);
    const { roleId: host } = oneOf(hosts, die);
    return { key, type, host, begun: end - time, visits: [] };
  });
}

/** So often one of them comes to a banquet, from the morning until late. */
const PAUSE = 480;
const [MORNING, NIGHT] = [8 * HOUR, 23 * HOUR];

/** Of heroes who are let in. */
const QUALITY = 5;
export const isInvited = (card: number): boolean => table('card')[card].quality === QUALITY;
const heroes = Object.keys(table('card'))
  .map(Number)
  .filter(card => isInvited(card) && !table('card')[card].lead);

/** Who of them has come to a banquet until now. */
export function comersTo(banquet: Banquet, people: readonly Person[], { realm: { clock } }: Where): Visit[] {
  const die = dice(banquet.key);
  const others = people.filter(({ roleId }) => roleId !== banquet.host);
  const visits: Visit[] = [];
  const until = Math.min(clock.seconds(), endOf(banquet) - 1);
  for (let since = banquet.begun + PAUSE; since <= until; since += PAUSE) {
    const second = clock.secondOfDay(since);
    if (second < MORNING || second >= NIGHT) continue;
    const [person] = others.splice(Math.floor(die() * others.length), 1);
    const id = oneOf(heroes, die);
    visits.push({ since, guest: guestWith(person, { uid: 0, id, lv: person.lv }) });
  }
  return visits;
}
