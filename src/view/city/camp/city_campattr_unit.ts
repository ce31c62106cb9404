/*
 * Writes one attribute line: the name from the language table and the gain behind a plus sign. The
 * entry decides size, colours and how the number is put, and whatever it leaves out falls back to
 * the usual look.
 */
import { WHOLE } from '../../../../content/rules/attributes';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { AttrsIsPer } from '../../../global/attributes';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { look } from '../../../kit/text';
import { lang } from '../../../tables/lang_cn';

export interface AttributeEntry {
  /** Its number; a line without one stays empty. */
  attrName?: number;
  value?: number;
  /** Share of the value that counts, in 1/10000. */
  rate?: number;
  isPer?: number | boolean;
  size?: number;
  nameColor?: string;
  valueColor?: string;
  /** Shortens long numbers. */
  big?: boolean;
}

/** An attribute with what it gains, one of several in a list. */
export class city_campattr_unit extends BaseComponent {
  txtAttrAdd!: Label;
  txtAttrValue!: Label;

  initData(_index: number, entry: AttributeEntry): void {
    const { attrName, size = look.note.fontSize, nameColor, valueColor } = entry;
    // A number that the table does not know gives an empty name, but its gain is still written.
    const names: Record<number, string> = lang.EquipMentType;
    this.txtAttrAdd.string = attrName ? (names[attrName] ?? '') : '';
    this.txtAttrValue.string = attrName ? `+${gainOf(entry)}` : '';
    this.txtAttrAdd.fontSize = this.txtAttrValue.fontSize = size;
    // Set even without a colour in the entry, so an earlier one does not stay.
    this.txtAttrAdd.node.color = nameColor ?? look.note.color;
    this.txtAttrValue.node.color = valueColor ?? look.value.color;
  }
}

/**
 * A percentage comes in hundredths and keeps two decimals: 1500 at a rate of 5000 gives 7.50%.
 * Other values are rounded up to a whole number, so 1003 at 1500, which is 150.45, gives 151 and a
 * small gain never shows as 0.
 */
function gainOf({ attrName = 0, value = 0, rate = WHOLE, isPer, big }: AttributeEntry): string | number {
  if (isPer || AttrsIsPer.has(attrName)) return `${((value / 100) * (rate / WHOLE)).toFixed(2)}%`;
  const gain = Math.ceil((value * rate) / WHOLE);
  return big ? formatNumToBig(gain) : gain;
}

register(city_campattr_unit);
