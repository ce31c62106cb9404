import type { EntryOf, Row, RowPrefab } from '../core/list/scroll_view_item';
import { Component, type Node, register } from '../engine';

/** A few entries that stand in a row of a list: they are drawn by a prefab as a list draws them, and do not scroll. */
export class row_grid<R extends Row = Row> extends Component {
  item!: RowPrefab<R>;

  showItem(entries: readonly EntryOf<R>[]): void {
    const { node, item } = this;
    entries.forEach((entry, place) => {
      const row = node.children[place] ?? this.add(item.instantiate());
      row.active = true;
      (row.getComponent(row.name) as unknown as R).initData(place, entry as never);
    });
    for (const surplus of node.children.slice(entries.length)) surplus.active = false;
  }

  private add(row: Node): Node {
    this.node.addChild(row);
    return row;
  }
}

register(row_grid);
