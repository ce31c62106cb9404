/*
 * Keeps the current buff and marks on the new state how it differs from the old one. Updates go
 * through replace, which returns the old state untouched if nothing changed and otherwise the
 * message itself with a mark. The buff book is a separate slice with its own rewards.
 */
import type { Common, Buff as Messages } from '../../../content/made/messages';
import { isAlike } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

type State = Partial<Messages.MsgUpdateBuffRsp>;

const RECEIVED = 2;

const idsOf = ({ buybuff = [] }: State) => buybuff.map(({ id }) => id).join();

/** What became of the buff: a new one, none, or another. */
function markOf(old: State, next: State): object {
  if (!old.id) return next.id ? { addBuff: next.id } : {};
  if (!next.id) return { deleteBuff: old.id };
  // With the same id, args must grow by at least 1 to count as another buff: 5 to 6 gives [1, 1],
  // while a smaller value gives no mark.
  const isOther = !isAlike(old.id, next.id) || (next.args ?? 0) - (old.args ?? 0) >= 1;
  return isOther ? { replaceBuff: [old.id, next.id] } : {};
}

function replace(old: State, next: State): State {
  // A change in the bought buffs alone also replaces the state, though markOf then adds nothing.
  const isSame = isAlike(old.id, next.id) && isAlike(old.args, next.args) && idsOf(old) === idsOf(next);
  return isSame ? old : Object.assign(next, markOf(old, next));
}

/** The local world sends none of this. */
export const Buff: Reducers<'Buff'> = {
  // The first buff is taken without a mark, so addBuff appears only through MsgUpdateBuffRsp.
  MsgBuffInfoRsp: (old: State, next) => (old.id ? replace(old, next) : next),
  MsgUpdateBuffRsp: replace,
  MsgBuffBookRsp: merge,

  MsgBuffBookRwdRsp(book: { list?: Common.IdStatus[] }, { idList = [] }) {
    // The comparison is strict: id 1 in the message does not match a buff whose id is '1'.
    for (const buff of book.list ?? []) if (idList.includes(buff.id)) buff.status = RECEIVED;
    return book;
  },
};
