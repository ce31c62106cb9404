import { ACTIVITY } from '../../../content/names';
import { PAVILIONS, type Pavilion } from '../../../content/rules/pavilions';
import { countFor, DAILY_INCOME, itemValue } from '../../../content/rules/values';
import { functions } from '../../functions';
import { casketOffers, casketRewards } from '../caskets';
import {
  advisers,
  type Good,
  gear,
  heroesFor,
  heroTokens,
  lesserTokens,
  machines,
  materials,
  tokenOf,
  troopsFor,
} from '../goods';
import { equipmentOf, SCHOOL, STOVE } from '../papers';
import { amounts, span } from '../rows';
import { functionFor } from '../uses';

interface Offer extends Good {
  /** So many in all. */
  limit?: number;
  /** What has to be reached before it is sold, where `opensWith` counts it. */
  opens?: number;
}

interface Shop {
  type: number;
  currency: number;
  goods: readonly Offer[];
  /** It sells as long as this runs, and begins anew with it. */
  activity?: number;
  /** Nobody needs anything of it twice. */
  once?: boolean;
  /** Tenths of the price that are asked for. */
  discountId?: number[];
}

const [GOLD, TOKENS, HONOUR, SUPPORT, TERRACE, LADDER, SOULS, DRAW_POINTS] = [1, 3, 5, 6, 7, 8, 10, 11];
const [LEGION, BLESSING, WEAPONS, PAY, PRESTIGE, MERIT, CONTEST] = [12, 13, 14, 17, 20, 21, 22];
const [ELITE_POINTS, TROOP_POINTS, INSIGHT] = [1118, 1130, 1324];

const books = span(41, 43).flatMap(shelf => span(1, 4).map(book => 100 * shelf + book));
/** Heroes for draws have prices of their own. */
const [DRAWN, ELITE] = [
  { 5: 100, 6: 500, 7: 1500 },
  { 6: 8000, 7: 25_000 },
];

const BARGAIN = 0.7;
const HEROES = PAVILIONS.Card.pool;

/** One set can be had before the contest whose points buy them all. */
const FIRST_SET = 501;
const firstTrigrams = gear('TRIGRAM').filter(({ id }) => Math.floor(id / 100) === FIRST_SET);

/** Luck opens one of these after the other. */
const forLuck: Offer[] = [
  { id: 1144, count: 30, value: 90, opens: 100 },
  { id: 1117, count: 1, value: 150, opens: 300 },
  { id: 2016, count: 1, value: 304, opens: 600 },
  { id: tokenOf(10_119), count: 10, value: 625, opens: 1000 },
].map(cheaper);

/** A few of them at a time. */
const forHaste = Object.entries({
  1019: 1,
  1021: 2,
  1117: 1,
  1002: 100,
  1144: 30,
  1003: 20,
  1006: 10,
  1007: 30,
  1014: 100,
  1010: 100,
  1162: 10,
  1033: 1,
}).map(([id, count]) => cheaper({ id: Number(id), count, value: count * itemValue(Number(id)) }));

function cheaper(offer: Offer): Offer {
  return { ...offer, value: BARGAIN * offer.value, limit: 2 };
}

/** What was drawn opens one after the other, too: a gold price for materials, for something orange and something red. */
const forDraws = ({ materials, orange, red, pool }: Pavilion): Offer[] => [
  ...materials.map(id => ({ id, count: countFor(100, id), value: 70, opens: 10, limit: 5 })),
  { id: orange[0], count: 1, value: pool === HEROES ? 250 : 150, opens: 30, limit: 1 },
  { id: red[0], count: 1, value: pool === HEROES ? 2500 : 700, opens: 100, limit: 1 },
];

/** Stand-ins for heroes who are eaten, and what a season in the towers is for. */
const forClimbers: Offer[] = [
  ...materials(...span(1171, 1176), ...span(1181, 1186), 2019).map(offer => ({ ...offer, limit: 1 })),
  ...materials(1018, 1112).map(offer => ({ ...offer, limit: 3 })),
  ...lesserTokens.map(offer => ({ ...offer, limit: 1 })),
];

