/*
 * Lays out a small popup with a rich text and one button. The title and the caption of the button
 * are defaults that the view may replace, and it can hide the button or the closing cross.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Lady, Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_real_name_pop } from './login_real_name_pop';

export default prefab(login_real_name_pop, ui => (
  <Popup view={ui} title="温馨提示" titleLabel={ui.txtTitle} closeNode={ui.ndCloseBtn} height={440} tapToClose={false}>
    <Lady />
    <rich bind={ui.rtNotice} y={40} {...look.body} lineHeight={42} maxWidth={500} />
    <TextButton node={ui.ndSure} text="知道了" label={ui.txtSure} bottom={36} click={ui.didClickSure} />
  </Popup>
));
