import type { Alliance } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { setOffStr } from '../../../helpers/time';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import { Post, role } from '../legions/legions';

/** What leader and deputies can do with a member. */
export class legion_manage_pop extends view_base {
  spPost!: Sprite;
  lbName!: Label;
  lbGiven!: Label;
  lbState!: Label;
  ndLeader!: Node;
  ndDeputy!: Node;
  ndElite!: Node;
  ndRelease!: Node;
  private member!: Alliance.LegionMember;

  override initData({ memData }: { memData: Alliance.LegionMember }): void {
    const { name, pos, totalpay, lastlogout } = memData;
    const post = lang.PosName[pos - 1];
    const isLeader = role().getRoleData()?.allipos === Post.leader;
    this.member = memData;
    this.spPost.spriteFrame = frameByName(`post-${pos}`);
    this.lbName.string = post ? `${name}（${post}）` : name;
    this.lbGiven.string = String(formatNumToBig(totalpay, 1));
    this.lbState.string = setOffStr(lastlogout) ?? '';
    this.ndLeader.active = isLeader;
    this.ndDeputy.active = isLeader && pos !== Post.deputy;
    this.ndElite.active = pos !== Post.elite;
    this.ndRelease.active = pos !== Post.member;
  }

  didClickMengzhu(): void {
    this.decide(Proto_MAP.Alliance.MsgDemiseReq, name => `确定将军团长之位转让给${name}？`);
  }

  didClickFuMengzhu(): void {
    this.appoint(Post.deputy);
  }

  didClickJinYin(): void {
    this.appoint(Post.elite);
  }

  didClickJieChu(): void {
    this.appoint(Post.member);
  }

  didClickKick(): void {
    this.decide(Proto_MAP.Alliance.MsgKickMemberReq, name => `确定将${name}移出军团？`);
  }

  private appoint(pos: number): void {
    kivra.Net.request(Proto_MAP.Alliance.MsgUpgradeMemberReq, { roleId: this.member.roleId, pos });
    this.close();
  }

  /** Asks first: the player cannot take it back. */
  private decide(request: typeof Proto_MAP.Alliance.MsgDemiseReq, question: (name: string) => string): void {
    const { roleId, name } = this.member;
    kivra.ViewMgr.showAlert({
      describe: question(playerText(name)),
      sureCallback: () => kivra.Net.request(request, { roleId }),
    });
    this.close();
  }
}

register(legion_manage_pop);
