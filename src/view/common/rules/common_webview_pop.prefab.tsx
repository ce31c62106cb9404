import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { common_webview_pop } from './common_webview_pop';
import common_webview_unit from './common_webview_unit.prefab';

export default prefab(common_webview_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle} height={900}>
    <List bind={ui.vwContent} item={common_webview_unit} width={540} top={64} bottom={50} spacing={8} />
  </Popup>
));
