/*
 * Shows people who can be asked to become friends. Proposals and search results arrive in the same
 * message, so `asked` remembers what was requested last and `showAnswer` chooses the title by it.
 * The list on show is kept in `people`, from which everybody can be asked at once and in which
 * `markAsked` notes who has been.
 */
import type { Friend } from '../../../../content/made/messages';
import { type Edit, type Label, register } from '../../../engine';
import { RoleNameLength } from '../../../global/limits';
import { i18n } from '../../../helpers/i18n';
import { refuse, tell } from '../../../helpers/tell';
import { nameCheck } from '../../../helpers/texts/text';
import type { FriendRow } from './friend_list_unit';
import { friend_page } from './friend_page';

/** Rows of `i18n`. */
const TEXT = { add: 1001564, tooFast: 1001466, found: 1001404, proposed: 1001403, changed: 1001396 };
const [ASKED, ALL_ASKED] = [1001395, 1001397];
/** `applyRes` of an entry. */
const [REQUESTED, FRIEND] = [1, 2];
/** Seconds between two proposals. */
const REST = 3;

/** Who might become a friend: proposals, or who was searched for. */
export class friend_add_sys extends friend_page {
  edName!: Edit;
  lbTitle!: Label;
  private people: Friend.Friend[] = [];
  /** What the next list answers. */
  private asked: 'search' | 'change' | undefined;

  override initWidget(): void {
    this.edName.maxLength = RoleNameLength.MAX;
    this.addStateLister(({ list }) => this.showAnswer(list), 'MsgCommendFriendListRsp');
    this.addStateLister(({ result, roleId }) => this.markAsked(result, roleId), 'MsgAddApplyRsp');
    this.lbTitle.string = i18n(TEXT.proposed);
    // `FriendCd` is global and outlasts the page, so opening it again within the pause shows the
    // stored list instead of asking anew.
    if (FriendCd) this.showList(kivra.NewStore.getData('CommendListInfo').list);
    else this.askProposals();
  }

  private askProposals(): void {
    // Set when the request is sent, not when it is answered, so a second tap in between is already
    // refused.
    globalThis.FriendCd = REST;
    kivra.Net.request(Proto_MAP.Friend.MsgCommendFriendListReq, { roleId: RoleId });
  }

  didClickChange(): void {
    if (FriendCd) {
      tell(TEXT.tooFast);
      return;
    }
    this.asked = 'change';
    this.askProposals();
  }

  didClickSeek(): void {
    const roleName = this.edName.string;
    // A search for the player's own name ends without a tip.
    if (roleName === kivra.DataMgr.getDataInst('Role').getRoleData()?.name) return;
    const { result, msg } = nameCheck(roleName);
    if (!result) {
      refuse(msg);
      return;
    }
    this.asked = 'search';
    kivra.Net.request(Proto_MAP.Friend.MsgSearchRoleReq, { roleName });
  }

  private showAnswer(list?: Friend.Friend[]): void {
    // Read and cleared at once, so that it counts for one answer only.
    const { asked } = this;
    this.asked = undefined;
    this.lbTitle.string = i18n(asked === 'search' ? TEXT.found : TEXT.proposed);
    if (asked === 'change' && list) tell(TEXT.changed);
    this.showList(list);
  }

  /**
   * A missing list counts as an empty one: the people shown before go, and the page says that
   * nobody is there.
   */
  private showList(list: Friend.Friend[] = []): void {
    this.people = list;
    this.showPeople(list);
  }

  // ---- asking

  protected override rowOf(friendData: Friend.Friend): FriendRow {
    const { roleId, applyRes } = friendData;
    return {
      friendData,
      btnName: i18n(TEXT.add),
      // The same request as for everybody, with a list of one.
      addCallBack: () => kivra.Net.request(Proto_MAP.Friend.MsgAddApplyReq, { roleId: [roleId] }),
      addFriend: true,
      req: applyRes === REQUESTED,
      isFriend: applyRes === FRIEND,
    };
  }

  didClickOneAdd(): void {
    const { people } = this;
    // Anything but 0 in `applyRes` counts here, friends included. `every` is true of an empty
    // list, hence the look at its length.
    if (people.length && people.every(({ applyRes }) => applyRes)) tell(ALL_ASKED);
    else kivra.Net.request(Proto_MAP.Friend.MsgAddApplyReq, { roleId: people.map(({ roleId }) => roleId) });
  }

  private markAsked(isSent?: boolean, ids: readonly number[] = []): void {
    if (!isSent) return;
    tell(ASKED);
    // `||=` fills in only a 0, so somebody who is a friend already (2) is not turned back into one
    // who was asked (1). The entries are changed in place and then shown again.
    for (const friend of this.people) if (ids.includes(friend.roleId)) friend.applyRes ||= REQUESTED;
    this.showPeople(this.people);
  }
}

register(friend_add_sys);
