import {
  type Align,
  type Button,
  frameByName,
  type Label,
  type Node,
  OPAQUE,
  type RichText,
  register,
  Sprite,
} from '../../../engine';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';

type Call = () => void;

/** What `showAlert` can be asked for; all of it is optional. */
interface AlertOptions {
  title?: string;
  /** The message, with markup. */
  describe?: string;
  sureCallback?: Call;
  /** Shows a long message in a part that scrolls. */
  scroll?: boolean;
  /** Only the sure button, in the middle. */
  oneButton?: boolean;
  /** A tap beside the dialog does nothing. */
  bgBlockTouch?: boolean;
  /** False leaves the message on the left. */
  describeCenter?: boolean;
  sureNotClose?: boolean;
  showBackBtn?: boolean;
  showCloseBtn?: boolean;
  sureText?: string;
  cancelText?: string;
  cancelCallback?: Call;
  /** Called at the end, however the dialog was closed. */
  destroyCallback?: Call;
  /** With a callback, a box to tick stands under the message. */
  togState?: boolean;
  togCallback?: Call;
  /** Seconds after which it closes by itself. */
  closeTime?: number;
  guideKey?: string | number;
  /** `btnId` 1 is the sure button, 2 cancel; `colId` counts the looks of buttons: red, jade, silk. */
  btnColors?: readonly { btnId: number; colId: number }[];
}

/** Heights of the message's well and of the whole dialog, for short messages. */
const WELL = 230;
const DIALOG = 430;
const MARGIN = 20;
/** Words for as long as the tables are missing. */
const TITLE = '提示';
const SURE = '确定';
const CANCEL = '取消';
const SURE_BUTTON = 1;
const COLORS = ['btn-red', 'btn-jade', 'btn-silk'];

/** The one dialog for questions, and for failures that must be seen. */
export class common_alert6_pop extends view_base {
  txtTitle!: Label;
  rtDescribe!: RichText;
  rtDesScroll!: RichText;
  vwTxtScroll!: Node;
  btnToggle!: Button;
  ndTick!: Node;
  btnSureRight!: Node;
  btnCancelLeft!: Node;
  btnSureMiddle!: Node;
  txtSureRight!: Label;
  txtSureMiddle!: Label;
  txtCancel!: Label;
  ndBackBtn!: Node;
  ndCloseBtn!: Node;
  txtCloseTime!: Label;
  ndBgDes!: Node;
  ndBgBig!: Node;
  rtWidget!: Align;
  ndBlock!: Node;
  ndBackTips!: Node;

  guideKey: string | number | undefined;
  private sureCall: Call | undefined;
  private cancelCall: Call | undefined;
  private destroyCall: Call | undefined;
  private toggleCall: Call | undefined;
  private sureKeepsOpen = false;
  private timeLeft = 0;
  /** Each button acts once. */
  private readonly pressed = new Set<Node | 'close'>();

  override onLoad(): void {
    super.onLoad();
    this.rtDescribe.node.on('size-changed', this.fitMessage, this);
    this.node.opacity = 0;
    this.reset();
  }

  /** Asks a new question, whatever the dialog showed before. */
  ask(options: AlertOptions): void {
    const replaced = this.destroyCall;
    // it may ask a question of its own, which gives way to this one
    this.destroyCall = undefined;
    replaced?.();
    this.reset();
    if (options.oneButton) this.setShowOneButton();
    if (options.bgBlockTouch) this.setBgBlockTouch(true);
    if (options.describeCenter ?? true) this.setDescribeCenter();
    if (options.sureNotClose) this.setSureCantClose();
    if (!(options.showBackBtn ?? true)) this.setHideBackButton();
    if (!(options.showCloseBtn ?? true)) this.setHideCloseButton();
    if (options.sureText) this.setSureBtnName(options.sureText);
    if (options.cancelText) this.setCancelBtnName(options.cancelText);
    if (options.cancelCallback) this.setCancelBtnCallfunc(options.cancelCallback);
    if (options.destroyCallback) this.setOnDestroyCallfunc(options.destroyCallback);
    if (options.togCallback) this.setToggleBtnCallfunc(!!options.togState, options.togCallback);
    if (options.closeTime && options.closeTime > 0) this.setCloseTime(options.closeTime);
    if (options.guideKey) this.guideKey = options.guideKey;
    for (const { btnId, colId } of options.btnColors ?? []) this.setButtonColor(btnId, colId);
    this.setData(options.title, options.describe, options.sureCallback, options.scroll);
  }

  private reset(): void {
    this.btnSureRight.active = this.btnCancelLeft.active = true;
    this.ndBackBtn.active = this.ndCloseBtn.active = true;
    this.btnSureMiddle.active = this.btnToggle.node.active = this.vwTxtScroll.active = false;
    this.setBgBlockTouch(false);
    this.rtDescribe.align = 'left';
    this.rtDescribe.string = this.rtDesScroll.string = '';
    this.txtSureRight.string = this.txtSureMiddle.string = SURE;
    this.txtCancel.string = CANCEL;
    this.txtCloseTime.string = '';
    this.setButtonColor(SURE_BUTTON, 1);
    this.sureCall = this.cancelCall = this.destroyCall = this.toggleCall = undefined;
    this.guideKey = undefined;
    this.sureKeepsOpen = false;
    this.timeLeft = 0;
    this.pressed.clear();
  }

