import type { Friend } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import type { player_row } from '../../../kit/people/player_row';

export interface FriendRow {
  friendData: Friend.Friend;
  /** The button that asks, accepts or talks. */
  btnName: string;
  addCallBack(): void;
  removeCallBack?(): void;
  /** Whether they can be struck off the list. */
  delete?: boolean;
  /** Has been asked already. */
  req?: boolean;
  isFriend?: boolean;
  /** Somebody new, of whom nobody needs to know whether they are there. */
  addFriend?: boolean;
  /** In place of whether they are there. */
  offStr?: string;
  /** Lines of theirs that the player has not read. */
  redPoint?: number;
}

const IS_FRIEND = 1001464;

/** A friend, or somebody who may become one. */
export class friend_list_unit extends BaseComponent {
  row!: player_row;
  ndUnread!: Node;
  ndRemove!: Node;
  ndSure!: Node;
  lbSure!: Label;
  ndAsked!: Node;
  lbFriend!: Label;
  private entry!: FriendRow;

  initData(_index: number, entry: FriendRow): void {
    const { friendData, btnName, req, isFriend, addFriend, offStr, redPoint } = entry;
    this.entry = entry;
    this.row.setPlayer({ ...friendData, note: addFriend ? '' : offStr });
    this.ndUnread.active = !!redPoint;
    this.ndRemove.active = !!entry.delete;
    this.ndSure.active = !req && !isFriend;
    this.lbSure.string = btnName;
    this.ndAsked.active = !!req;
    this.lbFriend.node.active = !!isFriend;
    this.lbFriend.string = i18n(IS_FRIEND);
  }

  didClickDetail(): void {
    reqRoleInfo(this.entry.friendData.roleId);
  }

  didClickSure(): void {
    this.entry.addCallBack();
  }

  didClickRemove(): void {
    this.entry.removeCallBack?.();
  }
}

register(friend_list_unit);
