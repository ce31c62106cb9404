import './still_time';
import { setTimeout as sleep } from 'node:timers/promises';
import { beforeAll, expect, it, vi } from 'vitest';
import { Notch } from '../src/app/notch';
import { ScrollView } from '../src/core/list/scroll_view';
import { Button, Edit, engine, type Node, type Rect, scene } from '../src/engine';
import { openView, viewNames } from '../src/view/dev/kit/open_view';
import { samples } from '../src/view/dev/kit/samples';
import '../src/view/prefabs';
import { startClient, step, until } from './client';
import { blotsIn, readKit } from './ground';
import { useWorld } from './world';

/** What is smaller in all is a scrap, in square units. */
const SCRAP = 2000;
/** Some things come one after the other, or from the login server, on a machine that may have other work. */
const PATIENCE_MS = 15_000;
const FRAME_MS = 16;
/** Until rows have filled themselves. */
const FILLING = 5;

/** What a phone takes of its screen. */
const CUT = { top: 90, bottom: 60, width: 0 };
/** Comes down from above the screen. */
const FALLING = 'redbag_anim';

const stage = useWorld();
/** Open before any view is. */
let basis: Node[];
let kit: Awaited<ReturnType<typeof readKit>>;

const layers = () => kivra.Game.ndLayer.children.flatMap(({ children }) => children);

beforeAll(async () => {
  kit = await readKit();
  vi.spyOn(Notch.prototype, 'cut').mockReturnValue(CUT);
  // as the page does it
  await startClient(stage.world, () => {
    kivra.Game.ndLogin.active = false;
    kivra.ViewMgr.showUI('kit_scene');
  });
  await until(() => kivra.ViewMgr.getUIJsByName('kit_scene')?.isReady);
  scene.setSize(scene.width, scene.height + CUT.top + CUT.bottom);
  engine.step(0);
  basis = layers();
});

/** How much of the screen pictures and texts take below a node. */
function inkOf(node: Node): number {
  if (!node.active || !node.opacity) return 0;
  const { x, y, width, height } = node.worldRect;
  const isDrawn = node.components.some(part => {
    const { spriteFrame, string } = part as { spriteFrame?: unknown; string?: string };
    return part.enabled && (spriteFrame || string);
  });
  const across = Math.min(x + width, scene.width) - Math.max(x, 0);
  const down = Math.min(y + height, scene.height) - Math.max(y, 0);
  const own = isDrawn && across > 0 && down > 0 ? across * down : 0;
  return node.children.reduce((sum, child) => sum + inkOf(child), own);
}

/** Rows stand on a sheet that does not count. */
function shown(): readonly Node[] {
  const sheet = layers().find(node => node.name === 'rows');
  return sheet ? sheet.children : layers().filter(node => !basis.includes(node));
}

const inkOfAll = () => shown().reduce((sum, node) => sum + inkOf(node), 0);

/** Lists in sight that have nothing to show. */
const emptyLists = (node: Node): string[] =>
  node
    .getComponentsInChildren(ScrollView)
    .filter(list => list.node.activeInHierarchy && !list._dataList?.length)
    .map(list => list.node.name || list.node.parent?.name || 'a list');

/** What can be tapped and reaches under a notch or a home bar; lists hide what they have scrolled past. */
function underNotch(node: Node, seen: Rect): string[] {
  if (!node.active || !node.opacity) return [];
  const { y, height } = node.worldRect;
  const low = Math.max(y, seen.y);
  const high = Math.min(y + height, seen.y + seen.height);
  const isOut = high > low && (low < CUT.bottom - 1 || high > scene.height - CUT.top + 1);
  const isTapped = node.components.some(part => part.enabled && (part instanceof Button || part instanceof Edit));
  const below = node.children.flatMap(child => underNotch(child, node.clips ? node.worldRect : seen));
  return isOut && isTapped ? [node.name || 'a button', ...below] : below;
}

/** What is still missing of a view: a page may wait for its tab, and a list for an answer. */
function missingOf(name: string): string[] {
  const opened = layers().filter(node => !basis.includes(node));
  const isThere = samples[name].rows || opened.some(node => node.find(name));
  return [inkOfAll() < SCRAP ? ['a picture'] : [], isThere ? [] : [name], opened.flatMap(emptyLists)].flat();
}

it.each(viewNames())('%s shows its sample', async name => {
  expect(samples[name], 'a sample in samples.ts beside it').toBeDefined();
  const complaints = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')].map(spy => spy.mockReturnValue());
  openView(name);
  let missing = [name];
  for (const end = Date.now() + PATIENCE_MS; missing.length && Date.now() < end; missing = missingOf(name)) {
    await sleep(FRAME_MS);
    step(FRAME_MS / 1000);
  }
  for (let frame = 0; frame < FILLING; frame++) engine.step(0.1);
  const blots = shown().flatMap(node => blotsIn(node, kit));
  const hidden =
    samples[name].rows || name === FALLING ? [] : shown().flatMap(node => underNotch(node, scene.worldRect));
  for (const node of layers().filter(each => !basis.includes(each))) {
    if (!kivra.ViewMgr.closeUI(node.name.replace('_holder', ''))) node.destroy();
  }
  engine.step(0);
  expect(complaints.flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(missing).toEqual([]);
  expect(blots).toEqual([]);
  expect(hidden).toEqual([]);
});
