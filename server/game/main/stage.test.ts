import { expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { ask, enter } from '../../../test/link';
import { useWorld } from '../../../test/world';
import { pack, proto } from '../protocol';
import { ErrorId } from '../refusal';

// only what a test passes counts, not how long it runs
vi.useFakeTimers({ toFake: ['Date'] });
const stage = useWorld();
const [EXP, COIN] = [2, 4];

const pass = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const march = (socket: WebSocket) => ask(socket, pack(proto.MainPass.MsgHangRewardReq, {}));
const boxes = (socket: WebSocket) => ask(socket, pack(proto.Activity.MsgOnceOnLineInfoReq, {}));
const open = (socket: WebSocket, pos: number) => ask(socket, pack(proto.Activity.MsgOnceOnLineRwdReq, { pos }));

async function begin(account: string): Promise<WebSocket> {
  const { socket } = await enter(stage.world, account);
  await ask(socket, pack(proto.Login.MsgCreateRoleReq, { name: account, job: 1, sex: 1 }));
  return socket;
}

test('the march is paid by the time it took, however often a client asks', async () => {
  const socket = await begin('liao');
  const paid = (exp: number, coin: number) => [
    ['MsgRoleAttrUpdate', expect.anything()],
    [
      'MsgRewardUpdate',
      {
        type: -1,
        list: [
          { id: EXP, count: exp },
          { id: COIN, count: coin },
        ],
      },
    ],
  ];
  pass(60);
  expect(await march(socket)).toEqual(paid(22, 25));
  expect(await march(socket)).toEqual([['MsgRewardUpdate', { type: -1 }]]);
  pass(24 * 3600);
  expect(await march(socket)).toEqual(paid(220, 250));
});

test('the boxes of the stage open one by one, by the time in the game', async () => {
  const socket = await begin('zhao');
  pass(50);
  // the time counts up to the last message
  await ask(socket, pack(proto.System.MsgTickReq, { roleId: 0 }));
  pass(20);
  socket.terminate();
  await stage.restart();
  pass(3600);
  const { socket: again } = await enter(stage.world, 'zhao');
  const [[, waiting]] = await boxes(again);
  expect(waiting).toMatchObject({ time: 50, awdStatus: expect.arrayContaining([{ pos: 1, status: 0 }]) });
  expect(await open(again, 1)).toEqual([['MsgError', { errorId: ErrorId.NoReward }]]);
  pass(10);
  expect(Object.fromEntries(await open(again, 1))).toMatchObject({
    MsgOnceOnLineRwdRsp: { awdStatus: expect.arrayContaining([{ pos: 1, status: 2 }]) },
    MsgRewardUpdate: { list: [{ id: COIN }] },
  });
  const [[, next]] = await boxes(again);
  expect(next).toMatchObject({ time: 0 });
  expect(await open(again, 1)).toEqual([['MsgError', { errorId: ErrorId.NoReward }]]);
});

test('whoever was away is paid for it once, and more for gold', async () => {
  await begin('huang');
  const comeBack = async (seconds: number) => {
    // a page that sleeps keeps its link, but says nothing
    pass(seconds);
    stage.world.dropLinks();
    const { socket, heard } = await enter(stage.world, 'huang');
    return [socket, Object.fromEntries(heard).MsgLogoutInfoRsp] as const;
  };
  const [, first] = await comeBack(2 * 3600);
  expect(first).toEqual({ allLogout: 0, curOut: 7200 });
  // a moment is no absence
  const [back, second] = await comeBack(30);
  expect(second).toEqual({ allLogout: 7200, curOut: 0 });
  const claim = (id: number) => ask(back, pack(proto.LogoutRwd.MsgGetLogoutRwdReq, { id }));
  expect(Object.fromEntries(await claim(2))).toMatchObject({
    MsgRewardUpdate: { list: [{ id: EXP, count: 2 * 120 * 22 }, { id: COIN }] },
  });
  expect(await claim(1)).toEqual([['MsgError', { errorId: ErrorId.NoReward }]]);
  const [[, role]] = await ask(back, pack(proto.Role.MsgRoleDataReq, { roleId: 0 }));
  expect(role).toMatchObject({ gold: 200 - 2 * 10 });
});

test('the login server tells when the boxes open', async () => {
  const address = `${stage.world.url}/login/?module=Activity&func=GetActivityInfo&uid=10142-1,10062-1`;
  const { data } = await (await fetch(address)).json();
  expect(data).toEqual({ '10142-1': expect.arrayContaining([{ cond: ['60'], reward: [[COIN, 10_000]] }]) });
});
