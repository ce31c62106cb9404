/*
 * Lists those who have applied to be friends. The list is read from the store each time and not
 * kept here. The buttons only send requests; the rows change when `MsgApplyListUpdate` comes in.
 */
import type { Friend } from '../../../../content/made/messages';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { FriendRow } from './friend_list_unit';
import { friend_page } from './friend_page';

const [ACCEPT, WISH] = [1001565, 1001398];

/** Who would like to be the player's friend. */
export class friend_apply_sys extends friend_page {
  override initWidget(): void {
    this.addStateLister(() => this.showRequests(), 'MsgApplyListUpdate');
    // The store may hold requests from before the page was opened, so it does not wait for an
    // update.
    this.showRequests();
  }

  private get requests(): readonly Friend.Friend[] {
    return kivra.NewStore.getData('applyFriends').list ?? [];
  }

  private showRequests(): void {
    this.showPeople(this.requests);
  }

  protected override rowOf(friendData: Friend.Friend): FriendRow {
    // `onekey` 0 goes with the role that is meant; the buttons for everybody send 1 and no role.
    const one = { roleId: friendData.roleId, onekey: 0 };
    return {
      friendData,
      btnName: i18n(ACCEPT),
      addCallBack: () => kivra.Net.request(Proto_MAP.Friend.MsgAddFriendReq, one),
      removeCallBack: () => kivra.Net.request(Proto_MAP.Friend.MsgRemoveApplyReq, one),
      delete: true,
      offStr: i18n(WISH),
    };
  }

  didClickOneAdd(): void {
    kivra.Net.request(Proto_MAP.Friend.MsgAddFriendReq, { onekey: 1 });
  }

  didClickDelete(): void {
    // With no requests there is nothing to delete, and nothing is sent.
    if (this.requests.length) kivra.Net.request(Proto_MAP.Friend.MsgRemoveApplyReq, { onekey: 1 });
  }
}

register(friend_apply_sys);
