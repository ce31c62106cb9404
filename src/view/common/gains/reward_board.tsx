/*
 * Builds the frame that the reward windows share: a scroll of items under a banner, with room for
 * content behind and below it. The view gets hold of the reward_scroll, which in turn receives
 * refs to the item row and the list, so it can fill the one and size the other.
 */
import { type Children, type Label, type Members, ref, type Slot, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import type { item_row } from '../../../kit/things/item_row';
import type { view_base } from '../../view_base';
import { reward_scroll } from './reward_scroll';

interface RewardBoardProps {
  view: Members<view_base>;
  scroll: Slot<reward_scroll>;
  title: string;
  /**
   * Needed only by a view that changes the title later; otherwise the given title stays.
   */
  titleLabel?: Slot<Label>;
  /** Behind the scroll. */
  behind?: Children;
  /** Below it, from its lower edge. */
  children?: Children;
}

/** Things on a scroll under a ribbon, over the dimmed screen. A tap beside it closes it. */
export const RewardBoard = ({ view, scroll, title, titleLabel, behind, children }: RewardBoardProps) => {
  // These refs belong to one board, and the elements further down bind to them. Callers reach the
  // items through reward_scroll alone.
  const items = ref<item_row>();
  const list = ref();
  // The scroll starts 290 high, which is what reward_scroll works out for one row: 168 + 122. Two
  // rows make it 458.
  return (
    <node {...full}>
      {set(view.winMask, true)}
      {set(view.switch, true)}
      {behind}
      <node node={view.popupNode}>
        <node frame="scroll" width={672} height={290}>
          {use(reward_scroll, { bind: scroll, items, ndView: list })}
          <scroll node={list} width={576} top={68} centerX={0}>
            <ItemRow bind={items} type="grid" width={576} size={116} named spacingY={16} />
          </scroll>
          <node frame="banner-top" top={-82} centerX={0}>
            <label bind={titleLabel} y={6} {...look.buttonMain} fontSize={46} string={title} />
          </node>
          <node bottom={0} centerX={0}>
            {children}
          </node>
        </node>
      </node>
    </node>
  );
};
