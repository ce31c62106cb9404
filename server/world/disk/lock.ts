import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readFileSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer } from 'node:net';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

const HOST = '127.0.0.1';
/** In milliseconds: a holder may be at work. */
const LONGEST_SILENCE = 5000;

/** What the holder of a folder leaves there. */
interface Note {
  /** Its own: elsewhere it is a copy, which holds nothing. */
  path: string;
  port: number;
  /** What is heard at the port as long as the holder lives. */
  key: string;
  /** Where its game is played. */
  url: string;
}

export class Taken extends Error {
  constructor(readonly url: string) {
    super(`another world lives there: ${url}`);
  }
}

/**
 * Keeps a data folder to one world: two would overwrite each other's progress. A killed process leaves its note behind,
 * but nobody answers for it any more.
 */
export async function lock(dir: string) {
  mkdirSync(dir, { recursive: true });
  const path = join(realpathSync(dir), 'lock');
  const holder = read(path);
  if (holder?.path === path && (await isAlive(holder))) throw new Taken(holder.url);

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
      writeFileSync(path, JSON.stringify({ path, port, key, url }));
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

async function isAlive({ port, key }: Note): Promise<boolean> {
  const socket = connect(port, HOST);
  socket.setTimeout(LONGEST_SILENCE, () => socket.destroy());
  try {
    return (await text(socket)) === key;
  } catch {
    return false;
  }
}
