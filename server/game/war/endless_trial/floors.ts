import { ACTIVITY, BUTTON } from '../../../../content/names';
import { roadAt } from '../../../../content/rules/road';
import { firstDayOf, rulesOf, seasonOf } from '../../../world/calendar';
import { DAY, SECOND } from '../../../world/clock';
import type { MadeUp } from '../../../world/people/made_up';
import { seen } from '../../../world/people/seen';
import { dice } from '../../../world/random';
import { part } from '../../../world/roles';
import { deed, doneBy } from '../../deeds';
import { claims } from '../../offers/claims';
import { goals } from '../../offers/goals';
import type { Owner } from '../../offers/late';
import { rankSeason } from '../../offers/season_ranking';
import { opensAt } from '../../openings';
import type { Player } from '../../player';
import { BOX, GOAL, SWEPT, TOP_FLOOR } from './rules';

declare module '../../../world/people/person' {
  interface Person {
    /** How many floors of the trial it has passed since a day began, that day included. */
    floorsSince(day: number): number;
  }
}

const { endlessDay, endlessTrial } = ACTIVITY;

const highest = part('endlessFloor', () => ({ season: '', floor: 0 }));

/** The highest floor of the season. */
function highestOf({ role, realm }: Owner): number {
  const { season, floor } = highest(role);
  return season === seasonOf(realm, endlessTrial) ? floor : 0;
}

/** All floors of the season. */
export function floorsOf({ role, realm }: Owner): number {
  const season = seasonOf(realm, endlessTrial);
  return season ? doneBy(role, 'floor', firstDayOf(season)) : 0;
}

/** The player has come so many floors higher, up to this one. */
export function passed(player: Player, floor: number, floors: number): void {
  const season = seasonOf(player.realm, endlessTrial);
  Object.assign(highest(player.role), { season, floor: Math.max(highestOf(player), floor) });
  deed(player, 'floor', floors);
}

// ---- the world's people

const [FIRST, GROWTH] = [12, 1.025];

/** How strong the guards of a floor are, in measures. */
export const strengthOf = (floor: number): number => FIRST * GROWTH ** floor;

/** Guards as strong as the heroes cost them so much of all their hit points; half as strong ones a quarter of that. */
const TOLL = 0.7;
/** Whoever comes so far has been fit for a sweep. */
const FIGHTS_A_SWEEP = 21;

/** Floors that such a player fights for on a day before the last hero falls. */
function fightsOf(day: number): number {
  const { measures, stage } = roadAt(day);
  if (stage < opensAt(BUTTON.endlessTrial)) return 0;
  const growth = GROWTH ** 2;
  return Math.log(1 + ((growth - 1) / TOLL) * (measures / FIRST) ** 2) / Math.log(growth);
}
/** By whole days of a life. */
const fights: number[] = [];

/** They come once a day, between eight and eleven in the evening. */
const HOURS = { first: 8 / 24, length: 15 / 24 };
/** A bad day brings so much of what a good one does. */
const BAD_DAY = 0.75;
/** Keeps days apart. */
const TURN = 7919;

function climbed({ roleId, life, second, world: { clock } }: MadeUp, day: number): number {
  const die = dice(roleId + TURN * day);
  const visit = clock.midnight(day) + DAY * (HOURS.first + HOURS.length * die());
  const ago = second * SECOND - visit - life.gone * DAY;
  const age = Math.floor(life.day - (life.pace * ago) / DAY);
  if (ago < 0 || age < 1) return 0;
  fights[age] ??= fightsOf(age);
  const won = Math.floor(fights[age] * (BAD_DAY + (1 - BAD_DAY) * die()));
  return Math.min(TOP_FLOOR, won + SWEPT * Math.floor(won / FIGHTS_A_SWEEP));
}

seen(
  'floorsSince',
  role => day => doneBy(role, 'floor', day),
  person => since => {
    const today = person.world.clock.day(person.second * SECOND);
    let floors = 0;
    for (let day = since; day <= today; day++) floors += climbed(person, day);
    return floors;
  },
);

// ---- what floors bring

rankSeason({
  ...{ actId: endlessDay, type: 112, name: '无尽试炼每日榜' },
  value: (person, day) => person.floorsSince(day),
});
rankSeason({
  ...{ actId: endlessTrial, type: 113, name: '无尽试炼总榜' },
  value: (person, firstDay) => person.floorsSince(firstDay),
});

goals({ actId: endlessTrial, kind: GOAL, value: (_person, owner) => highestOf(owner), letter: '无尽试炼' });

const boxes = claims({
  actId: endlessTrial,
  kind: BOX,
  isEarned: (player, { cond }) => cond[0] === BOX && floorsOf(player) >= Number(cond[1]),
  letter: '无尽试炼宝箱',
});

/** Boxes go by the numbers of their rules. */
export const claimBox = boxes.claim;

export function boxStates(player: Player) {
  const states = boxes.states(player);
  return rulesOf(seasonOf(player.realm, endlessTrial) || endlessTrial).flatMap(({ cond: [kind, floors] }, place) =>
    kind === BOX ? [{ key: place + 1, cond: Number(floors), status: states[place] }] : [],
  );
}
