/*
 * Starts a whole world for each test, on a free port and a temporary folder that holds one role,
 * and talks to it as a client does, over HTTP and web sockets. Time passes by moving the world's
 * clock, not by waiting. `world` and `dataDir` are shared with the hooks, so a test that starts
 * another world has to put it into `world` to have it closed.
 */
import { once } from 'node:events';
import { mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { get, type IncomingMessage } from 'node:http';
import { type AddressInfo, createConnection, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY, SECOND } from '../content/rules/time';
import { ask, connect, enter, loginRequest, next, tokenOf } from '../test/link';
import { createWorld, type World } from './create_world';
import { frame, pack, proto } from './game/protocol';
import { ErrorId } from './game/refusal';
import { Taken, Unusable } from './world/disk/lock';
import type { Role } from './world/roles';

const SERVER = 1;
const SERVER_UNDER_MAINTENANCE = 7;
const ROLE: Role = {
  roleId: 42,
  account: 'zhaoyun',
  serverId: SERVER,
  name: '子龙',
  job: 1,
  sex: 1,
  created: 0,
  lastlogin: 0,
  lastlogout: 0,
  parts: {},
};
/**
 * Needs no login, so it also serves to find out whether a link still answers.
 */
const TICK = pack(proto.System.MsgTickReq, { roleId: 0 });

let world: World;
let dataDir: string;

// The role has to be on disk before the world starts, which sets its clock by when roles were last
// seen.
beforeEach(async () => {
  dataDir = await mkdtemp(join(tmpdir(), 'world-'));
  await mkdir(join(dataDir, 'roles'));
  await writeFile(join(dataDir, 'roles/42.json'), JSON.stringify(ROLE));
  world = await createWorld({ dataDir });
});

// The world lets go of its disk and its lock before the folder under them is removed.
afterEach(async () => {
  world.close();
  await rm(dataDir, { recursive: true });
  vi.restoreAllMocks();
});

const error = (errorId: ErrorId) => ['MsgError', { errorId }];

test('a batch is answered message by message, in one frame', async () => {
  const socket = await connect(world);
  // This is the very start of a second, which leaves nearly a whole one for the answers before
  // `servtime`, in whole seconds, would move on.
  world.clock.set(Date.UTC(2030, 0, 1));
  const tick = ['MsgTickRsp', { servtime: Date.UTC(2030, 0, 1) / 1000 }];
  expect(await ask(socket, TICK)).toEqual([tick]);
  const beforeLogin = pack(proto.Bag.MsgBagDataReq, { roleId: ROLE.roleId });
  // The refusal in the middle keeps its place and does not stop the tick after it.
  expect(await ask(socket, TICK, beforeLogin, TICK)).toEqual([tick, error(ErrorId.NotLoggedIn), tick]);
});

test('a login needs a fresh token of the same account and an open server', async () => {
  const socket = await connect(world);
  const [own, other] = [await tokenOf(world, 'zhaoyun'), await tokenOf(world, 'machao')];
  expect(await ask(socket, loginRequest('zhaoyun', other))).toEqual([error(ErrorId.TokenExpired)]);
  // The own token is tried here on a closed server and then works below: a refused login does not
  // use it up.
  expect(await ask(socket, loginRequest('zhaoyun', own, SERVER_UNDER_MAINTENANCE))).toEqual([
    error(ErrorId.ServerClosed),
  ]);
  const [answer] = await ask(socket, loginRequest('zhaoyun', own));
  expect(answer).toEqual(['MsgLoginRsp', { roleId: ROLE.roleId }]);
  // An account without a role on this server may log in too and gets role 0.
  expect(await ask(socket, loginRequest('machao', other))).toEqual([['MsgLoginRsp', { roleId: 0 }]]);
  // Tokens last 12 hours, so a day later the one that has just worked is refused.
  world.clock.set(world.clock.now() + DAY * SECOND);
  expect(await ask(socket, loginRequest('zhaoyun', own))).toEqual([error(ErrorId.TokenExpired)]);
});

test('the notice welcomes players to the server that has opened last', async () => {
  const notice = async () => (await fetch(`${world.url}/login/?module=Notice&func=GetNotice`)).text();
  expect(await notice()).toContain('新服「定军山」');
  world.clock.set(world.clock.now() + 4 * DAY * SECOND);
  expect(await notice()).toContain('新服「五丈原」');
});

test('the role comes from the login, whatever a request says', async () => {
  // Role 7 is made up: the answer must name 42, and an account without a role must get an error
  // instead of somebody else's data.
  const request = pack(proto.Role.MsgRoleDataReq, { roleId: 7 });
  const { socket: own } = await enter(world, 'zhaoyun');
  expect(await ask(own, request)).toMatchObject([['MsgRoleDataRsp', { roleId: ROLE.roleId }]]);
  const { socket: stranger } = await enter(world, 'machao');
  expect(await ask(stranger, request)).toEqual([error(ErrorId.NoRole)]);
});

test('a second login of a role throws the first one out', async () => {
  const { socket: first } = await enter(world, 'zhaoyun');
  // Both are awaited only later but must listen before the second login, or the farewell and the
  // close could pass unheard.
  const farewell = next(first);
  const closed = once(first, 'close');
  const { socket: second } = await enter(world, 'zhaoyun');
  expect(await farewell).toEqual([error(ErrorId.LoggedInElsewhere)]);
  await closed;
  expect(await ask(second, TICK)).toHaveLength(1);
});

test('a malformed frame is dropped, one that is too large ends the link', async () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue();
  const socket = await connect(world);
  socket.send(Uint8Array.of(1, 2, 3));
  // The answer shows that the link outlived the three bytes; the warning is counted only after it,
  // when the bad frame has surely been handled.
  expect(await ask(socket, TICK)).toHaveLength(1);
  expect(log).toHaveBeenCalledOnce();
  // A mebibyte is four times the 256 KiB that a frame may have.
  socket.send(new Uint8Array(1024 * 1024));
  await once(socket, 'close');
});

