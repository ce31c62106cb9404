import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { type Button, engine, type Label, scene, type TouchEvent } from '../../../engine';
import { Setting } from '../../../global/settings';
import { lang } from '../../../tables/lang_cn';
import gmConsole from './gm_sys.prefab';
import settings from './setting_sys.prefab';

const request = vi.fn();
const showTips = vi.fn();
const showAlert = vi.fn();
const switchAccount = vi.fn();

beforeEach(() => {
  Object.assign(lang, { VoiceOpen: '开', VoiceClose: '关' });
  vi.clearAllMocks();
  vi.stubGlobal('Proto_MAP', {
    Setting: { MsgChangeSettingReq: 'change' },
    Gift: { MsgCDKReq: 'redeem' },
    System: { MsgGmReq: 'command' },
  });
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  fakeKivra({
    Net: { request },
    SdkMgr: { switchAccount },
    NewStore: { getData: () => ({ roleData: { roleId: 100_001, name: '子龙', head: 10_001 } }) },
    ViewMgr: { showTips, showAlert },
  });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  vi.unstubAllGlobals();
});

it('shows the sound as the server has it, however often the button is pressed before it answers', () => {
  Setting[10] = 0;
  const view = onStage(settings);
  view.didClickSetting();
  view.didClickSetting();
  const on = ['change', { list: [{ id: 10, value: 1 }] }];
  expect(request.mock.calls).toEqual([on, on]);
  expect(view.txtVoice.string).toBe('关');
  Setting[10] = 1;
  kivra.NewStore.dispatchEvent('MsgSettingUpdate');
  expect(view.txtVoice.string).toBe('开');
  view.didClickSetting();
  expect(request.mock.lastCall).toEqual([on[0], { list: [{ id: 10, value: 0 }] }]);
});

it('sends a gift code, but no empty one', () => {
  const view = onStage(settings);
  view.didClickSend();
  expect([request.mock.calls, showTips.mock.calls]).toEqual([[], [['', '#FF0000']]]);
  view.txtInput.string = 'SANGUO';
  view.didClickSend();
  expect(request).toHaveBeenCalledWith('redeem', { key: 'SANGUO' });
});

it('folds the gift codes away, and leaves them out where they are not wanted', () => {
  const view = onStage(settings);
  const { height } = view.ndFrame;
  view.diClickHide();
  expect([view.ndHide.active, view.ndFrame.height]).toEqual([false, height - view.ndHide.height]);
  view.diClickHide();
  expect([view.ndHide.active, view.ndFrame.height]).toEqual([true, height]);
  vi.stubGlobal('HideExchange', true);
  const plain = onStage(settings);
  expect([plain.ndHide.active, plain.txtExchange.node.parent!.active]).toEqual([false, false]);
});

it('asks before it leaves the account, unless a native shell does', () => {
  const view = onStage(settings);
  view.didClickSwitch();
  expect(switchAccount).not.toHaveBeenCalled();
  showAlert.mock.lastCall![0].sureCallback();
  expect(switchAccount).toHaveBeenCalledOnce();
  vi.stubGlobal('JsInterface', {});
  view.didClickSwitch();
  expect([showAlert, switchAccount].map(call => call.mock.calls.length)).toEqual([1, 2]);
});

const add = (id: number) => `additem ${id} 50000`;

it.each<[preset: string, input: string, sent: string[]]>([
  ['清除装备', '7', [' cleanbag 2']],
  ['通过指定关卡', '60', ['setpass 60']],
  ['通过指定关卡', '', ['setpass ']],
  ['按id加道具', '1031', ['additem 1031 1']],
  ['添加培养道具', '', [add(1002), add(1144), add(1001)]],
  ['看回放', 'abc', []],
  ['发送', 'settime 20:00', ['settime 20:00']],
  ['发送', '', []],
])('the console turns "%s" with "%s" into %j', (name, input, sent) => {
  const view = onStage(gmConsole);
  view.edInput.string = input;
  const label = view.node.seek(node => (node.getComponent('Label') as Label | null)?.string === name)!;
  const button = label.parent!.getComponent('Button') as Button;
  button.click!({} as TouchEvent, button.data);
  expect(request.mock.calls).toEqual(sent.map(gmcmd => ['command', { gmcmd }]));
});
