/*
 * Each exported function takes the chosen entry, opens a window or an alert that tells what the
 * player gains, and sends its request only from the callback of that window. Nothing here changes
 * the entry or the list. Items are used by kind, while sales, resets and melting name the single
 * thing by its `uid`.
 */
import { VIEW } from '../../../../content/names';
import { salePrice } from '../../../../content/rules/refunds';
import { i18n } from '../../../helpers/i18n';
import { setAlertName } from '../../../helpers/texts/markup';
import { openReborn } from '../../../helpers/things/items';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';
import type { BagEntry } from '../things/base_bag_unit';
import { inWords, yieldsOf } from './yields';

// What the buttons below the bag do with the chosen thing. The list changes when the server tells of it.

const TEXT = { sell: 1001636, title: 1001106, melt: 1001631 };
/** `choicebox` of a pack: one of its things can be chosen, or it opens by itself. */
const [CHOICE, SEALED] = [1, 2];
/**
 * Values of `effecttype` that set `hideButton`; `max` still stays the whole count for them.
 */
const ONE_AT_A_TIME = ['STUSEPAPERPART', 'SWUSEPAPER', 'STPAPER', 'STUDTBOOK', 'SWPAPER'];

/**
 * Fetched at each call, so `kivra` need not be ready when this module loads.
 */
const bag = () => kivra.DataMgr.getDataInst('Bag');
/**
 * Without any gain the text stays empty instead of showing a lone 可得.
 */
const gain = (things: string) => (things ? `可得 ${things}` : '');

/**
 * Sealed packs end here without a window, and packs with a choice go to their own one; the rest
 * ask how many.
 */
export function useThing(thing: BagEntry): void {
  const { id, count: max = 1 } = thing;
  const { choicebox, effecttype = '', reward } = Config('item')?.[id] ?? {};
  if (choicebox === SEALED) return;
  if (choicebox === CHOICE) {
    kivra.ViewMgr.showUI('bag_choice_pop', null, 0, { id, count: max });
    return;
  }
  // Stays undefined for an item without `reward`; `describe` then works on an empty list.
  const contents = reward ? Config('reward')?.[reward]?.rewardDefs : undefined;
  openDesignatedUI(VIEW.howMany, {
    id,
    num: 1,
    min: 1,
    max,
    hideButton: ONE_AT_A_TIME.includes(effecttype),
    // Runs with the chosen number, so the text tells the gain for all of them together.
    describe: count => gain(inWords(contents ?? [], count)),
    sureClick: count => bag().useBagItemById(id, null, count),
  });
}

/**
 * The price depends on quality alone and is worked out once; only the number varies while the
 * window is open.
 */
export function sellItem({ id, uid = 0, count: max = 1 }: BagEntry): void {
  const price = salePrice(Config('item')?.[id]?.quality);
  openDesignatedUI(VIEW.howMany, {
    id,
    num: 1,
    min: 1,
    max,
    titleId: TEXT.sell,
    describe: count => gain(inWords(price, count)),
    sureClick: count => kivra.Net.request(Proto_MAP.Bag.MsgSellReq, { list: [{ id: uid, count }] }),
  });
}

/**
 * Goes one at a time: `max` is 1, so `describe` needs no count and the request lists one `uid`.
 */
export function sellSilkBag(thing: BagEntry): void {
  const { id, uid = 0 } = thing;
  openDesignatedUI(VIEW.howMany, {
    id,
    num: 1,
    min: 1,
    max: 1,
    titleId: TEXT.sell,
    describe: () => gain(yieldsOf([thing])),
    sureClick: () => kivra.Net.request(Proto_MAP.Jewely.MsgJewelySellReq, { uidList: [uid] }),
  });
}

export function resetOrnament({ id, uid = 0 }: BagEntry): void {
  openReborn({ id }, 'specialty', () => kivra.Net.request(Proto_MAP.Cloth.MsgResetClothReq, { uid }));
}

export function resetSilkBag({ id, uid = 0 }: BagEntry): void {
  openReborn({ id }, 'jewely', () => kivra.Net.request(Proto_MAP.Jewely.MsgResetJewelyReq, { uid }));
}

export function meltOrnament(thing: BagEntry): void {
  const { id, uid = 0 } = thing;
  kivra.ViewMgr.showAlert({
    title: i18n(TEXT.title),
    describe: i18n(TEXT.melt, setAlertName(id), yieldsOf([thing], '')),
    sureCallback: () => kivra.Net.request(Proto_MAP.Cloth.MsgClothSmeltReq, { uidList: [uid] }),
  });
}
