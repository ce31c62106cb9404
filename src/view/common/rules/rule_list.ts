import { Component, cloneNode, Label, type Node, RichText, register } from '../../../engine';
import { fit_height } from '../../../kit/fit_height';

const NUMBERED = /^\s*(\d+)\s*[.、．]\s*/;
const NUMERALS = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十'];
/** Of the text, beyond which it scrolls. */
const HIGHEST = 732;

/** Rules one below the other: those that begin with a number get it on a seal. */
export class rule_list extends Component {
  ndContent!: Node;
  /** Copied for each rule: one with a number, and any other line. */
  ndRule!: Node;
  ndLine!: Node;

  override onLoad(): void {
    this.ndContent.on('size-changed', this.fit, this);
  }

  setText(text: string, centred = false): void {
    this.ndContent.destroyAllChildren();
    for (const line of text.split('\n')) this.addLine(line, centred);
  }

  private addLine(line: string, centred: boolean): void {
    const number = Number(NUMBERED.exec(line)?.[1]);
    const row = cloneNode(number ? this.ndRule : this.ndLine);
    const [text] = row.getComponentsInChildren(RichText);
    if (centred) text.align = 'center';
    text.string = line.replace(NUMBERED, '') || ' ';
    if (number) row.getComponentsInChildren(Label)[0].string = numeral(number);
    row.addComponent(fit_height).text = text;
    row.active = true;
    this.ndContent.addChild(row);
  }

  private fit(): void {
    this.node.height = Math.min(HIGHEST, this.ndContent.height);
  }
}

function numeral(number: number): string {
  const [tens, ones] = [Math.floor(number / 10), number % 10];
  if (!tens) return NUMERALS[ones];
  return `${tens > 1 ? NUMERALS[tens] : ''}${NUMERALS[10]}${NUMERALS[ones]}`;
}

register(rule_list);
