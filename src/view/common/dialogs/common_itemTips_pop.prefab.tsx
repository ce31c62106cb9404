/*
 * Lays out the small popup for an item: its cell on the left, the name and description beside it,
 * and a centred row of buttons along the bottom. The template button is a sibling of that row, so
 * clearing the row's children leaves it alive to be cloned.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { common_itemTips_pop } from './common_itemTips_pop';

export default prefab(common_itemTips_pop, ui => (
  <Popup view={ui} title="物品" height={360}>
    <ItemCell bind={ui.cell} x={-210} y={50} />
    <label bind={ui.txtName} x={-130} y={84} anchor={[0, 0.5]} {...look.name} />
    <label
      bind={ui.txtDescribe}
      x={-130}
      y={56}
      anchor={[0, 1]}
      width={390}
      {...look.note}
      lineHeight={34}
      overflow="resize"
    />
    <layout node={ui.ndButtons} type="horizontal" spacingX={16} bottom={32} centerX={0} />
    <TextButton bind={ui.btnTemplate} role="jade" text="" width={170} height={80} />
  </Popup>
));
