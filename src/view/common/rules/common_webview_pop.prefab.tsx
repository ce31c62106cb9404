/*
 * Lays out a popup with one row for each line of a page. The title stays empty until the script
 * sets it.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { common_webview_pop } from './common_webview_pop';
import common_webview_unit from './common_webview_unit.prefab';

/** Longer texts scroll. */
const HEIGHT = 786;

export default prefab(common_webview_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle}>
    <List bind={ui.vwContent} item={common_webview_unit} width={540} height={HEIGHT} maxHeight={HEIGHT} spacing={8} />
  </Popup>
));
