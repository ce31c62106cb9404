/*
 * Tests the terrace and its guiding pop-up on built prefabs, with server time fixed at 1000 and
 * the network, windows and store replaced by fakes. A test puts paintings into `state`, opens the
 * stage or pop-up, and then checks labels or the recorded calls. Since opening the terrace draws
 * from the store at once, `state` has to be set first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { TongQueTan } from '../../../../content/made/messages';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import terrace from './city_center_sys.prefab';
import { city_center2_pop } from './city_center2_pop';
import guidance from './city_center2_pop.prefab';

const [NOW, OWN] = [1000, 7];
const [showUI, showAlert, showTips, request] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
const people = ['reader', 'lady-reader', 'cuizhouping', 'apprentice', 'student', 'simahui', 'clerk', 'qingluan'];
const figures = [...people, 'scholar', 'pangdegong'].map(name => `bookfigure/${name}`);
const texts = { 1001367: '指点中', 1001857: '可指点', 1001858: '不可指点', 1001258: '太晚' };
/**
 * `getData` reads this variable at the moment of the call, so a new value counts without another
 * fake. It is not reset between tests, so each one assigns its own.
 */
let state: { tongPaint?: TongQueTan.Painting[]; tarList?: TongQueTan.Painting[] };

/**
 * By default of kind 1 and ending at 1500, so 500 seconds are left.
 */
const painting = (roleId: number, more: Partial<TongQueTan.Painting> = {}): TongQueTan.Painting => ({
  id: 1,
  roleId,
  name: String(roleId),
  aname: '',
  lv: 1,
  expired: NOW + 500,
  ...more,
});

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('RoleId', OWN);
  vi.stubGlobal('Proto_MAP', { Count: {}, TongQueTan: { MsgTongGuideReq: 'guide' } });
  openKit();
  // Registers every figure and the landscape under its name with the picture of `row`, as the real
  // pictures are not loaded here.
  for (const name of ['scene/painting-terrace', ...figures]) addFrame(name, frameByName('row')!);
  // Kind 1 takes 600 seconds and two guides. Kind 2 has no limit and thus can't be guided.
  fakeTables({
    i18n: Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
    tongque: { 1: { id: 1, quality: 3, expired: 600, limit: 2 }, 2: { id: 2, quality: 6 } },
  });
  fakeKivra({
    Net: { request },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showUI, showAlert, showTips },
    DataMgr: { getDataInst: () => ({ getMyHeroCardData() {}, getItemCount: () => 0 }) },
    NewStore: {
      getData: (slice: string) => (slice === 'TongQueTanInfo' ? state : { data: { 22: { type: 22, today: 1 } } }),
    },
  });
});

it('shows who can be guided, and only then asks whether to', () => {
  const guided = { curRob: [{ expired: NOW + 5 }] };
  // Ends exactly at the present moment, which already counts as over, so this painting is open
  // again.
  const left = { curRob: [{ expired: NOW }] };
  const full = { robList: [1, 2].map(time => ({ time, name: '' })) };
  // Five paintings fill places 0 to 4, leaving three of the eight cards hidden.
  state = { tarList: [{}, guided, left, full, { id: 2 }].map((more, place) => painting(place, more)) };
  const { others, own } = onStage(terrace);
  const shown = others.filter(({ node }) => node.active);
  expect(shown.map(card => card.txtTime.string || card.txtCold!.string)).toEqual([
    ...['可指点', '指点中', '可指点', '不可指点', '不可指点'],
  ]);
  expect(own.node.active).toBe(false);
  // All five are clicked, but only places 0 and 2 are open and bring up the pop-up.
  for (const card of shown) card.didClickBtn();
  expect(showUI.mock.calls.map(([, , , { index }]) => index)).toEqual([0, 2]);
});

// Twice 301 is more than 600 and leads to the question; twice 300 is not and leads to the refusal.
it.each([
  [301, 1, 0],
  [300, 0, 1],
])('with %i of 600 seconds left the rest can be bought or not', (left, asked, refused) => {
  state = { tongPaint: [painting(OWN, { expired: NOW + left })] };
  onStage(terrace).didClickAddSpeed();
  expect([showAlert.mock.calls.length, showTips.mock.calls.length]).toEqual([asked, refused]);
});

it('shows what is done until it is collected', () => {
  state = { tongPaint: [painting(OWN, { expired: NOW - 1 })] };
  // The pop-up is opened by `update`, so this relies on the stage running it.
  onStage(terrace);
  expect(showUI).toHaveBeenCalledWith('city_center3_pop', null, 0, { item: state.tongPaint![0] });
});

it('guides nobody else who has come to that place meanwhile', () => {
  const popup = guidance.instantiate().getComponent(city_center2_pop)!;
  popup.initData({ item: painting(1), index: 0 });
  // First another role stands at the place and nothing is sent. Then the role for which the pop-up
  // was opened is back, and index 0 goes out as `pos` 1.
  for (const roleId of [2, 1]) {
    state = { tarList: [painting(roleId)] };
    popup.didClickButton();
  }
  expect(request.mock.calls).toEqual([['guide', { pos: 1 }]]);
});
