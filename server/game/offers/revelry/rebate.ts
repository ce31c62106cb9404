/*
 * Gives back materials for gold spent during a monthly season, at six goals from 200 to 10,000.
 * The sum isn't kept here: `spentBy` reads it from the recorded deeds since the season's first
 * day, and both the claims and the client's view rest on it. The view is sent on request, each
 * morning, after a claim and after spending.
 */
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { payments as rules } from '../../../../content/rules/activities/payments';
import { festivalOn } from '../../../../content/rules/days';
import { MATERIALS } from '../../../../content/rules/materials';
import type { Rule } from '../../../../content/rules/rule';
import { worth } from '../../../../content/rules/values';
import { firstDayOf, season, seasonOf } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { doneBy, onDeed } from '../../deeds';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { claims } from '../claims';
import type { Owner } from '../late';

const { Activity } = proto;
const { rebate: actId } = ACTIVITY;

const REWARDS: [spent: number, reward: Rule['reward']][] = [
  [200, worth(30, ...MATERIALS.heroes)],
  [500, worth(45, ...MATERIALS.gear)],
  [1000, worth(75, ...MATERIALS.mounts)],
  [2000, worth(150, ...MATERIALS.souls)],
  [5000, worth(450, ...MATERIALS.troops)],
  [10_000, worth(750, ...MATERIALS.heroes)],
];

season({
  actId,
  every: 'month',
  from: 8,
  to: 12,
  // festivals have a ranking of who spends most
  isDay: day => !festivalOn(day),
  rules: REWARDS.map(([goal, reward]) => rules.spent({ goal }, reward)),
});

function spentBy({ role, realm }: Owner): number {
  // Without a season there is no first day to count from, so the sum is 0 and no goal is reached.
  const season = seasonOf(realm, actId);
  return season ? doneBy(role, 'spent', firstDayOf(season)) : 0;
}

const rewards = claims({
  actId,
  rule: rules.spent,
  // Goals share one sum: 1000 spent reaches 200, 500 and 1000, and a claim takes nothing from it.
  isEarned: (player, { goal }) => spentBy(player) >= goal,
  letter: '消费返利',
});

function tell(player: Player): void {
  const rwdStatus = rewards.states(player).map((status, place) => ({ key: place + 1, status }));
  player.send(Activity.MsgCostRebateRsp, { costgold: spentBy(player), rwdStatus });
}
answer(Activity.MsgCostRebateInfoReq, tell);
eachMorning(tell);
onDeed((player, kind) => {
  // Other deeds don't change the sum, and outside a season there is nothing to show.
  if (kind === 'spent' && seasonOf(player.realm, actId)) tell(player);
});

answer(
  Activity.MsgCostRebateRwdReq,
  whileOpen(BUTTON.rebate, (player, { pos = 0 }) => {
    rewards.claim(player, pos);
    tell(player);
  }),
);
