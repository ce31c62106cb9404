import type { Friend as msg } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList } from '../shared/lists';

function changePeople(people: msg.MsgFriendListRsp, { list = [] }: msg.MsgFriendListUpdate): msg.MsgFriendListRsp {
  people.list ??= [];
  for (const { opt, role } of list) changeList(people.list, opt, role, 'roleId');
  return people;
}

export const Friend: Reducers<'Friend'> = {
  MsgFriendListUpdate: changePeople,
  MsgApplyListUpdate: changePeople,
  MsgBlockListUpdate: changePeople,
};
