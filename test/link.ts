import { once } from 'node:events';
import { WebSocket } from 'ws';
import { decode, frame, type Packed, pack, proto } from '../server/game/protocol';

/** Wherever a world is to be found. */
type World = { url: string };
/** A message that came back. */
type Heard = [name: string, fields: object];

// Stands in for a client where a test speaks to the game server itself.

export async function connect(world: World): Promise<WebSocket> {
  const socket = new WebSocket(world.url.replace('http', 'ws'));
  await once(socket, 'open');
  return socket;
}

/** Names and fields in the next frame that arrives. */
export async function next(socket: WebSocket): Promise<Heard[]> {
  const [data] = await once(socket, 'message');
  return read(data);
}

const read = (data: Buffer) => decode(data).map(({ name, fields }): Heard => [name, fields]);

const TICK = pack(proto.System.MsgTickReq, { roleId: 0 });

/** Sends one frame and gives what the answering frame holds. Others may tell something before it comes. */
export async function ask(socket: WebSocket, ...messages: Packed[]): Promise<Heard[]> {
  const answer = new Promise<Heard[]>(resolve => {
    socket.on('message', function hear(data: Buffer) {
      const heard = read(data);
      // only an answer tells the time
      const place = heard.findLastIndex(([name]) => name === 'MsgTickRsp');
      if (place < 0) return;
      socket.off('message', hear);
      resolve(heard.toSpliced(place, 1));
    });
  });
  socket.send(frame([...messages, TICK]));
  return answer;
}

export async function tokenOf(world: World, account: string): Promise<string> {
  const reply = await fetch(`${world.url}/login/?module=Auth&func=Login&account=${account}`);
  return (await reply.json()).authinfo.token;
}

export function loginRequest(accountId: string, token: string, serverId = 1): Packed {
  return pack(proto.Login.MsgLoginReq, { accountId, token, serverId, platform: '', subplat: '' });
}

/** A link on which the account has logged in, with what it was told. */
export async function enter(world: World, account: string): Promise<{ socket: WebSocket; heard: Heard[] }> {
  const socket = await connect(world);
  return { socket, heard: await ask(socket, loginRequest(account, await tokenOf(world, account))) };
}
