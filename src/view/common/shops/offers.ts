import { BUTTON, SETTING } from '../../../../content/names';
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

/** What a shop will ever sell. */
export const rowsOf = (shop: number): MallRow[] =>
  Object.values(Config('mall') ?? {}).filter(({ type }) => type === shop);

/** What it sells to who has a use for it. */
export const goodsOf = (shop: number): MallRow[] => rowsOf(shop).filter(({ button }) => !button || isBtnOpen(button));

/** The tab of the city's shop that sells a thing, now if it can be: its place, and the function that it opens with. */
export function tabSelling(thing: number): { place: number; btnId: number } {
  const tabs = setting(SETTING.shopTabs, []).map(tab => tab.split(':').map(Number));
  const sells = ({ itemModelId = 0 }: MallRow) => getRewardItemData(itemModelId, false).some(({ id }) => id === thing);
  const offers = tabs.flatMap(([shop]) => goodsOf(shop).filter(sells));
  const isThere = ({ id, type = 0 }: MallRow) => offersOf(type)?.list?.includes(id) ?? true;
  const { type } = offers.find(isThere) ?? offers[0] ?? {};
  const place = tabs.findIndex(([shop]) => shop === type);
  return { place: Math.max(0, place), btnId: tabs[place]?.[3] || BUTTON.shop };
}

/** How many are sold at a time where nothing limits them. */
const UNLIMITED = 999;

/** What the player has bought of an offer, in the time that its limit is for. */
export const purchaseOf = (id: number) => kivra.NewStore.getData('MallInfo').list?.find(bought => bought.id === id);

/** What a shop offers now, if its goods change. */
export const offersOf = (shop: number) => kivra.NewStore.getData('MallInfo').refresh?.find(({ type }) => type === shop);

/** How many there are in all, or for a day; 0 without a limit. */
export const limitOf = ({ countlimit, daylimit }: MallRow) => countlimit || daylimit || 0;

export function leftOf(offer: MallRow, bought: number): number {
  const limit = limitOf(offer);
  return limit ? Math.max(0, limit - bought) : UNLIMITED;
}
