import { createWorld, type World, type WorldOptions } from './create_world';
import { Taken } from './world/disk/lock';

const { PORT, HOST, PASSWORDS, PURCHASES, TESTERS } = process.env;
const port = Number(PORT || 8080);
const passwords = PASSWORDS === 'on' || PASSWORDS === 'off' ? PASSWORDS : undefined;
/** `TESTERS=me,you npm start` lets these accounts give test commands. */
const testers = TESTERS?.split(',');
const freePurchases = PURCHASES !== 'off';

/** The world that players, or who builds it, work with, by the settings of the process. Ends that where there can be none. */
export async function openWorld(page?: WorldOptions['page']): Promise<World> {
  try {
    return await createWorld({ port, host: HOST || undefined, passwords, testers, freePurchases, page });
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
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.once(signal, () => {
      world()?.close();
      process.exit();
    });
  }
}

/** What whoever starts the world can do about it. */
function reasonOf(error: unknown): string | undefined {
  if (error instanceof Taken) return `丹青三国 is running already${error.url && `: ${error.url}`}`;
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') return undefined;
  return `Port ${port} is in use. End what uses it, or choose another: PORT=${port + 1} npm start`;
}
