/*
 * Shows one request to join and sends the answer to it. Both buttons end in decide(), which tests
 * the rank before it sends anything. The row does not remove itself: legion_req_sys loads the list
 * again when the reply arrives.
 */
import type { Alliance } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getLvName } from '../../../helpers/texts/colors';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import { isOfficer, roomLeft } from '../legions/legions';

const TEXT = { noRight: 1001244, full: 1001314 };

/** Somebody who would like to join. */
export class legion_req_unit extends BaseComponent {
  lbName!: Label;
  lbLevel!: Label;
  private roleId = 0;

  initData(_index: number, { roleId, name, totallv }: Alliance.JoinRequest): void {
    this.roleId = roleId;
    this.lbName.string = name;
    this.lbLevel.string = getLvName(totallv);
  }

  didClickName(): void {
    reqRoleInfo(this.roleId);
  }

  didClickAgreeBtn(): void {
    // Only officers hear that the legion is full. Anybody else goes on to decide() and is told
    // there that the right is missing, whatever room is left.
    if (isOfficer() && roomLeft() < 1) tell(TEXT.full);
    else this.decide(true);
  }

  didClickRefuseBtn(): void {
    this.decide(false);
  }

  private decide(opt: boolean): void {
    if (isOfficer()) kivra.Net.request(Proto_MAP.Alliance.MsgReqListOptReq, { roleId: this.roleId, opt });
    else tell(TEXT.noRight);
  }
}

register(legion_req_unit);
