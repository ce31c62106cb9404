import { beforeEach, expect, test, vi } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { DAY, HOUR } from '../../../../content/rules/time';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { engine, scene } from '../../../engine';
import { isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { NewStore } from '../../../newStore';
import type { entity_build } from './entity_build';
import prefab from './entity_build.prefab';

vi.mock('../../../helpers/ways/gates');
vi.mock('../../../helpers/ways/navigation');

const NOW = 1000;
const [FARM, CAMP, WORLD] = [2, 12, 23];
const request = vi.fn();
let records: object[];
let leaveTime: number;

beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(isBtnOpen).mockReturnValue(true);
  records = [];
  leaveTime = 0;
  scene.destroyAllChildren();
  engine.step(0);
  fakeTables({
    buttonsort: { 1: { type: 26 } },
    maincityarr: Object.fromEntries([FARM, CAMP, WORLD].map(id => [id, { id, buildid: id, buttonid: 1 }])),
    maincity: {
      1: { buildid: FARM, lv: 1, type: 'CITYTRIPOD', lvcd: 60 },
      2: { buildid: CAMP, lv: 1, type: 'CITYHERO', rwdcd: HOUR },
    },
  });
  vi.stubGlobal('EnterHome', false);
  vi.stubGlobal('Proto_MAP', { MainCity: { MsgGetRwdByBuildIdReq: 'collect' }, Cruise: { MsgEnterHomeReq: 'enter' } });
});

function build(id: number, record: object = {}): entity_build {
  records = [{ id, lv: 1, lvExpire: 0, rwdExpire: 0, ...record }];
  const store = new NewStore();
  const slices: Record<string, object> = { CityBuildInfo: { list: records }, CruiseInfo: { list: { leaveTime } } };
  vi.spyOn(store, 'getData').mockImplementation(name => (slices[name] ?? {}) as never);
  fakeKivra({ NewStore: store, Net: { request }, TimeMgr: { getServTimes: () => NOW } });
  const node = prefab.instantiate();
  const building = node.getComponent('entity_build') as entity_build;
  building.initBuild(id);
  scene.addChild(node);
  return building;
}

test('a tap collects what there is, and opens the view when there is nothing', () => {
  build(FARM, { itemList: [{ id: CURRENCY.support, count: 1 }] }).didClickBuild();
  expect(request.mock.calls).toEqual([['collect', { buildId: FARM }]]);
  build(FARM, { itemList: [] }).didClickBuild();
  expect(request).toHaveBeenCalledOnce();
  expect(openDesignatedUI).toHaveBeenCalledWith(26, { buildId: FARM });
});

test('a closed building tells when it opens, whatever it holds', () => {
  vi.mocked(isBtnOpen).mockReturnValue(false);
  build(FARM, { itemList: [{ id: CURRENCY.support, count: 1 }] }).didClickBuild();
  expect(showBtnOpenTips).toHaveBeenCalledOnce();
  expect(request).not.toHaveBeenCalled();
});

test('nobody sets out again before the men have rested', () => {
  leaveTime = NOW + 1;
  build(WORLD).didClickBuild();
  expect(request).not.toHaveBeenCalled();
  leaveTime = NOW;
  build(WORLD).didClickBuild();
  expect(request).toHaveBeenCalledWith('enter');
});

test('the time until the next pay begins anew; an upgrade hides it', () => {
  const paying = build(CAMP, { rwdExpire: NOW + 5000 - 7 * DAY });
  expect(paying.reward.bar.lbText.string).toBe('00:23:20');
  const busy = build(CAMP, { lvExpire: NOW + 60 });
  expect([busy.work.isCounting, busy.reward.isCounting]).toEqual([true, false]);
});
