import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { OccupationEquipType } from '../../../global/attributes';
import { getColorCfg, setOutLineColor } from '../../../helpers/texts/colors';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { lang } from '../../../tables/lang_cn';

/** As tables write it. */
export type AttributeEntry = readonly [attribute: number, value: number, percent?: number];

interface AttributeLook {
  /** Rows of colours for the name and the value. */
  colorNum?: readonly [number, number];
  /** The colours themselves. */
  colorList?: readonly [string, string];
  /** What stands between name and value. */
  otherAttr?: string;
  /** Writes long numbers short. */
  hideLongNumber?: boolean;
  /** Marks a gain. */
  showArrow?: boolean;
  size?: number;
}

export type AttributeLine = AttributeEntry | ({ list: AttributeEntry } & AttributeLook);

const isEntry = (data: AttributeLine): data is AttributeEntry => Array.isArray(data);

/** An attribute: its name at one end, its value at the other. */
export class card_attr_unit extends BaseComponent {
  txtName!: Label;
  txtValue!: Label;
  ndArrow!: Node;

  initData(_index: number, data: AttributeLine): void {
    this.setData(data);
  }

  setData(data: AttributeLine): void {
    const { list, ...look } = isEntry(data) ? { list: data } : data;
    const { otherAttr = ':+', size = 24, showArrow = false } = look as AttributeLook;
    const names: Record<number, string> = lang.EquipMentType;
    // the room between them separates the two well enough
    const sign = otherAttr.replace(/[:：]/, '');
    this.txtName.string = names[list[0]] ?? '';
    this.txtValue.string = sign + textOf(list, look);
    [this.txtName, this.txtValue].forEach((label, place) => {
      label.fontSize = size;
      colour(label, place, look);
    });
    this.ndArrow.active = showArrow;
  }
}

function textOf([attribute, value, percent]: AttributeEntry, { hideLongNumber }: AttributeLook): number | string {
  if (percent || !OccupationEquipType.has(attribute)) return `${(value / 100).toFixed(2)}%`;
  return hideLongNumber ? formatNumToBig(value) : value;
}

function colour(label: Label, place: number, { colorNum, colorList }: AttributeLook): void {
  if (colorNum) getColorCfg(label, colorNum[place]);
  else if (colorList) setOutLineColor(label, colorList[place]);
}

register(card_attr_unit);
