import type { Descriptor } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import type { GearRecord } from '../../../global/attributes';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import { isBelow } from '../../../mgrs/data/card/badges/costs';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import type { Piece } from '../gear/piece_after';
import { GearType } from '../team/gear_kinds';

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Asks for one step of a piece. */
const step =
  <M extends { uid: number }>(request: () => Descriptor<M>) =>
  (uid?: number) =>
    kivra.Net.request(request() as Descriptor<{ uid: number }>, { uid });

/** What mounts and divine weapons differ in; numbers of texts are rows of `i18n`. */
export const kinds = [
  {
    type: GearType.Mount,
    isWeapon: false,
    event: 'MsgMountBagUpdate',
    rows: 'mount',
    caps: SETTING.mountCaps,
    /** The type of the rows that have prices. */
    priced: 1,
    texts: {
      title: 1001425,
      train: 1001722,
      heading: 1001621,
      /** Attributes, talents, the heroes it is made for and what it gives to them. */
      parts: [1001031, 1001032, 1001033, 1001035],
      linked: 1001038,
      unlocked: 1001034,
      refined: 1002139,
      noSpare: 1001437,
      empty: 1001443,
      training: 1001449,
      start: '自动驯养',
      rules: 1002910,
      noSmelting: 1002905,
      smelting: 1002907,
    },
    raise: {
      rank: step(() => Proto_MAP.Mount.MsgStrengMountRankReq),
      refine: step(() => Proto_MAP.Mount.MsgStrengMountRefineReq),
      star: step(() => Proto_MAP.Mount.MsgStrengMountStarReq),
      lv: step(() => Proto_MAP.Mount.MsgStrengMountLvReq),
      sublime: step(() => Proto_MAP.Mount.MsgSublimationMountReq),
    },
    reset: step(() => Proto_MAP.Mount.MsgResetMountReq),
    smelt: (uid: number) => kivra.Net.request(Proto_MAP.Mount.MsgMountSmeltReq, { uidList: [uid] }),
    lights: {
      rank: (piece: GearRecord) => heroes().setHorseRankCost(piece),
      refine: (piece: GearRecord) => heroes().setHorseRefineCost(piece),
      star: (piece: GearRecord) => heroes().setHorseStarCost(piece),
      sublime: (piece: GearRecord) => heroes().setHorseSubCost(piece),
    },
  },
  {
    type: GearType.Weapon,
    isWeapon: true,
    event: 'MsgWeaponBagUpdate',
    rows: 'weapon',
    caps: SETTING.weaponCaps,
    priced: 2,
    texts: {
      title: 1001424,
      train: 1001594,
      heading: 1001528,
      parts: [1001040, 1001041, 1001042, 1001044],
      linked: 2200004,
      unlocked: 1001043,
      refined: 1001724,
      noSpare: 1001436,
      empty: 1001444,
      training: 1001448,
      start: '自动灌注',
      rules: 1002908,
      noSmelting: 1002904,
      smelting: 1002906,
    },
    raise: {
      rank: step(() => Proto_MAP.Weapon.MsgStrengWeaponRankReq),
      refine: step(() => Proto_MAP.Weapon.MsgStrengWeaponRefineReq),
      star: step(() => Proto_MAP.Weapon.MsgStrengWeaponStarReq),
      lv: step(() => Proto_MAP.Weapon.MsgStrengWeaponLvReq),
      sublime: step(() => Proto_MAP.Weapon.MsgSublimationWeaponReq),
    },
    reset: step(() => Proto_MAP.Weapon.MsgResetWeaponReq),
    smelt: (uid: number) => kivra.Net.request(Proto_MAP.Weapon.MsgWeaponSmeltReq, { uidList: [uid] }),
    lights: {
      rank: (piece: GearRecord) => heroes().setGodRankCost(piece),
      refine: (piece: GearRecord) => heroes().setGodRefineCost(piece),
      star: (piece: GearRecord) => heroes().setGodStarCost(piece),
      sublime: (piece: GearRecord) => heroes().setGodSubCost(piece),
    },
  },
] as const;
export type Kind = (typeof kinds)[number];

/** Places of the caps. */
export const CAP = { rank: 0, refine: 1, star: 2, lv: 3, sublime: 4 };

/** What is raised on a tab of its own, with the texts for it. */
export const tracks = {
  rank: { column: 'lvattr', unit: 1001694, gain: 1001727, cost: 1001712, text: '进阶' },
  refine: { column: 'refineattr', unit: 1001695, gain: undefined, cost: 1001723, text: '精炼' },
  star: { column: 'starattr', unit: 1001725, gain: 1001726, cost: 1001710, text: '升星' },
} as const;
export type Track = keyof typeof tracks;

export const rowOf = ({ rows }: Kind, { id }: GearRecord) => Config(rows)?.[id];

export const isFull = ({ caps }: Kind, track: Track, piece: GearRecord) => !isBelow(piece[track], caps, CAP[track]);

/** All that the next step takes; nothing after the last one. */
export function priceOf(kind: Kind, track: Track, piece: Piece): RewardEntry<number>[] {
  if (isFull(kind, track, piece)) return [];
  const { quality, staritem = [] } = rowOf(kind, piece) ?? {};
  if (track === 'star') return staritem.slice(0, 1).map(([id, count]) => ({ id, count }));
  const steps = `${kind.rows}${track === 'rank' ? 'advance' : 'refine'}` as const;
  return getItemDataAtStr(rowWith(steps, { type: kind.priced, quality, level: piece[track] ?? 0 })?.cost, false);
}
