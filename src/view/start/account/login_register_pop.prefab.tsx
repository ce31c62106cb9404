/*
 * Lays out a popup that explains how an account is made. Its button and its closing both call
 * `didClickBack`, which leads to the login view.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Lady, Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_register_pop } from './login_register_pop';

/**
 * The empty entry becomes a blank line between the two paragraphs.
 */
const TEXT = [
  '无需另行注册：主公首次登录时所填的账号和密码，即为日后的名帖。',
  '',
  '账号和密码须为六位以上的字母或数字。请牢记密码，不要告诉他人。',
].join('<br/>');

export default prefab(login_register_pop, ui => (
  <Popup view={ui} title="注册账号" height={500} close={ui.didClickBack}>
    <Lady />
    <rich {...look.body} lineHeight={42} maxWidth={500} y={44} string={TEXT} />
    <TextButton text="前往登录" bottom={36} click={ui.didClickBack} />
  </Popup>
));
