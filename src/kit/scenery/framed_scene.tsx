import type { Holder, NodeProps } from '../../engine';
import { full } from '../full';

/** How far the frame reaches over the picture. */
const RIM = 6;

interface FramedSceneProps extends Omit<NodeProps, 'frame'>, Holder {
  picture: string;
}

/** A place in a golden frame. Whoever stands in it counts from its middle, or from its edges. */
export const FramedScene = ({ picture, children, ...rest }: FramedSceneProps) => (
  <node width={692} {...rest}>
    <sprite frame={picture} {...full} />
    {children}
    <sprite frame="frame-scene" left={-RIM} right={-RIM} top={-RIM} bottom={-RIM} />
  </node>
);
