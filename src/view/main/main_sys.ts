import { type Label, register, type Sprite } from '../../engine';
import { view_base } from '../view_base';

/** Currencies of the top bar, by their fields of the role record. */
const SHOWN = ['gold', 'coin', 'exp'] as const;

/** The main screen over the stage: who plays, what the role owns, and the way out. */
export class main_sys extends view_base {
  lbName!: Label;
  lbLevel!: Label;
  lbAmounts!: Label[];
  spHead!: Sprite;

  override initWidget(): void {
    this.addStateLister(() => this.showRole(), 'MsgRoleDataRsp');
    this.addStateLister(() => this.showRole(), 'MsgRoleAttrUpdate');
    this.showRole();
  }

  private showRole(): void {
    const { roleData } = kivra.NewStore.getData('roleInfo');
    if (!roleData) return;
    const { CodeBase } = kivra;
    this.lbName.string = roleData.name;
    this.lbLevel.string = CodeBase.getLvName(roleData.lv);
    SHOWN.forEach((field, i) => {
      this.lbAmounts[i].string = String(CodeBase.formatNumToBig(roleData[field] ?? 0));
    });
    this.autoSetRealHeadSprite(this.spHead, roleData.head);
  }

  /** None of its parts stands yet. */
  getDesignJS(): false {
    return false;
  }

  getMgrNodeJS(): undefined {
    return undefined;
  }

  didClickLeave(): void {
    kivra.ViewMgr.showAlert({ describe: '是否返回登录界面？', sureCallback: () => kivra.SdkMgr.logout() });
  }
}

register(main_sys);
