import type { NodeProps } from '../../engine';
import { look } from '../text';

/** What the frame takes: its tail on the left, and its rims. */
const [TAIL, RIM] = [30, 14];

interface SpeechProps extends Omit<NodeProps, 'frame'> {
  text: string;
  width: number;
}

/** Words of somebody in a scene, who stands at the lower left. */
export const Speech = ({ text, width, height = 84, ...rest }: SpeechProps) => (
  <node frame="guide-bubble" width={width} height={height} {...rest}>
    <label
      {...look.body}
      fontSize={24}
      x={(TAIL - RIM) / 2}
      y={5}
      width={width - TAIL - 2 * RIM}
      height={height - 2 * RIM}
      align="center"
      overflow="shrink"
      string={text}
    />
  </node>
);