  // ---- what it says

  /** Title, message and what follows a yes. The dialog shows once this has been called. */
  setData(title?: string, describe = '', sureCallback?: Call, scroll?: boolean): void {
    this.txtTitle.string = title || lang.TipsTitle || TITLE;
    (scroll ? this.rtDesScroll : this.rtDescribe).string = describe;
    this.vwTxtScroll.active = !!scroll;
    this.sureCall = sureCallback;
    this.fitMessage();
    // two frames later everything has its size and place
    this.scheduleOnce(() => this.scheduleOnce(() => this.appear()));
  }

  private appear(): void {
    this.node.opacity = OPAQUE;
    if (this.maskNode) this.maskNode.active = true;
  }

  private fitMessage(): void {
    const { node: toggle } = this.btnToggle;
    const height = this.rtDescribe.node.height + (toggle.active ? toggle.height : 0) + MARGIN;
    this.rtWidget.centerY = toggle.active ? 20 : 10;
    this.ndBgDes.height = Math.max(height, WELL);
    this.ndBgBig.height = Math.max(DIALOG, DIALOG + height - WELL);
  }

  setDesSting(text = ''): void {
    this.rtDescribe.string = text;
  }

  setDescribeCenter(): void {
    this.rtDescribe.align = 'center';
  }

  setCloseTime(seconds: number): void {
    this.timeLeft = seconds;
  }

  // ---- its buttons

  setShowOneButton(): void {
    this.btnSureRight.active = this.btnCancelLeft.active = false;
    this.btnSureMiddle.active = true;
  }

  /** Names the sure button that is shown. */
  setSureBtnName(text: string): void {
    if (this.btnSureRight.active) this.txtSureRight.string = text;
    else if (this.btnSureMiddle.active) this.txtSureMiddle.string = text;
  }

  setCancelBtnName(text: string): void {
    this.txtCancel.string = text;
  }

  /** Without it a tap beside the dialog does nothing. */
  setHideBackButton(): void {
    this.ndBackBtn.active = false;
  }

  setHideCloseButton(): void {
    this.ndCloseBtn.active = false;
  }

  hideCloseBtn(): void {
    this.setHideBackButton();
    this.setHideCloseButton();
  }

  setBgBlockTouch(block: boolean): void {
    this.ndBlock.active = block;
    this.ndBackTips.active = !block;
  }

  setSureCantClose(): void {
    this.sureKeepsOpen = true;
  }

  setSureBtnCallfunc(call: Call): void {
    this.sureCall = call;
  }

  setCancelBtnCallfunc(call: Call): void {
    this.cancelCall = call;
  }

  setOnDestroyCallfunc(call: Call): void {
    this.destroyCall = call;
  }

  setToggleBtnCallfunc(state: boolean, call?: Call): void {
    if (!call) return;
    this.btnToggle.node.active = true;
    this.ndTick.active = state;
    this.toggleCall = call;
  }

  private setButtonColor(btnId: number, colId: number): void {
    const buttons = btnId === SURE_BUTTON ? [this.btnSureRight, this.btnSureMiddle] : [this.btnCancelLeft];
    const frame = frameByName(COLORS[colId - 1] ?? COLORS[0]);
    for (const button of buttons) (button.getComponent(Sprite) as Sprite).spriteFrame = frame;
  }

  _guideCheckKey(key: string | number): boolean {
    return String(this.guideKey) === String(key);
  }

  // ---- what happens

  override update(dt: number): void {
    super.update(dt);
    if (!this.timeLeft) return;
    this.timeLeft = Math.max(0, this.timeLeft - dt);
    this.txtCloseTime.string = `(${Math.ceil(this.timeLeft)}s)`;
    if (!this.timeLeft) this.close();
  }

  override touchMask(): void {
    if (this.ndBackBtn.active) this.onBtnCloseClick();
  }

  onBtnCloseClick(): void {
    if (this.isFirst('close')) this.close();
  }

  onBtnCancelClick(): void {
    if (!this.isFirst(this.btnCancelLeft)) return;
    this.close();
    this.cancelCall?.();
  }

  onBtnSureClick(): void {
    if (!this.isFirst(this.btnSureRight)) return;
    if (!this.sureKeepsOpen) this.close();
    this.sureCall?.();
  }

  onBtnToggleClick(): void {
    this.ndTick.active = !this.ndTick.active;
    this.toggleCall?.();
  }

  private isFirst(button: Node | 'close'): boolean {
    const first = !this.pressed.has(button);
    this.pressed.add(button);
    return first;
  }

  override onDestroy(): void {
    super.onDestroy();
    this.destroyCall?.();
  }
}

register(common_alert6_pop);
