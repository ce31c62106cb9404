import { VexaNumber } from '../core/texts/vexa_number';
import { type NodeProps, ref, type Slot, use } from '../engine';

/** Drawn characters: their height in units, and how far the outlines of neighbours overlap there. */
const LOOKS = {
  /** Cream with an ink rim: currencies, badges, levels. */
  hud: { height: 24, overlap: 2 },
  /** What happens to hit points in a fight. */
  damage: { height: 34, overlap: 8 },
  critical: { height: 47, overlap: 11.3 },
  heal: { height: 34, overlap: 8 },
  /** Large, in gold: what a draw multiplies. */
  rate: { height: 97, overlap: 6 },
  /** Brushed on a sail: ranks in Chinese, where 0 is ten. */
  rank: { height: 56, overlap: 10 },
};

interface DigitsProps extends Omit<NodeProps, 'width' | 'height' | 'color' | 'frame'> {
  bind: Slot<VexaNumber>;
  look?: keyof typeof LOOKS;
  height?: number;
  /** What it shows from the start. */
  number?: string | number;
}

/** A number in drawn characters, as wide as it is long. The script sets it with `number`. */
export const Digits = ({ bind, look = 'hud', height, number = '', ...rest }: DigitsProps) => {
  const content = ref();
  const own = LOOKS[look];
  const size = height ?? own.height;
  return (
    <layout node={content} type="horizontal" {...rest}>
      {use(VexaNumber, {
        bind,
        frame: `${look}-0`,
        childSize: { width: 0, height: size },
        spacing: (-own.overlap * size) / own.height,
        number: String(number),
        content,
      })}
    </layout>
  );
};
