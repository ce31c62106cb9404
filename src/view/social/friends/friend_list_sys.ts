/*
 * Lists the player's friends from the store, each with a button to talk, one to remove them and
 * the number of unread lines. The page asks the server for the list as it opens and draws it again
 * after each message it follows.
 */
import type { Friend } from '../../../../content/made/messages';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { FriendRow } from './friend_list_unit';
import { friend_page } from './friend_page';

const [TALK, NOBODY] = [1001566, 1001393];

/** The player's friends. */
export class friend_list_sys extends friend_page {
  override initWidget(): void {
    this.lbEmpty.string = i18n(NOBODY);
    // The two messages about private talk are followed because they change the unread lines in the
    // rows.
    this.followState(
      () => this.showFriends(),
      'MsgFriendListRsp',
      'MsgFriendListUpdate',
      'MsgPMUpdate',
      'ReadFriendMsg',
    );
    kivra.Net.request(Proto_MAP.Friend.MsgFriendListReq, { roleId: RoleId });
    // Shows what the store already holds until the answer arrives.
    this.showFriends();
  }

  private showFriends(): void {
    this.showPeople(kivra.NewStore.getData('friendInfo').list);
  }

  protected override rowOf(friendData: Friend.Friend): FriendRow {
    const { roleId } = friendData;
    return {
      friendData,
      btnName: i18n(TALK),
      addCallBack: () => kivra.ViewMgr.showUI('friend_talk_sys', null, 0, { roleId }),
      removeCallBack: () => kivra.Net.request(Proto_MAP.Friend.MsgRemoveFriendReq, { roleId }),
      delete: true,
      redPoint: kivra.DataMgr.getDataInst('MainBtn').getRoleTalkPoint(roleId),
    };
  }
}

register(friend_list_sys);
