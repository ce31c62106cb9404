// Steps the client's frames by hand, and tells what they cost.
import type { CDPSession, Page } from 'playwright-core';

/** Microseconds between two samples. */
const INTERVAL = 100;
const SHOWN = 10;
/** The engine's function for each frame of the page. */
const FRAME = 'frame';
/** PixiJS's function for a picture, and what brings texts to it: painting them, and handing them to the graphics card. */
const DRAWING = ['render', 'painted', 'texSubImage2D'];
/** The heartbeat of the link falls into some frame, and would make that one stand for all. */
const HEARTBEAT = 'beat';

interface ProfileNode {
  id: number;
  callFrame: { functionName: string };
  children?: number[];
}

interface Profile {
  nodes: ProfileNode[];
  samples?: number[];
  timeDeltas?: number[];
}

/** A heap snapshot: the fields of all its nodes in one row, the type first. */
interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

const NO_OBJECTS = ['code', 'native', 'hidden'];

/** Gives the number of pictures that were drawn: nothing is where nothing has changed. */
declare const runSeconds: (seconds: number, frameRate: number, pause: number) => Promise<number>;

/** The page's frames wait for `runSeconds`; filling pixels is no script, so a corner of the picture will do. */
export function holdFrames(): void {
  const waiting: FrameRequestCallback[] = [];
  const show = window.requestAnimationFrame.bind(window);
  let isHeld = false;
  let time = performance.now();
  const run = () => {
    for (const call of waiting.splice(0)) call(time);
  };
  const follow = (now: number) => {
    time = now;
    run();
    if (!isHeld) show(follow);
  };
  show(follow);
  let pictures = 0;
  const { viewport, clear } = WebGL2RenderingContext.prototype;
  Object.assign(WebGL2RenderingContext.prototype, {
    viewport(this: WebGL2RenderingContext) {
      viewport.call(this, 0, 0, 8, 8);
    },
    clear(this: WebGL2RenderingContext, mask: number) {
      pictures++;
      clear.call(this, mask);
    },
  });
  Object.assign(window, {
    requestAnimationFrame: (call: FrameRequestCallback) => waiting.push(call),
    async runSeconds(seconds: number, frameRate: number, pause: number) {
      isHeld = true;
      pictures = 0;
      for (let frame = 1; frame <= seconds * frameRate; frame++) {
        time += 1000 / frameRate;
        run();
        // the server answers meanwhile
        if (frame % frameRate === 0) await new Promise(done => setTimeout(done, pause));
      }
      return pictures;
    },
  });
}

/** Lets the client live through some seconds; `pause` milliseconds after each are for the server's answers. */
export function live(page: Page, seconds: number, frameRate: number, pause = 50): Promise<number> {
  return page.evaluate(([...time]) => runSeconds(...time), [seconds, frameRate, pause] as const);
}

/** Milliseconds of script: the client's own in a frame, and PixiJS's in a picture. */
export interface Costs {
  frame: number;
  picture: number;
  pictures: number;
  /** What the client's time goes to, the most first. */
  top: string;
}

/** What frames cost, once the page has warmed up for as long. */
export async function measure(page: Page, session: CDPSession, seconds: number, frameRate: number): Promise<Costs> {
  await session.send('Profiler.enable');
  await session.send('Profiler.setSamplingInterval', { interval: INTERVAL });
  await live(page, seconds, frameRate);
  await session.send('Profiler.start');
  const pictures = await live(page, seconds, frameRate);
  const { profile } = await session.send('Profiler.stop');
  const { drawing, own } = account(profile);
  const total = [...own.values()].reduce((sum, time) => sum + time, 0);
  const top = [...own].sort(([, a], [, b]) => b - a).slice(0, SHOWN);
  return {
    frame: total / seconds / frameRate,
    picture: drawing / pictures,
    pictures,
    top: top.map(([name, time]) => `${name} ${((100 * time) / total).toFixed()}%`).join(', '),
  };
}

/** Milliseconds of the client's frames by what they were in: drawing, or some other function. */
function account({ nodes, samples = [], timeDeltas = [] }: Profile): { drawing: number; own: Map<string, number> } {
  const byId = new Map(nodes.map(node => [node.id, node]));
  const spent = new Map<number, number>();
  samples.forEach((id, place) => {
    spent.set(id, (spent.get(id) ?? 0) + timeDeltas[place] / 1000);
  });
  const own = new Map<string, number>();
  let drawing = 0;
  const walk = ({ id, callFrame, children = [] }: ProfileNode, isFrame: boolean, isDrawing: boolean) => {
    const name = callFrame.functionName || '(anonymous)';
    if (name === HEARTBEAT) return;
    const isInFrame = isFrame || name === FRAME;
    const isInDrawing = isDrawing || (isInFrame && DRAWING.includes(name));
    const time = spent.get(id) ?? 0;
    if (isInDrawing) drawing += time;
    else if (isInFrame) own.set(name, (own.get(name) ?? 0) + time);
    for (const child of children) walk(byId.get(child)!, isInFrame, isInDrawing);
  };
  walk(nodes[0], false, false);
  return { drawing, own };
}

/** Bytes of all objects that are still in use. Compiled code, which grows for hours, is none of them. */
export async function objectsSize(session: CDPSession): Promise<number> {
  const chunks: string[] = [];
  const take = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  session.on('HeapProfiler.addHeapSnapshotChunk', take);
  await session.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  session.off('HeapProfiler.addHeapSnapshotChunk', take);
  const { snapshot, nodes } = JSON.parse(chunks.join('')) as Snapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const size = fields.indexOf('self_size');
  let total = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    if (!NO_OBJECTS.includes(types[0][nodes[at]])) total += nodes[at + size];
  }
  return total;
}
