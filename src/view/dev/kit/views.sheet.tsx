/*
 * Lists the views by name in two columns, each entry a button that opens its view. The list is
 * filled once, on loading, from the registered prefabs.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { Component, prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import type { kit_view_unit } from './kit_view_unit';
import kit_view from './kit_view_unit.prefab';
import { viewNames } from './open_view';

export class views_sheet extends Component {
  svViews!: ScrollView<kit_view_unit>;

  override onLoad(): void {
    // `viewNames` filters into a new array, so sorting in place changes nobody else's order.
    this.svViews.showItem(viewNames().sort());
  }
}

/**
 * Shown as the window's title while this sheet is turned to.
 */
export const title = '界面';

export default prefab(views_sheet, ui => (
  <node {...full}>
    <Panel heading="界面" height={1060} top={16}>
      <List
        bind={ui.svViews}
        item={kit_view}
        columns={2}
        spacing={8}
        maxRefreshCount={10}
        width={640}
        height={950}
        y={-25}
      />
    </Panel>
  </node>
));
