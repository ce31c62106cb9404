import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import { city_center4_pop } from './city_center4_pop';
import prefab from './city_center4_pop.prefab';

const request = vi.fn();
const showBuyCount = vi.fn();
const requests = { MsgTrainBattleReq: 'fight', MsgTrainMopUpReq: 'sweep' };

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('Proto_MAP', { TrainHorses: requests });
  openKit();
  addFrame('scene/trial-camp', frameByName('row')!);
  fakeTables({
    horsepass: { 3: { robotid: 1, winreward: 2, robotname: '马贼', quality: 3 } },
    robotpool: { 1: { robotid: [1, 2, 3, 4, 5].map(pos => [pos, pos]) } },
    robot: { 5: { name: '文丑', quality: 4 } },
    reward: { 2: { rewardDefs: [{ type: 'item', value: '1014:200000' }] } },
  });
  fakeKivra({ Net: { request }, ViewMgr: { showBuyCount, getUIByName: () => undefined } });
});

function open(data: Parameters<city_center4_pop['initData']>[0]): city_center4_pop {
  const view = prefab.instantiate().getComponent(city_center4_pop)!;
  view.initData(data);
  return view;
}

it('names the boss to whoever has him fought, and asks for no tries', () => {
  const click = vi.fn();
  const view = open({ robotid: 1, list: [], click });
  view.didClickPkBtn();
  expect(click).toHaveBeenCalledExactlyOnceWith('文丑');
  expect([view.ndSaoBtn.active, showBuyCount.mock.calls.length]).toEqual([false, 0]);
});

it('fights and sweeps the boss of a training level while tries are left', () => {
  const view = open({ bossLv: 3, trainWin: true });
  expect([view.txtName.string, view.ndSaoBtn.active]).toEqual(['马贼', true]);
  view.didClickSaoBtn();
  view.didClickPkBtn();
  expect(request).not.toHaveBeenCalled();
  showBuyCount.mockReturnValue(true);
  view.didClickSaoBtn();
  view.didClickPkBtn();
  expect(request.mock.calls.map(([what]) => what)).toEqual(['sweep', 'fight']);
  expect([ProName, ProReward]).toMatchObject(['马贼', [{ id: 1014, count: 200_000 }]]);
});
