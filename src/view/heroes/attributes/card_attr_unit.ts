/*
 * Writes one attribute into two labels, one for the name and one for the value, and shows an arrow
 * on request. `setData` accepts a bare entry or a full record, brings both to the record form and
 * keeps it, and `setArrow` then reads the kept record.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { getColorCfg, setOutLineColor } from '../../../helpers/texts/colors';
import { attributeTexts, type Entry, shortAttribute } from '../../../helpers/things/attributes';

/** Of the name and of the value. */
type Colors<Color> = readonly [name: Color, value: Color];

interface AttributeData {
  list: Entry;
  /** Rows of `color`. */
  colorNum?: Colors<number>;
  /** Colours themselves, without an outline. */
  colorList?: Colors<string>;
  /** Between name and value. */
  otherAttr?: string;
  hideLongNumber?: boolean;
  showArrow?: boolean;
  size?: number;
}

/**
 * Rows of `color` for name and value when the data brings no colours.
 */
const COLORS = [8, 9] as const;

/** One attribute: its name, its value, and whether it rises. */
export class card_attr_unit extends BaseComponent {
  lbName!: Label;
  lbValue!: Label;
  ndArrow!: Node;
  /**
   * Used when the data names no size; a size in the data holds for that call alone.
   */
  size = 24;
  private data!: AttributeData;

  initData(_index: number, data: Entry | AttributeData): void {
    this.setData(data);
  }

  setData(data: Entry | AttributeData): void {
    // A bare entry such as [2, 1500] has no `list` and is wrapped as one.
    this.data = 'list' in data ? data : { list: data };
    const { list, colorNum, colorList, otherAttr = ':+', hideLongNumber, size = this.size } = this.data;
    const { name, value } = (hideLongNumber ? shortAttribute : attributeTexts)(list, '');
    this.lbName.string = name + otherAttr;
    this.lbValue.string = value;
    for (const [place, label] of [this.lbName, this.lbValue].entries()) {
      label.fontSize = size;
      // `colorNum` wins if both kinds of colour are given; with neither, the default rows apply.
      if (!colorNum && colorList) setOutLineColor(label, colorList[place]);
      else getColorCfg(label, (colorNum ?? COLORS)[place]);
    }
    this.setArrow();
  }

  /**
   * Needs an earlier `setData`, since it reads the record kept there.
   */
  setArrow(): void {
    this.ndArrow.active = !!this.data.showArrow;
  }
}

register(card_attr_unit);
