/*
 * Runs maps and walkers in the engine, frame by frame, and checks where pictures, figures and
 * names end up. Loading is faked: map files arrive at once, while pictures wait until a test
 * answers for them. These records start afresh before each test, and makeMap then puts a map of
 * 600 by 400 into the scene. Objects wait in queues and join a map only during a frame, so tests
 * step the engine before they look.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { MapFile } from '../../../content/schema/map_file';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { MapMove } from '../../core/map/map_move';
import { Button, engine, input, Node, Picture, type Point, SpriteFrame, scene } from '../../engine';
import { AStar } from '../../lib/path_finder/a_star';
import { entity_cityPlayer } from './entity_cityPlayer';
import prefab from './entity_cityPlayer.prefab';
import { map_static } from './map_static';

const WINDOW = { width: 200, height: 100 };
/** Six columns and four rows of 100, in pictures of 200. */
const SIZES = { w: 6, h: 4, tw: 100, th: 100, pw: 200, ph: 200 };
/**
 * Three to a row: a, b, c, then d, block, f. So c and f make up the right column, and d begins the
 * left one.
 */
const TILES = ['a', 'b', 'c', 'd', 'block', 'f'].map(Name => ({ Name, pic: `${Name}.jpg` }));
/**
 * One list for each column, as the map reads block[x][y], with y counted from above. 0 is free.
 */
const OPEN = Array.from({ length: SIZES.w }, () => [0, 0, 0, 0]);

/**
 * What loadWebRes hands out, by path. Each makeMap replaces it.
 */
let files: Record<string, MapFile>;
/** Pictures that were asked for, with their answers, and those given back. */
let asked: Map<string, () => void>;
let returned: string[];

beforeEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  vi.stubGlobal('WinSize', WINDOW);
  asked = new Map();
  returned = [];
  fakeTables({});
  const ResMgr = {
    countAnima: vi.fn(),
    getAnimFile: vi.fn(),
    releaseAnima: vi.fn(),
    loadWebRes: (path: string, done: (error: unknown, file: MapFile) => void) => done(null, files[path]),
    releaseWebRes: (path: string) => returned.push(path),
    // Only keeps the answer, so that a test can let a picture arrive after the camera has moved
    // on.
    getSpriteFrame: (path: string, done: (frame: SpriteFrame) => void) =>
      asked.set(path, () => done(new SpriteFrame(new Picture('', 9, 9)))),
  };
  fakeKivra({ ResMgr });
});

/**
 * Entries of the given file replace those of an open field. The layers come with the callback of
 * loadMap, and nothing can stand on the map before them.
 */
function makeMap(file: Partial<MapFile> = {}): map_static {
  files = { 'map/field.json': { map: SIZES, tiles: TILES, block: OPEN, ...file } };
  const map = new Node().addComponent(map_static);
  const finder = map.node.addComponent(AStar);
  scene.addChild(map.node);
  map.loadMap('field', () => map.addLayNd(finder));
  return map;
}

/**
 * Frames last 0.02 seconds: 0.12 makes six of them. Rounding keeps floating point from costing
 * one.
 */
function step(seconds: number): void {
  for (let left = Math.round(seconds * 50); left > 0; left--) engine.step(0.02);
}

describe('the pictures of a map', () => {
  const shown = (map: map_static) => {
    const seen: string[] = [];
    map.node.find('HigNode')!.children.forEach(({ active, x, y }) => {
      if (active) seen.push(`${x},${y}`);
    });
    return seen;
  };

  it('are there where the camera is, each in its place', () => {
    const map = makeMap();
    map.bindCameraOnPos({ x: 1000, y: 0 });
    step(0.02);
    // The camera stops half a window from the edges: at 600 - 100 = 500 across and at 50 up.
    expect([map.node.x, map.node.y]).toEqual([-500, -50]);
    // the place of the picture that is left out stays empty
    expect(shown(map)).toEqual(['400,200', '400,0']);
  });

  it('go back when they come too late', () => {
    const map = makeMap();
    map.bindCameraOnPos({ x: 0, y: 0 });
    step(0.2);
    map.bindCameraOnPos({ x: 1000, y: 0 });
    step(0.02);
    returned = [];
    // This picture was asked for at the left edge, which the camera has left since.
    asked.get('map/field/d.jpg')!();
    expect(returned).toEqual(['map/field/d.jpg']);
  });

  it('all go back with their map', () => {
    const map = makeMap();
    map.bindCameraOnPos({ x: 1000, y: 0 });
    step(0.2);
    for (const arrive of asked.values()) arrive();
    returned = [];
    map.releaseMap();
    step(0.02);
    expect(returned.sort()).toEqual(['map/field/c.jpg', 'map/field/f.jpg', 'map/field/small.jpg']);
  });
});

