/*
 * Lays out the popup that asks the player to sign in, and binds its nodes and click to the
 * component.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Lady, Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { sdk_login_pop } from './sdk_login_pop';

/**
 * Tapping does not close it and `initWidget` hides the close node, so the login button is the only
 * way on.
 */
export default prefab(sdk_login_pop, ui => (
  <Popup view={ui} title="登录游戏" closeNode={ui.ndCloseBtn} height={360} tapToClose={false}>
    <Lady />
    <label {...look.body} y={50} string="众将已在帐前相候，请主公先行登录。" />
    <TextButton role="main" text="登录" label={ui.txtButton} bottom={40} click={ui.onBtnLoginClick} />
  </Popup>
));
