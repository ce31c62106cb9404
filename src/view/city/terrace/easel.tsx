import { type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { painting_stand } from './painting_stand';

/** Of the picture, below the feet. */
const SHADOW = 14;
const CANVAS = { width: 101, height: 128, y: 113 };

interface EaselProps extends Omit<NodeProps, 'width' | 'height'> {
  /** Without it nothing is painted yet. */
  bind?: Slot<painting_stand>;
}

/** An easel, its feet where the node is. The script says with `setKind` what stands on it. */
export const Easel = ({ bind, ...rest }: EaselProps) => {
  const [easel, painting] = [ref<Sprite>(), ref<Sprite>()];
  return (
    <node {...rest}>
      {bind && use(painting_stand, { bind, spEasel: easel, spPainting: painting })}
      <sprite bind={easel} frame="easel-3" anchor={[0.5, 0]} y={-SHADOW} />
      <sprite bind={painting} frame={bind ? undefined : 'painting-blank'} sizeMode="custom" {...CANVAS} />
    </node>
  );
};
