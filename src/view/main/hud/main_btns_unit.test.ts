/*
 * Runs the groups of round buttons, their columns and the panel that opens beside them, with the
 * real data and red point managers on a fake store. The tests change the slices of that store and
 * step the engine by hand, because buttons arrive one a frame and openings are noticed with time.
 * What is on the screen is read from the active children, which carry the id of their row as
 * _nickName.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import '../../../global';
import { Button, engine, input, Node, scene } from '../../../engine';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import { redpoint_mgr } from '../../../mgrs/redpoint/redpoint_mgr';
import { NewStore } from '../../../newStore';
import actbtns from './act_actbtns_sys.prefab';
import { main_btn_unit } from './main_btn_unit';
import side_button from './main_btn_unit.prefab';
import { main_btns_unit } from './main_btns_unit';
import { side_columns } from './side_columns';

const NOW = 1_700_000_000;
const ENDED = 50;
const RUNNING = 51;
const atStage = (stage: number) => ({ openType: 2, key: [stage] });
/**
 * Ids 201 to 206, each open from the stage of its last digit on, so passLv sets how many buttons
 * the panel has.
 */
const members = [1, 2, 3, 4, 5, 6].map(stage => [200 + stage, { id: 200 + stage, posType: 5, ...atStage(stage) }]);
const TABLES: Record<string, object> = {
  buttonsort: {
    101: { id: 101, posType: 1, order: 3 },
    102: { id: 102, posType: 1, order: 1, fold: 1 },
    103: { id: 103, posType: 1, order: 2, ...atStage(9) },
    104: { id: 104, posType: 1, order: 4, fold: 1, activityId: [ENDED, RUNNING], showtime: 1 },
    110: { id: 110, posType: 9, viewpos: 5 },
    1075: { id: 1075, posType: 7 },
    ...Object.fromEntries(members),
  },
  buttonrwd: { 206: {}, 103: {} },
};
/** Any function that is open. */
const FOLDING = 101;

/**
 * Read anew at every getData, so a test can replace a slice in the middle of its run.
 */
let slices: Record<string, object>;
const closeUI = vi.fn(() => true);

beforeEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  vi.clearAllMocks();
  const row = (actId: number, openTimeE: number) => ({ actId, openTimeS: 1, openTimeE });
  // The first activity ended a second ago, the second runs for 65 more.
  slices = { actListInfo: { actDataList: { list: [row(ENDED, NOW - 1), row(RUNNING, NOW + 65)] } } };
  fakeKivra({
    NewStore: Object.assign(new NewStore(), { getData: (key: string) => slices[key] ?? {} }),
    DataMgr: new data_mgr(),
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showTips() {}, closeUI },
  });
  kivra.RPMgr = new redpoint_mgr();
  // With no entry in FirstRedBtnIds, a button that calls daily starts with its badge.
  Object.assign(globalThis, { RoleId: null, WinSize: { width: 720, height: 1280 }, FirstRedBtnIds: {} });
  fakeTables(TABLES);
});

function makeGroup(posType = 1) {
  const node = new Node();
  const pnlBtns = node.addComponent(side_columns);
  const group = node.addComponent(main_btns_unit);
  const ndFoldBtn = new Node();
  ndFoldBtn.addComponent(Button);
  // Handed over before the nodes join the scene, so that the group starts with its type, prefab
  // and columns in place.
  Object.assign(group, { posType, pfbBtn: side_button, pnlBtns, ndFoldBtn, numFoldBtnId: FOLDING });
  scene.addChild(ndFoldBtn);
  scene.addChild(node);
  const shown = () => node.children.filter(({ active }) => active).map(({ _nickName }) => _nickName);
  const button = (id: number) => group.getBtnNd(id)?.getComponent(main_btn_unit) as main_btn_unit;
  return { group, ndFoldBtn, shown, button };
}

it('brings a button a frame, later ones within a second, all in their order', () => {
  const { shown } = makeGroup();
  const frames = [0, 1, 2].map(() => {
    engine.step(0.01);
    return shown();
  });
  // Sorted by order, not by id: 102 has 1, 101 has 3, 104 has 4. Button 103 has 2 but waits for
  // stage 9, and later slips in between.
  expect(frames).toEqual([[102], [102, 101], [102, 101, 104]]);
  slices.PassLv = { passLv: 9 };
  engine.step(1);
  expect(shown()).toEqual([102, 103, 101, 104]);
});

