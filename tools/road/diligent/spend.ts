import { CURRENCY, ITEM } from '../../../content/names';
import { TEAM_SIZE } from '../../../content/rules/economy';
import { rewardsOf } from '../../../server/game/goods/gains';
import { familyOf, gear } from '../../../server/game/goods/gear';
import { bag } from '../../../server/game/goods/stacks';
import { team } from '../../../server/game/heroes/team';
import { proto } from '../../../server/game/protocol';
import { table } from '../../../server/world/tables';
import { each, one } from '../../../test/errands';
import { worthOf } from '../materials';
import type { Player } from './player';
import { dress, sortOf } from './raise';
import { owned } from './stock';

const { Activity, Bag, Mall } = proto;

/** What each offer of the shops brings, and how many times its price that is worth. */
const offers = Object.entries(table('mall')).map(([id, { itemModelId, costtype: currency = 0, cost = 1 }]) => {
  const things = rewardsOf(itemModelId!);
  const bargain = things.reduce((sum, thing) => sum + thing.count * worthOf(thing.id), 0) / cost;
  return { id: Number(id), thing: things[0].id, currency, cost, bargain };
});
type Offer = (typeof offers)[number];

const typeOf = (id: number) => table('item')[id]?.type ?? '';
const qualityOf = (id: number) => table('item')[id]?.quality ?? 1;

/** Whether a hero would be better off with something that is for sale: gear, or somebody else in the team. */
function isBetter({ role }: Player, { thing }: Offer): boolean {
  const heroes = team(role).heroes.filter(({ pos }) => pos);
  const isHero = !!table('card')[thing];
  if (isHero)
    return heroes.every(({ id }) => id !== thing) && heroes.slice(1).some(({ id }) => qualityOf(id) < qualityOf(thing));
  const isAlike = ({ id }: { id: number }) => typeOf(id) === typeOf(thing) && sortOf({ id }) === sortOf({ id: thing });
  const alike = Object.values(gear(role)).flat().filter(isAlike);
  return !!familyOf(thing) && alike.filter(({ id }) => qualityOf(id) >= qualityOf(thing)).length < TEAM_SIZE;
}

const buy = (player: Player, { id }: Offer, count = 1) => player.does(one(Mall.MsgBuyMallItemReq, { id, count }));

/** Whatever is better than what the heroes have comes first; half of the rest goes into what is there least. */
async function shop(player: Player): Promise<void> {
  await player.does(one(Mall.MsgMallBuyInfoReq));
  for (const currency of new Set(offers.map(each => each.currency))) {
    if ([CURRENCY.gold, CURRENCY.support].includes(currency)) continue;
    const here = offers.filter(each => each.currency === currency);
    const better = () => here.filter(each => each.cost <= owned(player.role, currency) && isBetter(player, each));
    for (let tries = 0; tries < 12; tries++) {
      const [best] = better().sort((one, other) => qualityOf(other.thing) - qualityOf(one.thing));
      if (!best || !(await buy(player, best))) break;
      await dress(player);
    }
    const materials = here.filter(({ thing }) => typeOf(thing) === 'PROP' || table('currency')[thing]);
    const stock = ({ thing }: Offer) => owned(player.role, thing) * worthOf(thing);
    for (const offer of materials.sort((one, other) => stock(one) - stock(other)).slice(0, 4)) {
      const count = Math.floor(owned(player.role, currency) / 2 / 4 / offer.cost);
      if (count) await buy(player, offer, count);
    }
  }
}

/** Packs and tokens are opened; everything that draws is used up. */
async function open(player: Player): Promise<void> {
  for (const { uid, id, count } of [...bag(player.role).stacks]) {
    const { effecttype, effectvalue: [tokens] = [1] } = table('item')[id] ?? {};
    const times = Math.floor(count / Number(tokens));
    if (effecttype === 'CHIP') await player.repeats([one(Bag.MsgComposeReq, { itemId: id })], times);
    else await player.tries([one(Bag.MsgUseMapBagItemReq, { list: [{ id: uid, count, args: ['1'] }] })]);
  }
  await player.repeats(each(Activity.MsgDrawCardReq, 'id', [2, 1, 3, 7]), 40);
  await player.repeats(each(Activity.MsgEliteDrawCardReq, 'id', [9, 10, 11, 12]), 40);
  await player.repeats([one(Activity.MsgCorpsDrawReq, { id: 9 }), one(Activity.MsgKingShipReq, { id: 15 })], 20);
}

/** Gold goes into what is worth more than it costs, then into orders for the recruitment. */
async function spendGold(player: Player): Promise<void> {
  const here = offers.filter(
    ({ currency, thing, bargain }) => currency === CURRENCY.gold && (thing === ITEM.recruitOrder || bargain > 1.4),
  );
  const best = here.sort((one, other) => other.bargain - one.bargain).map(({ id }) => id);
  await player.repeats(each(Mall.MsgBuyMallItemReq, 'id', best, { count: 1 }));
}

export async function spend(player: Player): Promise<void> {
  await spendGold(player);
  await open(player);
  await shop(player);
}
