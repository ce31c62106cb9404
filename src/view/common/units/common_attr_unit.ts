import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { attributeTexts, shortAttribute } from '../../../helpers/things/attributes';
import type { attribute_list } from '../../../kit/values/attribute_list';

interface AttributeList {
  list?: readonly (readonly [attribute: number, value: number, percent?: number])[];
  /** Between name and value. */
  otherAttr?: string;
  /** Writes long numbers short. */
  hideLongNumber?: boolean;
}

/** A line for each attribute; out of sight while there are none. */
export class common_attr_unit extends BaseComponent {
  lines!: attribute_list;

  initData(_index: number, { list = [], otherAttr = '+', hideLongNumber }: AttributeList = {}): void {
    this.node.active = list.length > 0;
    const textsOf = hideLongNumber ? shortAttribute : attributeTexts;
    this.lines.setAttributes(list.map(entry => textsOf(entry, otherAttr)));
  }
}

register(common_attr_unit);
