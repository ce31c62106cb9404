import { type NodeProps, use } from '../../engine';
import { man_breathe } from './man_breathe';
import { spread_out } from './spread_out';

/** All that waits on a screen moves in step. */
const [GROUP, ROUNDS] = [1, 0.8];

/** Stands on the node of what waits to be claimed: it breathes. */
export const waiting = () => use(man_breathe, { group: GROUP, speed: ROUNDS, maxScale: 1.06 });

interface RippleProps extends Omit<NodeProps, 'width' | 'height' | 'frame' | 'scale'> {
  size: number;
}

/** Light that spreads behind what waits. */
export const Ripple = ({ size, ...rest }: RippleProps) => (
  <node frame="glow" width={size} height={size} {...rest}>
    {use(spread_out, { group: GROUP, spreadSpeed: ROUNDS, minScale: 0.6, maxScale: 1.25, minOpacity: 40 })}
  </node>
);
