/*
 * These tests drive a whole world over sockets and check what `handle` keeps to: a request is
 * carried out whole or leaves no trace, what was answered is already on disk, and one that comes
 * again is not carried out twice. Before each test a world opens on a fresh temporary directory.
 * `begin` logs an account in and gives it a role, and `ask` then sends packed requests and returns
 * what was heard as pairs of name and fields. State is compared through such answers, as a player
 * would see it.
 */
import { cpSync, mkdirSync, mkdtempSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import type { Descriptor } from '../../content/made/messages';
import { CURRENCY } from '../../content/names';
import { ask, enter } from '../../test/link';
import { createWorld, type World } from '../create_world';
import { mails } from './goods/mail';
import { purse } from './goods/purse';
import { trade } from './goods/trade';
import { command } from './obey';
import { pack, proto } from './protocol';
import { ErrorId } from './refusal';

const GIFT = pack(proto.Gift.MsgCDKReq, { key: 'SANGUO' });
const ROLE = pack(proto.Role.MsgRoleDataReq, { roleId: 0 });
const TICK = pack(proto.System.MsgTickReq, { roleId: 0 });
const refused = (errorId: ErrorId) => [['MsgError', { errorId }]];

let dataDir: string;
let world: World;

beforeEach(async () => {
  dataDir = mkdtempSync(join(tmpdir(), 'world-'));
  // The 'half' command and the other test commands are sent by this account, so it has to be among
  // the testers.
  world = await createWorld({ dataDir, testers: ['machao'] });
});

afterEach(() => {
  // The world is closed before its directory goes. `world` is read at this moment, so a test that
  // puts another world there has to close the first one itself.
  world.close();
  rmSync(dataDir, { recursive: true });
  vi.restoreAllMocks();
});

async function begin(account: string): Promise<WebSocket> {
  const { socket } = await enter(world, account);
  await ask(socket, pack(proto.Login.MsgCreateRoleReq, { name: account, job: 1, sex: 1 }));
  return socket;
}

async function goldOf(socket: WebSocket): Promise<number> {
  const [[, role]] = await ask(socket, ROLE);
  return (role as { gold: number }).gold;
}

test('a request that fails leaves no trace, whoever it has touched', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  // The command touches as much as it can before it fails: the roles of both players, the chat,
  // the list of roles and the messages waiting for the player.
  command('half', player => {
    const { realm, role } = player;
    for (const each of realm.roles.on(1)) {
      purse(each).gold += 100;
      mails(each).length = 0;
      each.name = '无名';
    }
    // `trade` also tells the player of the gold. The answer expected below is the refusal alone,
    // so what was told before the failure must be dropped as well.
    trade(player, { give: [{ id: CURRENCY.gold, count: 100 }] });
    realm.chat.add(1, { channel: 1, roleId: role.roleId, msg: {} as never });
    realm.roles.create({ account: 'nobody', serverId: 1, name: '某', job: 1, sex: 1 });
    // A plain error, not a `Refusal`, so `handle` logs it and answers with `Unavailable`.
    throw new Error('too late');
  });
  const [machao, pangde] = [await begin('machao'), await begin('pangde')];
  // Both players are asked, because the command changes the one who did not send it too.
  const state = () =>
    Promise.all([machao, pangde].map(each => ask(each, ROLE, pack(proto.Mail.MsgMailListReq, { roleId: 0 }))));
  const before = await state();
  expect(await ask(machao, pack(proto.System.MsgGmReq, { gmcmd: 'half' }))).toEqual(refused(ErrorId.Unavailable));
  expect(await state()).toEqual(before);
  // A `roleId` of 0 shows that the role created for this account is gone again.
  expect((await enter(world, 'nobody')).heard).toEqual([['MsgLoginRsp', { roleId: 0 }]]);
  expect((await enter(world, 'machao')).heard).toContainEqual(['MsgLoginWorldChat', {}]);
  expect(log).toHaveBeenCalledOnce();
});

