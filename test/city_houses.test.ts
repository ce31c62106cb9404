/*
 * Opens views of the city's houses on a stage without a server, and checks what they write, show
 * and request. The game's own tables and texts are loaded, while the managers are fakes that read
 * slices and owned, which a test fills before it opens a view. Requests and tips end in two mocks.
 * Answers are played by changing the slices and dispatching the message on the store.
 */
import { beforeAll, beforeEach, expect, it, test, vi } from 'vitest';
import { CURRENCY, HERO, ITEM } from '../content/names';
import { type Component, engine, type Prefab, scene } from '../src/engine';
import { NewStore } from '../src/newStore';
import library from '../src/view/city/books/city_book_sys.prefab';
import { city_book_unit } from '../src/view/city/books/city_book_unit';
import camp from '../src/view/city/camp/city_camp_sys.prefab';
import { city_camp_unit } from '../src/view/city/camp/city_camp_unit';
import { type AttributeEntry, city_campattr_unit } from '../src/view/city/camp/city_campattr_unit';
import line from '../src/view/city/camp/city_campattr_unit.prefab';
import generals from '../src/view/city/generals/city_general_unit.prefab';
import search from '../src/view/city/sages/city_search_sys.prefab';
import { openContent } from './content';
import { fakeKivra } from './fake_kivra';
import { onStage } from './stage';

const [CAMP, LAST_LEVEL] = [12, 30];

let slices: Record<string, object>;
let owned: Record<number, number>;
let store: NewStore;
const request = vi.fn();
const told = vi.fn();

beforeAll(() => {
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  // Each request name stands for itself, so a call can be checked by its name.
  const names = ['MsgBookRankUpReq', 'MsgSearchSageReq'].map(name => [name, name]);
  vi.stubGlobal('Proto_MAP', { MainCity: Object.fromEntries(names) });
  openContent();
  scene.setSize(720, 1280);
});

beforeEach(() => {
  // Both mocks outlive a test, and the tests count their calls from zero.
  vi.clearAllMocks();
  [slices, owned, store] = [{}, {}, new NewStore()];
  // Reads the variable at each call, so a test may assign new slices while a view is open. Names
  // without a slice give an empty object.
  vi.spyOn(store, 'getData').mockImplementation(name => (slices[name] ?? {}) as never);
  const heroes = {
    getBagCardByUid: (uid: number) => ({ uid, id: HERO.dianWei, lv: 1, star: 1, awaken: 0 }),
    getCardAttr: () => ({ 2: 10_000, 9: 0 }),
    isHaveCardById: () => false,
  };
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => ({ ...heroes, getItemCount: (id: number) => owned[id] ?? 0 }) },
    Net: { request },
    ResMgr: { countAnima: () => {}, getAnimFile: () => {}, releaseAnima: () => {} },
    ViewMgr: { showTips: told },
  });
});

function open<C extends Component>(prefab: Prefab<C>): C {
  const view = onStage(prefab);
  // Half a second passes in five steps, so what a view builds over several frames has time to
  // appear.
  for (let i = 0; i < 5; i++) engine.step(0.1);
  return view;
}
const textsOf = (found: { string: string }[]) => found.map(({ string }) => string);

// A rate counts in ten-thousandths and scales the value: 1234 * 5000 / 10,000 is 617, written as
// 6.17%. With isPer the value itself is in hundredths of a percent, so 60 gives 0.60%. An empty
// entry writes empty texts.
it.each<[AttributeEntry, string[]]>([
  [{ attrName: 12, value: 1234, rate: 5000 }, ['伤害减免', '+6.17%']],
  [{ attrName: 2, value: ITEM.martialNotes, rate: 5000 }, ['攻击', '+501']],
  [{ attrName: 2, value: 60, isPer: 1 }, ['攻击', '+0.60%']],
  [{}, ['', '']],
])('writes what an attribute gains: %o', (entry, texts) => {
  const row = open(line);
  row.initData(0, entry);
  expect(textsOf([row.txtAttrAdd, row.txtAttrValue])).toEqual(texts);
});