test('the world can fall silent, and drop its links', async () => {
  const socket = await connect(world);
  const heard = vi.fn();
  socket.on('message', heard);
  world.silent = true;
  socket.send(frame([TICK]));
  // Without something to wait for, `silent` would be false again before the tick reached the
  // world, and both ticks would be answered.
  await tokenOf(world, 'anybody');
  world.silent = false;
  await ask(socket, TICK);
  expect(heard).toHaveBeenCalledOnce();
  world.dropLinks();
  const [code] = await once(socket, 'close');
  // 1006 is what a web socket reports when the connection ended without a closing handshake.
  expect(code).toBe(1006);
});

test('a data folder belongs to one world, but not to one that was killed', async () => {
  const note = await readFile(join(dataDir, 'lock'), 'utf8');
  // Somebody who connects to the port in the note and breaks off at once must not loosen the hold
  // on the folder.
  const stranger = createConnection(JSON.parse(note).port);
  await once(stranger, 'connect');
  stranger.resetAndDestroy();
  await expect(createWorld({ dataDir })).rejects.toEqual(new Taken(world.url));
  world.close();
  // The note of the closed world is put back as a killed one would leave it, naming a port where
  // nobody listens any more.
  await writeFile(join(dataDir, 'lock'), note);
  world = await createWorld({ dataDir });
});

test('who was only stopped still holds the folder', async () => {
  // Accepts connections but never says a word, like a process that is halted while its port stays
  // open. Such a silence must count as taken, unlike a port that refuses.
  const stopped = createServer().listen(0, '127.0.0.1');
  await once(stopped, 'listening');
  const note = JSON.parse(await readFile(join(dataDir, 'lock'), 'utf8'));
  const { port } = stopped.address() as AddressInfo;
  await writeFile(join(dataDir, 'lock'), JSON.stringify({ ...note, port }));
  // The world runs in the process of the test, hence this process id.
  await expect(createWorld({ dataDir })).rejects.toEqual(new Taken(world.url, process.pid));
  stopped.close();
});

test('a world needs a folder that it can write to', async () => {
  // The path is that of a file, so no folder can be there.
  await expect(createWorld({ dataDir: join(dataDir, 'roles/42.json') })).rejects.toBeInstanceOf(Unusable);
});

test('servers are reached where the login server was', async () => {
  const token = await tokenOf(world, 'zhaoyun');
  // The world's own address says 127.0.0.1. Asking by another name shows that the list repeats the
  // host of the request, which is the one that the client can reach.
  const host = `localhost:${new URL(world.url).port}`;
  const query = `module=Auth&func=GetServer&account=zhaoyun&token=${token}`;
  const { serverlist, accounlist } = await (await fetch(`http://${host}/login/?${query}`)).json();
  expect(serverlist[0]).toMatchObject({ id: 1, url: host });
  expect(accounlist).toMatchObject([{ serverid: SERVER, roleid: ROLE.roleId }]);
});

// The 404 for `schema.json` is a name that the archive pattern does not let through; 300 letters
// are more than common file systems allow in a name, which must not become a server error. A lone
// `%` cannot be decoded.
test.each([
  ['/H5COM/1/comb.tif', 200],
  ['/H5COM/1/schema.json', 404],
  ['/../package.json', 400],
  ['/res/1/atlas/%2e%2e%2f%2e%2e/package.json', 400],
  ['/res/1/atlas/%2e%2e%5cschema.json', 400],
  ['/%', 400],
  [`/${'a'.repeat(300)}`, 404],
])('GET %s is answered with %i', async (path, status) => {
  const { port } = new URL(world.url);
  // `fetch` would resolve `/../` before sending; `get` sends the path as it stands. The body is
  // drained unread.
  const [response] = (await once(get({ port, path }), 'response')) as [IncomingMessage];
  response.resume();
  expect(response.statusCode).toBe(status);
});
