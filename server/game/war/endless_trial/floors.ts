import { ACTIVITY } from '../../../../content/names';
import { endlessTrial as rules } from '../../../../content/rules/activities/endless_trial';
import { firstDayOf, rulesOf, seasonOf } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { deed, doneBy } from '../../deeds';
import { claims } from '../../offers/claims';
import { goals } from '../../offers/goals';
import type { Owner } from '../../offers/late';
import { rankSeason } from '../../offers/season_ranking';
import type { Player } from '../../player';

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

rankSeason({
  actId: endlessDay,
  type: 112,
  name: '无尽试炼每日榜',
  value: (person, ...days) => person.done('floor', ...days),
});
rankSeason({
  actId: endlessTrial,
  type: 113,
  name: '无尽试炼总榜',
  value: (person, ...days) => person.done('floor', ...days),
});

goals({ actId: endlessTrial, rule: rules.goal, value: (_person, owner) => highestOf(owner), letter: '无尽试炼' });

const boxes = claims({
  actId: endlessTrial,
  kind: '4',
  rule: rules.box,
  isEarned: (player, { floors }) => floorsOf(player) >= floors,
  letter: '无尽试炼宝箱',
});

/** Boxes go by the numbers of their rules. */
export const claimBox = boxes.claim;

export function boxStates(player: Player) {
  const states = boxes.states(player);
  const season = seasonOf(player.realm, endlessTrial) || endlessTrial;
  return rulesOf(season, rules.box).map(({ key, floors }) => ({ key, cond: floors, status: states[key - 1] }));
}
