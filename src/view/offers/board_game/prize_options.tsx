import { type Node, type NodeProps, ref, type Slot, use } from '../../../engine';
import { LIGHT } from '../../../kit/draws/ring';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { prize_option } from './prize_option';

interface PrizeOptionsProps extends Pick<NodeProps, 'left' | 'top' | 'bottom' | 'centerX'> {
  /** Copied for each of them. */
  option: Slot<Node>;
  size?: number;
}

/** Things side by side, one of which is ticked. */
export const PrizeOptions = ({ option, size = 94, ...rest }: PrizeOptionsProps) => {
  const [cell, light, tick] = [ref<item_cell>(), ref(), ref()];
  return (
    <layout type="horizontal" spacingX={34} {...rest}>
      <node node={option} width={size} height={size} active={false}>
        {use(prize_option, { cell, ndLight: light, ndTick: tick })}
        <node node={light} frame="select" width={size + LIGHT} height={size + LIGHT} />
        <ItemCell bind={cell} size={size} />
        <node frame="check" node={tick} right={-12} top={-10} width={36} height={36}>
          <node frame="check-on" width={36} height={36} />
        </node>
      </node>
    </layout>
  );
};
