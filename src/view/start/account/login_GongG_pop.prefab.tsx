/*
 * Lays out a popup with a scrolling rich text between the title and a hint at the bottom. The rich
 * text starts inactive, and the view turns it on once the notice has arrived.
 */
import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_GongG_pop } from './login_GongG_pop';

export default prefab(login_GongG_pop, ui => (
  <Popup view={ui} title="公告" titleLabel={ui.txtTitle} height={960}>
    <scroll width={500} top={70} bottom={96} centerX={0}>
      <rich bind={ui.rtNotice} {...look.body} lineHeight={42} maxWidth={500} active={false} />
    </scroll>
    <fill width={500} bottom={90} height={2} color="#c79a5a" />
    <label bind={ui.txtTips} {...look.note} bottom={46} centerX={0} string="点击空白处关闭" />
  </Popup>
));
