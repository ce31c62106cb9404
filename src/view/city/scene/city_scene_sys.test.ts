import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { NewStore } from '../../../newStore';
import type { city_scene_sys } from './city_scene_sys';
import prefab from './city_scene_sys.prefab';

vi.mock('../../../helpers/ways/navigation');

const NOW = 1000;
const showTips = vi.fn();
let store: NewStore;
let city: city_scene_sys;

beforeEach(() => {
  vi.clearAllMocks();
  fakeTables({ item: { 6: { name: '民心' }, 13: { name: '福缘' } }, i18n: { 1002821: { value: '国战尚未开启' } } });
  vi.stubGlobal('EnterHome', false);
  vi.stubGlobal('EnterBat', false);
  store = new NewStore();
  fakeKivra({
    NewStore: store,
    ViewMgr: { showTips, hideMain: vi.fn(), showMain: vi.fn() },
    TimeMgr: { getServTimes: () => NOW },
  });
  city = onStage(prefab);
});

it('shows what has been gained, and of both currencies what is left', () => {
  const roleData = { support: 130, bless: 20, addsupport: 30, addbless: -30 };
  vi.spyOn(store, 'getData').mockReturnValue({ roleData });
  store.dispatchEvent('MsgRoleAttrUpdate', { data: [{ name: 'support' }, { name: 'bless' }] });
  expect([city.txtSupport.string, city.txtBless.string]).toEqual(['130', '20']);
  expect([city.txtAddSupport.string, city.txtAddBless.string]).toEqual(['+30', '']);
});

it('opens the world map once for each time that the player has asked for it', () => {
  store.dispatchEvent('MsgEnterHomeRsp', { homeId: 1 });
  expect(openDesignatedUI).not.toHaveBeenCalled();
  EnterHome = true;
  for (const homeId of [2, 3]) store.dispatchEvent('MsgEnterHomeRsp', { homeId });
  expect(vi.mocked(openDesignatedUI).mock.calls).toEqual([[83, { homeData: { homeId: 2 } }]]);
});

it('opens the country war when that has begun', () => {
  EnterBat = true;
  store.dispatchEvent('MsgEnterRsp', { nextopen: NOW + 1 });
  expect(showTips).toHaveBeenCalledWith('国战尚未开启');
  store.dispatchEvent('MsgEnterRsp', { nextopen: 0 });
  expect(openDesignatedUI).toHaveBeenCalledWith(116, { bateData: { nextopen: 0 } });
});
