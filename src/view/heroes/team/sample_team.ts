import type { Bag, Common, Replies } from '../../../../content/made/messages';
import { GEAR, HERO, ITEM } from '../../../../content/names';
import { ownRole } from '../../dev/kit/sample';
import { pieceOf, stacks } from '../../dev/kit/things';

const GROWTH = { study: 0, awaken: 0, levelUpRate: 7000 };

const member = (pos: number, id: number, level: number, rank: number, star: number): Common.Member => ({
  ...GROWTH,
  pos,
  cardPos: pos,
  uid: 100 + pos,
  id,
  level,
  rank,
  star,
  maxHP: 76_400 - pos * 900,
  attack: 9862 - pos * 300,
  phyDef: 3240,
  magDef: 2875,
  energy: 0,
  backEnergy: 25,
  body: 0,
  hitRate: 11_800,
  dodge: 2175,
  crit: 3250,
  tough: 1800,
  damageEnhancePerc: 0,
  damageReductionPerc: 0,
  skillEnhance: 0,
  skillResist: 0,
  critDamageUp: 0,
  critDamageDown: 0,
  nextLevel: [861, 2380, 24, 22],
});

const spare = (uid: number, id: number, lv: number, rank: number, star: number): Bag.BagHero => ({
  ...GROWTH,
  uid,
  id,
  lv,
  rank,
  star,
  count: 1,
  enter: false,
  etype: 0,
  cardPos: 0,
});

/** Heroes who wait outside the team. */
export const spareHeroes = [
  spare(201, HERO.diaoChan, 91, 3, 3),
  spare(202, HERO.pangTong, 89, 2, 2),
  spare(203, HERO.xiahouDun, 76, 4, 4),
  spare(204, HERO.dianWei, 72, 2, 1),
  spare(205, HERO.sunShangxiang, 57, 1, 2),
  spare(206, HERO.ganNing, 1, 0, 0),
];

/** Blades that nobody wears. */
export const spareBlades = [
  pieceOf(301, GEAR.qilinSword, 0, 0),
  pieceOf(302, GEAR.dragonSword, 0, 0, { streng: 5, refine: 2 }),
  pieceOf(303, GEAR.tigerHalberd, 0, 0, { streng: 8, refine: 3 }),
  pieceOf(304, GEAR.refinedBlade, 0, 0, { streng: 6, refine: 1 }),
];

/** A team that has come far, with some of its gear. */
export const sampleTeam: Partial<Replies> = {
  ...ownRole,
  MsgBagDataRsp: {
    cardBag: spareHeroes,
    mapBag: stacks([ITEM.breakthroughPill, 36], [ITEM.refiningStone, 2372], [ITEM.darkIron, 10]),
    equipBag: spareBlades,
    clothBag: [pieceOf(311, GEAR.dragonDisc, 0, 0)],
  } as Bag.MsgBagDataRsp,
  MsgUpdateCardDataRsp: {
    list: [
      member(1, HERO.ownSpear, 98, 7, 5),
      member(2, HERO.lvBu, 96, 6, 6),
      member(3, HERO.zhaoYun, 95, 6, 5),
      member(4, HERO.guanYu, 92, 5, 3),
      member(5, HERO.huangZhong, 88, 4, 4),
    ],
  },
  MsgEquipInfoRsp: {
    list: [
      {
        cardPos: 1,
        equipPos: [1, 2, 3, 4].map(slot => pieceOf(400 + slot, 31500 + slot, 1, slot, { refine: 2 + (slot % 2) })),
      },
    ],
  },
  MsgClothInfoRsp: {
    list: [{ cardPos: 1, equipPos: [pieceOf(411, GEAR.sevenTreasures, 1, 1), pieceOf(412, GEAR.purpleCrown, 1, 2)] }],
  },
  MsgWeaponInfoRsp: { list: [{ cardPos: 1, equipPos: [pieceOf(421, GEAR.serpentSpear, 1, 1, { lv: 0 })] }] },
  MsgJewelyInfoRsp: {
    list: [{ cardPos: 1, equipPos: [pieceOf(431, GEAR.emptyCity, 1, 1), pieceOf(432, GEAR.chainedPlans, 1, 2)] }],
  },
};
