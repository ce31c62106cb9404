import { CURRENCY, ITEM } from '../../../content/names';
import { rewardsOf } from '../../../server/game/goods/gains';
import { bag } from '../../../server/game/goods/stacks';
import { isFunctionOpen } from '../../../server/game/openings';
import { proto } from '../../../server/game/protocol';
import { table } from '../../../server/world/tables';
import { each, one } from '../../../test/errands';
import { worthOf } from '../materials';
import { dress, gainBy } from './dress';
import type { Player } from './player';
import { owned } from './stock';

const { Activity, Bag, Mall } = proto;

/** What each offer of the shops brings, and how many times its price that is worth. */
export const offers = Object.entries(table('mall')).map(
  ([id, { itemModelId, costtype: currency = 0, cost = 1, button }]) => {
    const things = rewardsOf(itemModelId!);
    const bargain = things.reduce((sum, thing) => sum + thing.count * worthOf(thing.id), 0) / cost;
    return { id: Number(id), thing: things[0].id, currency, cost, bargain, button };
  },
);
export type Offer = (typeof offers)[number];

export const buy = (player: Player, { id }: Offer, count = 1) =>
  player.does(one(Mall.MsgBuyMallItemReq, { id, count }));

/** What brings somebody most for its price, if anything does. */
const bestOf = (player: Player, here: readonly Offer[]): Offer | undefined =>
  here
    .map(offer => ({ offer, gain: gainBy(player, offer.thing) / offer.cost }))
    .filter(({ gain }) => gain > 0)
    .sort((one, other) => other.gain - one.gain)[0]?.offer;

/** Gold that so much of something is worth that nobody buys more of it. */
const PLENTY = 300;

/** Half of this goes into materials, of which there is least; gives whether any were bought. */
async function stockUp(player: Player, here: readonly Offer[], money: number): Promise<boolean> {
  const stock = ({ thing }: Offer) => owned(player.role, thing) * worthOf(thing);
  const isMaterial = ({ thing }: Offer) => table('item')[thing]?.type === 'PROP' || table('currency')[thing];
  const missing = here.filter(offer => isMaterial(offer) && stock(offer) < PLENTY);
  let isBought = false;
  for (const offer of missing.sort((one, other) => stock(one) - stock(other)).slice(0, 4)) {
    // only so many are sold in a day
    let count = Math.floor(money / 2 / 4 / offer.cost);
    while (count && !(await buy(player, offer, count))) count = Math.floor(count / 2);
    isBought ||= count > 0;
  }
  return isBought;
}

const SPENT_ELSEWHERE: number[] = [CURRENCY.gold, CURRENCY.support, ITEM.insightCoin];

/** What is laid by for gear and heroes, of each currency. */
const savings = new Map<number, number>();

/** Half of what comes in is saved for the gear, or the hero, that brings most for its price. */
async function shop(player: Player): Promise<void> {
  await player.does(one(Mall.MsgMallBuyInfoReq));
  for (const currency of new Set(offers.map(each => each.currency))) {
    if (SPENT_ELSEWHERE.includes(currency)) continue;
    const left = () => owned(player.role, currency);
    const saved = () => Math.min(left(), savings.get(currency) ?? 0);
    let here = offers.filter(each => each.currency === currency && isOpen(player, each));
    const money = left() - (bestOf(player, here) ? saved() : 0);
    if (await stockUp(player, here, money)) savings.set(currency, left());
    for (let wish = bestOf(player, here); wish && wish.cost <= left(); wish = bestOf(player, here)) {
      if (await buy(player, wish)) await dress(player);
      else here = here.filter(offer => offer !== wish);
    }
    savings.set(currency, saved());
  }
}

const isOpen = ({ server }: Player, { button }: Offer) => !button || isFunctionOpen(server, button);

/** `isuse` of what makes one whole together. */
const PIECES = 3;

/** Packs and tokens are opened; everything that draws is used up. */
async function open(player: Player): Promise<void> {
  for (const { uid, id, count } of [...bag(player.role).stacks]) {
    if (table('item')[id]?.isuse === PIECES) await player.repeats([one(Bag.MsgComposeReq, { itemId: id })]);
    else await player.tries([one(Bag.MsgUseMapBagItemReq, { list: [{ id: uid, count, args: ['1'] }] })]);
  }
  await player.repeats(each(Activity.MsgDrawCardReq, 'id', [2, 1, 3, 7]), 40);
  await player.repeats(each(Activity.MsgEliteDrawCardReq, 'id', [9, 10, 11, 12]), 40);
  await player.repeats([one(Activity.MsgCorpsDrawReq, { id: 9 }), one(Activity.MsgKingShipReq, { id: 15 })], 20);
}

/** Gold goes into machines, then into what is worth more than it costs, and into orders for the recruitment. */
async function spendGold(player: Player): Promise<void> {
  const isMachine = ({ thing }: Offer) => !!table('jiguanshu')[thing];
  const here = offers.filter(
    offer =>
      offer.currency === CURRENCY.gold &&
      (offer.thing === ITEM.recruitOrder || offer.bargain > 1.4 || isMachine(offer)),
  );
  const best = here
    .sort((one, other) => Number(isMachine(other)) - Number(isMachine(one)) || other.bargain - one.bargain)
    .map(({ id }) => id);
  await player.repeats(each(Mall.MsgBuyMallItemReq, 'id', best, { count: 1 }));
}

export async function spend(player: Player): Promise<void> {
  await spendGold(player);
  await open(player);
  await shop(player);
}
