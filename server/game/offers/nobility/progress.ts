import { ACTIVITY, BUTTON, SETTING } from '../../../../content/names';
import { mondayOf } from '../../../../content/rules/days';
import { TASKS, type Term } from '../../../../content/rules/nobility';
import { activity, firstDayOf } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { numbersIn, table } from '../../../world/tables';
import { doneBy } from '../../deeds';
import { gives } from '../../goods/ways';
import { isFunctionOpen } from '../../openings';
import type { Player } from '../../player';
import { ErrorId, Refusal } from '../../refusal';
import { type Owner, roundOf } from '../late';
import { EXPERIENCE, MOST, PACK_LIMIT, PACKS, STEP, UNLOCK } from './rules';

gives(BUTTON.nobility, TASKS);

export const TERMS = ['day', 'week', 'month'] as const;

const { nobility: actId } = ACTIVITY;
const LEVELS_IN_PACKS = numbersIn(SETTING.nobilityPacks);

const fresh = () => ({ exp: 0, isUnlocked: false, bought: PACKS.map(() => 0) });

/** How far a player has come this month, as `progressOf` left it. */
export const progress = part('nobility', () => ({
  season: '',
  ...fresh(),
  /** Tasks that were finished, by their rows, in the term that runs. */
  day: { round: '', finished: [] as number[] },
  week: { round: '', finished: [] as number[] },
  month: { round: '', finished: [] as number[] },
}));

const nameOf = (owner: Owner, term: Term) => roundOf(owner, actId, term === 'month' ? undefined : term);

/** The same, begun anew where a day, a week or the month is over. */
export function progressOf(owner: Owner) {
  const own = progress(owner.role);
  const season = nameOf(owner, 'month');
  if (season && own.season !== season) Object.assign(own, { season, ...fresh() });
  for (const term of TERMS) {
    const round = nameOf(owner, term);
    if (season && own[term].round !== round) own[term] = { round, finished: [] };
  }
  return own;
}

/** Tasks of functions that the player does not have yet, or that never run, wait for them. */
function isOffered(player: Player, button?: number): boolean {
  if (!button) return true;
  const { activityId = [] } = table('buttonsort')[button];
  const runs = !activityId.length || activityId.some(id => activity(player.realm, id, player.role));
  return runs && isFunctionOpen(player, button);
}

/** The tasks that are there for a player, by their rows, each with what is done of it. */
export function tasksOf(player: Player) {
  const { role, realm } = player;
  const own = progressOf(player);
  const today = realm.clock.day();
  const first = firstDayOf(own.season);
  const since = { day: today, week: Math.max(first, mondayOf(today)), month: first };
  return TASKS.flatMap(({ term, deed, button, goal }, place) => {
    if (!isOffered(player, button)) return [];
    const row = place + 1;
    const { finished } = own[term];
    const done = deed ? doneBy(role, deed, since[term]) : finished.filter(other => other !== row).length;
    return [{ row, term, deed, goal, done: Math.min(done, goal), isFinished: finished.includes(row) }];
  });
}

/** Tasks that are done bring their experience at once. Tells whether there were any. */
export function finishTasks(player: Player): boolean {
  const own = progressOf(player);
  if (!own.season || !isFunctionOpen(player, BUTTON.nobility)) return false;
  const done = tasksOf(player).filter(({ done, goal, isFinished }) => done >= goal && !isFinished);
  for (const { row, term } of done) {
    own[term].finished.push(row);
    gain(player, EXPERIENCE[term]);
  }
  // one of them may have been the last that another one waits for
  if (done.length) finishTasks(player);
  return !!done.length;
}

function gain(player: Player, experience: number): void {
  const own = progressOf(player);
  own.exp = Math.min(MOST, own.exp + experience);
}

/** Whether a purchase was for the order: the second rewards, or a pack of levels. */
export function buy(player: Player, recharge: number): boolean {
  const pack = PACKS.indexOf(recharge);
  if (recharge !== UNLOCK && pack < 0) return false;
  const own = progressOf(player);
  if (!nameOf(player, 'month')) throw new Refusal(ErrorId.Over);
  if (!isFunctionOpen(player, BUTTON.nobility)) throw new Refusal(ErrorId.Closed);
  if (pack < 0) {
    if (own.isUnlocked) throw new Refusal(ErrorId.Owned);
    own.isUnlocked = true;
    return true;
  }
  if (own.bought[pack] >= PACK_LIMIT) throw new Refusal(ErrorId.SoldOut);
  if (own.exp >= MOST) throw new Refusal(ErrorId.AtMost);
  own.bought[pack]++;
  gain(player, STEP * LEVELS_IN_PACKS[pack]);
  return true;
}
