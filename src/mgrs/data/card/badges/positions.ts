import type { Common } from '../../../../../content/made/messages';
import { BUTTON, SETTING } from '../../../../../content/names';
import { TEAM_SIZE } from '../../../../../content/rules/economy';
import type { GearRecord } from '../../../../global/attributes';
import { getButtonOpenLevel } from '../../../../helpers/ways/gates';
import { Config } from '../../../../tables/config';
import { setting } from '../../../../tables/setting';
import {
  getCounseBagData,
  getEquipData,
  getErnamentData,
  getFormaBagData,
  getGodData,
  getHorseData,
  getSilkBagData,
  getSoulBagData,
} from '../gear/lists';
import { setCultureRedPoint } from './heroes';
import * as pieces from './pieces';

type Member = Common.Member;

const SLOTS = [1, 2, 3, 4];
/** Families as the bag numbers them. */
const BAG = { equipment: 2, ornaments: 3, weapons: 4, silkBags: 5, mounts: 6, souls: 7, trigrams: 9, advisers: 10 };

const bag = () => kivra.DataMgr.getDataInst('Bag');
const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Something can be done for a hero of the team. */
export const getAllRedPoint = (): boolean => getAllCardRedPoint() || getAllEquipRedPoint();

/** A hero can be raised, or another one can join. */
export function getAllCardRedPoint(): boolean {
  const { list = [] } = heroes().getGroupData();
  return list.some(setCultureRedPoint) || (list.length < TEAM_SIZE && heroes().getNoUpCard().length > 0);
}

export const getAllEquipRedPoint = (): boolean => (heroes().getGroupData().list ?? []).some(getPosCardRedPoint);

/** Something can be done with the gear of a hero. */
export const getPosCardRedPoint = (hero: Member): boolean =>
  getAllPosEquipRedPoint(hero) ||
  getPosErnamentRedPoint(hero) ||
  getPosGodRedPoint(hero) ||
  getPosHorseRedPoint(hero) ||
  getPosSilkBagRedPoint(hero);

/** A slot is empty for which there is a spare piece, or a piece can be raised. */
export function getAllPosEquipRedPoint({ pos }: Member): boolean {
  if (!getButtonOpenLevel(BUTTON.equipment)) return false;
  const worn = getEquipData(pos);
  return SLOTS.some(slot => {
    const inSlot = worn.filter(({ equipIndex }) => equipIndex === slot);
    if (inSlot.length) return inSlot.some(pieces.getPosEquipRedPoint);
    return bag().getItemList(BAG.equipment, slot).length > 0;
  });
}

interface Family {
  kind: number;
  button: number;
  slots: number;
  worn: (position: number) => Common.Item[];
  canRaise: (piece: GearRecord) => boolean;
}

/** The same for the other families. */
const callsFor =
  ({ kind, button, slots, worn, canRaise }: Family) =>
  ({ pos }: Member): boolean => {
    if (!getButtonOpenLevel(button)) return false;
    const own = worn(pos);
    return (own.length < slots && bag().getItemList(kind, null, pos).length > 0) || own.some(canRaise);
  };

export const getPosErnamentRedPoint = callsFor({
  kind: BAG.ornaments,
  button: BUTTON.ornaments,
  slots: 4,
  worn: getErnamentData,
  canRaise: pieces.setErnamentCost,
});
export const getPosSilkBagRedPoint = callsFor({
  kind: BAG.silkBags,
  button: BUTTON.silkBags,
  slots: 6,
  worn: getSilkBagData,
  canRaise: pieces.setSilkBagCost,
});
export const getPosGodRedPoint = callsFor({
  kind: BAG.weapons,
  button: BUTTON.weapons,
  slots: 1,
  worn: getGodData,
  canRaise: pieces.setGodRedPoint,
});
export const getPosHorseRedPoint = callsFor({
  kind: BAG.mounts,
  button: BUTTON.mounts,
  slots: 1,
  worn: getHorseData,
  canRaise: pieces.setHorseRedPoint,
});

/** A spare war soul fits an empty slot that the hero's stars have opened. */
export function getPosSoulRedPoint({ pos, star }: Member): boolean {
  if (!getButtonOpenLevel(BUTTON.souls)) return false;
  const open = setting(SETTING.soulStars, []).filter(stars => star >= Number(stars));
  const filled = getSoulBagData(pos).map(({ equipIndex }) => equipIndex);
  const hasRoom = SLOTS.some(slot => slot <= open.length && !filled.includes(slot));
  return hasRoom && bag().getItemList(BAG.souls, null, pos).length > 0;
}

/** Somebody could advise a hero who has a place free for it. */
export function getCardAdviserRedPoint(position: number): boolean {
  const level = heroes().getMyHeroCardData()?.level ?? 0;
  const places = setting(SETTING.adviserLevels, []).filter(needed => level >= Number(needed)).length;
  return getCounseBagData(position).length < places && bag().getItemList(BAG.advisers).length > 0;
}

/** A spare trigram fits an empty slot. */
export function getCardFormaRedPoint(position: number): boolean {
  const filled = getFormaBagData(position).map(({ equipIndex }) => equipIndex);
  const types = bag()
    .getItemList(BAG.trigrams)
    .map(({ id }) => Config('trigram')?.[id]?.type);
  return types.some(type => !!type && !filled.includes(type));
}
