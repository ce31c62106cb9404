import type { Common, OtherPeople } from '../../../../../content/made/messages';
import { dataOf, deepCopyObj } from '../../../../helpers/data';

type Groups = readonly Common.GearPos[];
type GearSlice =
  'equipData' | 'ernamentData' | 'silkBagData' | 'godData' | 'horseData' | 'soulData' | 'formaData' | 'counseData';

// What the hero at a position wears, copied; with groups, those of another player.
export const getEquipData = gearIn('equipData');
/** Ornaments. */
export const getErnamentData = gearIn('ernamentData');
export const getSilkBagData = gearIn('silkBagData');
/** The divine weapon. */
export const getGodData = gearIn('godData');
/** The mount. */
export const getHorseData = gearIn('horseData');
/** War souls. */
export const getSoulBagData = gearIn('soulData');
/** Trigrams. */
export const getFormaBagData = gearIn('formaData');
/** Advisers. */
export const getCounseBagData = gearIn('counseData');

/** Keeps the gear of the player who is looked at, so that its sets can be counted. */
export function setOtherData({ Weapon, Cloth, Jewely, Equip, Soul }: OtherPeople.MsgOtherPeopleDataRsp): void {
  globalThis.OtherData = {
    weapon: regroup(Weapon),
    cloth: regroup(Cloth),
    jewely: regroup(Jewely),
    equip: regroup(Equip),
    soul: regroup(Soul),
  };
}

function gearIn(slice: GearSlice) {
  return (position: number, groups: Groups = kivra.NewStore.getData(slice).list ?? []): Common.Item[] =>
    deepCopyObj(dataOf(groups, 'cardPos', position)?.equipPos ?? []);
}

/** One group for each position: the server may send several. */
export function regroup(groups: Groups = []): Common.GearPos[] {
  const positions = new Map<number, Common.GearPos>();
  for (const { cardPos, equipPos } of groups) {
    if (!equipPos) continue;
    const before = positions.get(cardPos)?.equipPos ?? [];
    positions.set(cardPos, { cardPos, equipPos: [...before, ...equipPos] });
  }
  return [...positions.values()];
}
