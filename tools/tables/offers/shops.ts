import { ACTIVITY, CURRENCY, HERO, ITEM } from '../../../content/names';
import { MATERIALS } from '../../../content/rules/materials';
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
  { id: ITEM.starJade, count: 30, value: 90, opens: 100 },
  { id: ITEM.eliteOrder, count: 1, value: 150, opens: 300 },
  { id: ITEM.orangeGearChoice, count: 1, value: 304, opens: 600 },
  { id: tokenOf(HERO.liuBei), count: 10, value: 625, opens: 1000 },
].map(cheaper);

/** A few of them at a time. */
const forHaste = Object.entries({
  [ITEM.recruitOrder]: 1,
  [ITEM.treasureCharm]: 2,
  [ITEM.eliteOrder]: 1,
  [ITEM.rankPill]: 100,
  [ITEM.starJade]: 30,
  [ITEM.breakthroughPill]: 20,
  [ITEM.darkIron]: 10,
  [ITEM.quenchingOil]: 30,
  [ITEM.halter]: 100,
  [ITEM.swordStone]: 100,
  [ITEM.diviningSticks]: 10,
  [ITEM.eightHourClock]: 1,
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
  ...materials(
    ...span(ITEM.greenForRank, ITEM.goldForRank),
    ...span(ITEM.greenForStar, ITEM.goldForStar),
    ITEM.heroTokenChest,
  ).map(offer => ({ ...offer, limit: 1 })),
  ...materials(ITEM.returnPill, ITEM.scholarCard).map(offer => ({ ...offer, limit: 3 })),
  ...lesserTokens.map(offer => ({ ...offer, limit: 1 })),
];

const shops: Shop[] = [
  {
    type: 1,
    currency: CURRENCY.gold,
    goods: materials(
      ITEM.recruitOrder,
      ITEM.eliteOrder,
      ITEM.treasureCharm,
      ITEM.martialNotes,
      ITEM.rankPill,
      ITEM.breakthroughPill,
      ITEM.awakeningStone,
      ITEM.refiningStone,
      ITEM.darkIron,
      ITEM.quenchingOil,
      ITEM.starJade,
      ITEM.forgeFire,
      ITEM.horseSpirit,
      ITEM.halter,
      ITEM.horseshoe,
      ITEM.clover,
      ITEM.returnPill,
      ITEM.soulSand,
      ITEM.quarterClock,
      ITEM.hourClock,
      ITEM.eightHourClock,
      ITEM.adviceSlips,
      ITEM.scholarCard,
      ITEM.trainingTally,
      ITEM.diviningStone,
      ITEM.diviningSticks,
      ITEM.tigerTally,
      ITEM.woodenGear,
      ITEM.bronzeGear,
      ITEM.steelSpring,
      ITEM.machinePlan,
      ITEM.grandInvitation,
      ITEM.drillOrder,
      ITEM.royalOrder,
      ITEM.spiritJade,
      ITEM.bronzeKey,
      ITEM.die,
    ).concat(machines),
  },
  {
    type: 2,
    currency: CURRENCY.ladderCoin,
    goods: [...materials(ITEM.guessTicket, ITEM.jadeSand), ...gear('ORNAMENT2'), ...firstTrigrams],
  },
  {
    type: 3,
    currency: CURRENCY.honour,
    goods: [...materials(ITEM.refiningStone, ITEM.darkIron, ITEM.quenchingOil), ...gear('EQUIPMENT')],
  },
  {
    type: 4,
    currency: CURRENCY.weaponCoin,
    goods: [...materials(ITEM.swordStone, ITEM.whettingSand, ITEM.swordSpirit, ITEM.forgeFire), ...gear('WEAPON')],
  },
  {
    type: 5,
    currency: CURRENCY.heroSoul,
    // the materials are for who has all heroes
    goods: [...heroesFor({ 3: 20, 4: 60, 5: 500 }), ...materials(...MATERIALS.heroes)],
  },
  {
    type: 6,
    currency: CURRENCY.support,
    goods: materials(
      ITEM.ironOre,
      ITEM.mulberry,
      ITEM.hide,
      ITEM.brocade,
      ITEM.bamboo,
      ITEM.quarterClock,
      ITEM.hourClock,
      ITEM.eightHourClock,
    ),
  },
  {
    type: 7,
    currency: CURRENCY.terraceCoin,
    goods: [...materials(ITEM.jadeSand, ITEM.goldThread, ITEM.pigment, ITEM.paintingSilk), ...gear('ORNAMENT1')],
  },
  {
    type: 8,
    currency: CURRENCY.treasureCoin,
    goods: [
      ...materials(
        ITEM.awakeningStone,
        ITEM.eightHourClock,
        ITEM.flagSoul,
        ITEM.machinePlan,
        ITEM.tigerTally,
        ITEM.eliteOrder,
        ITEM.insightCoin,
      ),
      ...heroTokens,
    ],
  },
  {
    type: 9,
    currency: CURRENCY.contestPoint,
    goods: [...materials(ITEM.diviningStone, ITEM.diviningSticks), ...gear('TRIGRAM')],
  },
  {
    type: 10,
    currency: CURRENCY.legionCoin,
    goods: [
      ...materials(
        // of use before there are flags and souls
        ...MATERIALS.heroes,
        ITEM.flagCloth,
        ITEM.flagSoul,
        ITEM.drumstick,
        ITEM.horn,
        ITEM.marshalOrder,
        ITEM.soulEssence,
        ITEM.soulSand,
      ),
      ...gear('CONSTELLATION'),
    ],
  },
  { type: 11, currency: CURRENCY.blessing, goods: materials(...books) },
  { type: 12, currency: CURRENCY.drawPoint, goods: heroesFor(DRAWN) },
  { type: 13, currency: CURRENCY.gold, goods: forHaste, activity: ACTIVITY.bargains, discountId: [10 * BARGAIN] },
  { type: 19, currency: CURRENCY.support, goods: [...equipmentOf(STOVE), ...equipmentOf(SCHOOL)], once: true },
  {
    type: 20,
    currency: CURRENCY.armyPay,
    goods: materials(ITEM.treasureCharm, ITEM.quarterClock, ITEM.hourClock, ITEM.trainingTally),
  },
  ...span(1, 4).map(camp => ({ type: 20 + camp, currency: ITEM.elitePoint, goods: heroesFor(ELITE, camp) })),
  { type: 25, currency: CURRENCY.prestige, goods: [...advisers, ...materials(ITEM.scholarCard), ...heroTokens] },
  {
    type: 26,
    currency: CURRENCY.merit,
    goods: [
      ...materials(ITEM.halter, ITEM.horseshoe, ITEM.clover, ITEM.horseSpirit, ITEM.trainingTally, ITEM.tigerTally),
      ...gear('MOUNT'),
    ],
  },
  { type: 27, currency: CURRENCY.gold, goods: forLuck, activity: ACTIVITY.abacus },
  ...Object.values(PAVILIONS).map(pavilion => ({
    type: pavilion.shop,
    currency: CURRENCY.gold,
    activity: pavilion.actId,
    goods: forDraws(pavilion),
  })),
  { type: 31, currency: CURRENCY.treasureCoin, goods: forClimbers, activity: ACTIVITY.towerShop },
  { type: 34, currency: ITEM.troopPoint, goods: troopsFor({ 4: 120, 5: 480, 6: 1440 }) },
  { type: 35, currency: ITEM.insightCoin, goods: materials(...span(ITEM.militaryScroll, ITEM.diplomatScroll)) },
];

/** An offer, and what it gives, have the numbers of the shop and of the thing. */
const numberOf = ({ type }: Shop, { id }: Good) => 100_000 * type + id;

/** Offers that the client knows by their ids: tickets to guess with, and for draws on patrol. */
const FIXED: Record<number, number> = { 201020: ITEM.guessTicket, 2001021: ITEM.treasureCharm };

/** Its moves bring more than it costs: so many a day are enough for one more sweep. */
const SWEEP = 5;

/** A day's income of the currency can be spent on any one thing. */
function dailyLimit({ currency }: Shop, { id, value }: Good): number | undefined {
  if (id === ITEM.drillOrder) return SWEEP;
  const income = DAILY_INCOME[currency];
  // what is sold for a few days only, and what can also be bought where one draws with it
  const isFree = id === ITEM.spiritJade || (id === ITEM.treasureCharm && currency === CURRENCY.armyPay);
  if (!income || isFree) return undefined;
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
