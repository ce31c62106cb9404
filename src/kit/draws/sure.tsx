import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../engine';
import { full } from '../full';
import { look } from '../text';
import { sure_count } from './sure_count';

interface SureCountProps extends Omit<NodeProps, 'frame' | 'width' | 'height'> {
  bind: Slot<sure_count>;
  size: number;
}

/** How near a sure prize is, on a ring that fills. The script tells it with `setCount`. */
export const SureCount = ({ bind, size, ...rest }: SureCountProps) => {
  const [fill, count] = [ref<Sprite>(), ref<Label>()];
  return (
    <node frame="ring" width={size} height={size} {...rest}>
      {use(sure_count, { bind, spFill: fill, lbCount: count })}
      <sprite bind={fill} frame="ring-fill" type="filled" fillType="radial" fillStart={0.25} fillRange={0} {...full} />
      <label bind={count} {...look.value} />
    </node>
  );
};
