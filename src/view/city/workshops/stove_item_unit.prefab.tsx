/*
 * Lays out one material: the item's cell on top and a count below that shrinks to stay within 146,
 * both filled by `initData` of `stove_item_unit`.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { stove_item_unit } from './stove_item_unit';

export default prefab(stove_item_unit, ui => (
  <node frame="panel-well" width={154} height={162}>
    <ItemCell bind={ui.cell} size={78} named top={10} centerX={0} />
    <label
      bind={ui.txtCount}
      bottom={8}
      centerX={0}
      width={146}
      height={32}
      align="center"
      overflow="shrink"
      {...look.value}
    />
  </node>
));
