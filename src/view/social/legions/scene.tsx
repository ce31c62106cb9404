import type { Holder, NodeProps } from '../../../engine';
import { FramedScene } from '../../../kit/scenery/framed_scene';

interface SceneProps extends NodeProps, Holder {
  /** Below art/scene. */
  picture: string;
  height: number;
}

/** Land in a frame, with whatever stands before it. */
export const Scene = ({ picture, ...rest }: SceneProps) => (
  <FramedScene picture={`scene/${picture}`} width={696} centerX={0} {...rest} />
);
