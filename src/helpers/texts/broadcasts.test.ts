/*
 * Checks how message templates are filled and when notices reach the screen. Texts come from small
 * fake tables; notices go through `setSaveBroadData` and are read from mocks of the view manager.
 * The notice held back lives in the module, not in a test, so a test that holds one must also
 * release it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Chat } from '../../../content/made/messages';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { Component, Node, RichText } from '../../engine';
import { broadstStringHandler, setSaveBroadData, showBroadData, splitChatData } from './broadcasts';

const TABLES: Record<string, object> = {
  i18n: {
    1: { value: '${player0}得到${item1}, 5}', overlapId: [2] },
    2: { value: '${str1}和${str0}, ${num0}${num1}' },
    1002171: { value: '${str0}!' },
    1002188: { value: '<b>开战</b>' },
    1036718: { value: '${str0}送${str1}${str2}' },
  },
  item: { 7: { name: '玫瑰', chinaname: '花', quality: 2 }, 8: { name: '剑' } },
};
fakeTables(TABLES);

const ME = 5;
const view = { showBroadcast: vi.fn(), showRedBag: vi.fn(), getShowUINum: vi.fn(() => 0) };

beforeEach(() => {
  vi.clearAllMocks();
  fakeKivra({ ViewMgr: view });
  vi.stubGlobal('RoleId', ME);
  vi.stubGlobal('NoticeChannels', [3, 5]);
});

const item = (id: number) => ({ id }) as NonNullable<Chat.ChatMsg['item']>[number];
const INVITATION = "<on click='shareBanquet'>";
/**
 * `$&` has a meaning in replacement strings; it survives because the template is filled by a
 * function, whose result is taken literally.
 */
const gift = { txtId: 1, player: [{ name: '<甲$&' }], item: [item(7)] };

// Values are taken in order, not by number: `${str1}` comes first in row 2 and gets 'a'. Filled-in
// text is not scanned again, so the value '${num0}' stays as it is, and `${num1}` stays because
// only one number was given. Code '2' is added to 1002186 and leads to row 1002188, whose markup
// is kept.
it.each([
  [() => broadstStringHandler(gift, null, true), '&lt;甲$&得到<color=#00FF00>花</color>, 5}'],
  [() => broadstStringHandler({ ...gift, item: [item(8)] }, null, true), '&lt;甲$&得到<color=#00FF00>剑</color>, 5}'],
  [() => broadstStringHandler({ ...gift, str: ['a', '${num0}'], num: [3] }, null, true, true), 'a和${num0}, 3${num1}'],
  [() => broadstStringHandler({ str: [INVITATION] }), `&lt;${INVITATION.slice(1)}`],
  [() => broadstStringHandler({ str: [INVITATION], key: 3 }), `${INVITATION}</on>`],
  [() => broadstStringHandler({ txtId: 1002171, str: ['2'] }), '<b>开战</b>!'],
  [() => broadstStringHandler({ txtId: 1036718, str: ['甲', '乙', '7'] }), '甲送乙<color=#39db00>玫瑰</color>'],
  [() => broadstStringHandler({ txtId: 99, str: ['a'] }), ''],
])('%s', (ask, answer) => {
  expect(ask()).toBe(answer);
});

it('tells the links of a label once which items they mean', () => {
  const getTxtEvent = vi.fn();
  // `splitChatData` looks for the component by this name, so the class must bear it.
  class RichTextEvents extends Component {
    getTxtEvent = getTxtEvent;
  }
  const node = new Node();
  node.addComponent(RichTextEvents);
  const items = [item(7), item(7)];
  const link = (place: number) => `<color=#00FF00><on click='handlerTest|${place}'>花</on></color>`;
  expect(splitChatData({ item: items }, node.addComponent(RichText), '${item0}${item1}')).toBe(link(0) + link(1));
  expect(getTxtEvent.mock.calls).toEqual([[items]]);
});

const push = (channel: number, roleId: number, ...txtIds: number[]) => ({
  msgList: txtIds.map(txtId => ({ channel, roleId, msg: { txtId } }) as Chat.ChatLine),
});

it("holds the player's own draw result back until its view has closed", () => {
  const [first, second, other, foreign] = [
    push(3, ME, 1036396),
    push(3, ME, 1036450),
    push(3, ME, 1),
    push(3, 6, 1036396),
  ];
  // The first result is held and the second takes its place; the third is no draw result, but is
  // not shown while one is held. The foreign one passes at once, although its text is that of a
  // draw.
  for (const each of [first, second, other, foreign]) setSaveBroadData(each);
  expect(view.showBroadcast.mock.calls).toEqual([[foreign]]);
  showBroadData();
  // Nothing is held any more, so this call shows nothing and `other` can pass afterwards.
  showBroadData();
  setSaveBroadData(other);
  expect(view.showBroadcast.mock.calls).toEqual([[foreign], [second], [other]]);
});

it('shows a red packet only over the main screen', () => {
  setSaveBroadData(push(1, 6, 1, 1007192));
  expect(view.showRedBag.mock.calls).toEqual([[{ redBag: true }]]);
  view.getShowUINum.mockReturnValue(1);
  setSaveBroadData(push(1, 6, 1007192));
  expect(view.showRedBag).toHaveBeenCalledOnce();
});
