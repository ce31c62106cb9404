import { beforeEach, expect, it, vi } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { endlessTrial } from '../../../../content/rules/activities/endless_trial';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { Label, Node, Sprite } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { readConfigs } from '../../../mgrs/data/active/activity_configs';
import floors from './endless_reward_unit.prefab';
import { way_box } from './sky_way';

const [BOX, FLOOR] = [[[CURRENCY.gold, 5]] as const, [[CURRENCY.coin, 700]] as const];
const showRewardGet = vi.fn();

beforeEach(() => {
  openContent();
  vi.stubGlobal('Proto_MAP', { Activity: {} });
  showRewardGet.mockClear();
  const data = readConfigs([endlessTrial.box({ floors: 30 }, BOX), endlessTrial.goal({ goal: 50 }, FLOOR)]);
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getActCacheCfgsById: () => ({ data }), isActivityOpen: () => true }) },
    ViewMgr: { showRewardGet },
  });
});

it('shows what was in a box once it has been opened', () => {
  const node = new Node();
  const parts = { spChest: new Node().addComponent(Sprite), lbFloor: new Node().addComponent(Label) };
  const box = Object.assign(node.addComponent(way_box), { ndGlow: new Node(), ...parts });
  box.onLoad();
  box.setBox({ key: 1, cond: 30, status: TAKEN }, 0);
  box.setBox({ key: 1, cond: 30, status: READY }, 0);
  node.emit('click');
  expect(showRewardGet).not.toHaveBeenCalled();
  for (const _ of 'ab') box.setBox({ key: 1, cond: 30, status: TAKEN }, 0);
  expect(showRewardGet.mock.calls).toMatchObject([[[{ id: CURRENCY.gold, count: 5 }]]]);
});

it('shows what a floor brings when that has been claimed', () => {
  onStage(floors);
  kivra.NewStore.triggerDesignListener('MsgGetRankRewardRsp', { key: 50 });
  expect(showRewardGet.mock.calls).toMatchObject([[[{ id: CURRENCY.coin, count: 700 }]]]);
});
