/*
 * Runs a ring of fourteen slots for some days of the month, turned by payments and by one free
 * draw. The ring keeps the yuan and the draws made, while the tally counts draws towards
 * milestones with prizes of their own. A draw request goes through the ring first, then the tally,
 * and the answer shows the state after both. Payments, mornings and info requests send the same
 * state without prizes.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { luckyDraw as rules } from '../../../../content/rules/activities/lucky_draw';
import { festivalOn } from '../../../../content/rules/days';
import { MATERIALS } from '../../../../content/rules/materials';
import { worth } from '../../../../content/rules/values';
import { season } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { Refusal } from '../../refusal';
import { paidRing } from './paid_ring';
import { fourteen } from './rings';
import { tally } from './tally';

const { Activity } = proto;

const YUAN = 30;
const FREE = 1;
const LETTER = '幸运转盘';
const TIMES = [1, 5];

// Slots are numbered from 1, like the numbers that ring.draw returns. The free draw counts towards
// milestones too, so goal 5 takes four paid draws, or 120 yuan.
season({
  actId: ACTIVITY.luckyDraw,
  every: 'month',
  from: 4,
  to: 7,
  isDay: day => !festivalOn(day),
  rules: [
    rules.price({ yuan: YUAN }),
    ...fourteen([ITEM.guanYuToken, 32]).map(({ prize, grade }, place) =>
      rules.slot({ place: place + 1, grade }, [prize]),
    ),
    rules.milestone({ goal: 5 }, worth(60, ...MATERIALS.heroes)),
    rules.milestone({ goal: 10 }, [[ITEM.recruitOrder, 1]]),
    rules.milestone({ goal: 20 }, [[ITEM.eliteOrder, 1]]),
    rules.milestone({ goal: 50 }, [[ITEM.orangeGearChoice, 1]]),
  ],
});

const { luckyDraw: actId } = ACTIVITY;
const ring = paidRing({ actId, price: rules.price, slot: rules.slot, free: FREE, letter: LETTER, tell });
const drawn = tally({ actId, rule: rules.milestone, letter: LETTER });

/** The free draw is the first one. */
function stateOf(player: Player) {
  const { earned, used } = ring.state(player);
  const free = used ? 0 : FREE;
  // `costCount` leaves the free draw out: it is 0 before the first draw and still 0 after it, and
  // after three draws it is 2.
  return { count: earned, costCount: used + free - FREE, free, times: used, rwdStatus: drawn.states(player) };
}
function tell(player: Player): void {
  player.send(Activity.MsgLuckInfoRsp, stateOf(player));
}
answer(Activity.MsgLuckInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgGetNewLuckAwdReq,
  whileOpen(BUTTON.luckyDraw, (player, { times = 0 }) => {
    // A request without `times` becomes 0, which is not in the list and is refused as well.
    if (!TIMES.includes(times)) throw new Refusal();
    // Throws when fewer draws are left than asked for, so a refused request adds nothing to the
    // tally below.
    const rewardList = ring.draw(player, times);
    drawn.add(player, times);
    const { count: _, ...state } = stateOf(player);
    player.send(Activity.MsgNewLuckRwdRsp, { ...state, rewardList });
  }),
);

answer(
  Activity.MsgUpdateLuckRwdReq,
  whileOpen(BUTTON.luckyDraw, (player, { pos = 0 }) => {
    drawn.claim(player, pos);
    player.send(Activity.MsgUpdateLuckRwdRsp, { rwdStatus: drawn.states(player) });
  }),
);
