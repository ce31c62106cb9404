// An idle frame with the full main screen: the client's own script beside PixiJS's time for drawing it.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createWorld } from '../../server/world';
import { launch, openPage } from '../browser';
import { startPlaying } from '../player';

const SECONDS = 120;
const FRAME_RATE = 60;
const SETTLE_MS = 8000;
/** Microseconds between two samples. */
const INTERVAL = 100;
const SHOWN = 40;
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

/** Gives the number of pictures that were drawn: nothing is where nothing has changed. */
declare const runSeconds: (seconds: number, frameRate: number) => Promise<number>;

/** The page's frames wait for `runSeconds`; filling pixels is no script, so a corner of the picture will do. */
function holdFrames(): void {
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
    async runSeconds(seconds: number, frameRate: number) {
      isHeld = true;
      pictures = 0;
      for (let frame = 1; frame <= seconds * frameRate; frame++) {
        time += 1000 / frameRate;
        run();
        // the server answers meanwhile
        if (frame % frameRate === 0) await new Promise(done => setTimeout(done, 50));
      }
      return pictures;
    },
  });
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

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const { page } = await openPage(browser, 'about:blank');
  await page.addInitScript(holdFrames);
  await page.goto(`${world.url}/?uid=bench`);
  await startPlaying(page);
  // a role that has come far: all side buttons are there
  await page.evaluate(() => {
    Object.assign(kivra.NewStore.getData('roleInfo').roleData, { lv: 100, openSerDay: 30 });
    kivra.NewStore.getData('PassLv').passLv = 900;
  });
  await page.waitForTimeout(SETTLE_MS);
  const session = await page.context().newCDPSession(page);
  const run = () => page.evaluate(([seconds, rate]) => runSeconds(seconds, rate), [SECONDS, FRAME_RATE] as const);
  await session.send('Profiler.enable');
  await session.send('Profiler.setSamplingInterval', { interval: INTERVAL });
  // the first time is the compiler's
  await run();
  await session.send('Profiler.start');
  const pictures = await run();
  const { profile } = await session.send('Profiler.stop');
  const { drawing, own } = account(profile);
  const total = [...own.values()].reduce((sum, time) => sum + time, 0);
  const [frame, picture] = [total / SECONDS / FRAME_RATE, drawing / pictures];
  console.log(`idle main screen: own script ${(frame / picture).toFixed(2)} of drawing (at most 0.50)`);
  console.log(`  ${frame.toFixed(3)} ms a frame, ${picture.toFixed(3)} ms a picture`);
  const top = [...own].sort(([, a], [, b]) => b - a).slice(0, SHOWN);
  console.log(`  most of it: ${top.map(([name, time]) => `${name} ${((100 * time) / total).toFixed()}%`).join(', ')}`);
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
