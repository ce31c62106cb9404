import type { VexaNumber } from '../../../core/texts/vexa_number';
import { Component, middleOf, type Node, type Prefab, register, scene, type TouchEvent } from '../../../engine';
import { refuse } from '../../../helpers/tell';
import { lang } from '../../../tables/lang_cn';
import { number_keys_unit } from './number_keys_unit';

interface NumberData {
  num?: number;
  min?: number;
  /** 0: as much as the player likes. */
  max?: number;
  /** Only then it can be changed. */
  sel?: boolean;
  /** Gets the button with the number. */
  setParent?: Node;
  keyboardScale?: number;
  /** The keys are only hidden when the player has ended, not taken away. */
  parent?: Node;
}

interface NumberConfig {
  /** Says why it cannot be changed. */
  none?: string;
  showWord?: boolean;
  showAddTen?: boolean;
  showMinusTen?: boolean;
  /** Holds the keys; without it they stand in the view in front. */
  parent?: Node;
  callfunc?(value: number): void;
}

/** Between the number and its keys. */
const GAP = 50;

/** A number that is changed by steps, or with keys of its own. */
export class common_numsel_unit extends Component {
  number!: VexaNumber;
  btnNum!: Node;
  ndWord!: Node;
  ndAdd10!: Node;
  ndMinus10!: Node;
  pfbKeyboard!: Prefab<number_keys_unit>;
  value = 1;
  private data: NumberData = {};
  private config: NumberConfig = {};
  private keys: Node | undefined;

  setData(data: NumberData): void {
    this.data = data;
    const { num, setParent } = data;
    this.show(num || 1);
    if (!setParent) return;
    setParent.active = true;
    setParent.addChild(this.btnNum);
    this.btnNum.setPosition(0, 0);
  }

  setConfig(config: NumberConfig): void {
    this.config = config;
    const { showWord = true, showAddTen = true, showMinusTen = true } = config;
    this.ndWord.active = !!showWord;
    this.ndAdd10.active = !!showAddTen;
    this.ndMinus10.active = !!showMinusTen;
  }

  setNone(text: string): void {
    this.config.none = text;
  }

  private show(value: number): void {
    this.value = value;
    this.number.number = String(value);
    this.config.callfunc?.(value);
  }

  /** As near as the limits allow; the player is told of them. */
  private take(value: number): void {
    const { min = 0, max = 0 } = this.data;
    const isTooMuch = max > 0 && value > max;
    const isTooLittle = min >= 0 && value < min;
    if (isTooMuch || isTooLittle) refuse(isTooMuch ? lang.TxtTheMax : lang.TxtTheMin);
    this.show(isTooMuch ? max : isTooLittle ? min : value);
  }

  private isFree(): boolean {
    const { none } = this.config;
    if (!this.data.sel && none) refuse(none);
    return !!this.data.sel;
  }

  clickAdd(_event: TouchEvent, step: unknown): void {
    if (this.isFree()) this.take(this.value + Number(step));
  }

  clidkMin(_event: TouchEvent, step: unknown): void {
    if (this.isFree()) this.take(this.value - Number(step));
  }

  // ---- keys

  clickNum(): void {
    if (!this.isFree()) return;
    const { keys } = this;
    if (!keys?.isValid) this.openKeys();
    else if (this.config.parent) keys.active = !keys.active;
    else this.removeKeys();
  }

  private openKeys(): void {
    const keys = this.pfbKeyboard.instantiate();
    const holder = this.config.parent ?? kivra.ViewMgr.topUI();
    if (!holder) return;
    keys.scale = this.data.keyboardScale ?? 1;
    const script = keys.getComponent(number_keys_unit)!;
    script.setOKBtnReturnOk();
    script.setInPutNumberListener(key => this.press(key));
    holder.addChild(keys);
    this.keys = keys;
    this.placeKeys(keys, holder);
  }

  /** Below a number in the upper half of the screen, else above. */
  private placeKeys(keys: Node, holder: Node): void {
    const { worldRect } = this.btnNum;
    const middle = holder.toLocal(middleOf(worldRect));
    const isHigh = worldRect.y > scene.height / 2;
    const away = (keys.height * keys.scaleY) / 2 + GAP;
    keys.setPosition(middle.x, middle.y + (isHigh ? -away : away));
  }

  private press(key: string): void {
    const { value } = this;
    if (key === 'C') this.take(Math.floor(value / 10));
    else if (key !== 'OK') this.take(Number(`${value}${key}`));
    else if (this.data.parent && this.keys) this.keys.active = false;
    else this.removeKeys();
  }

  private removeKeys(): void {
    this.keys?.destroy();
    this.keys = undefined;
  }

  override onDestroy(): void {
    this.removeKeys();
  }
}

register(common_numsel_unit);
