/*
 * Fills one row of the member list and offers what the looker may do with that member. initData()
 * stores the member and sets each widget from it, and the click handlers work on the stored member
 * later. An officer can manage members below the leader, while anybody but the leader can impeach
 * a leader who has been away long enough. Whether an impeachment is running is read from the
 * legion through isImpeached(), not from the member.
 */
import type { Alliance } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName } from '../../../helpers/texts/colors';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getServTime, setOffStr } from '../../../helpers/time';
import { ENOUGH, look } from '../../../kit/text';
import { lang } from '../../../tables/lang_cn';
import { setting } from '../../../tables/setting';
import { isOfficer, Post } from '../legions/legions';
import { isImpeached } from './members';

const TEXT = { impeach: 1001671, impeached: 1001672, isActive: 1001312 };

/** The room that a button takes. */
const BUTTON = 142;

/** A member of the own legion. What can be done with it depends on who looks. */
export class legion_member_unit extends BaseComponent {
  spRow!: Sprite;
  spPost!: Sprite;
  lbPost!: Label;
  lbName!: Label;
  lbLevel!: Label;
  /**
   * Holds presence and contribution, so that both move together when a button needs the room.
   */
  ndFacts!: Node;
  spState!: Sprite;
  lbState!: Label;
  lbGiven!: Label;
  ndManage!: Node;
  ndImpeach!: Node;
  lbImpeach!: Label;
  private member!: Alliance.LegionMember;

  initData(_index: number, member: Alliance.LegionMember): void {
    const { roleId, name, lv, pos, lastlogout, totalpay } = member;
    this.member = member;
    const isOwn = roleId === RoleId;
    this.spRow.spriteFrame = frameByName(isOwn ? 'row-on' : 'row');
    this.spPost.spriteFrame = frameByName(`post-${pos}`);
    // Posts count from 1 and the names from 0, so post 1 reads entry 0. A post without a name
    // leaves the label empty.
    this.lbPost.string = lang.PosName[pos - 1] ?? '';
    this.lbName.string = name;
    this.lbLevel.string = getLvName(lv);
    // A lastlogout of 0 means that the member is online.
    this.spState.spriteFrame = frameByName(lastlogout ? 'dot-off' : 'dot-on');
    this.lbState.string = setOffStr(lastlogout) ?? '';
    this.lbState.node.color = lastlogout ? look.note.color : ENOUGH;
    this.lbGiven.string = String(formatNumToBig(totalpay, 1));
    const isLeader = pos === Post.leader;
    // Needs a leader's row and the next line any other row, so the two buttons never show
    // together. The own row has neither.
    this.ndImpeach.active = !isOwn && isLeader && (isImpeached() || this.isAway);
    this.ndManage.active = !isOwn && !isLeader && isOfficer();
    // officers have a button in nearly every row
    this.ndFacts.x = isOfficer() || this.ndImpeach.active ? -BUTTON : 0;
    this.lbImpeach.string = i18n(isImpeached() ? TEXT.impeached : TEXT.impeach);
  }

  /** For so long that the others may want another leader. */
  private get isAway(): boolean {
    // Somebody online has a lastlogout of 0 and would otherwise seem to have been away since time
    // began.
    const { lastlogout } = this.member;
    return !!lastlogout && getServTime() - lastlogout >= setting(SETTING.leaderPatience, 0);
  }

  didClickName(): void {
    reqRoleInfo(this.member.roleId);
  }

  didCLickManage(): void {
    kivra.ViewMgr.showUI('legion_manage_pop', null, 0, { memData: this.member });
  }

  didClickTanhe(): void {
    // The button stays visible during an impeachment, with another text, but a click then does
    // nothing. The absence is tested again below because the button may have been shown for an
    // impeachment that has ended since.
    if (isImpeached()) return;
    if (this.isAway) kivra.Net.request(Proto_MAP.Alliance.MsgAlliAccuseReq);
    else tell(TEXT.isActive);
  }
}

register(legion_member_unit);
