/*
 * Keeps the list of insights together with dressed, the id of the one that is worn. Both have to
 * change together whenever a message says what is worn.
 */
import type { Slices } from '../../../content/made/messages';
import { dataOf, getCurrentDressId } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { changeRecord, replaceOrAdd } from '../shared/lists';
import { change, copy } from '../shared/slices';

type Insights = Slices['KaiwuData'];

/** The enlightenment of the own character: one insight at a time is worn. */
export const Kaiwu: Reducers<'Kaiwu'> = {
  // If the list shows nothing worn, the id known so far stays.
  MsgKaiwuInfoRsp: (insights: Insights, { list = [] }) =>
    change(insights, { list, dressed: getCurrentDressId(list) ?? insights.dressed }),

  MsgUpdateKaiwulvRsp(insights: Insights, message) {
    insights.list ??= [];
    changeRecord(insights.list, message, 'id');
    return insights;
  },

  MsgUpdateCorpslvRsp: copy('list'),

  MsgKaiwuDressRsp(insights: Insights, { list = [] }) {
    insights.list ??= [];
    for (const insight of list) replaceOrAdd(insights.list, insight, 'id');
    // Looks at the message, not at the stored list: [{ id: 1 }, { id: 2, dressed: true }] gives 2,
    // and a message where nothing is dressed gives 0.
    return change(insights, { dressed: dataOf(list, (_place, { dressed, id }) => dressed && id) || 0 });
  },
};
