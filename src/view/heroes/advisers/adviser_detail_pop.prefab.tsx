import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { adviser_detail_pop } from './adviser_detail_pop';

export default prefab(adviser_detail_pop, ui => (
  <Popup view={ui} title="战法">
    <label bind={ui.lbName} {...look.scene} fontSize={32} lineHeight={48} />
    <label bind={ui.lbText} {...look.body} lineHeight={38} width={500} align="center" />
  </Popup>
));
