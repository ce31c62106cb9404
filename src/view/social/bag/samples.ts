/*
 * Made-up data for showing three views in the development kit: server messages for the bag, data
 * for the choice window, and a row for its unit. The lists of the bag are built by one helper that
 * numbers the pieces, except the heroes, which are put together field by field.
 */
import type { Bag, Common } from '../../../../content/made/messages';
import { GEAR, HERO, ITEM } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../dev/kit/things';

/**
 * Numbers run on from `from`, so lists stay apart only while each ends before the next one starts:
 * the 17 items take 1 to 17, the heroes 100 to 104, the gear 200 to 205.
 */
const things = (ids: number[], from: number, more?: Partial<Common.Item>): Common.Item[] =>
  ids.map((id, place) => pieceOf(from + place, id, 0, 0, more));

/**
 * The place here also sets the count below: `(place * 37) % 90` gives 0, 37, 74, 21 for the first
 * four, and `|| 1` turns the 0 into 1.
 */
const items = [
  ITEM.orangeGearChoice,
  ITEM.legionPacket,
  ITEM.goldCasket,
  ITEM.festivalBag,
  ITEM.coinChest,
  ITEM.gemCasket,
  ITEM.supplyChest,
  ITEM.coinBag,
  ITEM.goldForRank,
  ITEM.qilinSwordPlan,
  ITEM.awakeningStone,
  ITEM.forgeFire,
  ITEM.tigerTally,
  ITEM.artOfWar,
  ITEM.darkIron,
  ITEM.recruitOrder,
  ITEM.lantern,
];
const heroes = [HERO.guanYu, HERO.zhangFei, HERO.dianWei, HERO.pangTong, HERO.sunShangxiang].map(
  (id, place): Bag.BagHero => {
    // Levels fall by six: 40, 34, 28, 22, 16. An eighth hero would get -2.
    const steps = { lv: 40 - 6 * place, rank: 3, star: 2, study: 0, awaken: 0, levelUpRate: 10_000 };
    return { id, uid: 100 + place, count: 1, ...steps, enter: false, etype: 0, cardPos: 0 };
  },
);

export const samples: Samples = {
  common_bag_sys: {
    messages: {
      ...ownRole,
      MsgBagDataRsp: {
        mapBag: things(items, 1).map((item, place) => ({ ...item, count: (place * 37) % 90 || 1 })),
        cardBag: heroes,
        equipBag: things(
          [GEAR.dragonSword, GEAR.dragonHelmet, GEAR.tigerArmour, GEAR.tigerBoots, GEAR.refinedBlade, GEAR.ringSword],
          200,
          {
            streng: 7,
          },
        ),
        clothBag: things([GEAR.dragonDisc, GEAR.nightPearl, GEAR.bronzeMirror], 300, { lv: 6 }),
        jewelyBag: things([GEAR.emptyCity, GEAR.chainedPlans], 400, { lv: 3 }),
        weaponBag: things([GEAR.skyHalberd, GEAR.twinSwords, GEAR.ironSpear], 500, { lv: 0 }),
        mountBag: things([GEAR.redHare, GEAR.xiliangHorse], 600, { lv: 0 }),
        soulBag: things([GEAR.tigerSoul, GEAR.taotieSoul], 700),
        arrangeBag: things([50113, 50112], 800),
        counsellorBag: things([41602, 41401], 900, { randomSkill: [1, 2] }),
        corpsBag: things([GEAR.tigerLeopardRiders, GEAR.jiefanTroops], 1000, { lv: 2 }),
      },
    },
  },
  bag_choice_pop: { data: { id: ITEM.orangeGearChoice, count: 8 } },
  bag_choice_unit: { rows: [{ id: GEAR.dragonSword, count: 2, click: cell => cell.setSelect(true), select: true }] },
};
