/*
 * Lays out a reward row: title and items at the left, and at the right a note, a claim button and
 * a stamp that share one place. The refs go to reward_row, whose setReward picks which of the
 * three is seen by the state. Button and stamp start inactive, so neither shows before that call.
 */
import {
  type Holder,
  type Label,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  use,
  type WidgetProps,
} from '../../engine';
import type { Click } from '../button';
import { waiting } from '../effects/waiting';
import { full } from '../full';
import { look, SHORT } from '../text';
import { ItemRow } from '../things/item';
import type { item_row } from '../things/item_row';
import { ClaimButton } from './claim';
import { reward_row } from './reward_row';
import { Stamp } from './stamps';

interface RewardRowProps extends NodeProps, Holder {
  bind: Slot<reward_row>;
  /** Claims it. */
  click: Click;
  /** Where its parts stand, if not as usual. */
  titleAt?: WidgetProps<Label>;
  /**
   * Given at all, it replaces the usual bottom of 12, so it must say how high the items stand.
   * Size, spacing and left stay unless it names them too.
   */
  itemsAt?: Omit<Parameters<typeof ItemRow>[0], 'bind'>;
  /** The button, and what stands in its place. */
  endAt?: Pick<NodeProps, 'right' | 'centerY' | 'width'>;
}

/**
 * Used whole or not at all: an endAt from outside isn't merged with it and has to bring its own
 * right, centerY and width. The width also goes to the claim button.
 */
const END = { right: 18, centerY: 0, width: 168 };

/** A line of a page of rewards. The script tells it with `setReward`; children stand at the right end. */
export const RewardRow = ({ bind, click, titleAt, itemsAt, endAt = END, children, ...rest }: RewardRowProps) => {
  const [frame, items] = [ref<Sprite>(), ref<item_row>()];
  const [title, note] = [ref<Label>(), ref<Label>()];
  // The claim ref is the node around the button and its waiting effect, so setReward shows and
  // hides both together.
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
      <label bind={title} left={20} top={10} {...look.value} {...titleAt} />
      <ItemRow bind={items} size={84} spacingX={8} left={18} {...(itemsAt ?? { bottom: 12 })} />
      <node {...endAt} height={80}>
        <label bind={note} align="center" {...look.value} color={SHORT} />
        <node node={claim} active={false}>
          {waiting()}
          <ClaimButton width={endAt.width} height={80} click={click} />
        </node>
        <Stamp kind="got" node={stamp} active={false} />
      </node>
      {children}
    </node>
  );
};
