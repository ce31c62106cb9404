import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { createWorld, type World, type WorldOptions } from './create_world';
import { missingIn, settingsIn } from './settings';
import { Taken, Unusable } from './world/disk/lock';

const AHEAD = fileURLToPath(new URL('./content/ahead.ts', import.meta.url));

const settings = settingsIn(process.env);
const missing = missingIn(settings);

/** The world that players, or who builds it, work with, by the settings of the process. Ends that where there can be none. */
export async function openWorld(page?: WorldOptions['page']): Promise<World> {
  try {
    return await createWorld({ ...settings, page });
  } catch (error) {
    const why = reasonOf(error);
    if (!why) throw error;
    console.error(why);
    process.exit(1);
  }
}

/** Has it live until the process is told to end; `world` is the one that lives then. */
export function live(world: () => World | undefined): void {
  console.log(`\n丹青三国 is ready: ${world()?.url}\n`);
  if (missing) console.warn(`${missing}\n`);
  // it ends with this process, which does not wait for it
  const ahead = fork(AHEAD, { execArgv: ['--import', 'tsx'] });
  ahead.unref();
  ahead.channel?.unref();
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.once(signal, () => {
      world()?.sayGoodbye();
      world()?.close();
      process.exit();
    });
  }
}

/** What whoever starts the world can do about it. */
function reasonOf(error: unknown): string | undefined {
  const { code, syscall, message } = error as NodeJS.ErrnoException;
  const isUnreadable = code === 'EACCES' && syscall !== 'listen';
  if (error instanceof Unusable || isUnreadable) return `丹青三国 cannot keep its world here: ${message}`;
  if (error instanceof Taken) {
    const { url, silent } = error;
    const advice = silent && `\nIt does not answer. Go on with it (fg), or end it: kill -9 ${silent}`;
    return `丹青三国 is running already${url && `: ${url}`}${advice ?? ''}`;
  }
  if (code !== 'EADDRINUSE') return undefined;
  const { port } = settings;
  return `Port ${port} is in use. End what uses it, or choose another: PORT=${port + 1} npm start`;
}
