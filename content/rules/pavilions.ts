import { ACTIVITY, BUTTON } from '../names';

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
    ticket: 1124,
    shop: 29,
    chest: 2017,
    red: [34601, 34602, 34603],
    orange: [34501, 34502, 34503],
    materials: [1010, 1011, 1012],
  },
  Mount: {
    actId: ACTIVITY.mountPavilion,
    button: BUTTON.mountPavilion,
    pool: 2,
    ticket: 1125,
    shop: 30,
    chest: 2018,
    red: [35601, 35602],
    orange: [35501, 35502, 35503],
    materials: [1014, 1015, 1016],
  },
  Jewely: {
    actId: ACTIVITY.silkBagPavilion,
    button: BUTTON.silkBagPavilion,
    pool: 3,
    ticket: 1126,
    shop: 32,
    chest: 2016,
    red: [33601, 33602, 33603, 33604, 33605, 33606],
    orange: [33501, 33502, 33503, 33504, 33505, 33506],
    materials: [1009, 1027, 1144],
  },
  Cloth: {
    actId: ACTIVITY.ornamentPavilion,
    button: BUTTON.ornamentPavilion,
    pool: 4,
    ticket: 1127,
    shop: 33,
    chest: 2016,
    red: [32601, 32602, 32603, 32604],
    orange: [32501, 32502, 32503, 32504],
    materials: [1008, 1092, 1093],
  },
  Card: {
    actId: ACTIVITY.heroPavilion,
    button: BUTTON.heroPavilion,
    pool: 6,
    ticket: 1129,
    shop: 37,
    chest: 2016,
    red: [10104, 10119, 10120, 10121],
    orange: [10105, 10107, 10109, 10218],
    materials: [1002, 1144, 1003],
  },
  Equip: {
    actId: ACTIVITY.equipmentPavilion,
    button: BUTTON.equipmentPavilion,
    pool: 7,
    ticket: 1128,
    shop: 38,
    chest: 2016,
    red: [31601, 31602, 31603, 31604],
    orange: [31501, 31502, 31503, 31504],
    materials: [1005, 1007, 1006],
  },
} satisfies Record<string, Pavilion>;

export type PavilionName = keyof typeof PAVILIONS;

/** How many prizes of a kind are in the pool, and in how many ten thousandths of all draws each of them comes. */
export const POOL = [
  { kind: 'red', count: 2, rate: 50 },
  { kind: 'orange', count: 3, rate: 300 },
  { kind: 'materials', count: 3, rate: 3000 },
] as const;
