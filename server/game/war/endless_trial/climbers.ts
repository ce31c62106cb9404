import { BUTTON } from '../../../../content/names';
import { roadAt } from '../../../../content/rules/road';
import { DAY, SECOND } from '../../../../content/rules/time';
import { floorWall } from '../../../../content/rules/walls';
import type { MadeUp } from '../../../world/people/made_up';
import { dice } from '../../../world/random';
import { livesBy } from '../../deeds';
import { opensAt } from '../../openings';
import { SWEPT, TOP_FLOOR } from './rules';

/** Guards as strong as the heroes cost them so much of all their hit points; half as strong ones a quarter of that. */
const TOLL = 0.7;
/** Whoever comes so far has been fit for a sweep. */
const FIGHTS_A_SWEEP = 12;

/** Floors that such a player fights for on a day before the last hero falls. */
function fightsOf(day: number): number {
  const { measures, stage } = roadAt(day);
  if (stage < opensAt(BUTTON.endlessTrial)) return 0;
  const [first, second] = [0, 1].map(floor => floorWall(floor) ** 2);
  const growth = second / first;
  return Math.log(1 + ((growth - 1) / TOLL) * (measures ** 2 / first)) / Math.log(growth);
}
/** By whole days of a life. */
const fights: number[] = [];

/** They come once a day, from eight in the morning to eleven at night. */
const HOURS = { first: 8 / 24, length: 15 / 24 };
/** A bad day brings so much of what a good one does. */
const BAD_DAY = 0.75;
/** Keeps days apart. */
const TURN = 7919;

function climbed({ roleId, life, second, world: { clock } }: MadeUp, day: number): number {
  const die = dice(roleId + TURN * day);
  const visit = clock.midnight(day) + DAY * SECOND * (HOURS.first + HOURS.length * die());
  const ago = second * SECOND - visit - life.gone * DAY * SECOND;
  const age = Math.floor(life.day - (life.pace * ago) / (DAY * SECOND));
  if (ago < 0 || age < 1) return 0;
  fights[age] ??= fightsOf(age);
  const won = Math.floor(fights[age] * (BAD_DAY + (1 - BAD_DAY) * die()));
  return Math.min(TOP_FLOOR, won + SWEPT * Math.floor(won / FIGHTS_A_SWEEP));
}

livesBy('floor', (person, since) => {
  const { life, second, world } = person;
  const today = world.clock.day(second * SECOND);
  const born = today - Math.ceil(life.gone + life.day / life.pace);
  let floors = 0;
  for (let day = Math.max(since, born); day <= today; day++) floors += climbed(person, day);
  return floors;
});
