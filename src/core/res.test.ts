/*
 * Runs Res against a loader that notes the addresses it is asked for, so the length of `fetched`
 * tells how often a file was really fetched. The helper pass moves the engine's clock, and settle
 * lets waiting promise callbacks run. A release needs both to take effect: first the grace time
 * must end, then a callback lets the file go. The counts in CountMgr show what is still held.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { engine, Node, Picture, registerLoader, Sprite, scene } from '../engine';
import { BaseComponent } from './component/base_component';
import { CountMgr } from './countman';
import { Res } from './res';

/** Files fetched since the test began. */
let fetched: string[];
let res: Res;

beforeEach(() => {
  fetched = [];
  vi.stubGlobal('RES_SERVER', '/res/');
  vi.stubGlobal('RES_DIR', 'RES');
  vi.stubGlobal('NativeResDir', '');
  vi.stubGlobal('JsInterface', undefined);
  const CountMgr_ = new CountMgr();
  res = new Res(CountMgr_);
  fakeKivra({ ResMgr: res, CountMgr: CountMgr_, NewStore: {} });
  registerLoader('png', async url => {
    fetched.push(url);
    if (url.includes('missing')) throw new Error('404');
    // A plain object and no real Picture, so Res forgets it when its grace time ends instead of
    // handing it to keep.
    return { url, width: 2, height: 2 } as Picture;
  });
});

/**
 * Never rejects: a failed load ends in null.
 */
const load = (address: string) => new Promise(done => res.load(address, (_error, content) => done(content)));
const settle = () => new Promise(done => setTimeout(done));

function pass(seconds: number): void {
  for (let i = 0; i < seconds; i++) engine.step(1);
}

it('fetches a file once for all who use it, and again only after the last has let it go', async () => {
  await Promise.all([load('/a.png'), load('/a.png')]);
  res.release('/a.png');
  pass(20);
  await load('/a.png');
  expect(fetched).toHaveLength(1);
  // Three loads less one release leave two uses. Both go here, and the load that follows at once
  // takes the file up again before the grace time ends.
  res.release(['/a.png', '/a.png']);
  await load('/a.png');
  expect(fetched).toHaveLength(1);
  res.release('/a.png');
  pass(8);
  await settle();
  await load('/a.png');
  expect(fetched).toHaveLength(2);
});

it('keeps a file that is asked for again while it is on its way', async () => {
  const released = vi.fn();
  const picture = Object.assign(new Picture('/slow.png', 5000, 5000), { drawing: { destroy: released } });
  let arrive = () => {};
  registerLoader('png', () => new Promise(done => (arrive = () => done(picture))));
  const first = load('/slow.png');
  res.release('/slow.png');
  // The grace time ends before the file arrives. expiredRes leaves the entry in place, and the
  // second load shares it.
  pass(8);
  const second = load('/slow.png');
  arrive();
  expect(await Promise.all([first, second])).toEqual([picture, picture]);
  await settle();
  expect(released).not.toHaveBeenCalled();
  res.release('/slow.png');
  pass(8);
  await settle();
  expect(released).toHaveBeenCalled();
});

it('keeps a picture without use for whoever comes back, until others need the room', async () => {
  registerLoader('png', async url => {
    fetched.push(url);
    return new Picture(url, 2000, 3000);
  });
  const use = async (address: string) => {
    await load(address);
    res.release(address);
    pass(8);
    await settle();
  };
  // Each picture has 6 million pixels, and two of them fit. The second use of /1.png makes it
  // newer than /2.png, so /3.png pushes out /2.png, the only one fetched twice.
  for (const address of ['/1.png', '/2.png', '/1.png', '/3.png', '/1.png', '/2.png']) await use(address);
  expect(fetched).toEqual(['/1.png', '/2.png', '/3.png', '/2.png']);
});

