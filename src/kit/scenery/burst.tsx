import { type NodeProps, use } from '../../engine';
import { turning } from './turning';

interface BurstProps extends Pick<NodeProps, 'x' | 'y'> {
  /** Size of the glow in the middle. */
  glow?: number;
}

/** Beams of light that turn against each other, behind something to be glad of. */
export const Burst = ({ glow = 660, ...rest }: BurstProps) => (
  <node {...rest}>
    <node frame="card-burst" width={900} height={900}>
      {use(turning)}
    </node>
    <node frame="glow" width={glow} height={glow}>
      {use(turning, { seconds: -5 })}
    </node>
  </node>
);
