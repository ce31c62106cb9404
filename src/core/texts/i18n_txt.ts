import { Component, Label, RichText, register } from '../../engine';
import { getColorCfg, getValueColor } from '../../helpers/texts/colors';
import { setRtColor, setTxtOutLine } from '../../helpers/texts/markup';
import { Config } from '../../tables/config';

type TextTable = 'i18n' | 'err';

/** Gives the label or rich text on its node the text of a table row, and a colour of the table `color`. */
export class i18nTxt extends Component {
  static override readonly copied = ['i18nId', 'addTxt', 'configvalueColor', 'config'];

  /** 0 leaves the text as it is. */
  i18nId = 0;
  /** Appended to the row's text. */
  addTxt = '';
  /** Row of `color`; 0: none. */
  configvalueColor = 0;
  config: TextTable = 'i18n';

  /** The rich text as the prefab has it: it is coloured once. */
  private plain: string | undefined;

  override onEnable(): void {
    const { node, addTxt } = this;
    const label = node.getComponent(Label);
    const rich = node.getComponent(RichText);
    const text = this.text;
    if (label && text) label.string = text + addTxt;
    if (rich) {
      this.plain ??= rich.string;
      rich.string = text ? setTxtOutLine(text + addTxt) : this.plain;
    }
    if (this.configvalueColor) this.paint(label, rich);
  }

  private get text(): string | undefined {
    const row = this.i18nId ? Config(this.config)?.[this.i18nId] : undefined;
    return row && (('value' in row && row.value) || ('content' in row ? row.content : undefined));
  }

  private paint(label: Label | null, rich: RichText | null): void {
    const key = this.configvalueColor;
    if (label) getColorCfg(label, key);
    else if (rich) {
      this.node.color = getValueColor(key).color ?? '';
      setRtColor(rich, rich.string, key);
    }
  }
}

register(i18nTxt);
