/*
 * Checks the wording and the yes-or-no answers of the button gates against a small table in which
 * each opening rule from 1 to 5 has a button of the same number. One fake object answers for every
 * data class, so role, hero level and button state all come from the same place. Texts pass
 * through the fake i18n table, which lets the expected strings show both the rule and its number.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import * as gates from './gates';

const TABLES: Record<string, object> = {
  i18n: {
    1001391: { value: 'level ${str0}' },
    1001156: { value: 'stage ${str0}' },
    1001185: { value: 'day ${str0}' },
    1036431: { value: 'from ${str0}' },
    1006065: { value: 'not open' },
  },
  buttonrwd: { 2: { name: 'camp', text: 'drill' } },
  cardlevel: { 20: { name: 'captain' } },
  buttonsort: {
    1: { id: 1, openType: 1, key: [20], posType: 4 },
    2: { id: 2, openType: 2, key: [30], hide: 1 },
    3: { id: 3, openType: 3, key: [30, 5] },
    4: { id: 4, openType: 4, key: [5] },
    5: { id: 5, openType: 5, key: [5, 20] },
    6: { id: 6, openType: 6, key: [5] },
  },
};

const role = { lv: 10, openSerDay: 1 };

beforeEach(() => {
  // The object is shared and the cases below leave it at day 4.
  role.openSerDay = 1;
  fakeKivra({
    ViewMgr: {},
    DataMgr: {
      getDataInst: () => ({
        getRoleData: () => role,
        getMyHeroCardData: () => ({ level: 19 }),
        // Takes no notice of a request to skip activities, so a closed button stays closed and
        // showBtnOpenTips goes on to the reasons.
        getButtonOpenOrClose: (id: number) => id === 6,
        getButtonOpenLevel: (id: number) => id === 1 && 20,
      }),
    },
  });
  fakeTables(TABLES);
});

// Button 3 waits for day 5: with openSerDay 1, 1 + 1 < 5 names the day; with 4, 4 + 1 is no longer
// below 5 and the stage is named. Button 4 names its day without comparing dates.
it.each([
  [1, 'level captain', 'level captain'],
  [2, 'stage 30', 'stage 30'],
  [3, 'day 5', 'stage 30'],
  [4, 'day 5', 'day 5'],
  [5, 'day 5', 'level captain'],
  [6, false, false],
  [7, false, false],
])('button %i is closed because of "%s", from day 5 on "%s"', (id, early, late) => {
  expect(gates.getBtnOpenTips(id)).toBe(early);
  role.openSerDay = 4;
  expect(gates.getBtnOpenTips(id)).toBe(late);
});

// Level 10 lies inside a range at either end, and the hero's 19 falls short of the 20 of button 1.
it.each([
  [() => [1, 2, 6].map(gates.btnOpenLevel), ['from captain', 'not open', false]],
  [() => [1, 2, 7].map(gates.getButtonOpenLevel), [false, true, true]],
  [() => [1, 2, 7].map(gates.isButtonShow), [true, false, false]],
  [() => Object.keys(gates.getPosBtnCfgs(4) ?? {}), ['1']],
  [() => gates.getPosBtnCfgs(5), undefined],
  [() => [gates.isLvOpen([1, 10]), gates.isLvOpen([10, 20]), gates.isLvOpen([11, 20])], [true, true, false]],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});

it('tells what a closed function is for before the reason', () => {
  const showTips = vi.fn();
  Object.assign(kivra.ViewMgr, { showTips });
  gates.showBtnOpenTips(2);
  expect(showTips.mock.calls).toEqual([['camp：drill'], ['stage 30', expect.any(String)]]);
});
