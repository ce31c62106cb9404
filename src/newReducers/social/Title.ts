/*
 * Keeps the owned titles and, derived from them, the one being worn. A whole list that names none
 * leaves the former value standing.
 */
import type { Slices } from '../../../content/made/messages';
import { getCurrentDressId } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { changeList, Opt, replaceOrAdd } from '../shared/lists';
import { change } from '../shared/slices';

type Dress = Slices['titleInfo'];

export const Title: Reducers<'Title'> = {
  MsgTitleRsp: (dress: Dress, { titlelist }) =>
    change(dress, { list: titlelist, currentDress: getCurrentDressId(titlelist) ?? dress.currentDress }),

  MsgTitleUpdate(dress: Dress, { list = [] }) {
    dress.list ??= [];
    for (const { opt, title } of list) {
      if (opt === Opt.REPLACE) replaceOrAdd(dress.list, title, 'id');
      else changeList(dress.list, opt, title, 'id');
    }
    // Looked up only after all changes are in, and without falling back on the former value.
    return change(dress, { currentDress: getCurrentDressId(dress.list) });
  },
};
