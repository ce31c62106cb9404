// Lets a page live faster than time goes by.

import type { CDPSession, Page } from 'playwright-core';
import { SECOND } from '../../../content/rules/time';
import type { World } from '../../../server/create_world';

/** A heap snapshot: the fields of all its nodes in one row, the type first. */
interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

const NO_OBJECTS = ['code', 'native', 'hidden'];

declare const runSeconds: (seconds: number, frameRate: number, pause: number) => Promise<void>;
/** Has the server's clock follow that of the page. */
declare const secondPassed: () => Promise<void>;

/** From now on `live` lets time pass faster, in the page and in the world. */
export async function holdTime(page: Page, { clock }: World): Promise<void> {
  await page.exposeFunction('secondPassed', () => clock.set(clock.now() + SECOND));
  await page.addInitScript(drawCorner);
  await page.addInitScript(holdFrames);
}

/**
 * Filling pixels and bringing them to the screen is the work of a graphics card, which is missing here: a corner of the
 * picture will do, and nobody sees it.
 */
export function drawCorner(): void {
  const unseen = new CSSStyleSheet();
  unseen.replaceSync('canvas { opacity: 0 }');
  document.adoptedStyleSheets.push(unseen);
  const { viewport } = WebGL2RenderingContext.prototype;
  Object.assign(WebGL2RenderingContext.prototype, {
    viewport(this: WebGL2RenderingContext) {
      viewport.call(this, 0, 0, 8, 8);
    },
  });
}

function holdFrames(): void {
  const waiting: FrameRequestCallback[] = [];
  const show = window.requestAnimationFrame.bind(window);
  let isHeld = false;
  let last = performance.now();
  let time = last;
  const run = () => {
    for (const call of waiting.splice(0)) call(time);
  };
  const follow = (now: number) => {
    show(follow);
    if (!isHeld) {
      time += now - last;
      run();
    }
    last = now;
  };
  show(follow);
  Object.assign(window, {
    requestAnimationFrame: (call: FrameRequestCallback) => waiting.push(call),
    async runSeconds(seconds: number, frameRate: number, pause: number) {
      isHeld = true;
      for (let frame = 1; frame <= seconds * frameRate; frame++) {
        time += 1000 / frameRate;
        run();
        // the server answers meanwhile
        if (frame % frameRate) continue;
        await secondPassed();
        await new Promise(done => setTimeout(done, pause));
      }
      isHeld = false;
    },
  });
}

/** Lets the client live through some seconds; `pause` milliseconds after each are for the server's answers. */
export function live(page: Page, seconds: number, frameRate: number, pause = 10): Promise<void> {
  return page.evaluate(([...time]) => runSeconds(...time), [seconds, frameRate, pause] as const);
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
