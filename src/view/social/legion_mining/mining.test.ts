import { beforeEach, expect, it, vi } from 'vitest';
import { COUNTER } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import { legion_mindetail_unit } from './legion_mindetail_unit';
import row from './legion_mindetail_unit.prefab';
import { legion_mining_sys } from './legion_mining_sys';
import map from './legion_mining_sys.prefab';

const request = vi.fn();
const showTips = vi.fn();
const showBuyCount = vi.fn();
const CITY = 2;

/** What the player has, and the city where it is. */
function have(troops: number, supply: number, attacks: number, cityId = CITY, getGlod = 0): void {
  const of = (type: number, today: number, todayall = 100) => ({ type, today, todayall });
  const counts = {
    [COUNTER.troops]: of(COUNTER.troops, troops),
    [COUNTER.supply]: of(COUNTER.supply, supply),
    [COUNTER.attacks]: of(COUNTER.attacks, attacks, 10),
  };
  const slices: Record<string, object> = {
    countInfo: { data: counts },
    MsgOreCityInfo: { cityId, roleData: [{ getGlod }] },
  };
  fakeKivra({
    Net: { request },
    NewStore: { getData: (key: string) => slices[key] ?? {} },
    ViewMgr: { showTips, showBuyCount, showUI: () => undefined },
  });
}

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('Proto_MAP', { AllianceOreWar: { MsgOreWarBattleReq: 'attack', MsgOreCityInfoReq: 'look' } });
  openKit();
  addFrame('scene/ore-cities', frameByName('row')!);
  fakeTables({
    configvalue: { 10173: { content: '10|1' } },
    globalcount: Object.fromEntries([26, 27, 28].map(id => [id, { name: `${id}`, show: `${id}` }])),
    i18n: { 1002402: { value: '${str0}不足' }, 1002403: { value: '请先进入' }, 1002413: { value: '已满' } },
  });
});

it.each([
  ['is not in the city', [100, 0, 10, 7], '请先进入'],
  ['has too few troops for five attacks', [49, 0, 10], '28不足'],
  ['has too few orders', [50, 0, 4], '27不足'],
  ['has enough', [50, 0, 5], ''],
] as const)('who %s is told so, or attacks', (_what, [troops, supply, attacks, city], tip) => {
  have(troops, supply, attacks, city);
  const member = row.instantiate().getComponent(legion_mindetail_unit)!;
  member.initData(0, {
    roleId: 5,
    roleName: '青萝',
    aid: 1,
    aname: '',
    troops: 9,
    cityId: CITY,
    powerStatus: 1,
    isOwn: false,
  });
  member.didClickAttackMore();
  expect(showTips.mock.calls).toEqual(tip ? [[tip]] : []);
  expect(request.mock.calls).toEqual(tip ? [] : [['attack', { roleId: 5, count: 5, cityId: CITY }]]);
});

it.each([
  [90, 30, 10],
  [40, 30, 15],
  [40, 1, 0],
  [100, 100, undefined],
])('with %i troops and %i supply at most %s more are offered', (troops, supply, most) => {
  have(troops, supply, 10);
  const view = map.instantiate().getComponent(legion_mining_sys)!;
  view.initWidget();
  view.troops.didClickAddCount();
  expect(showBuyCount.mock.lastCall?.[0].maxNum).toBe(most);
  expect(showTips.mock.calls).toEqual(most === undefined ? [['已满']] : []);
});

it.each([
  ['in no city', 0, 3, true],
  ['in a city, over which it hovers', CITY, 3, false],
  ['in no city, with nothing dug', 0, 0, false],
])('who is %s finds what was dug beside the map or not', (_where, cityId, gold, isBeside) => {
  have(100, 100, 10, cityId, gold);
  const view = map.instantiate().getComponent(legion_mining_sys)!;
  view.initWidget();
  expect(view.ndProfit.active).toBe(isBeside);
});