const shops: Shop[] = [
  {
    type: 1,
    currency: GOLD,
    goods: materials(
      ...[1019, 1117, 1021, 1001, 1002, 1003, 1004, 1005, 1006, 1007, 1144, 1013, 1017, 1014, 1015, 1016],
      ...[1018, 1027, 1031, 1032, 1033, 1111, 1112, 1113, 1161, 1162],
      ...[1114, 1081, 1082, 1083, 1084, 1095, 1097, 1250, 1022, 1132, 3001],
    ).concat(machines),
  },
  { type: 2, currency: LADDER, goods: [...materials(1020, 1008), ...gear('ORNAMENT2'), ...firstTrigrams] },
  { type: 3, currency: HONOUR, goods: [...materials(1005, 1006, 1007), ...gear('EQUIPMENT')] },
  { type: 4, currency: WEAPONS, goods: [...materials(1010, 1011, 1012, 1013), ...gear('WEAPON')] },
  { type: 5, currency: SOULS, goods: heroesFor({ 3: 20, 4: 60, 5: 500 }) },
  { type: 6, currency: SUPPORT, goods: materials(1051, 1053, 1054, 1055, 1056, 1031, 1032, 1033) },
  { type: 7, currency: TERRACE, goods: [...materials(1008, 1009, 1092, 1093), ...gear('ORNAMENT1')] },
  { type: 8, currency: TOKENS, goods: [...materials(1004, 1033, 1072, 1084, 1114, 1117, 1324), ...heroTokens] },
  { type: 9, currency: CONTEST, goods: [...materials(1161, 1162), ...gear('TRIGRAM')] },
  {
    type: 10,
    currency: LEGION,
    goods: [...materials(1071, 1072, 1073, 1074, 1075, 1043, 1027), ...gear('CONSTELLATION')],
  },
  { type: 11, currency: BLESSING, goods: materials(...books) },
  { type: 12, currency: DRAW_POINTS, goods: heroesFor(DRAWN) },
  { type: 13, currency: GOLD, goods: forHaste, activity: ACTIVITY.bargains, discountId: [10 * BARGAIN] },
  { type: 19, currency: SUPPORT, goods: [...equipmentOf(STOVE), ...equipmentOf(SCHOOL)], once: true },
  { type: 20, currency: PAY, goods: materials(1021, 1031, 1032, 1113) },
  ...span(1, 4).map(camp => ({ type: 20 + camp, currency: ELITE_POINTS, goods: heroesFor(ELITE, camp) })),
  { type: 25, currency: PRESTIGE, goods: [...advisers, ...materials(1112), ...heroTokens] },
  { type: 26, currency: MERIT, goods: [...materials(1014, 1015, 1016, 1017, 1113, 1114), ...gear('MOUNT')] },
  { type: 27, currency: GOLD, goods: forLuck, activity: ACTIVITY.abacus },
  ...Object.values(PAVILIONS).map(pavilion => ({
    type: pavilion.shop,
    currency: GOLD,
    activity: pavilion.actId,
    goods: forDraws(pavilion),
  })),
  { type: 31, currency: TOKENS, goods: forClimbers, activity: ACTIVITY.towerShop },
  { type: 34, currency: TROOP_POINTS, goods: troopsFor({ 4: 120, 5: 480, 6: 1440 }) },
  { type: 35, currency: INSIGHT, goods: materials(...span(1331, 1336)) },
];

/** An offer, and what it gives, have the numbers of the shop and of the thing. */
const numberOf = ({ type }: Shop, { id }: Good) => 100_000 * type + id;

/** Offers that the client knows by their ids: tickets to guess with, and for draws on patrol. */
const FIXED: Record<number, number> = { 201020: 1020, 2001021: 1021 };

/** Bought where one draws with it, too, and there as many as one likes. */
const DRAW_TICKET = 1021;
/** Sold for a few days only, and used ten at a time. */
const SPIRIT_JADE = 1022;

/** Its moves bring more than it costs: so many a day are enough for one more sweep. */
const [DRILL_ORDER, SWEEP] = [1097, 5];

/** A day's income of the currency can be spent on any one thing. */
function dailyLimit({ currency }: Shop, { id, value }: Good): number | undefined {
  if (id === DRILL_ORDER) return SWEEP;
  const income = DAILY_INCOME[currency];
  if (!income || id === SPIRIT_JADE || (id === DRAW_TICKET && currency === PAY)) return undefined;
  return Math.max(1, Math.ceil((income * itemValue(currency)) / value));
}

function limitOf(shop: Shop, offer: Offer) {
  const countlimit = shop.once || offer.once ? 1 : offer.limit;
  return countlimit ? { countlimit } : { daylimit: dailyLimit(shop, offer) };
}

const offers = shops.flatMap(shop =>
  shop.goods.map((good, place) => {
    const button = functionFor(good.id);
    return {
      id: FIXED[numberOf(shop, good)] ?? numberOf(shop, good),
      type: shop.type,
      itemModelId: numberOf(shop, good),
      costtype: shop.currency,
      cost: countFor(good.value, shop.currency),
      ...limitOf(shop, good),
      conditions: good.opens ? amounts([shop.currency, good.opens]) : undefined,
      button,
      activity: shop.activity ? [shop.activity] : functions[button ?? 0]?.activityId,
      discountId: shop.discountId,
      index: place + 1,
    };
  }),
);

export const mall = Object.fromEntries([...offers, ...casketOffers].map(offer => [offer.id, offer]));

/** Joins the rewards that are written by hand. */
export const reward = {
  ...casketRewards,
  ...Object.fromEntries(
    shops.flatMap(shop =>
      shop.goods.map(good => [numberOf(shop, good), { rewardDefs: amounts([good.id, good.count]) }]),
    ),
  ),
};
