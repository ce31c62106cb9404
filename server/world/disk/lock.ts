import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { accessSync, constants, mkdirSync, readFileSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer } from 'node:net';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

const HOST = '127.0.0.1';
/** In milliseconds: whoever holds a folder answers sooner, unless he is hard at work, or was stopped. */
const LONGEST_SILENCE = 1000;

/** What the holder of a folder leaves there. */
interface Note {
  /** Its own: elsewhere it is a copy, which holds nothing. */
  path: string;
  port: number;
  /** What is heard at the port as long as the holder lives. */
  key: string;
  /** Its process. */
  pid: number;
  /** Where its game is played. */
  url: string;
}

export class Taken extends Error {
  /** `silent` is the process of a holder who does not answer. */
  constructor(
    readonly url: string,
    readonly silent?: number,
  ) {
    super(`another world lives there: ${url}`);
  }
}

/** Nothing can be kept there. */
export class Unusable extends Error {}

/**
 * Keeps a data folder to one world: two would overwrite each other's progress. A killed process leaves its note behind,
 * but nobody answers for it any more.
 */
export async function lock(dir: string) {
  try {
    mkdirSync(dir, { recursive: true });
    accessSync(dir, constants.W_OK);
  } catch (error) {
    throw new Unusable((error as Error).message);
  }
  const path = join(realpathSync(dir), 'lock');
  const holder = read(path);
  if (holder?.path === path) await expectNobody(holder);

  const key = randomUUID();
  const voice = createServer(socket => {
    // whoever calls may hang up first, and may be no world at all
    socket.on('error', () => {});
    socket.resume().end(key);
  });
  voice.listen(0, HOST).unref();
  await once(voice, 'listening');
  const { port } = voice.address() as AddressInfo;
  function note(url: string): void {
    try {
      writeFileSync(path, JSON.stringify({ path, port, key, pid: process.pid, url } satisfies Note));
    } catch (error) {
      console.error('Nothing can be saved:', (error as Error).message);
    }
  }
  note('');
  return {
    /** Whoever wants the folder, too, is told where its game is played. */
    note,
    release(): void {
      voice.close();
      rmSync(path, { force: true });
    },
  };
}

function read(path: string): Note | undefined {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return undefined;
  }
}

/** Throws when the holder lives. Of who only keeps silent that is known by the process: it may have been stopped. */
async function expectNobody({ port, key, pid, url }: Note): Promise<void> {
  const socket = connect(port, HOST);
  let isSilent = false;
  socket.setTimeout(LONGEST_SILENCE, () => {
    isSilent = true;
    socket.destroy();
  });
  const heard = await text(socket).catch(() => '');
  if (heard === key) throw new Taken(url);
  if (isSilent && isRunning(pid)) throw new Taken(url, pid);
}

function isRunning(pid: number): boolean {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    // somebody else's
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}
