import { BaseComponent } from '../../../core/component/base_component';
import { RedPoint } from '../../../core/component/redpoint';
import { Button, cloneNode, Label, type Node, register } from '../../../engine';
import { getColorCfg } from '../../../helpers/texts/colors';
import type { tab_strip } from '../../../kit/tab_strip';
import { tabWidth } from '../../../kit/tabs';
import { bindBadge } from './tab_look';

/** Buttons are numbered from 1. */
interface ButtonBarData {
  list: readonly string[];
  click(number: number): void;
  /** Whether a button may be chosen now. */
  boolClick?(number: number): boolean;
  /** The first choice. */
  select?: number;
  /** Keys of red points, by button. */
  point?: readonly number[];
  /** Badges that stay, for buttons without a key. */
  redPoint?: readonly unknown[];
  /** A button that is left out. */
  hideNum?: number;
}

const CHOICE_DELAY = 0.1;
/** Rows of colours. */
const CHOSEN = 21;
const RESTING = 22;

/** A bar that makes a button for each of its texts. One is chosen at a time, the first a moment after it got them. */
export class common_button_unit extends BaseComponent {
  /** Copied for each text. Its first child marks the chosen one. */
  ndButton!: Node;
  content!: Node;
  /** Holds them when they scroll. */
  strip: tab_strip | undefined;
  startColor = RESTING;
  /** What all buttons share; 0: each is as wide as the copied one. */
  room = 0;
  protected data!: ButtonBarData;
  private chosen = 0;

  initData(_index: number, data?: ButtonBarData): void {
    this.setData(data);
  }

  setData(data?: ButtonBarData): void {
    if (!data) return;
    this.data = data;
    const { content, room } = this;
    data.list.forEach((text, place) => {
      this.fill(content.children[place] ?? this.addButton(place + 1), text, place);
    });
    for (const surplus of content.children.slice(data.list.length)) surplus.active = false;
    if (room) for (const button of content.children) button.width = tabWidth(data.list.length, room);
    this.scheduleOnce(this.chooseFirst, CHOICE_DELAY);
  }

  private addButton(number: number): Node {
    const button = cloneNode(this.ndButton);
    button.active = true;
    getColorCfg(labelOf(button), this.startColor);
    (button.getComponent(Button) as Button).click = () => this.didClickBtn(number);
    this.content.addChild(button);
    return button;
  }

  private fill(button: Node, text: string, place: number): void {
    const { hideNum, point, redPoint } = this.data;
    button.active = place + 1 !== hideNum;
    labelOf(button).string = text;
    const key = point?.[place];
    const [badge] = button.getComponentsInChildren(RedPoint);
    if (badge) bindBadge(badge, key, !key && !!redPoint?.[place]);
  }

  private chooseFirst(): void {
    this.didClickBtn(this.data.select ?? 1);
  }

  /** Chooses a button; false when it may not be chosen now. */
  didClickBtn(number: number): boolean {
    // the player was faster than the first choice
    this.unschedule(this.chooseFirst);
    if (!this.mayChoose(number)) return false;
    this.showChosen(this.chosen, false);
    this.chosen = number;
    this.data.click(number);
    this.showChosen(number, true);
    return true;
  }

  protected mayChoose(number: number): boolean {
    return this.data.boolClick?.(number) ?? true;
  }

  private showChosen(number: number, on: boolean): void {
    const button = this.content.children[number - 1];
    if (!button) return;
    this.mark(button, on);
    if (on) this.strip?.show(button);
  }

  protected mark(button: Node, on: boolean): void {
    button.children[0].active = on;
    getColorCfg(labelOf(button), on ? CHOSEN : RESTING);
  }
}

function labelOf(button: Node): Label {
  return button.find('txtName')?.getComponent(Label) as Label;
}

register(common_button_unit);
