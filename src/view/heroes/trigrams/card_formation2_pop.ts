/*
 * Supplies the shared `refine_view` with what is particular to trigrams: the message to follow,
 * the material and the two requests.
 */
import { ITEM } from '../../../../content/names';
import { register } from '../../../engine';
import { refine_view } from '../refining/refine_view';

/** New lines for a trigram. */
export class card_formation2_pop extends refine_view {
  protected override readonly refining = {
    event: 'MsgArrangeBagUpdate' as const,
    material: ITEM.diviningStone,
    // Both requests are functions, so `kivra` and `Proto_MAP` are looked up at the call and not
    // when the view is built.
    roll: (uid?: number, list?: number[]) => kivra.Net.request(Proto_MAP.Arrange.MsgClearArrangeReq, { uid, list }),
    keep: (uid?: number) => kivra.Net.request(Proto_MAP.Arrange.MsgReplaceArrangeReq, { uid }),
  };
}

register(card_formation2_pop);
