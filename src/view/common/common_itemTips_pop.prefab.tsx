/*
 * Lays out the details of an item: icon at the left, name and description beside it, buttons
 * below. The description hangs from its top left corner, so longer text grows downwards and the
 * name stays put. `ndButtons` starts empty and `btnTemplate` without a text.
 */
import { prefab } from '../../engine';
import { TextButton } from '../kit/button';
import { Popup } from '../kit/popup';
import { look } from '../kit/text';
import { common_itemTips_pop } from './common_itemTips_pop';

export default prefab(common_itemTips_pop, ui => (
  <Popup view={ui} title="物品" height={400}>
    <node frame="cell-0" x={-210} y={70} width={110} height={110}>
      <sprite bind={ui.spIcon} width={76} height={76} />
    </node>
    <label bind={ui.txtName} x={-130} y={100} anchor={[0, 0.5]} {...look.body} bold />
    <label
      bind={ui.txtDescribe}
      x={-130}
      y={72}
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