describe('a place', () => {
  // With a height of 400, y = 90 lies in row floor(310 / 100) = 3 from above, and in row floor(90
  // / 100) = 0 from below. Both have their middle at (250, 50).
  it('has a tile, counted from above for the grids of the file and from below for free places', () => {
    const map = makeMap();
    const point = { x: 250, y: 90 };
    expect([map.getMapTileByPos(point), map.getTilePositon(point)]).toEqual([
      { x: 2, y: 3 },
      { x: 2, y: 0 },
    ]);
    expect(map.getPosByMapTile({ x: 2, y: 3 })).toEqual(map.transformTileToPos({ x: 2, y: 0 }));
  });

  it.each([
    ['on the edge', { x: 0, y: 50 }, true],
    ['on the upper edge', { x: 50, y: 400 }, true],
    ['closed', { x: 50, y: 50 }, true],
    ['neither closed nor to be walked on', { x: 150, y: 50 }, false],
    ['free', { x: 250, y: 50 }, false],
  ])('%s: %o, closed to taps: %s', (_what, point, isClosed) => {
    // The last entry of a column is its lowest tile. Only 1 closes a tile to taps; the 2 in the
    // second column does not.
    const block = [[0, 0, 0, 1], [0, 0, 0, 2], ...OPEN.slice(2)];
    expect(makeMap({ block }).isBlock(point)).toBe(isClosed);
  });

  it('gives way to a free one nearby, and stays where there is none', () => {
    const closed = OPEN.map(() => [1, 1, 1, 1]);
    const point = { x: 120, y: 120 };
    // The point is in grid tile (1, 1). The first ring is closed; the second reaches column 3,
    // whose free tile is row 1 from above and so row 2 from below: (350, 250).
    expect(makeMap({ block: closed.with(3, [1, 0, 1, 1]) }).calculateRandomPos(point)).toEqual({ x: 350, y: 250 });
    expect(makeMap({ block: closed }).calculateRandomPos(point)).toBe(point);
  });
});

it('tells a walker where to turn', () => {
  const map = makeMap();
  const way = map.getPath({ x: 50, y: 350 }, { x: 550, y: 350 }, true);
  expect(way?.map(({ x }) => x)).toEqual([150, 250, 350, 550]);
  // 600 is the width of the map, and its edges count as off it.
  expect(map.getPath({ x: 50, y: 350 }, { x: 600, y: 350 })).toBeUndefined();
});

// Directions go clockwise in eighths, from 0 for up.
it.each([
  [0, 5, 0],
  [5, 5, 1],
  [5, 0, 2],
  [0, -5, 4],
  [-5, 0, 6],
  [-5, 5, 7],
])('%i, %i leads into direction %i', (x, y, direction) => {
  expect(makeMap().calculateDirection({ x: 0, y: 0 }, { x, y })).toBe(direction);
});

describe('somebody who walks', () => {
  function send(npcCfg?: entity_cityPlayer['npcCfg']): { map: map_static; walker: entity_cityPlayer } {
    const map = makeMap();
    map.bornPos = { x: 50, y: 50 };
    const walker = prefab.instantiate().getComponent(entity_cityPlayer)!;
    // Has to be there before onLoad, which decides by it whether this is a stroller.
    walker.npcCfg = npcCfg;
    if (npcCfg) map.addOtherObject(walker, { x: 100, y: 100 });
    else map.addObject(walker);
    step(0.02);
    return { map, walker };
  }

  it('ends the step under way before taking another way, and tells when it is there', () => {
    const { map, walker } = send();
    const arrived = vi.fn();
    map.didClickMap({ x: 550, y: 50 }, arrived);
    step(0.1);
    map.didClickMap({ x: 50, y: 350 }, arrived);
    step(0.12);
    // At 400 pixels a second, 0.22 seconds lead from 50 to about 138, still along the first way
    // although the second tap came at about 90.
    expect(walker.node.y).toBe(50);
    expect(walker.node.x).toBeGreaterThan(130);
    step(2);
    expect([walker.node.x, walker.node.y].map(at => Math.round(at / 10))).toEqual([5, 35]);
    // The second tap drops the callback of the first. Tens are compared above because a step
    // counts as done within 5 pixels.
    expect(arrived).toHaveBeenCalledOnce();
    expect(map._layerWayObj.children).toHaveLength(0);
  });

  it('needs as long for a short stroll as for a long one', () => {
    const ends: Point[] = [10, 400].map(way => {
      const pos: [number, number][] = [
        [100, 100],
        [100 + way, 100],
      ];
      // Each way takes 500 / 500 = 1 second, be it 10 pixels or 400. The text changes after 0.7
      // seconds and would change again only after 1.4.
      const { walker } = send({ pos, speed: 500, tips: '一|二', speakFrequency: 0.7 });
      step(1);
      expect(walker.txtDes.string).toBe('二');
      return { x: walker.node.x - way, y: walker.node.y };
    });
    expect(ends.map(({ x }) => Math.round(x / 10))).toEqual([10, 10]);
  });
});

