/*
 * Tells for one gear record whether it can go up a step now. The checks share one path: a level
 * from the record is held against a cap from the settings, and the price of the step is held
 * against what the player owns. Tables differ in how that price is found, by quality and level, by
 * the next level alone, or on the gear's own row. No state is kept here, and the joint checks only
 * combine the single ones with "or", so one possible step is enough for the position checks that
 * call them.
 */
import { BUTTON, SETTING } from '../../../../../content/names';
import { sublimation } from '../../../../../content/rules/gear';
import type { GearRecord } from '../../../../global/attributes';
import { itemEnough } from '../../../../helpers/things/prices';
import { getButtonOpenLevel } from '../../../../helpers/ways/gates';
import { Config } from '../../../../tables/config';
import { rowWith } from '../../../../tables/row_with';
import { canPay, canPaySome, isBelow } from './costs';

/** Whether a piece of gear can be raised by one step: it is below its cap, and the player can pay. */

// ---- equipment

/** Places of its caps. */
const [STRENGTH, REFINE, POUR, GEM] = [0, 1, 2, 3];

/** The row with the price of a next step. */
export const equipmentStep = (table: 'equipmentlv' | 'equiprefine' | 'equipirri', { id }: GearRecord, level = 0) =>
  rowWith(table, { quality: Config('equipment')?.[id]?.quality, level });

/** Equipment never gets ahead of the lead hero. */
export function setStrengCost(piece: GearRecord): boolean {
  // With the lead hero at level 40, a piece at 39 goes on to the cap and the price, while one at
  // 40 is refused. Without data of the lead hero the level counts as 0, so no piece passes.
  const { streng = 0 } = piece;
  const level = kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0;
  return (
    streng < level &&
    isBelow(streng, SETTING.equipmentCaps, STRENGTH) &&
    canPay(equipmentStep('equipmentlv', piece, streng))
  );
}

/**
 * A missing refine level counts as 0 in both calls, so the first step is priced by the row of
 * level 0.
 */
export const setRefineCost = (piece: GearRecord): boolean =>
  isBelow(piece.refine, SETTING.equipmentCaps, REFINE) && canPay(equipmentStep('equiprefine', piece, piece.refine));

export const setNoteCost = (piece: GearRecord): boolean =>
  isBelow(piece.pour, SETTING.equipmentCaps, POUR) && canPay(equipmentStep('equipirri', piece, piece.pour));

/** One of its gems. */
export const setSpritCost = ({ lithosList = [] }: GearRecord): boolean =>
  lithosList.some(
    ({ type, level }) => isBelow(level, SETTING.equipmentCaps, GEM) && canPaySome(rowWith('gem', { lv: level, type })),
  );

/**
 * Stops at the first step that is possible. For gems, one part of the price in hand is enough; the
 * other three need the whole price.
 */
export const getPosEquipRedPoint = (piece: GearRecord): boolean =>
  setStrengCost(piece) || setRefineCost(piece) || setSpritCost(piece) || setNoteCost(piece);

// ---- ornaments and silk bags

/** The row of its level, with the price of the next one. */
export const ornamentStep = (table: 'specialtylv' | 'jewelylv', { id, lv = 0 }: GearRecord) =>
  rowWith(table, { level: lv, quality: Config('item')?.[id]?.quality });

function canLevelUp(table: 'specialtylv' | 'jewelylv', button: number, piece: GearRecord): boolean {
  // Both families share one list of caps: silk bags stand at place 1, ornaments at place 0. The
  // table name decides, so a third table would need its own place here.
  const isOpen = getButtonOpenLevel(button) && isBelow(piece.lv, SETTING.ornamentCaps, table === 'jewelylv' ? 1 : 0);
  return isOpen && canPay(ornamentStep(table, piece));
}

export const setErnamentCost = (ornament: GearRecord) => canLevelUp('specialtylv', BUTTON.ornaments, ornament);
export const setSilkBagCost = (silkBag: GearRecord) => canLevelUp('jewelylv', BUTTON.silkBags, silkBag);

// ---- mounts and divine weapons, which have to be worn

const WEAPONS = {
  rows: 'weapon',
  caps: SETTING.weaponCaps,
  rank: 'weaponadvance',
  refine: 'weaponrefine',
  raise: 'weaponraise',
} as const;
/**
 * Has the same keys as the weapons, so that the functions below can take either one.
 */
const MOUNTS = {
  rows: 'mount',
  caps: SETTING.mountCaps,
  rank: 'mountadvance',
  refine: 'mountrefine',
  raise: 'mountraise',
} as const;
type Kind = typeof WEAPONS | typeof MOUNTS;

/** Places of their caps. */
const CAP = { rank: 0, refine: 1, star: 2, raise: 3 };

/**
 * The track names three things at once: the field of the gear, the place of the cap and the key of
 * the price table. For a mount and "refine" these are gear.refine, place 1 and "mountrefine".
 */
function canImprove(kind: Kind, track: 'rank' | 'refine', gear: GearRecord): boolean {
  const { id, cardPos, [track]: level = 0 } = gear;
  // Position 0 or none means that nobody wears it, and then no step is offered.
  if (!cardPos || !isBelow(level, kind.caps, CAP[track])) return false;
  return canPay(rowWith(kind[track], { quality: Config(kind.rows)?.[id]?.quality, level }));
}

function canStarUp(kind: Kind, { id, cardPos, star }: GearRecord): boolean {
  // Only the first entry of the star price is read, as item id and count, and it doesn't depend on
  // the star reached. A row without one gives no step.
  const [price] = Config(kind.rows)?.[id]?.staritem ?? [];
  return !!cardPos && isBelow(star, kind.caps, CAP.star) && !!price && itemEnough({ id: price[0], count: price[1] });
}

function canSublime(kind: Kind, gear: GearRecord): boolean {
  const level = sublimation(gear);
  // The price stands in the row of the level to be reached, unlike rank and refine, which use the
  // row of the present level: from 2 to 3 it is row 3. Without a next row the answer is no.
  return !!gear.cardPos && isBelow(level, kind.caps, CAP.raise) && canPay(Config(kind.raise)?.[level + 1]);
}

export const setGodRankCost = (weapon: GearRecord) => canImprove(WEAPONS, 'rank', weapon);
export const setGodRefineCost = (weapon: GearRecord) => canImprove(WEAPONS, 'refine', weapon);
export const setGodStarCost = (weapon: GearRecord) => canStarUp(WEAPONS, weapon);
export const setGodSubCost = (weapon: GearRecord) => canSublime(WEAPONS, weapon);

export const setHorseRankCost = (mount: GearRecord) => canImprove(MOUNTS, 'rank', mount);
export const setHorseRefineCost = (mount: GearRecord) => canImprove(MOUNTS, 'refine', mount);
export const setHorseStarCost = (mount: GearRecord) => canStarUp(MOUNTS, mount);
export const setHorseSubCost = (mount: GearRecord) => canSublime(MOUNTS, mount);

/**
 * Sublimation isn't asked here, so a weapon for which only that step is possible gives false.
 */
export const setGodRedPoint = (weapon: GearRecord): boolean =>
  getButtonOpenLevel(BUTTON.weapons) && (setGodRankCost(weapon) || setGodStarCost(weapon) || setGodRefineCost(weapon));

export const setHorseRedPoint = (mount: GearRecord): boolean =>
  getButtonOpenLevel(BUTTON.mounts) &&
  (setHorseStarCost(mount) || setHorseRankCost(mount) || setHorseRefineCost(mount));
