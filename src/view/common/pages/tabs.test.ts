/*
 * Checks the tab units and button bars of this folder as real prefabs in a scene, with the colour
 * lookup and the platform replaced by fakes. Single tabs are driven by initData and by calling the
 * button's click handler directly, bars by setData and didClickBtn. The cool-down is the global
 * BtnToCd, so it is reset before each test. Bars make their first choice on a timer, so those
 * tests move the engine's clock by hand.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { engine, type Prefab, scene } from '../../../engine';
import { getColorCfg } from '../../../helpers/texts/colors';
import btnBase from './common_btn_base.prefab';
import type { common_button_unit } from './common_button_unit';
import buttonBar from './common_button_unit.prefab';
import type { common_button1_unit } from './common_button1_unit';
import button1 from './common_button1_unit.prefab';
import newbtn from './common_newbtn_unit.prefab';
import topbtn from './common_topbtn_unit.prefab';
import upButtonBar from './common_upbutton_unit.prefab';
import shopBtn from './shop_btn_unit.prefab';
import type { TabData, TabRow } from './tab_row';

vi.mock('../../../helpers/texts/colors');

/**
 * By the text of a label, the colour row last asked for it; a bar shows there which button it
 * holds selected.
 */
const colors = new Map<string, unknown>();

beforeEach(() => {
  globalThis.BtnToCd = null;
  vi.mocked(getColorCfg).mockImplementation(({ string }, row) => void colors.set(string, row));
  // Only the key 1001 has a red point to show.
  fakeKivra({
    RPMgr: { addRPListener: () => 1, removeRPListener() {}, getRPData: (key: number) => key === 1001 },
  });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

type Made = Pick<Prefab, 'name' | 'instantiate'>;

function make<T>(prefab: Made): T {
  const node = prefab.instantiate();
  scene.addChild(node);
  return node.getComponent(prefab.name) as T;
}

/**
 * The flags say whether the tab is already selected when its callback runs, whether it is selected
 * once initData is done, and whether a click is held up by the cool-down. The shop tab has false,
 * false, true: its owner selects it, and it waits.
 */
const rows: [string, Made, boolean, boolean, boolean][] = [
  ['common_btn_base', btnBase, true, true, false],
  ['common_topbtn_unit', topbtn, false, true, true],
  ['shop_btn_unit', shopBtn, false, false, true],
  ['common_newbtn_unit', newbtn, false, false, true],
];

it.each(rows)(
  '%s selects itself, and waits for the cool-down, in its own way',
  (_name, prefab, before, after, waits) => {
    const row = make<TabRow>(prefab);
    const calls: unknown[] = [];
    // Records the state at the moment of the call, since the face and the text may change right
    // after it.
    const clickBack = (each: TabRow, isAuto: boolean) =>
      calls.push([each.ndSelect.active, isAuto, each.txtNormalName.string]);
    const data: TabData = { name: '道具', clickBack, clickNow: true, btnCd: 0.5 };
    globalThis.BtnToCd = 0.3;
    row.initData(0, data);
    // The first choice goes through although 0.3 is still running, and leaves that value alone.
    // The empty text shows that the callback ran before setName.
    expect([calls, row.ndSelect.active, BtnToCd]).toEqual([[[before, true, '']], after, 0.3]);
    // Puts the resting face back, or a tab that selects itself after its callback would already be
    // selected at the next click.
    row.setSelect(false);
    row.btnShop.click?.(undefined as never, undefined);
    expect(calls.length).toBe(waits ? 1 : 2);
    globalThis.BtnToCd = null;
    row.btnShop.click?.(undefined as never, undefined);
    // With no cool-down running, a click goes through everywhere, but only tabs that wait start
    // their own 0.5.
    expect([calls.at(-1), BtnToCd]).toEqual([[before, false, '道具'], waits ? 0.5 : null]);
  },
);

it('redraws all of a row that its list gives to another place, and finds the selected place again', () => {
  const row = make<TabRow>(shopBtn);
  // The selected place is kept for this object, so the row can lose place 0 and find it again.
  row._parentScrollview = {};
  const look = () => [
    row.txtSelName.string,
    row.node.width,
    row.redPoint.node.active && row.redPoint.rpNode?.active,
    row.ndSelect.active,
    row.btnShop.interactable,
  ];
  const clickBack = () => undefined;
  const first = { name: '道具', btnId: 1001, width: 180, clickBack };
  row.initData(0, first);
  row.setSelect(true);
  expect(look()).toEqual(['道具', 180, true, true, false]);
  // Place 7 has neither key nor width: the badge goes out, and the width falls back from 180 to
  // 132.
  row.initData(7, { name: '神兵', clickBack });
  expect(look()).toEqual(['神兵', 132, false, false, true]);
  row.initData(0, first);
  expect(look()).toEqual(['道具', 180, true, true, false]);
});

it('selects one tab of a list at a time, whichever row shows it by then, and chooses the first one only once', () => {
  const rows = [1, 2, 3].map(() => make<TabRow>(shopBtn));
  const list = {};
  const calls: string[] = [];
  const tabs = ['锻造', '精炼', '升星'].map((name, place): TabData => {
    const clickBack = (row: TabRow) => {
      calls.push(name);
      row.setSelect(true);
    };
    // Only place 0 asks to be chosen at once, and setData clears that flag on the shared record.
    return { name, clickNow: !place, clickBack };
  });
  const show = (...places: number[]) => {
    for (const [at, place] of places.entries()) rows[at].initData(place, tabs[place]);
  };
  for (const row of rows) row._parentScrollview = list;
  show(0, 1, 2);
  // Place 0 moves from the first row to the second, which takes over the selection without a
  // second callback. The click then selects place 2 in the first row, and the second row has to
  // give way.
  show(2, 0, 1);
  rows[0].btnShop.click?.(undefined as never, undefined);
  expect([calls, rows.map(row => row.ndSelect.active)]).toEqual([
    ['锻造', '升星'],
    [true, false, false],
  ]);
});

it('common_button1_unit marks what is worn and leaves the choice to its owner', () => {
  const row = make<common_button1_unit>(button1);
  const click = vi.fn();
  const choice = { cfg: { name: '白马将军' }, data: { dressed: true }, click, selectNow: true };
  row.initData(0, choice);
  // The owner gets the row and the very record back, but the tab stays unselected because the
  // owner's callback does nothing.
  expect([click.mock.calls, row.ndDress.active, row.ndSelect.active]).toEqual([[[row, choice]], true, false]);
  row.initData(1, { cfg: { name: '常胜将军' }, data: null, click });
  expect([click.mock.calls.length, row.ndDress.active, row.txtNormalName.string]).toEqual([1, false, '常胜将军']);
});

const buttonsOf = (bar: common_button_unit) => bar.content.children.filter(({ active }) => active).length;

it('a bar chooses by itself after a moment, refuses what it may not, and keeps surplus buttons', () => {
  const bar = make<common_button_unit>(buttonBar);
  const click = vi.fn();
  bar.setData({ list: ['甲', '乙', '丙', '丁'], click });
  // The second list replaces the first before its timer has run, so only the choice of 2 may
  // arrive. Three names with one hidden leave two buttons in sight, while the fourth button stays
  // as an inactive child.
  bar.setData({ list: ['甲', '乙', '丙'], click, select: 2, hideNum: 1, boolClick: number => number < 3 });
  expect([buttonsOf(bar), bar.content.children.length, click.mock.calls]).toEqual([2, 4, []]);
  engine.step(0.05);
  engine.step(0.11);
  expect([click.mock.calls, colors.get('乙')]).toEqual([[[2]], 21]);
  // boolClick lets through only numbers below 3: the refused click returns false and leaves the
  // colours alone. Row 21 marks the selected button, row 22 one that has lost the selection.
  expect([bar.didClickBtn(3), colors.get('乙')]).toEqual([false, 21]);
  expect([bar.didClickBtn(1), colors.get('乙'), colors.get('甲')]).toEqual([true, 22, 21]);
});

it('a tap comes before the first choice; the lit bar brings a hidden button back', () => {
  const bar = make<common_button_unit>(upButtonBar);
  const click = vi.fn();
  bar.setData({ list: ['甲', '乙'], click, hideNum: 2 });
  // The tap comes before the clock moves, so the pending first choice must not add a second call.
  bar.didClickBtn(2);
  engine.step(0.05);
  engine.step(0.11);
  expect([click.mock.calls, buttonsOf(bar)]).toEqual([[[2]], 2]);
  expect(bar.content.children.map(button => button.find('ndLight')?.active)).toEqual([false, true]);
});
