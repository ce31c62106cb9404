import type { Mall } from '../../../content/made/messages';
import { ACTIVITY, SETTING } from '../../../content/names';
import { CASKETS, SHOPS_ELSEWHERE } from '../../../content/rules/shops';
import type { MallRow } from '../../../content/tables/main/stage.rows';
import { season, seasonOf } from '../../world/calendar';
import { dice, shuffled } from '../../world/random';
import { refreshOf } from '../../world/refreshes';
import { part } from '../../world/roles';
import { setting, table } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning, eachRefresh } from '../arrival';
import { multiplied, readRewards, rewardsOf } from '../goods/gains';
import { trade } from '../goods/trade';
import { isFunctionOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { membership } from './legion/membership';

/** It serves members only. */
const LEGION_SHOP = 10;
/** Row of `refreshlist`, before the type of a shop whose goods change. */
const REFRESHES = 1000;
/** So many goods such a shop offers at a time. */
const ON_OFFER = 9;
const MOST = 999;

const changing = Object.keys(table('refreshlist'))
  .map(row => Number(row) - REFRESHES)
  .filter(type => type > 0);

// caskets and what is sold in haste can be bought again each day
season({ actId: ACTIVITY.bargains, every: 'day' });

/** How much was bought of each offer, in the day or season that its limit is for. */
const bought = part<Record<number, { count: number; round: string }>>('mall', () => ({}));

const listeners: Record<number, (player: Player) => void> = {};

/** Tells the player what else has changed by purchases in a shop. */
export function onBought(type: number, listener: (player: Player) => void): void {
  listeners[type] = listener;
}

const progress: Record<number, (player: Player) => number> = {};

/** Offers of a shop open one after the other: `reached` tells how much of their `conditions` there is. */
export function opensWith(type: number, reached: (player: Player) => number): void {
  progress[type] = reached;
}

answer(proto.Mall.MsgMallBuyInfoReq, tellShops);
eachMorning(tellShops);
for (const type of changing) eachRefresh(REFRESHES + type, tellShops);

function tellShops(player: Player): void {
  const offers = Object.keys(bought(player.role)).map(id => table('mall')[id]);
  player.send(proto.Mall.MsgMallBuyInfoRsp, {
    list: offers.filter(Boolean).map(offer => ({ id: offer.id, count: countOf(player, offer) })),
    refresh: changing.map(type => goodsOf(type, player)),
  });
}

/**
 * Some of the goods of a shop that the player has a use for, by the same luck for everybody, and when others come.
 * What is sold only while an event runs is always there.
 */
function goodsOf(type: number, player: Player): Mall.ShopOffers {
  const { since, until } = refreshOf(REFRESHES + type, player.realm.clock);
  const die = dice(since + type);
  const goods = Object.values(table('mall')).filter(offer => offer.type === type);
  const useful = shuffled(goods, die).filter(offer => isUseful(player, offer));
  const sorted = [...useful.filter(({ activity }) => activity), ...useful.filter(({ activity }) => !activity)];
  const shown = sorted.slice(0, CASKETS.includes(type) ? 1 : ON_OFFER);
  return { type, list: shown.map(({ id }) => id), time: until };
}

answer(proto.Mall.MsgBuyMallItemReq, (player, { id = 0, count = 0 }) => {
  const offer = table('mall')[id];
  if (!offer || !isShopOpen(player, offer)) throw new Refusal(ErrorId.Closed);
  if (!isReached(player, offer)) throw new Refusal();
  if (count < 1 || count > MOST) throw new Refusal();
  const { itemModelId = 0, costtype = 0, cost = 0, countlimit, daylimit } = offer;
  const total = countOf(player, offer) + count;
  const limit = countlimit ?? daylimit ?? Number.POSITIVE_INFINITY;
  if (total > limit || !isOnOffer(offer, player)) throw new Refusal(ErrorId.SoldOut);
  const list = multiplied(rewardsOf(itemModelId), count);
  trade(player, { take: [{ id: costtype, count: cost * count }], give: list });
  bought(player.role)[id] = { count: total, round: roundOf(offer, player) };
  listeners[offer.type ?? 0]?.(player);
  player.send(proto.Mall.MsgBuyMallItemRsp, { mallBuy: [{ id, count: total }], list });
});

function isShopOpen(player: Player, { type = 0 }: MallRow): boolean {
  if (type === LEGION_SHOP && !membership(player.role).aid) return false;
  const tabs = setting(SETTING.shopTabs).map(tab => tab.split(':'));
  const tab = tabs.find(([each]) => Number(each) === type);
  const button = Number(tab?.[3]) || SHOPS_ELSEWHERE[type];
  return !button || isFunctionOpen(player, button);
}

function isReached(player: Player, { type = 0, conditions }: MallRow): boolean {
  return !conditions || !progress[type] || progress[type](player) >= readRewards(conditions)[0].count;
}

function isOnOffer(offer: MallRow, player: Player): boolean {
  const { id, type = 0 } = offer;
  return isUseful(player, offer) && (!changing.includes(type) || goodsOf(type, player).list!.includes(id));
}

const isUseful = (player: Player, { button, activity }: MallRow) =>
  (!button || isFunctionOpen(player, button)) &&
  (!activity || !!seasonOf(player.realm, activity[0], false, player.role));

function countOf(player: Player, offer: MallRow): number {
  const last = bought(player.role)[offer.id];
  return last?.round === roundOf(offer, player) ? last.count : 0;
}

/** What was bought counts for this day, for a season of an activity, or for ever. */
function roundOf({ countlimit, daylimit, activity }: MallRow, { realm, role }: Player): string {
  if (daylimit && !countlimit) return String(realm.clock.day());
  return activity ? seasonOf(realm, activity[0], false, role) : '';
}
