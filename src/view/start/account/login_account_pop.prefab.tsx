/*
 * Lays out the login popup: an account field, a block with the password field and the link to the
 * register view, then the login button and the health advice. The view hides that block and
 * shortens the frame where no password is needed.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { Lady, Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_account_pop } from './login_account_pop';

/**
 * Shared by both fields, which differ in place, hint and hidden input.
 */
const FIELD = { width: 500, height: 84, centerX: 0 };

/**
 * The account field and the register block are placed from the top, the rest from the bottom, so
 * the block's 176 can be taken out between them. The advice label has no string here and stays
 * empty until the view has loaded its texts.
 */
export default prefab(login_account_pop, ui => (
  <Popup view={ui} title="账号登录" frame={ui.ndFrame} closeNode={ui.ndCloseBtn} height={796} tapToClose={false}>
    <Lady />
    <Field bind={ui.editAccount} {...FIELD} top={76} placeholder="请输入账号" />
    <node node={ui.ndRegister} width={500} height={176} top={176} centerX={0}>
      <Field bind={ui.editPassword} {...FIELD} top={0} placeholder="请输入密码" password />
      <button width={400} height={72} bottom={0} centerX={0} click={ui.clickRegister}>
        <rich {...look.note} color="#186a68" string="<u>没有账号，实名注册</u>" handleTouch={false} />
      </button>
    </node>
    <label bind={ui.txtTips} {...look.note} bottom={390} centerX={0} string="首次登录的账号将自动创建" />
    <TextButton role="main" text="登录" label={ui.txtButton} bottom={264} click={ui.didClickLoginBtn} />
    <label bind={ui.txtTipsTitle} {...look.heading} fontSize={26} bottom={200} centerX={0} string="健康游戏忠告" />
    <label bind={ui.txtTips2} {...look.note} fontSize={22} lineHeight={34} align="center" bottom={50} centerX={0} />
  </Popup>
));
