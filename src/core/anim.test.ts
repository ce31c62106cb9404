import { beforeEach, expect, it, vi } from 'vitest';
import type { FrameSheet, SkeletonFile } from '../../content/schema/animation';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import { engine, Node, type Picture, registerLoader, Sprite, scene } from '../engine';
import { AnimResMgr } from './anim';
import { SkeletonPlayer } from './anim/skeleton_player';
import { CountMgr } from './countman';

const frame = (name: string, more = {}) => ({
  name,
  x: 0,
  y: 0,
  width: 20,
  height: 10,
  anchorx: 0.5,
  anchory: 0,
  ...more,
});
const SPARK: FrameSheet = { SubTexture: [frame('a|1', { scalex: 0.5 }), frame('a|2'), frame('b'), frame('a')] };
const FLAG: SkeletonFile = {
  bones: [
    { name: 'pole', x: 10, rotation: 90 },
    { name: 'cloth', parent: 'pole', y: 20 },
  ],
  slots: [{ name: 'cloth', bone: 'cloth', picture: 'red' }],
  animations: {
    wave: {
      seconds: 1,
      bones: {
        pole: {
          rotation: [
            [0, 90],
            [1, 0],
          ],
        },
      },
    },
  },
  z: 'skeleton.png\nblue 0 0 2 2\nskeleton3.png\nred 0 0 8 4',
  p: 3,
};
const FILES: Record<string, unknown> = { 'art/spark.json': SPARK, 'art/flag/skeleton.json': FLAG };

let fetched: string[];
/** Addresses that fail. */
let broken: string[];
let res: AnimResMgr;

beforeEach(() => {
  fetched = [];
  broken = [];
  vi.stubGlobal('RES_SERVER', '/res/');
  vi.stubGlobal('JsInterface', undefined);
  const counts = new CountMgr();
  res = new AnimResMgr(counts);
  fakeKivra({ ResMgr: res, CountMgr: counts, NewStore: {} });
  const fetch = (read: (path: string) => unknown) => async (address: string) => {
    const [url] = address.split('?');
    fetched.push(url);
    if (broken.includes(url)) throw new Error('404');
    return read(url.slice('/res/'.length));
  };
  registerLoader(
    'png',
    fetch(url => ({ url, width: 64, height: 64 }) as Picture),
  );
  registerLoader(
    'json',
    fetch(path => FILES[path]),
  );
  const animpath = { 1: { path: 'spark' }, 2: { path: 'flag', type: 1 } };
  fakeTables({ animpath });
});

const settle = () => new Promise(done => setTimeout(done));
const uses = () => kivra.CountMgr.count('Anim', 'art/spark');

function pass(seconds: number, steps = 1): void {
  for (let i = 0; i < steps; i++) engine.step(seconds / steps);
}

async function shown(...request: Parameters<AnimResMgr['createAnimById']>): Promise<Node> {
  const node = res.createAnimById(...request);
  scene.addChild(node);
  await settle();
  return node;
}

it('cuts a sheet where the name changes, once for all, and answers the latest first', async () => {
  const order: string[] = [];
  res.getAnimFile('art/spark', clips => order.push('first', ...clips.map(({ name, frames }) => name + frames.length)));
  res.getAnimFile('art/spark', (_clips, path) => order.push(path));
  await settle();
  expect(order).toEqual(['art/spark', 'first', 'a2', 'b1', 'a1']);
  expect(fetched).toHaveLength(2);
});

it('shows each frame for a ninth of a second, on top of the scale that its owner gives the node', async () => {
  const node = await shown(1);
  node.scale = -2;
  pass(0);
  const look = () => [node.getComponent(Sprite)!.spriteFrame!.name, node.width, node.anchorY, node.scaleX, node.scaleY];
  expect(look()).toEqual(['a|1', 10, 0, -1, -2]);
  pass(0.12);
  expect(look()).toEqual(['a|2', 10, 0, -2, -2]);
  pass(0.12);
  expect(look()).toEqual(['a|1', 10, 0, -1, -2]);
});

it.each([
  [1, 1, 1],
  [1, 3, 3],
  [2, 3, 3],
  [1, 0, Number.POSITIVE_INFINITY],
  [2, 0, Number.POSITIVE_INFINITY],
])('animation %i with loop %i plays %d times', async (id, loop, plays) => {
  const ended = vi.fn();
  const node = await shown(id, loop, ended);
  let rounds = 0;
  node.on('clip-end', () => rounds++);
  pass(10, 90);
  expect(rounds).toBe(plays === Number.POSITIVE_INFINITY ? (id === 1 ? 45 : 10) : plays);
  expect(node.isValid).toBe(plays === Number.POSITIVE_INFINITY);
  node.destroy();
  pass(0);
  expect(ended).toHaveBeenCalledOnce();
});

it('keeps the files for a minute after the last user', async () => {
  const nodes = [await shown(1), await shown(1)];
  expect(uses()).toBe(2);
  const early = res.createAnimById(1);
  early.destroy();
  for (const node of nodes) node.destroy();
  pass(50, 50);
  expect(uses()).toBe(0);
  const late = await shown(1);
  expect(fetched).toHaveLength(2);
  late.destroy();
  pass(80, 80);
  await settle();
  await shown(1);
  expect(fetched).toHaveLength(4);
});

it('tries six times, and holds no file of a try that failed', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  broken = ['/res/art/spark.json'];
  const loaded = vi.fn();
  res.getAnimFile('art/spark', loaded);
  for (let i = 0; i < 10; i++) {
    await settle();
    pass(0.25);
  }
  expect(fetched.filter(url => url.endsWith('.json'))).toHaveLength(6);
  expect(kivra.CountMgr.total('Res')).toBe(0);
  broken = [];
  res.getAnimFile('art/spark', loaded);
  await settle();
  expect(loaded).toHaveBeenCalledOnce();
});

it('moves the pictures and the followers of a skeleton with its bones', async () => {
  const rider = new Node();
  const lost = new Node();
  const follow = [
    { bone: 'cloth', node: rider },
    { bone: 'tail', node: lost },
  ];
  const node = await shown(2, { loop: -1, follow });
  const [cloth] = node.children;
  const at = ({ x, y, rotation }: Node) => [x, y, rotation].map(Math.round);
  expect(cloth.getComponent(Sprite)!.spriteFrame).toMatchObject({
    name: 'red',
    picture: { url: 'art/flag/skeleton3.png' },
  });
  expect(at(cloth)).toEqual([30, 0, 90]);
  pass(0.5);
  expect([at(cloth), at(rider)]).toEqual([
    [24, 14, 45],
    [24, 14, 0],
  ]);
  expect([rider.parent, lost.parent]).toEqual([node, null]);
  node.destroy();
  pass(0);
  expect([rider.isValid, lost.isValid]).toEqual([false, false]);
});

it('plays a list of animations in turn, each with its events', async () => {
  const spineList = [
    { name: 'wave', start: 'up' },
    { name: 'wave', end: 'down' },
  ];
  const node = res.createAnimById(2, { loop: 2, spineList });
  const told: string[] = [];
  for (const event of ['up', 'down']) node.on(event, () => told.push(event));
  scene.addChild(node);
  await settle();
  pass(3.5, 7);
  expect(node.getComponent(SkeletonPlayer)).not.toBeNull();
  expect(told).toEqual(['up', 'down', 'up']);
  pass(1);
  expect([told.at(-1), node.isValid]).toEqual(['down', false]);
});
