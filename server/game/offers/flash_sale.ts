import { ACTIVITY } from '../../../content/names';
import { festivalOn } from '../../../content/rules/days';
import { worth } from '../../../content/rules/values';
import { season } from '../../world/calendar';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import type { Player } from '../player';
import { proto } from '../protocol';
import { packs } from './packs';
import { onPurchase } from './purchases';

const { Activity } = proto;

const [PACK, ALL] = ['1', '2'];
/** Pays for all packs at once. */
const BUNDLE = 1684;

// the row of `recharge`, the former price, how many
season({
  actId: ACTIVITY.flashSale,
  ...{ every: 'month', to: 3 },
  isDay: day => !festivalOn(day),
  rules: [
    { cond: [PACK, '', '1681', '30', '1'], reward: worth(300, 1002, 1001, 1144) },
    { cond: [PACK, '', '1682', '150', '1'], reward: [[1019, 5], ...worth(1000, 1010, 1011, 1014, 1015)] },
    { cond: [PACK, '', '1683', '340', '1'], reward: [[1117, 8], ...worth(2200, 1043, 1162, 1007, 1009)] },
    { cond: [ALL, String(BUNDLE)] },
  ],
});

const sale = packs({
  actId: ACTIVITY.flashSale,
  packOf: ({ cond: [kind, , recharge, , limit] }) =>
    kind === PACK ? { recharge: Number(recharge), limit: Number(limit) } : undefined,
  letter: '限时特卖',
  tell,
});

function tell(player: Player): void {
  const list = sale.states(player).map(({ number: pos, status }) => ({ pos, status }));
  player.send(Activity.MsgActSeckillRwdInfoRsp, { onceStatus: 0, list });
}
answer(Activity.MsgActSeckillRwdInfoReq, tell);
eachMorning(tell);

onPurchase((player, { id }) => {
  if (id === BUNDLE) for (const { number } of sale.states(player)) sale.sell(player, number);
});

answer(Activity.MsgActSeckillRwdReq, (player, { pos = 0 }) => {
  showGains(player, sale.claim(player, pos));
  tell(player);
});
