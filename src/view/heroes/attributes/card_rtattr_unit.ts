/*
 * Writes an attribute as one rich line through `setData`, or an item with its count through
 * `setItemCount`. Both fill the same two labels, so a cell can change from one use to the other.
 */
import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type RichText, register } from '../../../engine';
import { setItemRichtext, setTxtOutLine } from '../../../helpers/texts/markup';
import { type Attribute, isFlat, setOneString } from '../../../helpers/things/attributes';

interface AttributeData {
  list: Attribute;
  colorList?: readonly [name: string, value?: string];
  /** Before the value. */
  addStr?: string;
  /** Markup that follows the line. */
  string?: string;
  /** Holds from now on. */
  size?: number;
  hideLongNumber?: boolean;
}

/** One attribute as a line with markup, or an item with its number. */
export class card_rtattr_unit extends BaseComponent {
  rtAttr!: RichText;
  lbCount!: Label;
  /**
   * Changed by `setData`: after a call with size 30, a call without a size still writes at 30.
   */
  size = 24;

  initData(_index: number, data: AttributeData): void {
    this.setData(data);
  }

  setData({ list, colorList, addStr, string = '', size = this.size, hideLongNumber = false }: AttributeData): void {
    // Long numbers are shortened only for flat attributes; a percentage keeps its full figure.
    const line = setOneString(list, colorList, addStr, hideLongNumber && isFlat(list));
    this.rtAttr.string = setTxtOutLine(line + string);
    // Clears the count that an earlier `setItemCount` may have left.
    this.lbCount.string = '';
    this.size = this.rtAttr.fontSize = this.lbCount.fontSize = size;
  }

  /**
   * Leaves the font size as it is, so the last `setData` decides it.
   */
  setItemCount({ id, count }: { id: number; count: number }): void {
    this.rtAttr.string = setItemRichtext(id, this.rtAttr);
    this.lbCount.string = countText(count);
  }
}

register(card_rtattr_unit);
