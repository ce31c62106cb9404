import { type Label, type Node, OPAQUE, register } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { view_base } from '../../view_base';

/** 1: the link is being restored; 2: it is lost; 3: the account signed in elsewhere. */
type ConnectionState = 1 | 2 | 3;

interface ReconnectData {
  type?: ConnectionState;
  /** Only a turning circle, while views load. */
  loadCricle?: boolean;
}

const TEXTS = { lost: 37020, elsewhere: 37019, waiting: 37018, title: 37022, sure: 37023 };
/** Seconds before the circle shows: most loads are over by then. */
const CIRCLE_DELAY = 1;
const DEGREES_PER_SECOND = 360;

/** Tells how the connection stands, and turns a circle while something loads. */
export class login_reconnect_pop extends view_base {
  ndReLogin!: Node;
  ndAwait!: Node;
  ndLoading!: Node;
  txtReconnect!: Label;
  txtReferrals!: Label;
  txtCircle!: Label;
  txtTitle!: Label;
  txtSure!: Label;

  private isCircle = false;
  private circleDelay = 0;

  override initData(data?: ReconnectData): void {
    this.setData(data);
  }

  override onEnable(): void {
    super.onEnable();

    const texts: [Label, number][] = [
      [this.txtReconnect, TEXTS.lost],
      [this.txtReferrals, TEXTS.elsewhere],
      [this.txtCircle, TEXTS.waiting],
      [this.txtTitle, TEXTS.title],
      [this.txtSure, TEXTS.sure],
    ];
    for (const [label, id] of texts) label.string = getErrTxt(id) || label.string;
  }

  setData({ type, loadCricle = false }: ReconnectData = { type: 2 }): void {
    this.isCircle = loadCricle;
    const asksForLogin = type === 2 || type === 3;
    this.ndReLogin.active = asksForLogin;
    this.ndAwait.active = !asksForLogin;
    this.txtReconnect.node.active = type === 2;
    this.txtReferrals.node.active = type === 3;
    this.txtCircle.node.active = type === 1;
    this.setMaskShown(!!type);
    if (asksForLogin) kivra.ViewMgr.forceHideMask();
    if (type) this.ndLoading.active = type === 1;
    else this.updateCircleTime();
  }

  private setMaskShown(shown: boolean): void {
    this._maskShow = shown;
    if (this.maskNode) this.maskNode.opacity = shown ? OPAQUE : 0;
  }

  /** Lets the circle wait its second again. */
  updateCircleTime(): void {
    if (!this.isCircle) return;
    this.ndLoading.active = false;
    this.circleDelay = CIRCLE_DELAY;
  }

  /** A message about the connection stays. */
  closeLoadCricle(): void {
    if (this.isCircle) this.close();
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.circleDelay > 0) {
      this.circleDelay -= dt;
      if (this.circleDelay <= 0) this.ndLoading.active = true;
    }
    if (this.ndLoading.active) this.ndLoading.rotation += DEGREES_PER_SECOND * dt;
  }

  didClickCloseBtn(): void {
    this.leave();
  }

  didClickConfirmBtn(): void {
    this.leave();
  }

  private leave(): void {
    if (IsOtherLogin) kivra.SdkMgr.switchAccount();
    else kivra.SdkMgr.logout();
    globalThis.IsOtherLogin = false;
    this.close();
  }
}

register(login_reconnect_pop);
