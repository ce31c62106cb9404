import { Component, Label, register } from '../../engine';
import { getColorCfg, getValueColor } from '../../helpers/texts/colors';

/** Gives the label or rich text on its node a colour of the table `color`. */
export class colorEnum extends Component {
  static override readonly copied = ['configvalueColor'];

  /** Row of `color`; 0: none. */
  configvalueColor = 0;

  get colorId(): number {
    return this.configvalueColor;
  }
  set colorId(key: number) {
    this.configvalueColor = key;
  }

  override onLoad(): void {
    this._setColor();
  }

  /** Takes over a changed key. */
  _setColor(): void {
    if (!this.configvalueColor) return;
    const label = this.node.getComponent(Label);
    if (label) getColorCfg(label, this.configvalueColor);
    else this.node.color = getValueColor(this.configvalueColor).color ?? '';
  }
}

register(colorEnum);
