/*
 * Gives players gold back for the yuan they pay while a monthly season runs. A purchase adds to
 * the season's total, and a request rolls a random percentage and pays it on the part not rolled
 * yet. Both work on one record per role, tagged with its season. What is left of an earlier season
 * goes out by mail before a new payment replaces the record.
 */
import { ACTIVITY, BUTTON, CURRENCY } from '../../../../content/names';
import { luckyRecharge as rules } from '../../../../content/rules/activities/lucky_recharge';
import { festivalOn } from '../../../../content/rules/days';
import { GOLD_PER_YUAN } from '../../../../content/rules/values';
import { rulesOf, season, seasonOf } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { trade } from '../../goods/trade';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { byMail, type Owner, roundOf } from '../late';
import { onPurchase } from '../purchases';

const { Activity } = proto;
const { luckyRecharge: actId } = ACTIVITY;

season({
  actId,
  every: 'month',
  from: 13,
  to: 14,
  isDay: day => !festivalOn(day),
  rules: [
    [6, 20],
    [30, 30],
    [98, 40],
    [328, 50],
  ].map(([yuan, percent]) => rules.rate({ yuan, percent })),
});

/** Yuan that were paid in a season, and those of which a part has come back. */
const kept = part('luckyRecharge', () => ({ season: '', yuan: 0, rolled: 0 }));

/**
 * A record of another season reads as empty but stays stored, so mailLate can still find what is
 * left in it. Whoever changes the result must write it back together with its season, as roll and
 * onPurchase do.
 */
function stateOf(owner: Owner) {
  const own = kept(owner.role);
  const season = roundOf(owner, actId);
  return own.season === season ? own : { season, yuan: 0, rolled: 0 };
}
const poolOf = ({ yuan, rolled }: ReturnType<typeof kept>) => (yuan - rolled) * GOLD_PER_YUAN;

/** From half of the highest rate up to all of it. */
function roll({ role, realm }: Owner, state: ReturnType<typeof kept>): { rate: number; gold: number } {
  // The season's whole total picks the rate, while gold is paid on the unrolled part. With 100
  // yuan the highest rate is 40, so the roll lies between 20 and 40, both included.
  const rates = rulesOf(actId, rules.rate).filter(({ yuan }) => state.yuan >= yuan);
  const highest = Math.max(0, ...rates.map(({ percent }) => percent));
  const lowest = Math.ceil(highest / 2);
  const rate = lowest + Math.floor(realm.random() * (highest - lowest + 1));
  // Has to come before the record is updated: `state` can be the stored record itself, and its
  // pool is empty once `rolled` equals `yuan`.
  const gold = Math.ceil((poolOf(state) * rate) / 100);
  Object.assign(kept(role), state, { rolled: state.yuan });
  return { rate, gold };
}

const mailLate = byMail('幸运充值', owner => {
  const late = kept(owner.role);
  if (late.season === roundOf(owner, actId) || !poolOf(late)) return [];
  return [{ id: CURRENCY.gold, count: roll(owner, late).gold }];
});

function tell(player: Player, rate = 0): void {
  const state = stateOf(player);
  player.send(Activity.MsgRebateUpdate, { recharge: state.yuan, rateGlod: poolOf(state), rate });
}
// The wrapper keeps the message that handlers get as second argument from landing in `rate`.
answer(Activity.MsgActRebateInfoReq, player => tell(player));
eachMorning(player => tell(player));

onPurchase((player, { price }) => {
  if (!seasonOf(player.realm, actId)) return;
  // Must run first, since the assignment below overwrites the old season's yuan.
  mailLate(player);
  const state = stateOf(player);
  Object.assign(kept(player.role), state, { yuan: state.yuan + price });
  tell(player);
});

answer(
  Activity.MsgActRebateReq,
  whileRuns(actId, BUTTON.luckyRecharge, player => {
    const state = stateOf(player);
    if (!poolOf(state)) throw new Refusal(ErrorId.NoReward);
    const { rate, gold } = roll(player, state);
    trade(player, { give: [{ id: CURRENCY.gold, count: gold }] });
    tell(player, rate);
  }),
);
