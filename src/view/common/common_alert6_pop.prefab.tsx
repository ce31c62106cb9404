/*
 * Lays out the question dialog with three buttons for two cases: cancel and sure side by side, or
 * a single sure in the middle. `setOptions` shows one set and hides the other. Both sure buttons
 * share a handler, and their labels form `txtSure`, so they get the same text.
 */
import { prefab } from '../../engine';
import { TextButton } from '../kit/button';
import { Popup } from '../kit/popup';
import { look } from '../kit/text';
import { common_alert6_pop } from './common_alert6_pop';

export default prefab(common_alert6_pop, ui => (
  <Popup title="提示" titleLabel={ui.txtTitle} close={ui.onBtnCloseClick} closeNode={ui.ndCloseBtn} height={430}>
    <rich bind={ui.rtDescribe} y={30} {...look.body} lineHeight={46} maxWidth={500} align="center" />
    <TextButton
      node={ui.btnCancelLeft}
      x={-140}
      y={-135}
      role="silk"
      text="取消"
      label={ui.txtCancel}
      click={ui.onBtnCancelClick}
    />
    <TextButton node={ui.btnSureRight} x={140} y={-135} text="确定" label={ui.txtSure[0]} click={ui.onBtnSureClick} />
    <TextButton node={ui.btnSureMiddle} y={-135} text="确定" label={ui.txtSure[1]} click={ui.onBtnSureClick} />
  </Popup>
));
