import { BUTTON, COUNTER, HOURS } from '../../../../content/names';
import { mondayOf } from '../../../../content/rules/days';
import { DEFEAT, VICTORY } from '../../../../content/rules/hegemony';
import { SECOND } from '../../../../content/rules/time';
import type { MadeUp } from '../../../world/people/made_up';
import type { Person } from '../../../world/people/person';
import { places } from '../../../world/people/ranking';
import { seen } from '../../../world/people/seen';
import { dice } from '../../../world/random';
import { part, type Role, removePart } from '../../../world/roles';
import { table } from '../../../world/tables';
import type { Where } from '../../diary';
import { inherit } from '../../legacies';
import { opensAt } from '../../openings';

declare module '../../../world/people/person' {
  interface Person {
    /** How its last week in the hegemony went. */
    readonly hegemony: Standing;
  }
}

export interface Standing {
  /** The day on which that week began. */
  monday: number;
  points: number;
  wins: number;
  /** Victories one after the other: now, and the most of the week. */
  row: number;
  streak: number;
  /** How many people were beaten in friendly fights. */
  friendly: number;
}

const begun = (monday: number): Standing => ({ monday, points: 0, wins: 0, row: 0, streak: 0, friendly: 0 });

const hegemony = part('hegemonyWeek', () => ({ ...begun(0), beaten: [] as number[] }));

/** A victory was worth 20 points and a defeat 5. */
inherit((_server, roles) => {
  for (const role of roles) {
    const former = removePart<ReturnType<typeof hegemony>>(role, 'hegemony');
    if (former) Object.assign(hegemony(role), former, { points: 4 * former.points - 40 * former.wins });
  }
});

/** It begins anew each Monday. */
export function standingOf(role: Role, day: number) {
  const own = hegemony(role);
  const monday = mondayOf(day);
  if (own.monday !== monday) Object.assign(own, begun(monday), { beaten: [] });
  return own;
}

export function count(standing: Standing, isWon: boolean): void {
  standing.points += (isWon ? VICTORY : DEFEAT).count;
  standing.wins += Number(isWon);
  standing.row = isWon ? standing.row + 1 : 0;
  standing.streak = Math.max(standing.streak, standing.row);
}

// ---- the people of the world

/** They come to so many of their matches, and make a friend on so many days. */
const [DILIGENCE, SOCIABILITY] = [0.95, 0.6];
/** Who is a little stronger than others who have come as far wins so much more often. */
const ADVANTAGE = 7;
/** Keeps the days of somebody apart. */
const TURN = 7919;

seen('hegemony', role => ({ ...hegemony(role) }), weekOf);

function weekOf({ roleId, luck, life, passLv, second, world: { clock } }: MadeUp): Standing {
  const today = clock.day(second * SECOND);
  const standing = begun(mondayOf(today));
  if (passLv < opensAt(BUTTON.hegemony)) return standing;
  const [{ start, endl }] = table('limitedtimeactive')[HOURS.matches].startTime!;
  const { count: tries = 0 } = table('globalcount')[COUNTER.hegemony];
  // who lives faster than a free player buys more matches
  const matches = Math.round(tries * Math.min(2, Math.max(0.5, life.pace)));
  for (let day = standing.monday; day <= today; day++) {
    const die = dice(roleId + TURN * day);
    const now = second - clock.startOf(day);
    if (die() < SOCIABILITY && now >= endl) standing.friendly++;
    for (let match = 0; match < matches; match++) {
      const begins = start + ((match + die()) / matches) * (endl - start);
      const [comes, isWon] = [die() < DILIGENCE, die() < 0.5 + ADVANTAGE * (luck - 1)];
      if (comes && begins <= now) count(standing, isWon);
    }
  }
  return standing;
}

// ---- who stands where

/** What each list of the client ranks: the first is that of the contest itself. */
const lists: ((standing: Standing, person: Person) => number)[] = [
  ({ points }) => points,
  ({ points }) => points,
  ({ wins }) => wins,
  ({ streak }) => streak,
  ({ friendly }) => friendly,
  (_, { power }) => power,
];

/** Everybody who has fought this week, the best first. */
export function placesIn({ realm, serverId }: Where, list = 0) {
  const monday = mondayOf(realm.clock.day());
  const value = lists[list] ?? (() => 0);
  return places(realm.people.on(serverId), person => {
    const standing = person.hegemony;
    return standing.monday === monday && (standing.points || standing.friendly) ? value(standing, person) : 0;
  });
}
