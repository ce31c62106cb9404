import type { LimitBox as Messages } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';

/** Boxes that are there for a while. The local world sends none of this. */
export const LimitBox: Reducers<'LimitBox'> = {
  MsgItemLimiBoxUpdate(boxes: { list?: Messages.Box[] }, { list = [] }) {
    boxes.list ??= [];
    for (const { opt, box } of list) {
      changeList(boxes.list, opt, opt === Opt.ADD ? Object.assign(box, { new: true }) : box, 'id');
    }
    return boxes;
  },
};
