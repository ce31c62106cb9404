/*
 * Sells three packs for money at the start of a month, one of each, and a bundle that delivers all
 * three. `packs` keeps the state of the single packs, while the purchase listener here breaks the
 * bundle up into them. Claiming shows what was gained and then sends the list again, so the client
 * sees the new states.
 */
import { ACTIVITY, ITEM } from '../../../content/names';
import { flashSale as rules } from '../../../content/rules/activities/flash_sale';
import { festivalOn } from '../../../content/rules/days';
import { MATERIALS } from '../../../content/rules/materials';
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

/** Pays for all packs at once. */
const BUNDLE = 1684;

season({
  actId: ACTIVITY.flashSale,
  every: 'month',
  to: 3,
  // A festival day is left out even if it falls within the first three days of the month.
  isDay: day => !festivalOn(day),
  rules: [
    rules.pack({ recharge: 1681, before: 30, limit: 1 }, worth(300, ...MATERIALS.heroes)),
    rules.pack({ recharge: 1682, before: 150, limit: 1 }, [
      [ITEM.recruitOrder, 5],
      ...worth(1000, ...MATERIALS.mounts),
    ]),
    rules.pack({ recharge: 1683, before: 340, limit: 1 }, [
      [ITEM.eliteOrder, 8],
      ...worth(2200, ITEM.soulEssence, ITEM.diviningSticks, ITEM.quenchingOil, ITEM.goldThread),
    ]),
    rules.all({ recharge: BUNDLE }),
  ],
});

/**
 * `tell` can be passed before it is defined because function declarations are hoisted.
 */
const sale = packs({
  actId: ACTIVITY.flashSale,
  rule: rules.pack,
  packOf: ({ recharge, limit }) => ({ recharge, limit }),
  letter: '限时特卖',
  tell,
});

function tell(player: Player): void {
  // The pack's number goes out as `pos`, and the same `pos` comes back when the player claims.
  const list = sale.states(player).map(({ number: pos, status }) => ({ pos, status }));
  player.send(Activity.MsgActSeckillRwdInfoRsp, { onceStatus: 0, list });
}
answer(Activity.MsgActSeckillRwdInfoReq, tell);
eachMorning(tell);

onPurchase((player, { id }) => {
  // `packs` is given only the rules of `rules.pack`, so the bundle is not among its states. One
  // purchase of 1684 therefore becomes one sale of each pack listed.
  if (id === BUNDLE) for (const { number } of sale.states(player)) sale.sell(player, number);
});

answer(Activity.MsgActSeckillRwdReq, (player, { pos = 0 }) => {
  showGains(player, sale.claim(player, pos));
  tell(player);
});
