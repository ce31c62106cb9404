/*
 * Tests the login popups on a stage with faked managers, tables and globals. The account view is
 * driven through its fields and button, and the replies of the login server are played by calling
 * the callback that the view handed to the mock. The agreement view is followed from the first
 * text to the answer.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { HOUR } from '../../../../content/rules/time';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { addFrame, engine, Picture, type Prefab, SpriteFrame, scene } from '../../../engine';
import type { view_base } from '../../view_base';
import account from './login_account_pop.prefab';
import agreement from './login_agreement_sys.prefab';
import register from './login_register_pop.prefab';

const showRealNamePop = vi.fn();
const showUI = vi.fn();
const requestRealNameRegister = vi.fn();
/**
 * One object serves the whole file and is not reset, so an account stored by one test is still
 * there in the next.
 */
const LoginMgr = { account: null, savedAccount: undefined, requestRealNameRegister };

const FAULTS = [37004, 37005, 37006, 37007, 37008, 37009];
/**
 * Each text is its own id, so an expected message names the fault directly.
 */
const faultTexts = Object.fromEntries(FAULTS.map(id => [id, { content: String(id) }]));

beforeEach(() => {
  fakeTables({ err: faultTexts });
  // The login texts are ready at once, and the check of the time limit passes, so `GameLimit`
  // alone decides about minors.
  fakeKivra({
    LoginMgr,
    ResMgr: { initLoginConfig: (done: () => void) => done() },
    TimeMgr: { _checkGameTimeLimit: () => true },
    ViewMgr: { showRealNamePop, showUI },
  });
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  // The view reads `GameLimit` as a bare name, which would throw if it were not defined at all.
  vi.stubGlobal('GameLimit', null);
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  vi.unstubAllGlobals();
  vi.clearAllMocks();
});

/**
 * Gives each frame name that the prefab uses a picture of 100 by 100, then puts the view on the
 * stage.
 */
function open<T extends view_base>(prefab: Prefab<T>, data?: unknown): T {
  for (const name of prefab.frames) addFrame(name, new SpriteFrame(new Picture(name, 100, 100)));
  return onStage(prefab, data);
}

it('takes any account that is typed, but none that is empty', () => {
  const view = open(account);
  // With no saved account, the view has filled in a made-up number.
  expect(view.editAccount.string).toMatch(/^\d+$/);
  view.editAccount.string = '';
  view.didClickLoginBtn();
  expect([LoginMgr.account, view.txtTips.string, view.isValid]).toEqual([null, '37009', true]);
  view.editAccount.string = '12345';
  // Return in the field must lead the same way as the button clicked above.
  view.editAccount.node.emit('editing-return');
  expect([LoginMgr.account, view.node.isValid]).toEqual(['12345', false]);
});

// `abc12` and `short` have five characters, one too few, and the underscore in `abc_123` is no
// letter or digit. Undefined stands for input without a fault.
it.each([
  ['', '', '37004'],
  ['', 'secret1', '37005'],
  ['abc12', '', '37006'],
  ['abc_123', 'secret1', '37006'],
  ['abcdef', '', '37007'],
  ['abcdef', 'short', '37008'],
  ['abcdef', 'secret1', undefined],
])('asks the login server about "%s" with "%s" only when both are proper', (name, password, fault) => {
  vi.stubGlobal('OpenRealName', true);
  const view = open(account);
  Object.assign(view.editAccount, { string: name });
  Object.assign(view.editPassword, { string: password });
  view.didClickLoginBtn();
  // Without a fault no popup was shown, so the last call is undefined, and so is the expected
  // text.
  expect(showRealNamePop.mock.lastCall?.[0].str).toBe(fault);
  expect(requestRealNameRegister).toHaveBeenCalledTimes(fault ? 0 : 1);
});

// In order: a refused sign-in, an adult, a minor with an hour left, and a minor with no time left.
// The last message is joined from the texts at places 20 and 24.
it.each([
  [{ result: false, msg: '密码错误' }, 0, false, '密码错误'],
  [{ result: true, data: { old: 4 } }, 0, true, undefined],
  [{ result: true, data: { old: 2 } }, HOUR, true, '还可以玩01小时'],
  [{ result: true, data: { old: 2 } }, 0, false, '今日已满三小时，明天再来'],
])('judges the answer %j with %i seconds left', (reply, GameTime, welcome, text) => {
  vi.stubGlobal('OpenRealName', true);
  // The quotes are plain, so `${str2}` stays in the text as a mark for the helper to fill.
  vi.stubGlobal('RealNameTips', { 7: '还可以玩${str2}小时', 20: '今日已满三小时，', 24: '明天再来' });
  vi.stubGlobal('GameLimit', { GameTime, TimeLength: 3 });
  const view = open(account);
  Object.assign(view.editAccount, { string: 'abcdef' });
  Object.assign(view.editPassword, { string: 'secret1' });
  view.didClickLoginBtn();
  // The callback's return value is what tells the login manager whether to go on.
  expect(requestRealNameRegister.mock.calls[0][0].callfunc(reply)).toBe(welcome);
  expect([showRealNamePop.mock.lastCall?.[0].str, view.node.isValid]).toEqual([text, !welcome]);
});

it('leads from the register view back to the account, however it is closed', () => {
  open(register).touchMask();
  expect(showUI).toHaveBeenCalledExactlyOnceWith('login_account_pop');
});

it('shows the agreement line by line, further texts behind buttons, and tells the answer', () => {
  const sureCall = vi.fn();
  // One text with '\r\n' and one with '\n' cover two line ends; the first has no caption and the
  // last is hidden, which leaves one link.
  const notice = {
    explain: { title: '用户协议', content: '一\r\n二\r\n三', button: '', show: '1' },
    privacy: { title: '隐私', content: '四\n五', button: '隐私', show: '1' },
    hidden: { title: '', content: '', button: '隐藏', show: '0' },
  };
  const view = open(agreement, { type: 1, notice, sureCall });
  // Removed lines may still be among the children, so just the valid ones count.
  const shown = () => [view.txtTitle.string, view.ndLines.children.filter(line => line.isValid).length];
  expect([...shown(), view.ndContentBtn.children.length, view.ndCloseBtn.active]).toEqual(['用户协议', 3, 1, false]);
  view.btnContent.emit('click');
  expect([...shown(), view.btnBack.active]).toEqual(['隐私', 2, true]);
  view.onClickBack();
  expect([...shown(), view.ndContentBtn.active]).toEqual(['用户协议', 3, true]);
  // An answer is due here, so the tap must leave the view open.
  view.touchMask();
  expect(view.node.isValid).toBe(true);
  view.onClickSure();
  expect([view.node.isValid, sureCall.mock.calls.length]).toEqual([false, 1]);
});
