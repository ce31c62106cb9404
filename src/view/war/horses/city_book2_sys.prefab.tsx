/*
 * Lays out the horse gallery as a scrolled list; two cards of 344 with 8 between them fill its
 * width of 696.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Window } from '../../../kit/window';
import { city_book2_sys } from './city_book2_sys';
import row from './city_book2_unit.prefab';

export default prefab(city_book2_sys, ui => (
  <Window view={ui} title="名马图鉴">
    <List
      bind={ui.vexaScoll}
      item={row}
      columns={2}
      spacing={8}
      padding={14}
      width={696}
      top={2}
      bottom={0}
      centerX={0}
    />
  </Window>
));
