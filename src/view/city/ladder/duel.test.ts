import { beforeEach, expect, it, vi } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import '../../../global';
import row from './city_duel3_unit.prefab';

const [request, showTips] = [vi.fn(), vi.fn()];
let [today, isFighting] = [0, false];

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('ProName', '');
  vi.stubGlobal('ProReward', null);
  vi.stubGlobal('Proto_MAP', { Arena: { MsgArenaBattleReq: 'fight' } });
  vi.clearAllMocks();
  openKit();
  fakeTables({
    dan: { 1: { name: '新卒', star: 9, starpoint: 100, winRewId: 9 } },
    reward: { 9: { rewardDefs: [{ type: 'item', value: '7:3' }] } },
    i18n: { 1001390: { value: '用完' }, 1001429: { value: '未毕' }, 1001725: { value: '星' } },
  });
  fakeKivra({
    Net: { request },
    NewStore: { getData: () => ({ data: [{ type: 107, today }] }) },
    ViewMgr: { showTips, getUIByName: () => (isFighting ? {} : null) },
  });
});

it('names rival and reward only for a fight that is really asked for', () => {
  const unit = onStage(row);
  unit.initData(0, { roleId: 5, name: '典韦', lv: 1, head: 0, point: 120, rank: 1, attack: 0 });
  const shown = () => [unit.stars.filter(({ active }) => active).length, unit.txtStars.string];
  expect(shown()).toEqual([2, '']);
  unit.setData({ roleId: 5, name: '典韦', lv: 1, head: 0, point: 620, rank: 1, attack: 0 });
  expect(shown()).toEqual([5, '7星']);
  for (const [tries, fighting, tip] of [
    [0, false, '用完'],
    [3, true, '未毕'],
  ] as const) {
    [today, isFighting] = [tries, fighting];
    unit.didClickBattle();
    expect([showTips.mock.lastCall?.[0], request.mock.calls, ProName, ProReward]).toEqual([tip, [], '', null]);
  }
  isFighting = false;
  unit.didClickBattle();
  expect([request.mock.calls, ProName]).toEqual([[['fight', { roleId: 5 }]], '典韦']);
  expect(ProReward).toMatchObject([{ id: CURRENCY.terraceCoin, count: 3 }]);
});
