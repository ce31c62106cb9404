import type { Holder, NodeProps, Slot, Sprite } from '../../../engine';
import { full, inFrame } from '../../../kit/full';

interface ChapterProps extends NodeProps, Holder {
  bind: Slot<Sprite>;
  /** Of the picture, against its drawing. */
  size?: number;
}

/** The title picture of a stage in its frame. */
export const Chapter = ({ bind, size = 1, children, ...rest }: ChapterProps) => (
  <node {...rest}>
    <node {...inFrame} clips>
      <sprite bind={bind} scale={size} />
    </node>
    <node frame="frame-scene" {...full} />
    {children}
  </node>
);
