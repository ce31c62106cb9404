/*
 * Draws the board for a piece's random lines, with a button and a box of ranges that starts
 * hidden. The refs made here go both to the elements and to `random_lines`, which writes the two
 * texts and opens or closes the box.
 */
import { type NodeProps, type RichText, ref, type Slot, use } from '../../../engine';
import { ENOUGH, look } from '../../../kit/text';
import { RuleButton } from '../../../kit/window';
import { random_lines } from './random_lines';

const WIDTH = 540;
const RANGES = { width: 300, padding: 22 };

interface RandomBoardProps extends Pick<NodeProps, 'top'> {
  bind: Slot<random_lines>;
}

/** What luck has given. The script tells it with `setPiece`; the question mark shows the ranges. */
export const RandomBoard = ({ bind, ...rest }: RandomBoardProps) => {
  const [lines, ranges] = [ref<RichText>(), ref<RichText>()];
  // The box is a child of the board with `bottom` at 98. As the board is 94 high, the box opens 4
  // above it and leaves the lines readable.
  const [tips, box] = [ref(), ref()];
  return (
    <node frame="panel-well" width={WIDTH} height={94} {...rest}>
      {use(random_lines, { bind, rtLines: lines, ndTips: tips, ndRanges: box, rtRanges: ranges })}
      <rich bind={lines} left={20} centerY={0} {...look.value} color={ENOUGH} lineHeight={38} />
      <RuleButton node={tips} size={72} right={12} top={11} />
      <layout
        node={box}
        frame="panel-lacquer"
        type="vertical"
        padTop={RANGES.padding}
        padBottom={RANGES.padding}
        padLeft={RANGES.padding}
        padRight={RANGES.padding}
        right={0}
        bottom={98}
        active={false}
      >
        <rich bind={ranges} {...look.scene} fontSize={22} lineHeight={32} />
      </layout>
    </node>
  );
};
