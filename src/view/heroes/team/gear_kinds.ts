import type { Common, Descriptor } from '../../../../content/made/messages';
import { VIEW } from '../../../../content/names';
import type { GearRecord } from '../../../global/attributes';
import type { ViewId } from '../../../global/views';
import { sortEquipFunc, sortErnamentFunc, sortSlikBagFunc } from '../../../helpers/things/sorting';
import type { ShowType } from '../pick/pick_texts';

/** What a slot for gear holds. */
export enum GearType {
  Equipment = 1,
  Ornament,
  Mount,
  SilkBag,
  Weapon,
  Soul,
}

/** What every request to put a piece on says. */
interface Wish {
  uid: number;
  cardPos: number;
  equipPos: number;
}

/** How something to put on is chosen. */
export interface WearKind {
  /** Family as the bag numbers it. */
  bag: number;
  /** How the list to choose from draws it, and the kind of its rows. */
  showType?: ShowType;
  row?: number;
  sort?: (a: GearRecord, b: GearRecord) => number;
  /** Text: nothing there to put on. */
  none: number;
  wear: (wish: Wish) => void;
}

interface GearKind extends WearKind {
  /** Of the drawing in the slot; of equipment that of the first slot. */
  icon: number;
  /** Text of an empty slot. */
  text?: number;
  /** The view that raises it, and of the one that only shows it. */
  view: ViewId;
  preview?: ViewId;
  /** Whether a worn piece can be raised. */
  canRaise?: (piece: Common.Item) => boolean;
}

const heroes = () => kivra.DataMgr.getDataInst('Card');

function ask<M extends Wish>(request: () => Descriptor<M>) {
  return ({ uid, cardPos, equipPos }: Wish) =>
    kivra.Net.request(request() as Descriptor<Wish>, { uid, cardPos, equipPos });
}

export const gearKinds: Record<GearType, GearKind> = {
  [GearType.Equipment]: {
    icon: 1,
    bag: 2,
    showType: 'wear1',
    sort: sortEquipFunc,
    none: 1001052,
    view: VIEW.equipment,
    wear: ask(() => Proto_MAP.Equip.MsgEquipCardReq),
    canRaise: piece => heroes().getPosEquipRedPoint(piece),
  },
  [GearType.Ornament]: {
    icon: 5,
    bag: 3,
    showType: 'wear2',
    sort: sortErnamentFunc,
    none: 1001053,
    text: 1002262,
    view: VIEW.ornaments,
    wear: ask(() => Proto_MAP.Cloth.MsgClothCardReq),
    canRaise: piece => heroes().setErnamentCost(piece),
  },
  [GearType.Mount]: {
    icon: 6,
    bag: 6,
    showType: 'wear3',
    none: 1001055,
    text: 1002264,
    view: VIEW.mounts,
    preview: VIEW.mount,
    wear: ({ uid, cardPos }) => kivra.Net.request(Proto_MAP.Mount.MsgMountCardReq, { uid, cardPos }),
    canRaise: piece => heroes().setHorseRedPoint(piece),
  },
  [GearType.SilkBag]: {
    icon: 8,
    bag: 5,
    showType: 'wear4',
    sort: sortSlikBagFunc,
    none: 1001056,
    text: 1002265,
    view: VIEW.silkBags,
    wear: ask(() => Proto_MAP.Jewely.MsgJewelyCardReq),
    canRaise: piece => heroes().setSilkBagCost(piece),
  },
  [GearType.Weapon]: {
    icon: 7,
    bag: 4,
    showType: 'wear5',
    none: 1001054,
    text: 1002263,
    view: VIEW.weapons,
    preview: VIEW.weapon,
    wear: ({ uid, cardPos }) => kivra.Net.request(Proto_MAP.Weapon.MsgWeaponCardReq, { uid, cardPos }),
    canRaise: piece => heroes().setGodRedPoint(piece),
  },
  [GearType.Soul]: {
    icon: 9,
    bag: 7,
    showType: 'wear6',
    none: 1001166,
    view: VIEW.soul,
    wear: ask(() => Proto_MAP.Soul.MsgSoulCardReq),
  },
};

export const trigramKind: WearKind = {
  bag: 9,
  row: 1,
  none: 1002432,
  wear: ask(() => Proto_MAP.Arrange.MsgArrangeCardReq),
};
