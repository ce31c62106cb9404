import { CURRENCY, ITEM } from '../../../content/names';
import { byQuality, TEAM_SIZE } from '../../../content/rules/economy';
import { school, stove, type Workshop } from '../../../server/game/city/workshop_kinds';
import { rewardsOf } from '../../../server/game/goods/gains';
import { familyOf, gear } from '../../../server/game/goods/gear';
import { bag } from '../../../server/game/goods/stacks';
import { team } from '../../../server/game/heroes/team';
import { isFunctionOpen } from '../../../server/game/openings';
import { proto } from '../../../server/game/protocol';
import { table } from '../../../server/world/tables';
import { each, one } from '../../../test/errands';
import { worthOf } from '../materials';
import type { Player } from './player';
import { dress, placesFor, sortOf } from './raise';
import { owned } from './stock';

const { Activity, Bag, Mall } = proto;

/** What each offer of the shops brings, and how many times its price that is worth. */
const offers = Object.entries(table('mall')).map(([id, { itemModelId, costtype: currency = 0, cost = 1, button }]) => {
  const things = rewardsOf(itemModelId!);
  const bargain = things.reduce((sum, thing) => sum + thing.count * worthOf(thing.id), 0) / cost;
  return { id: Number(id), thing: things[0].id, currency, cost, bargain, button };
});
type Offer = (typeof offers)[number];

const typeOf = (id: number) => table('item')[id]?.type ?? '';
const qualityOf = (id: number) => table('item')[id]?.quality ?? 1;

/** What somebody is worth to the team, or a piece of gear to who wears it. Stars make a trigram worth several others. */
function strengthOf({ id }: { id: number }): number {
  const takesStars = (table('trigram')[id]?.rank ?? 0) > 2;
  return byQuality(qualityOf(id)) * (takesStars ? 3 : 1);
}

/** What the worst off would gain by something that is for sale, for its price. */
function gainBy({ role }: Player, { thing, cost }: Offer): number {
  const others = team(role).heroes.filter(({ pos }) => pos > 1);
  const family = familyOf(thing);
  const isHero = !!table('card')[thing];
  if (isHero ? others.some(({ id }) => id === thing) : !family) return 0;
  const alike = isHero ? others : gear(role)[family!].filter(piece => sortOf(piece) === sortOf({ id: thing }));
  const places = isHero ? TEAM_SIZE - 1 : placesFor(family);
  const worst = alike.map(strengthOf).sort((one, other) => other - one)[places - 1] ?? 0;
  return (strengthOf({ id: thing }) - worst) / cost;
}

const buy = (player: Player, { id }: Offer, count = 1) => player.does(one(Mall.MsgBuyMallItemReq, { id, count }));

/** What brings somebody most for its price, if anything does. */
const bestOf = (player: Player, here: readonly Offer[]): Offer | undefined =>
  here
    .map(offer => ({ offer, gain: gainBy(player, offer) }))
    .filter(({ gain }) => gain > 0)
    .sort((one, other) => other.gain - one.gain)[0]?.offer;

/** Gold that so much of something is worth that nobody buys more of it. */
const PLENTY = 300;

/** Half of this goes into materials, of which there is least; gives whether any were bought. */
async function stockUp(player: Player, here: readonly Offer[], money: number): Promise<boolean> {
  const stock = ({ thing }: Offer) => owned(player.role, thing) * worthOf(thing);
  const isMaterial = ({ thing }: Offer) => typeOf(thing) === 'PROP' || table('currency')[thing];
  const missing = here.filter(offer => isMaterial(offer) && stock(offer) < PLENTY);
  let isBought = false;
  for (const offer of missing.sort((one, other) => stock(one) - stock(other)).slice(0, 4)) {
    const count = Math.floor(money / 2 / 4 / offer.cost);
    if (count && (await buy(player, offer, count))) isBought = true;
  }
  return isBought;
}

/** What is laid by for gear and heroes, of each currency. */
const savings = new Map<number, number>();

/** Half of what comes in is saved for the gear, or the hero, that brings most for its price. */
async function shop(player: Player): Promise<void> {
  await player.does(one(Mall.MsgMallBuyInfoReq));
  for (const currency of new Set(offers.map(each => each.currency))) {
    if ([CURRENCY.gold, CURRENCY.support].includes(currency)) continue;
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

const isFor = ({ effects }: Workshop, { thing }: Offer) =>
  [effects.paper, effects.place].includes(table('item')[thing]?.effecttype ?? '');
const forWorkshops = offers
  .filter(offer => [stove, school].some(workshop => isFor(workshop, offer)))
  .sort((one, other) => one.cost - other.cost);

/** Workshops get what the buildings leave. */
async function equip(player: Player): Promise<void> {
  for (const offer of forWorkshops) if (2 * offer.cost < owned(player.role, offer.currency)) await buy(player, offer);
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
  await equip(player);
  await open(player);
  await shop(player);
}
