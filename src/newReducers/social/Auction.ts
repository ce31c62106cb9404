import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { Opt } from '../shared/lists';
import { merge } from '../shared/slices';

/** The local world sends none of this. */
export const Auction: Reducers<'Auction'> = {
  MsgAuctionListRsp: merge,

  /** Offers are known by their places, from 1. */
  MsgAuctionListUpdate(auction: Slices['auctionInfo'], { opt, index, data }) {
    if (!auction.list) auction.list = [data];
    else if (opt === Opt.ADD) auction.list.push(data);
    else auction.list.splice(index - 1, 1, ...(opt === Opt.REPLACE ? [data] : []));
    return auction;
  },
};
