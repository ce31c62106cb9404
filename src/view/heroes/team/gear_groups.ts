import type { Common } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import type { GearSlotData } from './card_item_unit';
import { GearType } from './gear_kinds';

type Slots = Omit<GearSlotData, 'cardPos'>[];

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Slots of one kind, each with the piece that names it. */
function numbered(type: GearType, buttonId: number, count: number, worn: Common.Item[]): Slots {
  return Array.from({ length: count }, (_, index) => {
    const item = worn.find(({ equipIndex }) => equipIndex === index + 1);
    return { type, buttonId, index, item };
  });
}

/** The gear of a hero on the team's page, and what changes it. */
export const gearGroups = {
  equipment: {
    events: ['MsgEquipBagUpdate'],
    slotsOf: (pos: number) => numbered(GearType.Equipment, BUTTON.equipment, 4, heroes().getEquipData(pos)),
  },
  ornaments: {
    events: ['MsgClothBagUpdate'],
    slotsOf: (pos: number) => numbered(GearType.Ornament, BUTTON.ornaments, 4, heroes().getErnamentData(pos)),
  },
  mounts: {
    events: ['MsgWeaponBagUpdate', 'MsgMountBagUpdate'],
    slotsOf: (pos: number): Slots => [
      { type: GearType.Weapon, buttonId: BUTTON.weapons, index: 0, item: heroes().getGodData(pos)[0] },
      { type: GearType.Mount, buttonId: BUTTON.mounts, index: 1, item: heroes().getHorseData(pos)[0] },
    ],
  },
  silkBags: {
    events: ['MsgJewelyBagUpdate'],
    slotsOf: (pos: number) => numbered(GearType.SilkBag, BUTTON.silkBags, 6, heroes().getSilkBagData(pos)),
  },
} as const;
export type GearGroup = keyof typeof gearGroups;
