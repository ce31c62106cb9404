import { Session } from 'node:inspector/promises';

/** Milliseconds: nobody notices less, and after so long without more a piece of work is over. */
const [SHORT, QUIET] = [1, 10];
/** A feature, with what serves them all. */
const FEATURE = /server\/game\/(?!link)\w+\/.*/;

export interface Pause {
  begin: number;
  end: number;
  /** In milliseconds. */
  length: number;
}

const now = () => Number(process.hrtime.bigint()) / 1e6;
/** Where other programs held the processor, more time has passed than this one has used. */
function used(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}
const turn = () => new Promise(done => setImmediate(done));

/** The longest time in which this process has listened to nobody, until all work at hand is done. */
export async function longestPause(): Promise<Pause> {
  let longest: Pause = { begin: 0, end: 0, length: 0 };
  for (let [last, before] = [now(), used()], busy = last; last - busy < QUIET; ) {
    await turn();
    const [end, after] = [now(), used()];
    const length = Math.min(end - last, after - before);
    if (length > longest.length) longest = { begin: last, end, length };
    if (length > SHORT) busy = end;
    [last, before] = [end, after];
  }
  return longest;
}

/** Finds out what ran when, while `work` does. */
export async function follow(work: () => Promise<void>): Promise<(pause: Pause) => string> {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  await session.post('Profiler.start');
  await work();
  const { profile } = await session.post('Profiler.stop');
  session.disconnect();
  const { nodes, samples = [], timeDeltas = [] } = profile;
  const names = new Map<number, string>();
  const byId = new Map(nodes.map(node => [node.id, node]));
  const walk = (id: number, above = '') => {
    const { callFrame, children = [] } = byId.get(id)!;
    const name = above || (FEATURE.exec(callFrame.url)?.[0] ?? '');
    names.set(id, name || callFrame.functionName);
    for (const child of children) walk(child, name);
  };
  walk(nodes[0].id);
  let time = profile.startTime / 1000;
  const taken = samples.map((id, place) => {
    time += timeDeltas[place] / 1000;
    return { time, name: names.get(id)! };
  });
  return ({ begin, end }) => {
    const counts = new Map<string, number>();
    for (const { time, name } of taken) {
      if (time >= begin && time <= end) counts.set(name, (counts.get(name) ?? 0) + 1);
    }
    const [most] = [...counts].sort(([, one], [, other]) => other - one);
    return most?.[0] ?? '';
  };
}
