import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_register_pop } from './login_register_pop';

const TEXT = [
  '无需另行注册：首次登录时，系统会用您填写的账号和密码自动创建账号。',
  '',
  '账号和密码须为六位以上的字母或数字。请牢记密码，不要告诉他人。',
].join('<br/>');

export default prefab(login_register_pop, ui => (
  <Popup view={ui} title="注册账号" height={500} close={ui.didClickBack}>
    <rich {...look.body} lineHeight={42} maxWidth={500} y={44} string={TEXT} />
    <TextButton text="前往登录" bottom={36} click={ui.didClickBack} />
  </Popup>
));
