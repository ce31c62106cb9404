/*
 * Lays out a popup of a title and one centred text, both of which get their words from `initData`.
 */
import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { common_iteminfo_pop } from './common_iteminfo_pop';

export default prefab(common_iteminfo_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle}>
    <label bind={ui.txtContent} {...look.body} lineHeight={38} width={520} align="center" overflow="resize" />
  </Popup>
));
