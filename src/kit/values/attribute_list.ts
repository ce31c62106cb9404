import { Component, type Label, type Node, register } from '../../engine';
import { attributeTexts, type Entry } from '../../helpers/things/attributes';
import { drawEach } from '../copies';

export interface Attribute {
  name: string;
  value: number | string;
  /** What is new about it. */
  gain?: number | string;
  /** An arrow says so, where lines have one. */
  rises?: boolean;
}

/** Of what comes next, all that is more than now. */
export function risen(now: readonly Attribute[], next: readonly Attribute[]): Attribute[] {
  const before = new Map(now.map(({ name, value }) => [name, value]));
  return next.map(attribute => ({ ...attribute, rises: before.get(attribute.name) !== attribute.value }));
}

/** Attributes side by side or one below the other. */
export class attribute_list extends Component {
  /** Copied for each attribute. */
  ndLine!: Node;

  setAttributes(attributes: readonly Attribute[]): void {
    drawEach(this.ndLine, attribute_line, attributes, (line, attribute) => line.setAttribute(attribute));
  }

  /** The same for attributes as tables write them. */
  setGains(gains: readonly Entry[] = []): void {
    this.setAttributes(gains.map(gain => attributeTexts(gain)));
  }
}

/** One line of such a list. */
export class attribute_line extends Component {
  lbName!: Label;
  lbValue!: Label;
  lbGain!: Label;
  ndArrow: Node | undefined;

  setAttribute({ name, value, gain = '', rises = false }: Attribute): void {
    this.lbName.string = name;
    this.lbValue.string = String(value);
    this.lbGain.string = String(gain);
    this.lbGain.node.active = gain !== '';
    if (this.ndArrow) this.ndArrow.active = rises;
  }
}

register(attribute_list);
register(attribute_line);
