import { ScrollMove } from '../core/list/scroll_move';
import { ScrollView } from '../core/list/scroll_view';
import type { Row, RowPrefab } from '../core/list/scroll_view_item';
import { type Holder, type Layout, type NodeProps, type Slot, use, type WidgetProps } from '../engine';
import { high_list } from './high_list';
import { Panel } from './panel';
import { row_grid } from './row_grid';

interface ListProps<R extends Row>
  extends NodeProps,
    Partial<Pick<ScrollView, 'enterAnim' | 'hideChild' | 'maxRefreshCount' | 'updateTime'>> {
  /** The script shows its entries with `showItem`: a `ScrollView<R>` those that its row R draws. */
  bind: Slot<ScrollView<R>>;
  /** The row of every entry. */
  item?: RowPrefab<NoInfer<R>>;
  /** Rows of several kinds: the script chooses by `getSubItemIndex`. */
  items?: readonly RowPrefab<NoInfer<R>>[];
  /** Between rows; for a grid also across and down. */
  spacing?: number | readonly [x: number, y: number];
  /** Before the first row and after the last. */
  padding?: number;
  /** Most rows side by side: a grid. */
  columns?: number;
  horizontal?: boolean;
  /** The first entry stands at the lower (or right) end, as in a chat. */
  reversed?: boolean;
  /** The list is only as high as its rows, up to this; in a high window it may take what that has more. */
  maxHeight?: number;
  /** The same for a horizontal one. */
  maxWidth?: number;
}

/** A list of any length. Its rows are prefabs whose script draws an entry in `initData(index, entry)`. */
export const List = <R extends Row>({
  bind,
  item,
  items,
  spacing = 0,
  padding,
  columns,
  horizontal = false,
  reversed = false,
  maxHeight,
  maxWidth,
  enterAnim = false,
  hideChild,
  maxRefreshCount,
  updateTime,
  ...rest
}: ListProps<R>) => {
  const [spacingX, spacingY] = typeof spacing === 'number' ? [spacing, spacing] : spacing;
  const maxLength = horizontal ? maxWidth : maxHeight;
  return (
    <node {...rest}>
      {use(ScrollView<R>, {
        bind,
        item,
        itemList: items,
        mutiItemMode: !!items,
        vertical: !horizontal,
        horizontal,
        spacingX,
        spacingY,
        padding,
        columns,
        maxLength,
        dynamicLength: !!maxLength,
        enterAnim,
        hideChild,
        maxRefreshCount,
        updateTime,
      })}
      {horizontal && use(ScrollMove)}
      {!!maxHeight && use(high_list, { height: maxHeight })}
      <node anchor={horizontal ? [reversed ? 1 : 0, 0.5] : [0.5, reversed ? 0 : 1]} />
    </node>
  );
};

interface FewProps<R extends Row> extends Omit<WidgetProps<Layout>, 'bind' | 'type'> {
  bind: Slot<row_grid<R>>;
  item: RowPrefab<NoInfer<R>>;
}

/** The same for the few entries that stand in a row of a list: side by side, and as high as they are. */
export const Few = <R extends Row>({ bind, item, ...rest }: FewProps<R>) => (
  <layout type="grid" {...rest}>
    {use(row_grid<R>, { bind, item })}
  </layout>
);

/** A list that fills a page below `top`, on silk. Children stand over it. */
export const ListPage = <R extends Row>({ top, children, ...list }: ListProps<R> & Holder & { top: number }) => (
  <Panel top={top} bottom={12} centerX={0} hills>
    <List {...list} width={664} top={14} bottom={14} centerX={0} />
    {children}
  </Panel>
);
