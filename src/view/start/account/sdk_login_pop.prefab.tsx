import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { sdk_login_pop } from './sdk_login_pop';

export default prefab(sdk_login_pop, ui => (
  <Popup view={ui} title="登录游戏" closeNode={ui.ndCloseBtn} height={360} tapToClose={false}>
    <label {...look.body} y={50} string="您尚未登录，登录后即可进入游戏。" />
    <TextButton role="main" text="登录" label={ui.txtButton} bottom={40} click={ui.onBtnLoginClick} />
  </Popup>
));
