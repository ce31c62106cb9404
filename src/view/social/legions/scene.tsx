import type { Holder, NodeProps } from '../../../engine';
import { full, inFrame } from '../../../kit/full';

interface SceneProps extends NodeProps, Holder {
  /** Below art/scene. */
  picture: string;
  height: number;
}

/** Land in a frame, with whatever stands before it. */
export const Scene = ({ picture, children, ...rest }: SceneProps) => (
  <node width={696} centerX={0} {...rest}>
    <node frame={`scene/${picture}`} {...inFrame} />
    {children}
    <node frame="frame-scene" {...full} />
  </node>
);
