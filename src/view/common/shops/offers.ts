import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';

/** What a shop sells to who has a use for it. */
export const goodsOf = (shop: number): MallRow[] =>
  Object.values(Config('mall') ?? {}).filter(({ type, button }) => type === shop && (!button || isBtnOpen(button)));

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
