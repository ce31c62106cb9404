/*
 * Checks how a building view refuses, confirms and counts down an upgrade, using the farm's view
 * on a stage. Each test opens the view through `open`, which fakes the store and managers from a
 * few numbers; the tables are laid out anew before each test. The defaults of `open` meet every
 * condition, so a test names just what it wants to be different.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { NewStore } from '../../../newStore';
import type { city_collect_sys } from './city_collect_sys';
import prefab from './city_collect_sys.prefab';

const NOW = 1000;
const [HALL, FARM] = [1, 2];
const TEXTS = { 1001078: '民心不足', 1001170: '已有建筑正在升级', 1001455: '主府需为${str0}', 1002167: '主公需达到' };
/**
 * 90,061 seconds are a day, an hour, a minute and a second, so each part of the clock text shows:
 * 25:01:01. The hall must have level 4 and the player level 15.
 */
const row = { lv: 3, lvcd: 90_061, consume: 100, condition: 4, rolelv: 15 };
const building = (id: number, lv: number, lvExpire = 0) => ({ id, lv, lvExpire, rwdExpire: 0, itemList: [] });

let farm: city_collect_sys;
const told = vi.fn();
const showAlert = vi.fn();

/** Opens the view of the farm. */
function open({ support = 100, lv = 15, hall = 4, busy = 0 }): void {
  const store = new NewStore();
  fakeKivra({
    NewStore: store,
    ViewMgr: { showTips: told, showAlert },
    TimeMgr: { getServTimes: () => NOW },
    DataMgr: { getDataInst: () => ({ getItemCount: () => 0 }) },
  });
  const slices: Record<string, object> = {
    roleInfo: { roleData: { support, lv } },
    CityBuildInfo: { list: [building(HALL, hall), building(FARM, 3, busy)] },
  };
  // Data without a slice here reads as an empty object, so a view can still take fields from it.
  vi.spyOn(store, 'getData').mockImplementation(name => (slices[name] ?? {}) as never);
  farm = onStage(prefab, { buildId: FARM });
}

beforeEach(() => {
  vi.clearAllMocks();
  // The farm needs rows for levels 3 and 4, or there would be no next level; the hall's row gives
  // the title that the refusal names.
  const maincity = {
    1: { buildid: FARM, ...row },
    2: { buildid: FARM, ...row, lv: 4 },
    3: { buildid: HALL, lv: 4, titlename: '县尉' },
  };
  const i18n = Object.fromEntries(Object.entries(TEXTS).map(([id, value]) => [id, { value }]));
  fakeTables({ i18n, maincity, maincityarr: { 2: { id: 2, buildid: FARM, name: '农田' } } });
});

// Each case clears the obstacle reported before it and leaves the later ones, which pins down the
// order of the checks: support, a running upgrade, the hall, the player's level.
test.each([
  ['民心不足', { support: 99, busy: NOW + 9, hall: 3, lv: 1 }],
  ['已有建筑正在升级', { busy: NOW + 9, hall: 3, lv: 1 }],
  ['主府需为县尉', { hall: 3, lv: 1 }],
  ['主公需达到', { lv: 14 }],
])('an upgrade is refused: %s', (text, state) => {
  open(state);
  farm.didClickUpLv();
  // Compares all tips at once, so a second refusal after the first would fail too.
  expect(told.mock.calls.map(([tip]) => tip)).toEqual([text]);
  expect(showAlert).not.toHaveBeenCalled();
});

it('asks before it raises a building', () => {
  open({});
  farm.didClickUpLv();
  expect(told).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledOnce();
});

it('shows the time left in place of the price', () => {
  open({ busy: NOW + 90_061 });
  expect([farm.txtUpTime.string, farm.ndGoods.active]).toEqual(['25:01:01', false]);
  // The faked server time stands still, so it is the seconds passed to `update` that end the wait.
  farm.update(90_061);
  expect([farm.txtUpTime.string, farm.ndGoods.active]).toEqual(['', true]);
});
