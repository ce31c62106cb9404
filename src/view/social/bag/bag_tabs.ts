import type { Descriptor } from '../../../../content/made/messages';
import { VIEW } from '../../../../content/names';
import { isAlike } from '../../../helpers/data';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';
import type { BagEntry } from '../things/base_bag_unit';

interface BagTab {
  /** What `getItemList` calls it. */
  kind: number;
  /** The prefab of its rows. */
  row: number;
  /** Shows a thing in a view of its own. */
  open?(thing: BagEntry): void;
  /** Things open also while the player chooses what goes. */
  opensAlways?: boolean;
  /** Turns things into what is left of them, and what that is called. */
  smelt?: () => Descriptor<{ uidList?: number[] }>;
  verb?: string;
  /** Only these can go. */
  canGo?(thing: BagEntry): boolean;
}

/** Better ones are too good to be melted down with others. */
const GOOD = 5;
const DISMISS = '遣散';

const isCommon = ({ id }: BagEntry) => (Config('item')?.[id]?.quality ?? 1) < GOOD;
const isUnraised = ({ lv, rank, star, refine, attr }: BagEntry) => ![lv, rank, star, refine, attr?.[0]].some(Boolean);

function openTroop({ id, lv = 1, uid }: BagEntry): void {
  const rows = Object.values(Config('soldier') ?? {});
  const row = rows.find(({ itemid, level }) => isAlike(itemid, id) && level === lv);
  if (row) kivra.ViewMgr.showUI('corp_detail_sys', null, 0, { ...row, showButton: true, uid });
}

/** In the order of the tabs. */
export const BAG_TABS: readonly BagTab[] = [
  { kind: 8, row: 0 },
  {
    kind: 2,
    row: 1,
    open: item => openDesignatedUI(VIEW.equipment, { item, reborn: true, inBag: true }),
    smelt: () => Proto_MAP.Equip.MsgEquipSmeltReq,
  },
  {
    kind: 1,
    row: 2,
    open: item => openDesignatedUI(VIEW.hero, { item, reborn: true }),
    smelt: () => Proto_MAP.Card.MsgCardSmeltReq,
    verb: DISMISS,
  },
  { kind: 3, row: 3 },
  { kind: 5, row: 3 },
  {
    kind: 4,
    row: 4,
    open: item => openDesignatedUI(VIEW.weaponOfBag, { item, type: 1, reborn: true }),
    opensAlways: true,
    smelt: () => Proto_MAP.Weapon.MsgWeaponSmeltReq,
    canGo: thing => isCommon(thing) && isUnraised(thing),
  },
  {
    kind: 6,
    row: 4,
    open: item => openDesignatedUI(VIEW.mountOfBag, { item, type: 0, reborn: true }),
    opensAlways: true,
    smelt: () => Proto_MAP.Mount.MsgMountSmeltReq,
    canGo: thing => isCommon(thing) && isUnraised(thing),
  },
  { kind: 7, row: 5, open: item => openDesignatedUI(VIEW.soul, { item, hideButton: true }) },
  {
    kind: 9,
    row: 6,
    open: item => kivra.ViewMgr.showUI('card_formation_pop', null, 0, { item, hideButton: true, showSmelt: true }),
    opensAlways: true,
    smelt: () => Proto_MAP.Arrange.MsgArrangeSmeltReq,
  },
  { kind: 10, row: 7, smelt: () => Proto_MAP.Counsellor.MsgCounsellorSmeltReq, verb: DISMISS, canGo: isCommon },
  {
    kind: 11,
    row: 8,
    open: openTroop,
    opensAlways: true,
    smelt: () => Proto_MAP.Corps.MsgCorpsSmeltReq,
    verb: DISMISS,
    canGo: isCommon,
  },
];
