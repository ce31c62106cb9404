/*
 * Feeds messages to the chat reducers and checks where the lines end up. Public, battle and legion
 * lines are read back through `getChatData`, as they live in shared tabs; private ones are read
 * from `info.privateChat`. Each test starts with a new slice and a new `chat_data`, and depends on
 * the setup having run before its first message.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import '../../global';
import type { Slices } from '../../../content/made/messages';
import { chat_data } from '../../mgrs/data/chat_data';
import { Chat } from './Chat';

const ME = 7;
const [ANNE, BO] = [8, 9];
const WORLD = 2;

let info: Slices['ChatInfo'];
let chat: chat_data;

// The reducers look up `RoleId` and `kivra` as globals, so both must be in place before a message
// is received. The clock's half second is there to be dropped: battle notices are expected at 500.
beforeEach(() => {
  info = {};
  chat = new chat_data();
  InitChatDatas();
  vi.stubGlobal('RoleId', ME);
  vi.stubGlobal('lastPMRoleId', null);
  fakeKivra({ DataMgr: { getDataInst: () => chat }, TimeMgr: { getServTimes: () => 500.5 } });
});

/**
 * Hands back what the reducer returns, but does not store it: the tests rely on `info` being
 * changed in place.
 */
function receive(name: keyof typeof Chat, message: object): unknown {
  return Chat[name]!(info as never, message as never, 'ChatInfo');
}

const line = (text: string, time: number, channel = 1) => ({
  channel,
  roleId: ANNE,
  msg: { roleId: ANNE, name: 'A', servId: 5, str: [text], txtId: 0, time },
});
const world = (...msgList: object[]) => ({ msgList });
const texts = (tab: number) => chat.getChatData(tab).map(({ msg }) => msg.str?.[0]);

// The line of time 3 comes twice and is filed once; the same words at time 4 are another line.
// Channel 2 has no tab, so 'nowhere' shows in tab 0 alone.
it('files lines by time into their tab and into that of everything, each once', () => {
  receive('MsgWorldChatUpdate', world(line('late', 9), line('early', 3), line('nowhere', 5, 2)));
  receive('MsgLoginWorldChat', world(line('early', 3), line('early', 4)));
  expect(texts(0)).toEqual(['early', 'early', 'nowhere', 'late']);
  expect(texts(WORLD)).toEqual(['early', 'early', 'late']);
  expect(chat.getChatData(WORLD)[0]).toBe(chat.getChatData(0)[0]);
  expect(chat.getChatData(8)).toEqual([]);
});

// The old line comes last, yet sorting puts it first among 81, and the first is what gets dropped.
it('keeps the newest 80 lines', () => {
  receive('MsgWorldChatUpdate', world(...Array.from({ length: 80 }, (_, i) => line('new', 100 + i)), line('old', 1)));
  expect(texts(WORLD)).toEqual(Array(80).fill('new'));
});

// Flags set by hand spread only when the next line is filed. That pass runs from the top and stops
// at the first unread line below it: 'b' marks 'a', then 'c' ends it, although 'd' is read.
it('counts the line above a read one as read', () => {
  receive('MsgWorldChatUpdate', world(line('a', 1), line('b', 2), line('c', 3), line('d', 4)));
  const [, b, , d] = chat.getChatData(WORLD);
  Object.assign(b, { read: true });
  Object.assign(d, { read: true });
  receive('MsgLoginWorldChat', world(line('e', 5)));
  expect(chat.getChatData(WORLD).map(({ read }) => read)).toEqual([true, true, false, true, true]);
});

it('names guests after their server', () => {
  receive('MsgWorldChatUpdate', world(line('hi', 1, 12)));
  expect(chat.getChatData(6)[0].msg.name).toBe('S5.A');
});

it('never takes a battle notice for a repeated one', () => {
  for (const _ of 'ab') receive('MsgPVPSystemUpdate', { txtId: 4 });
  const notice = { channel: 3, msg: { txtId: 4, isPvp: true, time: 500 } };
  expect(chat.getChatData(1)).toEqual([notice, notice]);
});

// Anne's line of time 9 was pushed unread and stays so, because the copy in the history is skipped
// as known. Her line of time 2 is missing from the history and goes.
it("has read the history of the legion and the player's own lines, and forgets what another legion said", () => {
  const said = [ME, ANNE].map(roleId => ({ roleId, msg: 'x', time: roleId }));
  receive('MsgAMUpdate', { list: [{ roleId: ANNE, msg: 'elsewhere', time: 2 }, ...said] });
  receive('MsgAMLogin', { list: [{ roleId: BO, msg: 'x', time: 1 }, ...said] });
  const lines = chat.getChatData(3).map(({ msg, read }) => [msg.roleId, read]);
  expect(lines).toEqual([
    [BO, true],
    [ME, true],
    [ANNE, false],
  ]);
});

// The first 'hello' goes to Anne and the second to Bo, in the order of writing. A text that
// matches nothing noted still goes to Bo, the last one written to.
it('files private lines with the other side, also those that come back after the player has written elsewhere', () => {
  const echo = (msg: string) => receive('MsgPMUpdate', { roleId: ME, msg });
  expect(echo('nobody was written to')).toBeUndefined();
  chat.noteSentLine(ANNE, 'refused');
  chat.noteSentLine(ANNE, 'hello');
  chat.noteSentLine(BO, 'hello');
  for (const text of ['hello', 'hello', 'put right by the server']) echo(text);
  receive('MsgPMUpdate', { roleId: ANNE, msg: '<b>' });
  expect(info.privateChat).toEqual({
    [ANNE]: [
      { roleId: ME, msg: 'hello', read: true },
      { roleId: ANNE, msg: '<b>', read: false },
    ],
    [BO]: [
      { roleId: ME, msg: 'hello', read: true },
      { roleId: ME, msg: 'put right by the server', read: true },
    ],
  });
});

// The history comes twice without doubling the chat, since each one starts from an empty slice.
it('takes private chats from the history, whoever wrote last', () => {
  const lines = [
    { roleId: ANNE, toId: ME },
    { roleId: ME, toId: ANNE, read: true },
  ];
  for (const _ of 'ab')
    receive('MsgPMLogin', { list: lines.map(line => ({ name: '', msg: 'x', read: false, ...line })) });
  expect(info.privateChat?.[ANNE].map(({ roleId, read }) => [roleId, read])).toEqual([
    [ANNE, false],
    [ME, true],
  ]);
});
