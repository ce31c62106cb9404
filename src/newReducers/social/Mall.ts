import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { replaceOrAdd } from '../shared/lists';

/** What was bought of each offer of the shops. */
export const Mall: Reducers<'Mall'> = {
  MsgBuyMallItemRsp(mall: Slices['MallInfo'], { mallBuy = [] }) {
    mall.list ??= [];
    for (const bought of mallBuy) replaceOrAdd(mall.list, bought, 'id');
    return mall;
  },
};
