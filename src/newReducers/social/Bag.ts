import type { Common } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { Opt } from '../shared/lists';
import { keepIn } from '../shared/slices';
import type { BagSlice } from './bag/bag_counts';
import { changeBag, changeHeroes, makeBag } from './bag/bag_lists';

interface GearUpdate {
  opt: number;
  list?: Common.Item[];
}

/** Lists of special items, by the type of the item. */
const LIST_OF_TYPE: Record<string, keyof BagSlice | undefined> = {
  BATTLEITEM: 'battleInfo',
  DICEITEM: 'mapInfo',
  CARDCHIP: 'cardchipInfo',
  SPECIALTY: 'specialInfo',
  REWARD: 'giftInfo',
  BOOK: 'bookInfo',
};

/** Makes the reducer for one family of gear; `wornBy` is the field that tells a worn piece. */
function updateGear(name: keyof BagSlice, wornBy: 'cardPos' | 'equipIndex' = 'cardPos') {
  return (bag: BagSlice, { opt, list = [] }: GearUpdate) => {
    for (const piece of list) changeBag(bag, name, opt, piece);
    if (opt === Opt.REPLACE) showGains(list.filter(piece => !piece[wornBy]));
    return bag;
  };
}

/** One tip a piece, all at once. */
function showGains(pieces: readonly Common.Item[]): void {
  for (const piece of pieces) kivra.ViewMgr.showBuyMallSuccTips({ list: [piece] });
}

/** Shows the heroes that an item has just brought. */
function showNewHeroes(list: readonly { id: number }[]): void {
  if (!NewCard) return;
  globalThis.NewCard = false;
  kivra.ViewMgr.showUI('common_gettank_sys', null, 0, { list: list.map(({ id }) => id) });
}

/** Everything that the player owns, and how many of each thing can be spent. */
export const Bag: Reducers<'Bag'> = {
  MsgBagDataRsp: (_bag, message) => makeBag(message),
  MsgBuyGridRsp: keepIn('buyResult'),

  MsgItemDataUpdate(bag: BagSlice, { list = [] }) {
    for (const { opt, item } of list) changeBag(bag, LIST_OF_TYPE[item.type] ?? 'smallInfo', opt, item);
    return bag;
  },

  MsgMapBagItemDataUpdate(bag: BagSlice, { list = [] }) {
    for (const { opt, item } of list) changeBag(bag, 'mapBag', opt, item);
    return bag;
  },

  MsgUpdateCardBagRsp(bag: BagSlice, { opt, list = [] }) {
    changeHeroes(bag, opt, list);
    showNewHeroes(list);
    return bag;
  },

  MsgUpdateEquipBagRsp: updateGear('equipBag'),
  MsgUpdateClothBagRsp: updateGear('clothBag'),
  MsgUpdateJewelyBagRsp: updateGear('jewelyBag'),
  MsgUpdateSoulBagRsp: updateGear('soulBag'),
  MsgUpdateArrangeBagRsp: updateGear('arrangeBag'),
  MsgUpdateCounsellorBagRsp: updateGear('counsellorBag'),
  MsgUpdateMountBagRsp: updateGear('mountBag'),
  MsgUpdateWeaponBagRsp: updateGear('weaponBag'),
  MsgUpdateCorpsBagRsp: updateGear('corpsBag', 'equipIndex'),
};
