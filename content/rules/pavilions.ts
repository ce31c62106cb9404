import { ACTIVITY, BUTTON, GEAR, HERO, ITEM } from '../names';

/** A pavilion of the treasury that opens at the month's end: what is drawn there, and sold to who has drawn. */
export interface Pavilion {
  actId: number;
  button: number;
  /** The type of its prizes in `treasurepool`. */
  pool: number;
  /** Pays for a draw. */
  ticket: number;
  /** The type of its offers in `mall`. */
  shop: number;
  /** To choose something orange from. */
  chest: number;
  /** The rarest prizes; where there are more than the pool holds, they take turns. */
  red: readonly number[];
  orange: readonly number[];
  materials: readonly number[];
}

/** Their messages and slices are called after these names. */
export const PAVILIONS = {
  Weapon: {
    actId: ACTIVITY.weaponPavilion,
    button: BUTTON.weaponPavilion,
    pool: 1,
    ticket: ITEM.weaponTicket,
    shop: 29,
    chest: ITEM.weaponChoice,
    red: [GEAR.greenDragonBlade, GEAR.skyHalberd, GEAR.featherFan],
    orange: [GEAR.serpentSpear, GEAR.silverSpear, GEAR.yitianSword],
    materials: [ITEM.swordStone, ITEM.whettingSand, ITEM.swordSpirit],
  },
  Mount: {
    actId: ACTIVITY.mountPavilion,
    button: BUTTON.mountPavilion,
    pool: 2,
    ticket: ITEM.mountTicket,
    shop: 30,
    chest: ITEM.mountChoice,
    red: [GEAR.redHare, GEAR.wuzhui],
    orange: [GEAR.jueying, GEAR.dilu, GEAR.whiteLion],
    materials: [ITEM.halter, ITEM.horseshoe, ITEM.clover],
  },
  Jewely: {
    actId: ACTIVITY.silkBagPavilion,
    button: BUTTON.silkBagPavilion,
    pool: 3,
    ticket: ITEM.silkBagTicket,
    shop: 32,
    chest: ITEM.orangeGearChoice,
    red: [
      GEAR.eightTrigrams,
      GEAR.longzhongPlan,
      GEAR.departureMemorial,
      GEAR.lastLetter,
      GEAR.bedsidePlan,
      GEAR.welcomedEmperor,
    ],
    orange: [
      GEAR.emptyCity,
      GEAR.eastWind,
      GEAR.sevenReleases,
      GEAR.burningRedCliffs,
      GEAR.secretMarch,
      GEAR.alteredLetter,
    ],
    materials: [ITEM.goldThread, ITEM.soulSand, ITEM.starJade],
  },
  Cloth: {
    actId: ACTIVITY.ornamentPavilion,
    button: BUTTON.ornamentPavilion,
    pool: 4,
    ticket: ITEM.ornamentTicket,
    shop: 33,
    chest: ITEM.orangeGearChoice,
    red: [GEAR.imperialSeal, GEAR.heShiJade, GEAR.suiPearl, GEAR.crown],
    orange: [GEAR.dragonDisc, GEAR.sevenTreasures, GEAR.goldBelt, GEAR.dragonHook],
    materials: [ITEM.jadeSand, ITEM.pigment, ITEM.paintingSilk],
  },
  Card: {
    actId: ACTIVITY.heroPavilion,
    button: BUTTON.heroPavilion,
    pool: 6,
    ticket: ITEM.heroTicket,
    shop: 37,
    chest: ITEM.orangeGearChoice,
    red: [HERO.guanYu, HERO.liuBei, HERO.caoCao, HERO.zhouYu],
    orange: [HERO.zhangFei, HERO.huangZhong, HERO.sunCe, HERO.luXun],
    materials: [ITEM.rankPill, ITEM.starJade, ITEM.breakthroughPill],
  },
  Equip: {
    actId: ACTIVITY.equipmentPavilion,
    button: BUTTON.equipmentPavilion,
    pool: 7,
    ticket: ITEM.equipmentTicket,
    shop: 38,
    chest: ITEM.orangeGearChoice,
    red: [GEAR.qilinSword, GEAR.qilinHelmet, GEAR.qilinArmour, GEAR.qilinBoots],
    orange: [GEAR.dragonSword, GEAR.dragonHelmet, GEAR.dragonArmour, GEAR.dragonBoots],
    materials: [ITEM.refiningStone, ITEM.quenchingOil, ITEM.darkIron],
  },
} satisfies Record<string, Pavilion>;

export type PavilionName = keyof typeof PAVILIONS;

/** How many prizes of a kind are in the pool, and in how many ten thousandths of all draws each of them comes. */
export const POOL = [
  { kind: 'red', count: 2, rate: 50 },
  { kind: 'orange', count: 3, rate: 300 },
  { kind: 'materials', count: 3, rate: 3000 },
] as const;
