/*
 * Lays out an item tip as a showcase with a row of buttons. The template button is a sibling of
 * the row, not a child, so emptying the row does not remove it.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { Showcase } from '../../../kit/things/showcase';
import { common_itemTips_pop } from './common_itemTips_pop';

export default prefab(common_itemTips_pop, ui => (
  <Popup view={ui} title="物品">
    <Showcase bind={ui.showcase} />
    <layout node={ui.ndButtons} type="horizontal" spacingX={16} />
    <TextButton bind={ui.btnTemplate} role="jade" text="" width={170} height={80} />
  </Popup>
));
