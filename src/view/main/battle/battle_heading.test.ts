import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../global';
import { battle_heading } from './battle_heading';

const [ARREST, GIANT] = [11, 12];
const NOW = 100;
const showFightEnd = vi.fn();
const showItem = vi.fn();
const setProgress = vi.fn();
let heading: battle_heading;

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RoleId', 1);
  fakeTables({ dzboss: { 5: { oncehp: 1000 } } });
  fakeKivra({
    NewStore: { getData: () => ({ bossInfo: [{ id: 5, type: 1 }] }) },
    TimeMgr: { getServTimes: () => NOW },
    SkillMgr: { showFightEnd },
  });
  const label = () => ({ string: '' });
  heading = new battle_heading();
  Object.assign(heading, { txtLayers: label(), txtMyDamage: label(), blood: { setProgress }, vwRankPeo: { showItem } });
});

it.each([
  [GIANT, 2500, '×3', [0.5]],
  [GIANT, 2000, '×2', [0]],
  [ARREST, 2500, '', [0.5, '2500/5000']],
])('in a battle of type %i shows %i hit points', (type, hp, layers, progress) => {
  vi.stubGlobal('BattleType', type);
  heading._refreshBlood(hp, 5000);
  expect([heading.txtLayers.string, setProgress.mock.lastCall]).toEqual([layers, progress]);
});

const hitter = (roleId: number, totalAck: number, latest = 0) => ({
  roleId,
  name: `${roleId}`,
  totalAck,
  attack: [latest],
  beginTime: NOW - 1,
  time: 3,
  rank: 0,
});

it.each([
  ['others kill the boss', ARREST, 900, 1],
  ['the player hits hardest', ARREST, 300, 0],
  ['a giant is beaten', GIANT, 900, 0],
])('when %s the battle ends early or not', (_what, type, others, ends) => {
  vi.stubGlobal('BattleType', type);
  heading._refreshBlood(500, 1000);
  heading._roleList = [hitter(1, 1000, 900), hitter(2, others), hitter(3, 350), hitter(4, 5)];
  heading.update(0.1);
  heading.update(0.1);
  const ranks = showItem.mock.lastCall?.[0].map(({ roleData }: { roleData: object }) => roleData);
  expect(ranks).toHaveLength(3);
  expect([heading.txtMyDamage.string, showItem.mock.calls.length]).toEqual(['400', 1]);
  heading.update(1);
  expect(showFightEnd).toHaveBeenCalledTimes(ends);
});
