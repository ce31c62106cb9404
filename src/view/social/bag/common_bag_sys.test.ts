/*
 * Runs the bag view on a stage with fake tables and a fake bag that gives the same five things for
 * every kind. The tests press what a player would press, let the engine step, and compare the rows
 * as short text. What would go to the server ends up in `request`.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { engine } from '../../../engine';
import type { base_bag_unit } from '../things/base_bag_unit';
import type { common_bag_sys } from './common_bag_sys';
import prefab from './common_bag_sys.prefab';

/**
 * The same order as in BAG_TABS, so the place in this list plus one is the number of the tab.
 */
const KINDS = [8, 2, 1, 3, 5, 4, 6, 7, 9, 10, 11];
/** Of the things by their ids; 2 can be used, 9 is unknown. */
const QUALITIES = { 1: 3, 2: 3, 3: 5, 4: 6 };

/**
 * The uid is the id plus 10, which tells the two apart: thing 1 is sent as 11.
 */
const things = (...ids: number[]) => ids.map(id => ({ id, uid: 10 + id, count: 1, lv: 0 }));
const request = vi.fn();
let asked: number[];
let view: common_bag_sys;

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('RoleId', 1);
  vi.stubGlobal('Proto_MAP', { Equip: { MsgEquipSmeltReq: 'melt' } });
  const rows = Object.entries(QUALITIES).map(([id, quality]) => [
    id,
    { name: id, quality, type: 'WEAPON', isuse: id === '2' ? 1 : 0 },
  ]);
  const names = Object.fromEntries(KINDS.map(kind => [kind, { value: `${kind}` }]));
  fakeTables({
    item: Object.fromEntries(rows),
    i18n: names,
    configvalue: { 10209: { content: KINDS.join('|') }, 10032: { content: '0|200' } },
  });
  asked = [];
  const bag = {
    getItemList(kind: number) {
      asked.push(kind);
      return things(9, 1, 2, 3, 4);
    },
  };
  const heroes = { getEquipAllAttr: () => [], getAttrWepon: () => [] };
  fakeKivra({ DataMgr: { getDataInst: (name: string) => (name === 'Bag' ? bag : heroes) }, Net: { request } });
  view = onStage(prefab);
  step(2);
});

afterEach(() => {
  request.mockClear();
});

function step(frames = 1): void {
  for (let frame = 0; frame < frames; frame++) engine.step(0.11);
}

const rows = () => {
  // The list needs some frames before its rows are up to date.
  step(3);
  const shown = view.svThings._dataList as { id: number; select?: boolean }[];
  return shown.map(({ id, select }) => `${id}${select ? '+' : ''}`).join(' ');
};
const tick = (place: number) => {
  const row = view.svThings.getItem(place)!;
  (row.getComponent(row.name) as base_bag_unit).didClickArrow();
};

it('shows the kinds in their order: useful things first, then the best, and last what no table knows', () => {
  // Thing 2 leads because it can be used, then qualities 6, 5 and 3 follow as 4, 3 and 1, and 9
  // has no row in the table.
  expect([asked, rows()]).toEqual([[8], '2 4 3 1 9']);
  for (const place of KINDS.keys()) view.showTab(place + 1);
  expect(asked.slice(1)).toEqual(KINDS);
});

it('melts equipment down at the second press; a quality takes the place of what was ticked by hand', () => {
  view.showTab(2);
  view.didClickSmelt();
  expect([request.mock.calls, rows()]).toEqual([[], '2 4 3 1 9']);
  tick(1);
  expect(rows()).toBe('2 4+ 3 1 9');
  // Things 1 and 2 have quality 3. The tick on 4, set by hand, is gone.
  view.didClickSelectQuality(undefined, 3);
  expect(rows()).toBe('2+ 4 3 1+ 9');
  // Place 0 is thing 2, so only thing 1 with uid 11 is left to go.
  tick(0);
  view.didClickSmelt();
  expect(request.mock.lastCall).toEqual(['melt', { uidList: [11] }]);
  // News of the equipment bag shows the tab again, and that closes the choice.
  kivra.NewStore.triggerDesignListener('MsgUpdateEquipBagRsp');
  expect([view.smelting.isOpen, rows()]).toEqual([false, '2 4 3 1 9']);
});

it('offers of weapons only plain ones to be melted, and sends nothing while none is ticked', () => {
  view.showTab(6);
  view.didClickCardSmelt();
  // Qualities 6 and 5 keep 4 and 3 out; the unknown 9 counts as quality 1 and stays.
  expect(rows()).toBe('2 1 9');
  view.didClickCardSmelt();
  expect(request).not.toHaveBeenCalled();
  view.didClickCloseSmelt();
  expect(rows()).toBe('2 4 3 1 9');
});
