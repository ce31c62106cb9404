/*
 * Runs a whole world for each test and talks to it as a client does, over HTTP and WebSocket. The
 * usual path is `tokenOf` for a token, `loginRequest` to pack it, and `ask` to send a frame and
 * wait for the next one that arrives. `world` and `dataDir` are shared by the helpers and made
 * anew before each test, so no test sees the roles or links of another.
 */
import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { models } from './game/models';
import { decode, frame, type Packed, pack, proto } from './game/protocol';
import { ErrorId } from './game/refusal';
import { createWorld, type World } from './world';

const SERVER = 1;
const SERVER_UNDER_MAINTENANCE = 7;
const ROLE = { roleId: 42, account: 'zhaoyun', serverId: SERVER, lastlogin: 0, lastlogout: 0 };
const TICK = pack(proto.System.MsgTickReq, { roleId: 0 });

let world: World;
let dataDir: string;

beforeEach(async () => {
  dataDir = await mkdtemp(join(tmpdir(), 'world-'));
  // The role has to be on disk before the world is created: `Roles` reads its files once, in its
  // constructor.
  await mkdir(join(dataDir, 'roles'));
  await writeFile(join(dataDir, 'roles/42.json'), JSON.stringify(ROLE));
  world = await createWorld({ dataDir });
});

afterEach(async () => {
  // The world closes first, so that it no longer works in the directory that is being removed.
  world.close();
  await rm(dataDir, { recursive: true });
  vi.restoreAllMocks();
});

/** The JSON reply of the login server. */
async function login(query: string) {
  return (await fetch(`${world.url}/login/?${query}`)).json();
}

async function tokenOf(account: string): Promise<string> {
  return (await login(`module=Auth&func=Login&account=${account}`)).authinfo.token;
}

function loginRequest(accountId: string, token: string, serverId = SERVER): Packed {
  return pack(proto.Login.MsgLoginReq, { accountId, token, serverId, platform: '', subplat: '' });
}

async function connect(): Promise<WebSocket> {
  const socket = new WebSocket(world.url.replace('http', 'ws'));
  await once(socket, 'open');
  return socket;
}

/** Names and fields in the next frame that arrives. */
async function next(socket: WebSocket): Promise<[name: string, fields: object][]> {
  // Frames that arrive while nobody listens are lost to the test, so this must be called before
  // the awaited one can come.
  const [data] = await once(socket, 'message');
  return decode(data).map(({ name, fields }) => [name, fields]);
}

function ask(socket: WebSocket, ...messages: Packed[]) {
  socket.send(frame(messages));
  // Listening starts in the same turn as the sending, so the reply cannot slip by.
  return next(socket);
}

const error = (errorId: ErrorId) => ['MsgError', { errorId }];

test('a batch is answered message by message, in one frame', async () => {
  const socket = await connect();
  world.clock.set(Date.UTC(2030, 0, 1));
  // The clock is set in milliseconds and the reply counts seconds: 1893456000 for the start of
  // 2030.
  const tick = ['MsgTickRsp', { servtime: Date.UTC(2030, 0, 1) / 1000 }];
  expect(await ask(socket, TICK)).toEqual([tick]);
  const beforeLogin = pack(proto.Bag.MsgBagDataReq, { roleId: ROLE.roleId });
  // The refusal takes the place of the second answer, and the third message is still handled.
  expect(await ask(socket, TICK, beforeLogin, TICK)).toEqual([tick, error(ErrorId.NotLoggedIn), tick]);
});

test('a login needs a fresh token of the same account and an open server', async () => {
  const socket = await connect();
  const [own, other] = [await tokenOf('zhaoyun'), await tokenOf('machao')];
  // A valid token, but granted to machao: it does not match what is remembered for zhaoyun.
  expect(await ask(socket, loginRequest('zhaoyun', other))).toEqual([error(ErrorId.TokenExpired)]);
  expect(await ask(socket, loginRequest('zhaoyun', own, SERVER_UNDER_MAINTENANCE))).toEqual([
    error(ErrorId.ServerClosed),
  ]);
  expect(await ask(socket, loginRequest('zhaoyun', own))).toEqual([['MsgLoginRsp', { roleId: ROLE.roleId }]]);
  // An account without a role may log in too, and is told role 0. The same link changes its
  // account by this.
  expect(await ask(socket, loginRequest('machao', other))).toEqual([['MsgLoginRsp', { roleId: 0 }]]);
  // A day is more than the 12 hours a token lives, so the one that worked above is refused now.
  world.clock.set(world.clock.now() + 24 * 3600 * 1000);
  expect(await ask(socket, loginRequest('zhaoyun', own))).toEqual([error(ErrorId.TokenExpired)]);
});

