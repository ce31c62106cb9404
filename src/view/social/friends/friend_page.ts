import type { Friend } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import type { Label, Node } from '../../../engine';
import { view_base } from '../../view_base';
import type { FriendRow, friend_list_unit } from './friend_list_unit';

/** A list of people: friends, or who may become one. */
export abstract class friend_page extends view_base {
  svFriends!: ScrollView<friend_list_unit>;
  ndEmpty!: Node;
  lbEmpty!: Label;

  /** What a row of somebody shows and does. */
  protected abstract rowOf(friend: Friend.Friend): FriendRow;

  /** Who is there comes first. */
  protected showPeople(people: readonly Friend.Friend[] = []): void {
    const inOrder = people.toSorted((one, other) => Number(!!one.lastlogout) - Number(!!other.lastlogout));
    this.svFriends.showItem(inOrder.map(friend => this.rowOf(friend)));
    this.ndEmpty.active = !people.length;
  }
}
