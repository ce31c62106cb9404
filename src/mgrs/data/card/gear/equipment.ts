import { times } from '../../../../../content/rules/attributes';
import { equipmentGains, gemRow } from '../../../../../content/rules/gear';
import type { Attributes } from '../../../../../content/tables/forms';
import type { EquipmentRow } from '../../../../../content/tables/gear/gear.rows';
import type { AttributeValue, GearRecord } from '../../../../global/attributes';
import { isAlike } from '../../../../helpers/data';
import { Config } from '../../../../tables/config';
import { getEquipData } from './lists';

type SuitBonus = NonNullable<EquipmentRow['suitattr']>[number];

/** Shown of a set nobody wears. */
const SUIT_PREVIEW = 3;

const equipment = (id: number): EquipmentRow | undefined => Config('equipment')?.[id];
const values = (attributes: readonly (readonly [number, number, ...unknown[]])[]): AttributeValue[] =>
  attributes.map(([type, value]) => ({ type, value }));

/** Everything that a piece of equipment gives. */
export const getEquipAllAttr = (piece: GearRecord): AttributeValue[] => values(equipmentGains(Config, piece));

// ---- its parts

export const getEquipStrengthData = (id: number, level = 0): AttributeValue[] =>
  values(times(equipment(id)?.lvattr, level));

export const getEquipRefineData = (id: number, level = 0): AttributeValue[] =>
  values(times(equipment(id)?.refineattr, level));

/** What a level of pouring gives. */
export const getEquipNoteStoneData = (id: number, level = 0): Attributes =>
  times(equipment(id)?.irrigateattr, level).map(([attribute, value]) => [attribute, value]);

/** Of a gem. */
export const getEquipSpritStoneData = (type: number, level: number): AttributeValue[] =>
  values(gemRow(Config, type, level)?.attr ?? []).filter(attribute => attribute.type);

/** The bonuses for refining, and whether they are reached. */
export const getRefineAdd = ({ id, refine = 0 }: GearRecord) =>
  (equipment(id)?.refinelvattr ?? []).map(([level, ...attr]) => ({ attr, level, enough: level <= refine }));

/** How many pieces of its set its wearer has, and the bonuses of the set by the pieces that they need. */
export function getSuitAttr(piece: GearRecord): { count: number; list: SuitBonus[][] } {
  const { id, cardPos } = piece;
  const { suit: ownSuit, suitattr = [] } = equipment(id) ?? {};
  const suit = piece.suit || ownSuit;
  const worn = cardPos ? getEquipData(cardPos, OtherData.equip) : [];
  const count = cardPos ? worn.filter(each => isAlike(equipment(each.id)?.suit, suit)).length : SUIT_PREVIEW;
  const list: SuitBonus[][] = [];
  for (const bonus of suit ? suitattr : []) {
    if (list.at(-1)?.[0][0] === bonus[0]) list.at(-1)!.push(bonus);
    else list.push([bonus]);
  }
  return { count, list };
}
