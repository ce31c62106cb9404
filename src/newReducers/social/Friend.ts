/*
 * Applies changes to a list of people in place, finding each by `roleId`. Every entry has its own
 * `opt`, so one message can mix additions and removals.
 */
import type { Friend as Messages } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList } from '../shared/lists';

function changePeople(
  people: Messages.MsgFriendListRsp,
  { list = [] }: Messages.MsgFriendListUpdate,
): Messages.MsgFriendListRsp {
  people.list ??= [];
  for (const { opt, role } of list) changeList(people.list, opt, role, 'roleId');
  return people;
}

export const Friend: Reducers<'Friend'> = {
  MsgFriendListUpdate: changePeople,
  MsgApplyListUpdate: changePeople,
  MsgBlockListUpdate: changePeople,
};