test('the role comes from the login, whatever a request says', async () => {
  const socket = await connect();
  // Stands in for the real handler and sends back the role the server holds for the player, which
  // makes it visible in the reply.
  models.Setting = {
    MsgGetGuideListReq: player => player.send(proto.Login.MsgLoginRsp, { roleId: player.role.roleId }),
  };
  // Role 7 is not the one that logged in: the answer must name 42 all the same.
  const request = pack(proto.Setting.MsgGetGuideListReq, { roleId: 7 });
  await ask(socket, loginRequest('zhaoyun', await tokenOf('zhaoyun')));
  expect(await ask(socket, request)).toEqual([['MsgLoginRsp', { roleId: ROLE.roleId }]]);
  await ask(socket, loginRequest('machao', await tokenOf('machao')));
  expect(await ask(socket, request)).toEqual([error(ErrorId.NoRole)]);
});

test('a second login of a role throws the first one out', async () => {
  const [first, second] = [await connect(), await connect()];
  await ask(first, loginRequest('zhaoyun', await tokenOf('zhaoyun')));
  // Both waits begin before the second login, since the farewell and the close may follow each
  // other at once. Begun later, they could miss them and hang.
  const farewell = next(first);
  const closed = once(first, 'close');
  await ask(second, loginRequest('zhaoyun', await tokenOf('zhaoyun')));
  expect(await farewell).toEqual([error(ErrorId.LoggedInElsewhere)]);
  await closed;
  expect(await ask(second, TICK)).toHaveLength(1);
});

test('a malformed frame is dropped, one that is too large ends the link', async () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue();
  const socket = await connect();
  socket.send(Uint8Array.of(1, 2, 3));
  // Had the three bytes been answered, that reply would have come first, so the tick also shows
  // that the link survived them.
  expect(await ask(socket, TICK)).toHaveLength(1);
  expect(log).toHaveBeenCalledOnce();
  socket.send(new Uint8Array(1024 * 1024));
  await once(socket, 'close');
});

test('the world can fall silent, and drop its links', async () => {
  const socket = await connect();
  const heard = vi.fn();
  socket.on('message', heard);
  world.silent = true;
  socket.send(frame([TICK]));
  // Used for the time it takes: a round trip over HTTP lets the world receive the tick while it is
  // still silent. The login server answers meanwhile.
  await tokenOf('anybody');
  world.silent = false;
  await ask(socket, TICK);
  // One reply for two ticks: the first was swallowed, not put off.
  expect(heard).toHaveBeenCalledOnce();
  world.dropLinks();
  const [code] = await once(socket, 'close');
  // 1006 is what a WebSocket reports when the link broke without a closing handshake.
  expect(code).toBe(1006);
});

test('servers are reached where the login server was', async () => {
  const token = await tokenOf('zhaoyun');
  // The port stays and the host is spelled as a name, so the address in the list can be traced to
  // the request.
  const host = `localhost:${new URL(world.url).port}`;
  const query = `module=Auth&func=GetServer&account=zhaoyun&token=${token}`;
  const { serverlist, accounlist } = await (await fetch(`http://${host}/login/?${query}`)).json();
  expect(serverlist[0]).toMatchObject({ id: 1, url: host });
  expect(accounlist).toMatchObject([{ serverid: SERVER, roleid: ROLE.roleId }]);
});

test.each([
  ['/H5COM/1/comb.tif', 200],
  ['/H5COM/1/schema.json', 404],
  ['/../package.json', 400],
  ['/res/1/atlas/%2e%2e%2f%2e%2e/package.json', 400],
  ['/res/1/atlas/%2e%2e%5cschema.json', 400],
  ['/%', 400],
])('GET %s is answered with %i', async (path, status) => {
  // `get` sends the path as it stands, whereas `fetch` would resolve `/../` before sending. In the
  // table `%2e` is a dot, `%2f` a slash and `%5c` a backslash; a lone `%` cannot be decoded.
  const { port } = new URL(world.url);
  const [response] = (await once(get({ port, path }), 'response')) as [IncomingMessage];
  // The body is not needed, but unread it would keep the connection busy.
  response.resume();
  expect(response.statusCode).toBe(status);
});
