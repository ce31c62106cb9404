import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import card_item_unit from './card_item_unit.prefab';
import { card_main_unit } from './card_main_unit';

export default prefab(card_main_unit, ui => (
  <node width={640} height={132}>
    <List
      enterAnim
      bind={ui.svSlots}
      item={card_item_unit}
      horizontal
      spacing={6}
      padding={18}
      width={640}
      height={132}
    />
  </node>
));
