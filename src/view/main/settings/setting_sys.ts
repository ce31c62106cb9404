import { type Edit, type Label, type Node, register, type Sprite } from '../../../engine';
import { Setting } from '../../../global/settings';
import { i18n } from '../../../helpers/i18n';
import { refuse } from '../../../helpers/tell';
import { nativeBridge } from '../../../lib/host';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';

const SOUND = 10;
const TEXTS = { leave: 1001275, roleId: 1001276, noCode: 1001277 };

/** The player's account, the sound, gift codes, and the way to another account. */
export class setting_sys extends view_base {
  spHead!: Sprite;
  txtName!: Label;
  txtRoleId!: Label;
  txtVoice!: Label;
  txtInput!: Edit;
  txtExchange!: Label;
  /** What the heading of the gift codes folds away. */
  ndHide!: Node;
  ndArrow!: Node;
  ndFrame!: Node;

  override initWidget(): void {
    this.showRole();
    this.addStateLister(() => this.showSound(), 'MsgSettingUpdate');
    this.showSound();
    if (globalThis.HideExchange) this.hideExchange();
  }

  private showRole(): void {
    const { roleData } = kivra.NewStore.getData('roleInfo');
    if (!roleData) return;
    this.txtName.string = roleData.name;
    this.txtRoleId.string = `${i18n(TEXTS.roleId)}${roleData.roleId}`;
    this.autoSetRealHeadSprite(this.spHead, roleData.head);
  }

  private showSound(): void {
    this.txtVoice.string = Setting[SOUND] === 1 ? lang.VoiceOpen : lang.VoiceClose;
  }

  private hideExchange(): void {
    const row = this.txtExchange.node.parent!;
    row.active = false;
    this.ndFrame.height -= row.height;
    this.diClickHide();
  }

  /** The text changes when the server has taken the change. */
  didClickSetting(): void {
    const value = Setting[SOUND] === 1 ? 0 : 1;
    kivra.Net.request(Proto_MAP.Setting.MsgChangeSettingReq, { list: [{ id: SOUND, value }] });
  }

  didClickSend(): void {
    const key = this.txtInput.string;
    if (key) kivra.Net.request(Proto_MAP.Gift.MsgCDKReq, { key });
    else refuse(TEXTS.noCode);
  }

  /** Folds the gift codes away, or unfolds them. */
  diClickHide(): void {
    const { ndHide, ndArrow, ndFrame } = this;
    ndHide.active = !ndHide.active;
    ndFrame.height += ndHide.active ? ndHide.height : -ndHide.height;
    ndArrow.rotation = ndHide.active ? 90 : 0;
  }

  didClickSwitch(): void {
    const leave = () => kivra.SdkMgr.switchAccount();
    // a native shell asks by itself
    if (nativeBridge()) leave();
    else kivra.ViewMgr.showAlert({ title: lang.TipsTitle, describe: i18n(TEXTS.leave), sureCallback: leave });
  }
}

register(setting_sys);
