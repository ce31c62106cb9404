import { beforeEach, expect, it, vi } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import '../../../global';
import { Node, scene } from '../../../engine';
import { setSaveBroadData } from '../../../helpers/texts/broadcasts';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { useBattles } from '../../../mgrs/battle/kinds';
import { scene_mgr } from '../../../mgrs/scene_mgr';
import { NewStore } from '../../../newStore';
import { eventfunc } from './eventfunc';

vi.mock('../../../helpers/texts/broadcasts');
vi.mock('../../../helpers/ways/navigation');

const NOW = 1_900_000_000;
const GIFT = [
  { id: CURRENCY.coin, count: 10 },
  { id: CURRENCY.experience, count: 5 },
  { id: CURRENCY.coin, count: '3' },
];
const MERGED = [
  { id: CURRENCY.coin, count: 13 },
  { id: CURRENCY.experience, count: 5 },
];

const [CITY, BATTLE, SHOP] = ['city_scene_sys', 'battle_scene_sys', 'city_shop_sys'];

let shown: string[];
let slices: Record<string, object>;
let helper: Node;
const tips = vi.fn();
const request = vi.fn();
const showUI = vi.fn();
const tell = (name: string, message?: object) => kivra.NewStore.dispatchEvent(name, message);

beforeEach(() => {
  vi.clearAllMocks();
  shown = [];
  slices = {};
  const store = new NewStore();
  store.getData = ((key: string) => slices[key] ?? {}) as typeof store.getData;
  const ends = { getActivityOpenTimeEnded: () => NOW + 100 };
  vi.stubGlobal('Proto_MAP', { RankList: {}, Alliance: { MsgRequestListReq: 'requests' }, Task: {} });
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => ends },
    Net: { request },
    SceneMgr: new scene_mgr(),
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: {
      showBuyMallSuccTips: tips,
      showUI,
      isUIShow: (name: string) => shown.includes(name),
      isStageWatched: () => !shown.includes(SHOP),
    },
  });
  helper = new Node();
  helper.addComponent(eventfunc);
  scene.addChild(helper);
  return () => helper.destroy();
});

it.each([
  [-1, [], 'told'],
  [-1, [CITY], 'silent'],
  [-1, [SHOP], 'silent'],
  [-2, [], 'silent'],
  [-2, [CITY], 'told'],
  [-2, [CITY, BATTLE], 'silent'],
  [16, [BATTLE], 'held'],
  [16, [], 'told'],
  [5, [BATTLE], 'silent'],
  [5, [], 'told'],
  [10, [BATTLE], 'told'],
])('a reward of source %i over %j is %s', (type, views, fate) => {
  shown = views;
  useBattles({ 5: { rewardedLater: true } });
  Object.assign(globalThis, { ProReward: 'old', ProBattleType: null });
  const message = { type, list: GIFT.map(each => ({ ...each })) };
  tell('MsgRewardUpdate', message);
  expect(message.list).toEqual(GIFT);
  expect(tips.mock.calls).toEqual(fate === 'told' ? [[{ list: MERGED }]] : []);
  const kept = type === 16 ? null : 'old';
  expect([ProReward, ProBattleType]).toEqual(fate === 'held' ? [MERGED, 16] : [kept, null]);
});

it('shows an absence of more than a minute, once the player watches the stage', () => {
  vi.stubGlobal('FirstLoadEnd', true);
  const away = (allLogout: number, curOut: number) => {
    slices.offLineInfo = { allLogout, curOut };
    tell('MsgLogoutInfoRsp');
    return showUI.mock.calls.splice(0).length;
  };
  expect([away(60, 60), away(61, 0), away(0, 61)]).toEqual([0, 1, 1]);
  shown = [SHOP];
  expect(away(0, 61)).toBe(0);
  shown = [];
  tell('LOCAL_TIMING_RED_POINT');
  tell('LOCAL_TIMING_RED_POINT');
  expect(showUI).toHaveBeenCalledOnce();
});

it('forgets the reward of a battle that was refused, but not that of one that is shown', () => {
  const left = (...views: string[]) => {
    shown = views;
    globalThis.ProReward = MERGED;
    tell('MsgError');
    return ProReward;
  };
  expect([left(), left(BATTLE)]).toEqual([null, MERGED]);
});

it('passes on news, but no whole conversations', () => {
  for (const name of ['MsgWorldChatUpdate', 'MsgWorldChatLog']) {
    tell(name, { msgList: [{}] });
    tell(name, { msgList: [{}, {}] });
  }
  expect(setSaveBroadData).toHaveBeenCalledTimes(3);
});

it('asks who wants to join a legion for its officers only', () => {
  request.mockClear();
  for (const allipos of [3, 2]) {
    slices.roleInfo = { roleData: { aid: 8, allipos } };
    tell('MsgRoleAttrUpdate', { data: [{ name: 'allipos', value: String(allipos) }] });
  }
  expect(request.mock.calls).toEqual([['requests', { allianceId: 8 }]]);
});

it('shows an adventure when a new offer comes', () => {
  const offer = { expire: NOW + 9, status: 0, count: 0, limitBuy: 1 };
  const offers = (...list: object[]) => {
    slices.adventrueInfo = { list };
    tell('MsgAdventrueUpdate');
    return vi.mocked(openDesignatedUI).mock.calls.splice(0).length;
  };
  // the first list was empty
  expect([offers({ ...offer, count: 1 }), offers({ ...offer, expire: NOW - 1 })]).toEqual([0, 0]);
  expect([offers(offer), offers(offer), offers(offer, offer), offers(offer, offer)]).toEqual([1, 0, 1, 0]);
});
