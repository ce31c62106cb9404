import { CURRENCY, ITEM } from '../names';
import { tidy } from './economy';

/** What real money buys. */
export const GOLD_PER_YUAN = 10;

/** Gold that one piece is worth, with the items and currencies of which that is true. */
export const VALUES: [value: number, ids: number[]][] = [
  [0.005, [CURRENCY.support]],
  [0.1, [CURRENCY.contribution, ITEM.ironOre, ITEM.mulberry, ITEM.hide, ITEM.brocade, ITEM.bamboo]],
  [0.15, [CURRENCY.blessing, CURRENCY.armyPay]],
  [0.2, [CURRENCY.honour]],
  [0.4, [CURRENCY.terraceCoin, CURRENCY.weaponCoin, ITEM.troopPoint]],
  [0.6, [CURRENCY.ladderCoin, CURRENCY.legionCoin, CURRENCY.contestPoint]],
  [0.8, [CURRENCY.prestige]],
  [0.9, [CURRENCY.merit]],
  // a free player earns 30 a day of these
  [
    1,
    [
      CURRENCY.gold,
      CURRENCY.treasureCoin,
      CURRENCY.heroSoul,
      CURRENCY.drawPoint,
      ITEM.martialNotes,
      ITEM.rankPill,
      ITEM.refiningStone,
      ITEM.jadeSand,
      ITEM.goldThread,
      ITEM.swordStone,
      ITEM.swordSpirit,
      ITEM.halter,
      ITEM.clover,
      ITEM.soulEssence,
      ITEM.redGem,
      ITEM.amberGem,
      ITEM.greenGem,
      ITEM.blueGem,
    ],
  ],
  // tokens of the four camps
  [1, [ITEM.weiToken, ITEM.shuToken, ITEM.wuToken, ITEM.qunToken]],
  [2, [ITEM.whettingSand, ITEM.horseshoe]],
  [
    3,
    [
      ITEM.quenchingOil,
      ITEM.forgeFire,
      ITEM.horseSpirit,
      ITEM.quarterClock,
      ITEM.drumstick,
      ITEM.woodenGear,
      ITEM.trainingTally,
      ITEM.starJade,
    ],
  ],
  [
    5,
    [
      ITEM.breakthroughPill,
      ITEM.soulSand,
      ITEM.flagCloth,
      ITEM.pigment,
      ITEM.heroVoucher,
      ITEM.lantern,
      ITEM.coupon,
      ITEM.pickaxe,
      ITEM.minersLamp,
      ITEM.rations,
      ITEM.diviningStone,
    ],
  ],
  [
    8,
    [
      ITEM.artOfWar,
      ITEM.wuzi,
      ITEM.sixStrategies,
      ITEM.mengdeBook,
      ITEM.bookOfSongs,
      ITEM.zuoCommentary,
      ITEM.shiji,
      ITEM.hanshu,
      ITEM.nineChapters,
      ITEM.bookOfCrafts,
      ITEM.bookOfFarming,
      ITEM.bookOfMedicine,
    ],
  ],
  [
    10,
    [
      ITEM.overlordToken,
      ITEM.awakeningStone,
      ITEM.darkIron,
      ITEM.guessTicket,
      ITEM.hourClock,
      ITEM.drillOrder,
      ITEM.adviceSlips,
      ITEM.elitePoint,
      ITEM.diviningSticks,
      ITEM.die,
    ],
  ],
  [15, [ITEM.flagSoul, ITEM.horn, ITEM.bronzeGear]],
  [20, [ITEM.paintingSilk, ITEM.invitation, ITEM.bronzeKey]],
  [30, [ITEM.insightCoin]],
  [50, [ITEM.returnPill, ITEM.treasureCharm]],
  [60, [ITEM.eightHourClock, ITEM.marshalOrder, ITEM.steelSpring, ITEM.machinePlan, ITEM.tigerTally]],
  [67, [ITEM.purpleGearChoice, ITEM.soulCasket]],
  [80, [ITEM.musterOrder, ITEM.grandInvitation]],
  [100, [ITEM.recruitOrder, ITEM.heroTokenChest]],
  [120, [ITEM.spiritJade]],
  [
    150,
    [
      ITEM.heroCard,
      ITEM.scholarCard,
      ITEM.eliteOrder,
      ITEM.weaponTicket,
      ITEM.mountTicket,
      ITEM.silkBagTicket,
      ITEM.ornamentTicket,
      ITEM.equipmentTicket,
      ITEM.heroTicket,
    ],
  ],
  [200, [ITEM.redPacket, ITEM.legionPacket, ITEM.royalOrder]],
  [
    300,
    [
      ITEM.militaryScroll,
      ITEM.confucianScroll,
      ITEM.taoistScroll,
      ITEM.legalistScroll,
      ITEM.mohistScroll,
      ITEM.diplomatScroll,
    ],
  ],
  [304, [ITEM.orangeGearChoice, ITEM.weaponChoice, ITEM.mountChoice]],
  // stand-ins for heroes who are eaten, by quality
  ...[8, 20, 60, 500, 5000, 15_000].flatMap((hero, place): [number, number[]][] => [
    [hero, [ITEM.greenForRank + place]],
    [1.5 * hero, [ITEM.greenForStar + place]],
  ]),
];

/** Gold that one piece of an item or a currency is worth. */
export function itemValue(id: number): number {
  const [value] = VALUES.find(([, ids]) => ids.includes(id)) ?? [];
  if (!value) throw new Error(`nobody has said what ${id} is worth`);
  return value;
}

/** How many pieces of an item or a currency are worth so much gold: as a reward, or as a price. */
export const countFor = (gold: number, id: number): number => tidy(gold / itemValue(id));

/** Some things that are together worth so much gold, and each of them as much as the others. */
export const worth = (gold: number, ...ids: number[]): [id: number, count: number][] =>
  ids.map(id => [id, countFor(gold / ids.length, id)]);

/** Gold that a hero is worth, from blue to gold. */
export const HERO_VALUES: Record<number, number> = { 3: 20, 4: 60, 5: 500, 6: 5000, 7: 15_000 };

/** Gold that a piece of gear or a war soul is worth. */
export const gearValue = (quality: number) => tidy(15 * 4.5 ** (quality - 3));

/** Tokens that make a hero. */
export const HERO_TOKENS: Record<number, number> = { 5: 50, 6: 80, 7: 120 };

/** Pieces of each currency that a free player earns in a day, one month after the beginning. */
export const DAILY_INCOME: Record<number, number> = {
  [CURRENCY.gold]: 150,
  [CURRENCY.treasureCoin]: 30,
  [CURRENCY.honour]: 900,
  [CURRENCY.support]: 10_000,
  [CURRENCY.terraceCoin]: 300,
  [CURRENCY.ladderCoin]: 300,
  [CURRENCY.heroSoul]: 60,
  [CURRENCY.legionCoin]: 300,
  [CURRENCY.blessing]: 600,
  [CURRENCY.weaponCoin]: 450,
  [CURRENCY.armyPay]: 600,
  [CURRENCY.prestige]: 150,
  [CURRENCY.merit]: 300,
  [CURRENCY.contestPoint]: 300,
  [ITEM.insightCoin]: 1,
};
