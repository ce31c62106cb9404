/*
 * Gives `refine_view` what it needs for war souls: the event, the sand that pays for a roll, and
 * the requests to send.
 */
import { ITEM } from '../../../../content/names';
import { register } from '../../../engine';
import { refine_view } from '../refining/refine_view';

/** New lines for a war soul. */
export class card_refine_pop extends refine_view {
  protected override readonly refining = {
    event: 'MsgSoulBagUpdate' as const,
    material: ITEM.soulSand,
    // `list` holds the locked line numbers, counted from 1.
    roll: (uid?: number, list?: number[]) => kivra.Net.request(Proto_MAP.Soul.MsgClearSoulReq, { uid, list }),
    keep: (uid?: number) => kivra.Net.request(Proto_MAP.Soul.MsgReplaceSoulReq, { uid, type: 2 }),
  };
}

register(card_refine_pop);
