/*
 * Gives the two offers their rows of the `banquet` table and turns a click on one into a request
 * to hold that banquet. A price that the bag can't meet ends in a message instead of a request.
 */
import type { Banquet } from '../../../../content/made/messages';
import { register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { banquet_offer } from './banquet_offer';
import { showPromise } from './promise';

const TOO_POOR = 1002350;

/** Where the player gives a banquet. */
export class banquet_hold_sys extends view_base {
  /** By kind. */
  offers: banquet_offer[] = [];

  /**
   * Places count from 0 and rows from 1, so `offers[0]` gets row 1 and `offers[1]` row 2.
   */
  override initWidget(): void {
    this.addStateLister((result: Banquet.MsgUpdataBanquetRsp) => showPromise(result), 'MsgUpdataBanquetRsp');
    this.offers.forEach((offer, place) => {
      offer.setBanquet(Config('banquet')?.[place + 1] ?? {});
    });
  }

  /**
   * The button's data is text: "2" becomes 2, picks `offers[1]` and goes out as `id`.
   */
  didClickHold(_event: unknown, type: unknown): void {
    const id = Number(type);
    if (this.offers[id - 1].isAffordable) kivra.Net.request(Proto_MAP.Banquet.MsgHoldBanquetReq, { id });
    else tell(TOO_POOR);
  }
}

register(banquet_hold_sys);
