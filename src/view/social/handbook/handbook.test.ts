import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { openKit } from '../../../core/pictures/kit';
import { engine, scene } from '../../../engine';
import '../../../global';
import { useTables } from '../../../tables/config';
import { common_book_sys } from './common_book_sys';
import screen from './common_book_sys.prefab';

const TABLES: Record<string, object> = {
  'color.json': { 21: { color: '#fff' }, 22: { color: '#fff' } },
  'card.json': {
    1: { lead: 1, type: 1, quality: 5 },
    2: { type: 1, quality: 4 },
    3: { type: 2, quality: 6 },
    4: { type: 1, quality: 6 },
    5: { type: 1, quality: 4 },
  },
  'weapon.json': { 11: { quality: 2 }, 12: { quality: 4 }, 13: { quality: 2 }, 14: { quality: 4 } },
  'configvalue.json': { 10232: { content: '0|2|4' } },
};
const [HEROES, WEAPONS] = [0, 3];

let view: common_book_sys;
let shown: unknown[];

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
  useTables({ text: name => JSON.stringify(TABLES[name] ?? {}) });
  // the lead hero counts for nobody, one that has left still does
  fakeKivra({ NewStore: { getData: () => ({ list: [1, 2, 3] }) } });
  const node = screen.instantiate();
  view = node.getComponent(common_book_sys)!;
  shown = [];
  view.svHeroes.showItem = groups => {
    for (const { quality, heroes } of groups ?? []) shown.push([quality, heroes.map(({ id }) => id)]);
  };
  view.svGear.showItem = pieces => {
    shown.push(pieces?.map(({ id }) => id));
  };
  scene.addChild(node);
  engine.step(0.1);
  engine.step(0.1);
});

it('groups heroes by quality, and counts whom the player has had', () => {
  expect([shown, view.lbCount.string]).toEqual([
    [
      [6, [3, 4]],
      [4, [2, 5]],
    ],
    '2/4',
  ]);
  shown = [];
  view.parts.didClickBtn(2);
  expect([shown, view.lbCount.string]).toEqual([
    [
      [6, [4]],
      [4, [2, 5]],
    ],
    '1/3',
  ]);
  view.parts.didClickBtn(5);
  expect(view.lbCount.string).toBe('0/0');
});

it('lists gear, the best first, and begins with all of it in every tab', () => {
  shown = [];
  view.tabs.choose(WEAPONS);
  engine.step(0.2);
  view.parts.didClickBtn(2);
  expect([shown, view.lbCount.string]).toEqual([
    [
      [12, 14, 11, 13],
      [11, 13],
    ],
    '',
  ]);
  view.tabs.choose(HEROES);
  engine.step(0.2);
  expect(view.lbCount.string).toBe('2/4');
});
