import { beforeEach, expect, it, vi } from 'vitest';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import type { common_rank_sys } from './common_rank_sys';
import screen from './common_rank_sys.prefab';

const [STAGE, ARENA] = [1, 3];
const ME = 5;

const request = vi.fn();
let view: common_rank_sys;
let list: { roleId: number; name: string; rankValue: number[] }[];

beforeEach(() => {
  vi.stubGlobal('RoleId', ME);
  vi.stubGlobal('Proto_MAP', { RankList: { MsgGetRankListReq: 'list' }, Arena: { MsgRankListReq: 'arena' } });
  vi.clearAllMocks();
  openContent();
  for (const season of ['autumn', 'dusk']) addFrame(`scene/meadow-${season}`, frameByName('row')!);
  list = [3, 4, ME].map(roleId => ({ roleId, name: `${roleId}`, rankValue: [90 - roleId] }));
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getRoleData: () => ({ name: '我' }) }) },
    Net: { request },
    NewStore: { getData: () => ({ 11: list, passLv: 85 }) },
  });
  view = onStage(screen, { chooseNum: STAGE });
});

const ownLine = () => [view.own.lbRank.string, view.own.lbName.string, view.own.lbFacts[1].string];

it('shows the first above the list, all others in it, and the own place', () => {
  const places = view.svRanks._dataList as { entry: { name: string }; value: string }[];
  expect([view.podium.lbNames[0].string, places.map(({ entry, value }) => [entry.name, value])]).toEqual([
    '3',
    [
      ['4', '86'],
      ['5', '85'],
    ],
  ]);
  expect([view.own.spMedal.node.active, ...ownLine()]).toEqual([true, '', '我', '85']);
  list.pop();
  view.tabs.choose(ARENA);
  view.tabs.choose(STAGE);
  expect(ownLine()).toEqual(['未上榜', '我', '85']);
});

it('asks for a ranking when it is chosen, and never again while it is shown', () => {
  view.tabs.choose(STAGE);
  expect(request.mock.calls).toEqual([['list', { type: 11 }]]);
  view.tabs.choose(ARENA);
  expect(request.mock.lastCall).toEqual(['arena', { type: 1 }]);
  view.didClickDetail(undefined, 0);
  expect(request).toHaveBeenCalledTimes(2);
});