it('lets objects join it as far as a frame has time for them, and takes along those that still wait', () => {
  let now = 0;
  // Each look at the clock finds it 10 ms later, which is past the 8 ms of patience. The first in
  // the queue joins without a look, so one object joins in each frame.
  vi.spyOn(performance, 'now').mockImplementation(() => (now += 10));
  const map = makeMap();
  const objects = [1, 2, 3].map(() => new Node().addComponent(AStar));
  for (const object of objects) map.addOtherObject(object, { x: 1, y: 1 });
  const counts = [0, 1].map(() => {
    engine.step(0.02);
    return map._layerBuildObj.children.length;
  });
  expect(counts).toEqual([1, 2]);
  map.node.destroy();
  engine.step(0.02);
  expect(objects[2].node.isValid).toBe(false);
  vi.restoreAllMocks();
});

it('shows of names that would cover each other only the foremost, and own ones unless they cover who is chosen', () => {
  const map = makeMap();
  const names = [100, 90, 200, 205, 210, 300, 305].map(y => {
    // Turns go to the chosen 300, then to the own 205, 210 and 305, then to the players 90, 100
    // and 200. Own names yield only to the chosen one, so 205 and 210 both stay and 305 goes.
    // Players yield to whatever is seen: 100 to 90, and 200 to 205.
    const others = { isPlayer: y <= 200 || y === 300, isChosen: y === 300 };
    const object = Object.assign(new Node().addComponent(AStar), { ndName: new Node(), ...others });
    object.ndName.setSize(80, 20);
    object.node.addChild(object.ndName);
    map.addOtherObject(object, { x: 100, y }, -y);
    return object.ndName;
  });
  // Long enough for a look at the names, which comes every 0.3 seconds.
  step(0.5);
  expect(names.map(({ opacity }) => opacity)).toEqual([0, 255, 0, 255, 255, 255, 0]);
});

it('can be moved out from under bars', () => {
  const map = makeMap();
  map.hidden = { top: 10, bottom: 30 };
  map.updatePos(300, 0);
  // The view may pass the map's edges by the height of the bars: 30 below 0, and 10 above 400.
  expect([map._lastBottom.y, map._lastTop.y]).toEqual([-30, 70]);
  map.updatePos(300, 500);
  expect([map._lastBottom.y, map._lastTop.y]).toEqual([310, 410]);
});

it('follows the finger, and takes it for a tap until that drags', () => {
  const map = makeMap();
  const holder = new Node();
  holder.setSize(WINDOW.width, WINDOW.height);
  holder.setPosition(100, 50);
  scene.addChild(holder);
  holder.addChild(map.node);
  const tapped = vi.spyOn(map, 'didClickMap').mockReturnValue();
  holder.addComponent(MapMove).setMapInfo(holder, map);
  map.updatePos(300, 200);
  const { x } = map.node;
  const touch = (type: 'touch-start' | 'touch-move' | 'touch-end', at: number) => {
    input.post(type, 1, { x: at, y: 50 });
    engine.step(0.02);
  };
  const go = (...places: number[]) => {
    touch('touch-start', places[0]);
    for (const place of places) touch('touch-move', place);
    touch('touch-end', places.at(-1)!);
  };
  touch('touch-start', 100);
  touch('touch-move', 80);
  touch('touch-move', 50);
  expect(map.node.x).toBe(x - 50);
  touch('touch-end', 100);
  expect(tapped).not.toHaveBeenCalled();
  go(100, 115);
  expect(tapped).toHaveBeenCalledWith(map.node.toLocal({ x: 115, y: 50 }));

  // whoever stands there is tapped himself, and not at all by a finger that drags
  const pressed = vi.fn();
  const place = new Node();
  const spot = map.node.toLocal({ x: 100, y: 50 });
  place.setSize(40, 40);
  place.setPosition(spot.x, spot.y);
  place.addComponent(Button).click = pressed;
  map.node.addChild(place);
  go(100, 110);
  expect(pressed).toHaveBeenCalledOnce();
  // Ends 5 pixels from its start, but has been 50 away in between, so it stays a drag.
  go(110, 60, 105);
  expect([pressed, tapped].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
