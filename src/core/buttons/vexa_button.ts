import { engine, register, type TouchEvent } from '../../engine';
import type { ViewId } from '../../global/views';
import { refuse } from '../../helpers/tell';
import { getLvName } from '../../helpers/texts/colors';
import { openFunction, viewOf } from '../../helpers/ways/functions';
import { showBtnOpenTips } from '../../helpers/ways/gates';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { lang } from '../../tables/lang_cn';
import { DressedButton } from './dressed_button';

type Handler = (event: TouchEvent, data?: unknown) => void;

const OPENS_AT_LEVEL = 1006018;

/**
 * A button that asks before it acts: is its function open, does it lead to a view, was it pressed just now?
 * With `loginTouch` it asks nothing and repeats instead while the finger stays down.
 */
export class VexaButton extends DressedButton {
  static override readonly copied = [
    ...DressedButton.copied,
    'callFunc',
    'loginTouch',
    'clickDelay',
    'delayTips',
    'firstTouchDelay',
    'longTouchDelay',
    'openTips',
    'openUi',
    'goToBtnIdView',
    'initData',
  ];

  /** Called before `click`. */
  callFunc: readonly Handler[] = [];
  /** Acts on the press, again and again while it lasts, and on the release. */
  loginTouch = false;
  /** Seconds until the next click counts. */
  clickDelay = 0.5;
  /** A click before that is answered with a tip. */
  delayTips = true;
  /** Seconds from the press to the first repeat. */
  firstTouchDelay = 0.5;
  /** Seconds from one repeat to the next. */
  longTouchDelay = 0.2;

  /** A click on a closed function is answered with the reason. */
  openTips = false;
  /** View that a click leads to. */
  openUi: ViewId | 0 = 0;
  /** A click leads to the view of the function. */
  goToBtnIdView = false;
  /** Open data of that view, as JSON. */
  initData = '';

  private callback: ((event: TouchEvent) => void) | undefined;
  /** Engine time from which on clicks count. */
  private readyAt = 0;
  /** The last that was heard of the finger that holds it down. */
  private holding: TouchEvent | undefined;
  /** The finger has come down, and no repeat has followed yet. */
  private isFresh = false;

  /** Whatever it was in the middle of when it was hidden, it starts at rest and in its full size. */
  override onEnable(): void {
    super.onEnable();
    this.node.stopAllActions();
    this.node.scale = 1;
    this.setCanClick();
  }

  override onDisable(): void {
    super.onDisable();
    this.endHold();
  }

  // ---- clicks

  /** Takes the place of all handlers. */
  setBtnCallfunc(callback: (event: TouchEvent) => void): void {
    this.callback = callback;
  }

  isCanClick(): boolean {
    return engine.time >= this.readyAt;
  }

  setCanClick(): void {
    this.readyAt = 0;
  }

  setClickDelay(): void {
    this.readyAt = engine.time + this.clickDelay;
  }

  protected override press(event: TouchEvent): void {
    if (this.loginTouch || !this.isOpen() || this.jump()) return;
    if (this.isCanClick()) {
      this.setClickDelay();
      this.fire(event);
    } else if (this.delayTips) refuse(lang.ClickOver || '点击过快');
  }

  private fire(event: TouchEvent): void {
    if (this.callback) {
      this.callback(event);
      return;
    }
    if (!this.interactable || !this.awake) return;
    for (const handler of this.callFunc) handler(event, this.data);
    super.press(event);
  }

  // ---- the function behind it

  private isOpen(): boolean {
    const { btnId } = this;
    const role = kivra.DataMgr.getDataInst('Role');
    if (!btnId || role.getButtonOpenOrClose(btnId)) return true;
    if (!this.openTips) return false;
    const level = role.getButtonOpenLevel(btnId);
    if (level) refuse(OPENS_AT_LEVEL, getLvName(level));
    else showBtnOpenTips(btnId);
    return false;
  }

  /** Whether the click leads to a view: then it does nothing else. */
  private jump(): boolean {
    const { openUi, btnId } = this;
    if (openUi) openDesignatedUI(openUi, this.readOpenData());
    else if (!this.goToBtnIdView || !viewOf(btnId)) return false;
    else openFunction(btnId, this.readOpenData());
    return true;
  }

  private readOpenData(): object | undefined {
    if (!this.initData) return undefined;
    try {
      return JSON.parse(this.initData);
    } catch (error) {
      console.error(`${this.node.name}: initData is no JSON`, error);
      return undefined;
    }
  }

  // ---- long press

  protected override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.loginTouch || !this.pressed || this.holding) return;
    this.isFresh = true;
    this.hold(event);
    this.fire(event);
  }

  protected override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (!this.holding) return;
    this.endHold();
    this.fire(event);
  }

  /** A list that begins to scroll takes the press away, but the finger is still down: repeats start over. */
  protected override onTouchCancel(event: TouchEvent): void {
    super.onTouchCancel(event);
    if (!this.holding) return;
    const counts = this.isFresh || !event.simulated;
    this.isFresh = false;
    if (event.simulated) this.hold(event);
    else this.endHold();
    if (counts) this.fire(event);
  }

  private hold(event: TouchEvent): void {
    this.holding = event;
    this.schedule(this.repeat, this.longTouchDelay, Number.POSITIVE_INFINITY, this.firstTouchDelay);
  }

  private readonly repeat = () => {
    this.isFresh = false;
    if (this.holding) this.fire(this.holding);
  };

  private endHold(): void {
    this.holding = undefined;
    this.unschedule(this.repeat);
  }
}

register(VexaButton);