it('keeps what is asked for in the very moment in which others need its room', async () => {
  registerLoader('png', async url => new Picture(url, 5000, 4000, {} as HTMLImageElement));
  for (const address of ['/old.png', '/new.png']) {
    await settle();
    await load(address);
    res.release(address);
    pass(8);
  }
  // No settle comes before this load. It counts its use while the expiry of /new.png still waits
  // as a promise callback, so drop finds a count above 0 and leaves the old picture alone.
  expect(await load('/old.png')).toHaveProperty('source', {});
});

it('names the load whose end somebody fails at', async () => {
  const fail = vi.spyOn(engine, 'fail').mockReturnValue();
  const error = new Error('no sprite');
  res.load('/a.png', () => {
    throw error;
  });
  // Hangs on the same promise as the load above, so the failing callback has run by the time this
  // one ends.
  await load('/a.png');
  expect(fail.mock.calls).toEqual([[error, 'who loaded /a.png']]);
  fail.mockRestore();
});

it('holds nothing of a load that failed', async () => {
  expect(await load('/missing.png')).toBeNull();
  expect(kivra.CountMgr.count('Res', '/missing.png')).toBe(0);
});

it('lets the newest picture of a sprite win, and gives each one back', async () => {
  class unit extends BaseComponent {}
  const node = new Node();
  const sprite = node.addComponent(Sprite);
  const owner = node.addComponent(unit);
  scene.addChild(node);
  const called: string[] = [];
  const show = (path: string) => owner.autoSetSprite(sprite, path, () => called.push(path));
  show('a');
  pass(1);
  show('b');
  pass(1);
  await settle();
  expect(called).toEqual([]);
  engine.step(0);
  expect([called.join(), fetched.length]).toEqual(['b', 2]);
  const counts = () => ['a', 'b'].map(path => kivra.CountMgr.count('Res', `/res/${path}.png`));
  expect(counts()).toEqual([0, 1]);
  show('c');
  // No frame passes between the request and the end of the node, so c is never fetched, and b is
  // given back.
  node.destroy();
  pass(1);
  expect([counts().join(), fetched.length]).toEqual(['0,0', 2]);
});

it('calls back the last of three quick requests, and forgets what another component has replaced', async () => {
  class unit extends BaseComponent {}
  const node = new Node();
  const sprite = node.addComponent(Sprite);
  const [one, other] = [node.addComponent(unit), node.addComponent(unit)];
  scene.addChild(node);
  const called: string[] = [];
  ['a', 'b', 'a'].forEach((path, i) => {
    one.autoSetSprite(sprite, path, () => called.push(path + i));
  });
  const arrive = async () => {
    pass(1);
    await settle();
    engine.step(0);
  };
  await arrive();
  // With no frame between the three requests only the last is carried out: one fetch, and the
  // callback of the entry at place 2.
  expect([called.join(), fetched.length]).toEqual(['a2', 1]);
  const count = (path: string) => kivra.CountMgr.count('Res', `/res/${path}.png`);
  other.autoSetSprite(sprite, 'b', undefined, true);
  // The picture on show stays held until its successor has arrived.
  expect(count('a')).toBe(1);
  await arrive();
  expect([count('a'), count('b')]).toEqual([0, 1]);
  node.destroy();
  pass(1);
  expect([count('a'), count('b')]).toEqual([0, 0]);
});

it('reads the copy of a native shell, which downloads it first where it is old', async () => {
  const asked: string[] = [];
  vi.stubGlobal('JsInterface', {
    isNewFile: (path: string) => path.includes('new'),
    downloadFile: (request: string) => asked.push(request),
  });
  await load('https://cdn/RES/new.png');
  const old = load('https://cdn/RES/old.png');
  await settle();
  expect(fetched).toEqual(['resources/new.png']);
  const { funcId, loadPath } = JSON.parse(asked[0]);
  // The shell reports a finished download through this global, with the funcId of the request.
  // Only then is the local copy read.
  globalThis.LoadNativeCall?.(funcId);
  await old;
  expect([loadPath, fetched[1]]).toEqual(['resources/old.png', 'resources/old.png']);
});