test('what was answered is there after a kill, and a request that comes again pays once', async () => {
  // The number is fixed and the same packed request goes out twice, which lets the second be known
  // as a repetition. `GIFT` has the same key without that number and counts as a new request.
  const request = pack(proto.Gift.MsgCDKReq, { key: 'SANGUO' }, 1_800_000_000_000);
  const socket = await begin('taishi');
  const [, ...paid] = await ask(socket, request);
  const gold = await goldOf(socket);
  // as the disk is now, so is it after a kill
  const copy = mkdtempSync(join(tmpdir(), 'world-'));
  cpSync(dataDir, copy, { recursive: true });
  // The first world is still open, so its lock was copied along and would stand in the way of a
  // second world on the copy.
  rmSync(join(copy, 'lock'));
  const first = world;
  // From here on `afterEach` closes the second world, so the first one needs its own closing.
  onTestFinished(() => first.close());
  onTestFinished(() => rmSync(copy, { recursive: true }));
  world = await createWorld({ dataDir: copy });
  const { socket: again } = await enter(world, 'taishi');
  expect([gold, await goldOf(again)]).toEqual([expect.any(Number), gold]);
  const told = await ask(again, request);
  // The repetition brings back the reply and the reward to show, two messages in all, and none of
  // the others that told of changes the first time.
  expect(told).toEqual(paid.filter(([name]) => name === 'MsgCDKRsp' || name === 'MsgRewardUpdate'));
  expect(told).toHaveLength(2);
  expect(await ask(again, GIFT)).toEqual(refused(ErrorId.GiftCodeUsed));
  expect(await goldOf(again)).toBe(gold);
});

test.each([
  ['a building is not raised for longer', proto.MainCity.MsgBuildLvUpReq, 'MsgBuildLvUpRsp', { buildId: 1 }],
  [
    'no tries are added twice',
    proto.DailyPass.MsgDailyPassBuyCountReq,
    'MsgDailyPassBuyCountRsp',
    { type: 1, count: 1 },
  ],
] as const)('when a request comes again, %s', async (_what, descriptor, reply, fields) => {
  const socket = await begin('machao');
  // These commands bring the role far enough for both requests to be granted the first time.
  for (const gmcmd of ['setpass 40', 'setrolelv 10', 'additem 1 1000']) {
    await ask(socket, pack(proto.System.MsgGmReq, { gmcmd }));
  }
  const request = pack(descriptor as Descriptor, fields, 1_800_000_000_001);
  expect(await ask(socket, request)).toContainEqual([reply, fields]);
  // The second time the reply comes alone and without fields, so the client is not told of another
  // step.
  expect(await ask(socket, request)).toEqual([[reply, {}]]);
});

test('while the disk takes nothing requests are refused, and the world goes on', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const socket = await begin('chengpu');
  const gold = await goldOf(socket);
  // The journal is moved aside and a directory takes its name, so writing fails until the two are
  // changed back.
  const [journal, away] = ['journal', 'away'].map(name => join(dataDir, name));
  renameSync(journal, away);
  mkdirSync(journal);
  expect(await ask(socket, GIFT, GIFT)).toEqual([...refused(ErrorId.Unavailable), ...refused(ErrorId.Unavailable)]);
  // A tick is still answered: `handle` writes when there are changes, and one without any does not
  // need the disk.
  expect(await ask(socket, TICK)).toMatchObject([['MsgTickRsp', {}]]);
  expect(await goldOf(socket)).toBe(gold);
  // Two requests failed, but the trouble with the disk is logged once.
  expect(log).toHaveBeenCalledOnce();
  rmSync(journal, { recursive: true });
  renameSync(away, journal);
  // The same key still works, so the refused attempts did not use it up.
  expect((await ask(socket, GIFT)).map(([name]) => name)).toContain('MsgCDKRsp');
});