it('folds away what does not call', () => {
  const { group, ndFoldBtn, shown, button } = makeGroup();
  for (let i = 0; i < 3; i++) engine.step(0.01);
  group.clickFold();
  // Gives the arrow of the fold button time to finish its turn.
  for (let i = 0; i < 3; i++) engine.step(0.1);
  // nobody has looked at the activity today
  expect([shown(), ndFoldBtn.rotation]).toEqual([[101, 104], -90]);
  button(104).onClick();
  expect(shown()).toEqual([101]);
  group.clickFold();
  expect(shown()).toEqual([102, 101, 104]);
});

it('counts down to the end of the first activity that still runs', () => {
  const { button } = makeGroup();
  for (let i = 0; i < 4; i++) engine.step(0.01);
  expect(button(104).txtTime.string).toBe('01:05');
});

it('shows what opens next, and when', () => {
  const { button } = makeGroup(7);
  engine.step(0.01);
  // 206 is the nearest closed function with a row in `buttonrwd`. Once stage 6 is passed, 103 with
  // stage 9 follows.
  expect(button(1075).txtTime.string).toBe('第6关');
  slices.PassLv = { passLv: 6 };
  kivra.NewStore.triggerDesignListener('MsgMainPassLvUpdate');
  expect(button(1075).txtTime.string).toBe('第9关');
});

it('stands in columns from its side of the screen', () => {
  const node = new Node();
  Object.assign(node.addComponent(side_columns), { spacingX: 10, spacingY: 10, room: 210, align: 'end' });
  for (let i = 0; i < 3; i++) {
    const child = new Node();
    child.setSize(80, 100);
    node.addChild(child);
  }
  scene.addChild(node);
  engine.step(0);
  // Two children of 100 with a gap of 10 fill the room of 210, so the third starts a second
  // column: 80 + 10 + 80 = 170 wide. Aligned to the end, the first column is the right one, at 170
  // / 2 - 40 = 45.
  expect([node.width, node.height]).toEqual([170, 210]);
  expect(node.children.map(({ x, y }) => [x, y])).toEqual([
    [45, 55],
    [45, -55],
    [-45, 55],
  ]);
});

// The panel grows with its buttons up to four columns; six take a second row.
it.each([
  [2, 2],
  [6, 4],
])('a panel of %i buttons is %i wide, and closes without any', (count, columns) => {
  slices.PassLv = { passLv: count };
  const view = onStage(actbtns, { btnId: 110 });
  // One button comes a frame, so eight frames are enough for six.
  for (let i = 0; i < 8; i++) engine.step(0.01);
  const { padLeft, padRight, spacingX } = view.pnlBtns;
  expect(view.ndAlign.width).toBe(columns * 88 + (columns - 1) * spacingX + padLeft + padRight + 1);
  for (const child of view.pnlBtns.node.children) child.getComponent(main_btn_unit)?.setOpenShow(false);
  // One second without buttons does not close the panel yet, the next one does.
  engine.step(1);
  expect(closeUI).not.toHaveBeenCalled();
  engine.step(1);
  expect(closeUI).toHaveBeenCalledWith('act_actbtns_sys');
});

it('a tap beside the panel also works the button that it meets, but for the one that opened the panel', () => {
  const tapped: number[] = [];
  const [opener] = [100, 250].map(x => {
    const node = new Node();
    node.setSize(80, 80);
    node.setPosition(x, 0);
    node.addComponent(Button).click = () => tapped.push(x);
    scene.addChild(node);
    return node;
  });
  // Makes the button at 100 the one that opened the panel; the one at 250 is any other.
  vi.spyOn(kivra.DataMgr.getDataInst('MainBtn'), 'getMainSideBtn').mockReturnValue(opener);
  scene.setSize(720, 1280);
  onStage(actbtns, { btnId: 110 });
  engine.step(0);
  for (const x of [100, 250]) {
    for (const type of ['touch-start', 'touch-end'] as const) input.post(type, 1, { x, y: 0 });
    engine.step(0.01);
  }
  // Both taps ask the panel to close, and it is still there for the second because closeUI is a
  // mock. Only the button at 250 gets its own tap too.
  expect([tapped, closeUI.mock.calls.length]).toEqual([[250], 2]);
});