test.each([
  [4, ['人', '空', '校场6级开启'], true],
  [LAST_LEVEL, ['人', ...Array(10).fill('空')], false],
])('the camp at level %i', (lv, tents, canGrow) => {
  slices = { CityBuildInfo: { list: [{ id: CAMP, lv }] }, MagicData: { list: [{ pos: 1, uid: 7 }] } };
  const view = open(camp);
  const rows = view.node.getComponentsInChildren(city_camp_unit);
  // Tells each tent in one text: a hero, free, or else the line that names the level it opens at.
  expect(rows.map(row => (row.ndItem.active ? '人' : row.ndAdd.active ? '空' : row.txtLockLv.string))).toEqual(tents);
  expect(view.ndBotBtn.active).toBe(canGrow);
  const gains = view.node.getComponentsInChildren(city_campattr_unit);
  // The gain is 140 at level 4 and 400 at level 30.
  expect(gains.map(({ txtAttrValue }) => txtAttrValue.string)).toEqual([`+${100 + 10 * lv}`]);
});

test('books stand in order, and a raise changes its row and the sum', () => {
  const book = (bookId: number, rank: number) => ({ type: 1, bookId, lv: 0, rank });
  // Book 2 comes first here, though the view has to show book 1 first.
  const list = [book(2, 1), book(1, 1)];
  slices = { CityBookData: { list } };
  owned = { [CURRENCY.support]: 12_000 };
  const view = open(library);
  const rows = () => view.node.getComponentsInChildren(city_book_unit);
  const names = () => textsOf(rows().map(({ txtName }) => txtName));
  expect(names()).toEqual(['孙子兵法(1阶)(+0)', '吴子(1阶)(+0)']);
  for (const row of rows()) row.didClickUpRank();
  expect(request).toHaveBeenCalledWith('MsgBookRankUpReq', { type: 1, bookId: 1 });
  // This is the same array that the store gives out, and its second entry is book 1, so the data
  // is already raised when the message arrives.
  list[1].rank = 5;
  store.dispatchEvent('MsgBookRankUpRsp', { type: 1, bookId: 1, rank: 5 });
  expect(names()[0]).toBe('孙子兵法(5阶)(+0)');
  expect(rows()[0].ndConsume.active).toBe(false);
  expect(view.txtAddAttr.string).toContain('攻击+43');
});

test.each([
  [3, 2, 296],
  [4, 3, 480],
])('a group of %i heroes with %i attributes is %i high', (heroes, attributes, height) => {
  const row = open(generals);
  const card = Array(heroes).fill(HERO.dianWei);
  const attr = Array(attributes).fill([2, 60, 1]);
  row.initData(0, { cfgInfo: { id: 1, quality: 4, card, attr }, fetInfo: { id: 1, status: 0 } });
  expect(row.node.height).toBe(height);
  // No hero counts as owned here, so the click gives a tip and sends nothing.
  row.didClickActive();
  expect([request.mock.calls.length, told.mock.calls[0][0]]).toEqual([0, '武将尚未集齐']);
});

test('sages are searched by themselves until the last one is met', () => {
  const finds: object[] = [];
  slices = { SageInfo: { sage: 1, sageRwd: finds } };
  const view = open(search);
  // Plays one answer of the server: a find is added, the sage moves on, and half a second passes
  // in which the view may search again.
  const find = (sage: number) => {
    finds.push({ id: ITEM.soulEssence, count: 3 });
    slices = { SageInfo: { sage, sageRwd: finds } };
    store.dispatchEvent('MsgSageInfoRsp', slices.SageInfo);
    engine.step(0.5);
  };
  view.didClickPlease();
  expect([request.mock.calls.length, told.mock.lastCall?.[0]]).toEqual([0, '铜钱不足']);
  owned = { [ITEM.sageOrder]: 9 };
  view.didClickPlease();
  expect(request).toHaveBeenCalledOnce();
  find(2);
  view.didClickAuto();
  find(3);
  // One by hand, and two more since the automatic search began: one for the click and one after
  // the answer.
  expect(request).toHaveBeenCalledTimes(3);
  find(4);
  view.didClickAuto();
  // At sage 4 the search has stopped, and a new click only brings the tip.
  expect(request).toHaveBeenCalledTimes(3);
  expect(told.mock.lastCall?.[0]).toBe('已遇见第四位贤士，请手动寻访');
});
