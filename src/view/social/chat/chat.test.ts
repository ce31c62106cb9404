import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { engine, scene } from '../../../engine';
import '../../../global';
import { common_email_sys } from './common_email_sys';
import screen from './common_email_sys.prefab';

/**
 * Keys of `CHANNELS`, not the channel numbers that go to the server.
 */
const [WORLD, LEGION, ALL_SERVERS] = [1, 2, 3];
const [MAIL_TAB, CHAT_TAB] = ['2', '1'];
/** List of lines, by parts of the chat. */
const TABS = { [WORLD]: 2, [LEGION]: 3, [ALL_SERVERS]: 6 };

const request = vi.fn();
const showTips = vi.fn();
const checkComments = vi.fn();
/**
 * The fakes read both variables at each call, so a test may still change them after the setup.
 */
let passLv: number;
let lines: { read: boolean; msg: object }[][];

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('Proto_MAP', { Chat: { MsgSendWorldChatReq: 'world' } });
  vi.clearAllMocks();
  openKit();
  // Each text is its own id, so a tip shows which row was used.
  const texts = [1001242, 1001243, 1001445, 1001458, 1, 2, 3, 4].map(id => [id, { value: String(id) }]);
  fakeTables({
    color: { 21: { color: '#fff' }, 22: { color: '#fff' } },
    configvalue: { 10208: { content: '1|2|3|4' } },
    i18n: Object.fromEntries(texts),
  });
  // Beyond both limits, 50 for writing and 350 for other servers.
  passLv = 400;
  // Eight lists, because the highest one looked up is number 6.
  lines = Array.from({ length: 8 }, () => [{ read: false, msg: {} }]);
  const chat = { getChatData: (tab: number) => lines[tab], setWorldTime() {}, setCurveTime() {} };
  // No `aid` means no legion, so that part is closed.
  const role = { getRoleData: () => ({ aid: 0 }) };
  fakeKivra({
    DataMgr: { getDataInst: (name: string) => (name === 'Chat' ? chat : role) },
    Net: { request },
    NewStore: { getData: () => ({ passLv }) },
    SdkMgr: { checkComments },
    ViewMgr: { showTips },
  });
  // Set again for each test: the last one replaces it, and `clearAllMocks` forgets calls but not
  // implementations.
  checkComments.mockImplementation((_text, _type, done) => done({ result: true }));
});

function open(underId?: number): common_email_sys {
  const node = screen.instantiate();
  const view = node.getComponent(common_email_sys)!;
  // Rows are not under test, so the list draws none.
  view.svLines.showItem = () => {};
  view.initData({ underId });
  scene.addChild(node);
  // Lets the view start and its first delayed calls run.
  for (let step = 0; step < 3; step++) engine.step(0.1);
  return view;
}

/**
 * Ends the input as the keyboard would, which sends the line.
 */
function write(view: common_email_sys, text: string): void {
  view.writing.edText.string = text;
  view.writing.edText.node.emit('editing-return');
}

const sent = () => request.mock.calls.map(([, { channel, msg }]) => [channel, msg]);
const isRead = (part: keyof typeof TABS) => lines[TABS[part]][0].read;

// 349 is one short of the limit. The closed channel keeps its line unread, and a click on the
// legion changes nothing either, so the text still goes to channel 1.
it('leads to the world instead of a channel that is closed', () => {
  passLv = 349;
  const view = open(ALL_SERVERS);
  expect(showTips.mock.calls).toEqual([['1001243']]);
  expect([isRead(ALL_SERVERS), isRead(WORLD)]).toEqual([false, true]);
  view.parts.didClickBtn(LEGION);
  write(view, '有人吗');
  expect(sent()).toEqual([[1, '有人吗']]);
});

it('leaves lines unread while mails are shown', () => {
  const view = open(ALL_SERVERS);
  view.didClickTag(undefined, MAIL_TAB);
  // Comes in while the mail tab is chosen; only the way back to the chat may mark it.
  lines[6].push({ read: false, msg: {} });
  kivra.NewStore.dispatchEvent('MsgWorldChatUpdate');
  engine.step(0.2);
  expect(lines[6][1].read).toBe(false);
  view.didClickTag(undefined, CHAT_TAB);
  engine.step(0.2);
  expect(lines[6][1].read).toBe(true);
});

// 49 is refused and 50 passes. Codes pass at any stage, but only with capital CDK and without a
// hyphen. The box is emptied either way.
it.each([
  ['你好', 49, false],
  ['你好', 50, true],
  ['CDKabc1', 10, true],
  ['cdkabc1', 10, false],
  ['CDK-abc', 10, false],
])('of "%s" at stage %i says: %s', (text, stage, isSent) => {
  passLv = stage;
  const view = open();
  write(view, text);
  expect(sent()).toEqual(isSent ? [[1, text]] : []);
  expect([view.writing.edText.string, showTips.mock.calls]).toEqual(['', isSent ? [] : [['1001458']]]);
});

it('sends a line once however often the button is pressed, and the next one after three seconds', () => {
  const view = open();
  // Holding back the verdict keeps the check pending while the button is pressed again.
  let answer: ((verdict: object) => void) | undefined;
  checkComments.mockImplementation((_text, _type, done) => {
    answer = done;
  });
  write(view, '甲');
  view.dickChatSend();
  expect(checkComments).toHaveBeenCalledOnce();
  answer!({ result: true });
  write(view, '乙');
  // The second line comes during the rest: it is refused but stays in the box.
  expect([sent(), showTips.mock.calls, view.writing.edText.string]).toEqual([[[1, '甲']], [['1001445']], '乙']);
  // 16 steps of 0.2 make 3.2 seconds, just past the rest of 3.
  for (let step = 0; step < 16; step++) engine.step(0.2);
  view.dickChatSend();
  answer!({ result: false, msg: '不可说' });
  expect([sent().length, showTips.mock.lastCall, view.writing.edText.string]).toEqual([1, ['不可说', '#FF0000'], '乙']);
});
