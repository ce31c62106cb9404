import { Scale } from '../../core/actions/scale';
import {
  type Button,
  type Label,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  use,
  type WidgetProps,
} from '../../engine';
import { TextButton } from '../button';
import { full } from '../full';
import { look, SHORT } from '../text';
import { ItemRow } from '../things/item';
import type { item_row } from '../things/item_row';
import { reward_row } from './reward_row';
import { Stamp } from './stamps';

interface RewardRowProps extends NodeProps {
  bind: Slot<reward_row>;
  /** Claims it. */
  click: WidgetProps<Button>['click'];
}

/** A line of a page of rewards. The script tells it with `setReward`; children stand at the right end. */
export const RewardRow = ({ bind, click, children, ...rest }: RewardRowProps) => {
  const [frame, items] = [ref<Sprite>(), ref<item_row>()];
  const [title, note] = [ref<Label>(), ref<Label>()];
  const [claim, stamp] = [ref(), ref()];
  return (
    <node width={664} height={144} {...rest}>
      {use(reward_row, {
        bind,
        spFrame: frame,
        lbTitle: title,
        lbNote: note,
        items,
        ndClaim: claim,
        ndStamp: stamp,
      })}
      <sprite bind={frame} frame="row" {...full} />
      <label bind={title} left={20} top={10} {...look.value} />
      <ItemRow bind={items} size={84} spacingX={8} left={18} bottom={12} />
      <label bind={note} right={34} centerY={0} {...look.value} color={SHORT} />
      <node node={claim} right={18} centerY={0} width={168} height={80} active={false}>
        {use(Scale, { scale: [1.06, 1], time: 0.45, forever: true })}
        <TextButton text="领取" width={168} height={80} click={click} />
      </node>
      <Stamp kind="got" node={stamp} right={20} centerY={0} active={false} />
      {children}
    </node>
  );
};
