import type { VexaNumber } from '../../../core/texts/vexa_number';
import { type Color, Component, type Label, type Node, register, WHITE } from '../../../engine';
import type { FloatLook } from '../../../global/battle';
import { wordOf } from './words';

interface Look {
  /** Which set of drawn characters. */
  digits: string;
  scale?: number;
  color?: Color;
  signed?: boolean;
}

const LOOKS: Record<FloatLook, Look> = {
  damage: { digits: 'damage' },
  critical: { digits: 'critical', scale: 1.38 },
  heal: { digits: 'heal', signed: true },
  energy: { digits: 'damage', color: 0x8fd0ff, signed: true },
};

const OUTLINE_WIDTH = 3;

/** What floats up over a fighter: a word, a number, or both. */
export class lay_sprite_unit extends Component {
  ndWord!: Node;
  lbWord!: Label;
  vexaNumber!: VexaNumber;

  /** No number is written for 0. */
  setLaySp(number: number, look: FloatLook, word?: string): void {
    const { digits, scale = 1, color = WHITE, signed } = LOOKS[look];
    const sign = number < 0 ? '-' : '+';
    this.ndWord.active = !!word;
    if (word) this.write(word);
    const { vexaNumber } = this;
    vexaNumber.frame = `${digits}-0`;
    vexaNumber.color = color;
    vexaNumber.number = number ? (signed ? sign : '') + Math.abs(number) : '';
    vexaNumber.content!.scale = scale;
  }

  private write(word: string): void {
    const { text, color, outline } = wordOf(word);
    this.lbWord.string = text;
    this.ndWord.color = color;
    this.lbWord.outline = { width: OUTLINE_WIDTH, color: outline };
  }
}

register(lay_sprite_unit);
