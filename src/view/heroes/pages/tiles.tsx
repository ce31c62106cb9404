/*
 * Lays a scrolling list out as a grid of four columns inside a framed well. The caller supplies
 * the list's handle and row prefab, and places the well with `top` and `bottom`.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import type { Row, RowPrefab } from '../../../core/list/scroll_view_item';
import type { NodeProps, Slot } from '../../../engine';
import { List } from '../../../kit/list';

interface TilesProps<R extends Row> extends Pick<NodeProps, 'top' | 'bottom'> {
  bind: Slot<ScrollView<R>>;
  /**
   * `NoInfer` lets `bind` alone decide `R`, so a prefab for other rows is a type error.
   */
  item: RowPrefab<NoInfer<R>>;
}

/** Pieces of a kind in a popup, four side by side. */
export const Tiles = <R extends Row>({ bind, item, ...place }: TilesProps<R>) => (
  <node frame="panel-well" width={540} {...place} centerX={0}>
    <List bind={bind} item={item} columns={4} spacing={[5, 6]} padding={6} width={530} top={4} bottom={4} centerX={0} />
  </node>
);
