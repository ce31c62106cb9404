/*
 * Wraps one list in a popup. The order of `items` matters: `card_up_pop` picks by index, 0 for
 * `card_up_unit` and 1 for `card_up2_unit`.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { card_up_pop } from './card_up_pop';
import card_up_unit from './card_up_unit.prefab';
import card_up2_unit from './card_up2_unit.prefab';

/** Six rows. */
const HEIGHT = 736;

/**
 * The title is a default; `initData` replaces it through `lbTitle`.
 */
export default prefab(card_up_pop, ui => (
  <Popup view={ui} title="选择武将" titleLabel={ui.lbTitle}>
    <List
      bind={ui.svItems}
      items={[card_up_unit, card_up2_unit]}
      width={540}
      height={HEIGHT}
      maxHeight={HEIGHT}
      spacing={8}
    />
  </Popup>
));
