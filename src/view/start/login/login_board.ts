import type { ServerEntry } from '../../../../content/schema/login';
import type { PictureSprite } from '../../../core/pictures/shown_picture';
import type { Label, Node } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { formatString } from '../../../helpers/texts/text';
import { view_base } from '../../view_base';
import type { login_strbtn_unit } from '../servers/login_strbtn_unit';
import type { server_mark } from '../servers/server_mark';

const TEXT_BUTTON = 'login_strbtn_unit';
const AREA = 37054;
/** How the versions are brought up: quick touches on the lower edge, and for how long they stay. */
const VERSION = { touches: 5, pause: 0.5, seconds: 30 };

/** What the login screen shows: the chosen server, the ways on from it, and the small print. */
export abstract class LoginBoard extends view_base {
  ndServer!: Node;
  severName!: Label;
  txtArea!: Label;
  spSerSteIcon!: server_mark;
  /** The newest server, to be chosen with one tap. */
  ndNewServer!: Node;
  newSerName!: Label;
  /** The enter button with its arrows. */
  ndLoginBtn!: Node;
  ndGongGaoBtn!: Node;
  ndRelogin!: Node;
  ndBtnAgreement!: Node;
  spAge!: PictureSprite;
  /** Holds the buttons of texts that the login server offers. */
  ndBtns!: Node;
  txtTips!: Label;
  txtPlateTips!: Label;
  ndVerClick!: Node;
  txtVersions!: Label;

  private shown: { id: number; state: number } | undefined;
  private touches = 0;
  private showsVersions = false;

  override onLoad(): void {
    super.onLoad();
    this.hideServer();
    this.ndBtnAgreement.active = false;
    this.ndRelogin.active = !!globalThis.SwitchAccount;
    this.ndVerClick.on('touch-end', this.onVersionTouch, this);
  }

  // ---- the server

  setSeverInfo(server: ServerEntry | null): void {
    if (!server || (server.id === this.shown?.id && server.state === this.shown.state)) return;
    const { id, state, name, servid } = server;

    this.shown = { id, state };
    this.severName.string = name;
    this.txtArea.string = formatString(getErrTxt(AREA), servid);
    this.spSerSteIcon.setState(state);
  }

  setNewServerInfo(server: ServerEntry | null | undefined): void {
    this.newSerName.string = server?.name ?? '';
    this.ndNewServer.active = !!server && server.id !== this.shown?.id;
  }

  showSelectServer(): void {
    this.ndServer.active = true;
  }

  showEnterBtn(): void {
    this.ndLoginBtn.active = true;
  }

  protected hideServer(): void {
    this.ndServer.active = false;
    this.ndLoginBtn.active = false;
    this.ndGongGaoBtn.active = false;
  }

  // ---- small print

  /** Players below this age should not play: 8, 12, 16 or 18. */
  setAgeTips(age: string | number): void {
    this.autoSetSprite(this.spAge, `art/login/age-${age}`, undefined, true);
  }

  /** Offers a text of the login server. */
  addStrBtn(data?: Parameters<login_strbtn_unit['setData']>[0]): void {
    if (!data) return;
    kivra.EntityMgr.createUnitEntity(TEXT_BUTTON, (button, node) => {
      this.ndBtns.addChild(node);
      button.setData(data);
    });
  }

  private readonly forgetTouches = () => {
    this.touches = 0;
  };

  private onVersionTouch(): void {
    this.unschedule(this.forgetTouches);
    this.touches++;
    if (this.touches >= VERSION.touches) this.showVersions();
    else if (!this.showsVersions) this.scheduleOnce(this.forgetTouches, VERSION.pause);
  }

  private showVersions(): void {
    this.txtVersions.string = kivra.ResMgr.getRemoteVer();
    if (this.showsVersions) return;
    this.showsVersions = true;
    this.scheduleOnce(() => {
      this.showsVersions = false;
      this.touches = 0;
      this.txtVersions.string = '';
    }, VERSION.seconds);
  }
}
