// Tells what the page's script takes, by the source files that it was built from.
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { SourceMap } from 'node:module';
import type { CDPSession } from 'playwright-core';

/** Microseconds between two samples. */
const INTERVAL = 10;
/** Where other programs held the processor, more time has passed than the page has used. */
const LONGEST = 200;
const SHOWN = 8;
/** With what nobody else uses. */
const PIXI = /node_modules\/(pixi\.js|eventemitter3)/;

interface ProfileNode {
  id: number;
  callFrame: { url: string; lineNumber: number; columnNumber: number };
  children?: number[];
}

/** Milliseconds of the processor. */
export interface Costs {
  own: number;
  pixi: number;
  /** What the client's own time goes to, the most first. */
  top: string;
}

/**
 * What script takes while `work` runs. What it asks of the browser counts for the file that asks, and clearing memory for
 * nobody: it comes when it likes. Only code that was compiled in an earlier profile knows what has been put inside it.
 */
export async function profile(session: CDPSession, work: () => Promise<unknown>): Promise<Costs> {
  await session.send('Profiler.enable');
  await session.send('Profiler.setSamplingInterval', { interval: INTERVAL });
  await session.send('Profiler.start');
  await work();
  const { profile } = await session.send('Profiler.stop');
  const { nodes, samples = [], timeDeltas = [] } = profile;
  const files = await filesOf(nodes);
  const times = new Map<string, number>();
  samples.forEach((id, place) => {
    const file = files.get(id);
    if (file) times.set(file, (times.get(file) ?? 0) + Math.min(timeDeltas[place], LONGEST) / 1000);
  });
  return account(times);
}

function account(times: ReadonlyMap<string, number>): Costs {
  const sum = (list: [string, number][]) => list.reduce((total, [, time]) => total + time, 0);
  const own = [...times].filter(([file]) => !PIXI.test(file)).sort(([, a], [, b]) => b - a);
  const total = sum(own);
  const top = own.slice(0, SHOWN).map(([file, time]) => `${file} ${((100 * time) / total).toFixed()}%`);
  return { own: total, pixi: sum([...times]) - total, top: top.join(', ') };
}

/** The source file that each node of the profile belongs to; none where the page is idle. */
async function filesOf(nodes: readonly ProfileNode[]): Promise<Map<number, string>> {
  const byId = new Map(nodes.map(node => [node.id, node]));
  const maps = new Map<string, SourceMap | undefined>();
  for (const { url } of nodes.map(({ callFrame }) => callFrame)) if (!maps.has(url)) maps.set(url, await mapOf(url));
  const files = new Map<number, string>();
  const walk = ({ id, callFrame, children = [] }: ProfileNode, caller?: string) => {
    const { url, lineNumber, columnNumber } = callFrame;
    const entry = maps.get(url)?.findEntry(lineNumber, columnNumber);
    const source = entry && 'originalSource' in entry ? entry.originalSource?.replace(/^(\.\.\/)+/, '') : undefined;
    const file = source ?? caller;
    if (file) files.set(id, file);
    for (const child of children) walk(byId.get(child)!, file);
  };
  walk(nodes[0]);
  return files;
}

/** Nothing for what the bundler adds of its own: that counts for whoever calls it. */
async function mapOf(url: string): Promise<SourceMap | undefined> {
  const [path] = /assets\/[^?]+\.js$/.exec(url) ?? [];
  const map = `dist/${path}.map`;
  return path && existsSync(map) ? new SourceMap(JSON.parse(await readFile(map, 'utf8'))) : undefined;
}
