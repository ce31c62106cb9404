import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Descriptor } from '../../../../content/made/messages';
import map from '../../../../content/made/ProtoMap.json';
import schema from '../../../../content/made/schema.json';
import { ITEM } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { ProtoTool } from '../../../3rdpart/prototool';
import { openKit } from '../../../core/pictures/kit';
import { engine, scene } from '../../../engine';
import { NewStore } from '../../../newStore';
import { setLangArray } from '../../../tables/lang_cn';
import { banquet_exchange_sys } from '../../city/banquet/banquet_exchange_sys';
import exchangePage from '../../city/banquet/banquet_exchange_sys.prefab';
import type { city_shop_sys } from '../../city/shop/city_shop_sys';
import cityShop from '../../city/shop/city_shop_sys.prefab';
import { banquet_exchange_unit } from './banquet_exchange_unit';
import { city_shop_unit } from './city_shop_unit';

const NOW = 1_000_000;
const [GENERAL, LEGION, EXCHANGE, HONOUR] = [4, 10, 25, 5];

const offer = (id: number, type: number, more: object = {}) => ({
  [id]: { id, type, itemModelId: ITEM.refiningStone, costtype: HONOUR, cost: 10, ...more },
});

const tables = {
  item: { [HONOUR]: { name: '荣誉', quality: 3 }, [ITEM.refiningStone]: { name: '精炼石', quality: 3 } },
  reward: { [ITEM.refiningStone]: { rewardDefs: [{ type: 'item', value: `${ITEM.refiningStone}:1` }] } },
  configvalue: { 10026: { content: `${GENERAL}:杂货:竞技场:|7:铜雀:铜雀台:1023|${LEGION}:军团:军团战:` } },
  i18n: Object.fromEntries(
    Object.entries({
      1001690: '万',
      1001099: '${str0}',
      1001101: '每日',
      1001456: '${str0}',
      1002356: '今日${str0}/${str1}',
      1002625: '可兑${str0}',
      1002828: '达到${str0}',
      1001242: '无军团',
      1001347: '不足',
      1001205: '无次数',
      1001358: '结束',
    }).map(([id, value]) => [id, { value }]),
  ),
  mall: {
    ...offer(101, GENERAL, { countlimit: 3 }),
    ...offer(102, GENERAL, { countlimit: 3, showcountlimit: 1 }),
    ...offer(103, GENERAL, { daylimit: 5 }),
    ...offer(ITEM.guessTicket, LEGION),
    ...offer(301, EXCHANGE, { index: 3, countlimit: 5 }),
    ...offer(302, EXCHANGE, { index: 1, daylimit: 3 }),
    ...offer(303, EXCHANGE, { index: 2, conditions: [{ type: 'times', value: 10 }] }),
  },
};

let owned = 0;
let tips: string[] = [];
const request = vi.fn();
const showUI = vi.fn();
const showRewardGet = vi.fn();

beforeEach(() => {
  [owned, tips] = [25, []];
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  vi.stubGlobal('BtnToCd', null);
  openKit();
  scene.setSize(720, 1280);
  fakeTables(tables);
  setLangArray();
  fakeKivra({
    DataMgr: {
      getDataInst: () => ({
        getItemCount: () => owned,
        getButtonOpenOrClose: () => false,
        isActivityOpen: () => false,
      }),
    },
    Net: { request },
    ResMgr: { initLoginConfig: () => undefined },
    NewStore: new NewStore(),
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showUI, showRewardGet, showTips: (text: string) => tips.push(text) },
  });
  new ProtoTool().loadJsonFinish(() => {}, {}, { protoMap: map.protoMap, schema });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

function tell<M>({ id }: Descriptor<M>, message: Partial<NoInfer<M>>): void {
  kivra.NewStore.dispatchData(id, message);
  frames();
}

function frames(): void {
  for (let i = 0; i < 20; i++) engine.step(0.02);
}

function openShop(data?: object): city_shop_sys {
  const shop = onStage(cityShop, data);
  frames();
  return shop;
}

const listed = ({ vwShop }: city_shop_sys) =>
  (vwShop._dataList ?? []).map(entry => (entry as { mallCfg: { id: number } }).mallCfg.id);

it('lists what is on offer and left, in what it is paid and until when', () => {
  const shop = openShop();
  expect([listed(shop), shop.txtItemName.string, shop.txtGetWay.string]).toEqual([[101, 102, 103], '荣誉:', '竞技场']);
  const sold = [101, 102].map(id => ({ id, count: 3 }));
  owned = 56_789;
  tell(Proto_MAP.Mall.MsgBuyMallItemRsp, { mallBuy: sold });
  expect([listed(shop), shop.txtItemNum.string, shop.txtTimeRefresh.string]).toEqual([[102, 103], '56789', '']);
  owned = 67_890;
  // after a lost link
  kivra.NewStore.dispatchEvent('MsgBagDataRsp', {});
  expect(shop.txtItemNum.string).toBe('67890');
  owned = 1_234_567;
  for (const [seconds, text] of [
    [3909, '01:05:09'],
    [309, '05:09'],
    [-5, '00:00'],
  ] as const) {
    tell(Proto_MAP.Mall.MsgMallBuyInfoRsp, { refresh: [{ type: GENERAL, list: [101, 103], time: NOW + seconds }] });
    expect([listed(shop), shop.txtItemNum.string, shop.txtTimeRefresh.string]).toEqual([[101, 103], '123万', text]);
  }
  expect(shop.ndEmpty?.active).toBe(false);
  tell(Proto_MAP.Mall.MsgMallBuyInfoRsp, { refresh: [{ type: GENERAL, list: [999], time: NOW }] });
  expect([listed(shop), shop.ndEmpty?.active, shop.txtItemName.string]).toEqual([[], true, '荣誉:']);
});

it('opens on the tab and the offer that are asked for, once, and the shop of a legion only to its members', () => {
  const shop = openShop({ chooseNum: 2, mallId: ITEM.guessTicket });
  expect([tips, listed(shop), showUI.mock.calls]).toEqual([['无军团'], [101, 102, 103], []]);
  tell(Proto_MAP.Role.MsgRoleAttrUpdate, { data: [{ name: 'aid', value: '7' }] });
  const member = openShop({ chooseNum: 2, mallId: ITEM.guessTicket });
  expect(member.vwTopBtn._dataList).toHaveLength(2);
  tell(Proto_MAP.Mall.MsgMallBuyInfoRsp, {});
  expect([listed(member), showUI.mock.calls.length]).toEqual([[ITEM.guessTicket], 1]);
  const { id, limitMax } = showUI.mock.calls[0][3].buyData;
  expect([id, limitMax]).toEqual([ITEM.refiningStone, 999]);
});

it('shows the gains of its own purchases, but not after one that was refused', () => {
  const shop = openShop();
  const row = shop.node.getComponentsInChildren(city_shop_unit).find(({ txtLimit }) => txtLimit.string === '每日0/5')!;
  const gains = [{ id: ITEM.refiningStone, count: 2 }];
  const answer = (id: number) => tell(Proto_MAP.Mall.MsgBuyMallItemRsp, { mallBuy: [{ id, count: 2 }], list: gains });
  const buy = () => {
    row.didClickBtn();
    showUI.mock.lastCall![3].buyData.sureClick(2);
  };
  buy();
  expect(request).toHaveBeenLastCalledWith(Proto_MAP.Mall.MsgBuyMallItemReq, { id: 103, count: 2 });
  answer(101);
  expect(showRewardGet.mock.calls).toEqual([]);
  answer(103);
  expect([showRewardGet.mock.calls, row.txtLimit.string]).toEqual([[[gains]], '每日2/5']);
  buy();
  tell(Proto_MAP.System.MsgError, { errorId: 17 });
  answer(103);
  expect(showRewardGet).toHaveBeenCalledTimes(1);
});

it('shows the gains of the last piece, whose offer leaves', () => {
  const shop = openShop();
  shop.node.getComponentsInChildren(city_shop_unit)[0].didClickBtn();
  showUI.mock.lastCall![3].buyData.sureClick(3);
  tell(Proto_MAP.Mall.MsgBuyMallItemRsp, {
    mallBuy: [{ id: 101, count: 3 }],
    list: [{ id: ITEM.refiningStone, count: 3 }],
  });
  expect([listed(shop), showRewardGet.mock.calls.length]).toEqual([[102, 103], 1]);
});

it('exchanges in the order of the table, as far as money, limits and progress allow', () => {
  const node = exchangePage.instantiate();
  const page = node.getComponent(banquet_exchange_sys)!;
  page._nowCount = 4;
  scene.addChild(node);
  frames();
  const rows = () => node.getComponentsInChildren(banquet_exchange_unit).filter(row => row.node.active);
  const looks = () =>
    rows().map(row => [row.txtLimitCount.string, row.ndBuy.active, row.ndHaveExc.active, row.ndLock!.active]);
  expect(looks()).toEqual([
    ['今日0/3', true, false, false],
    ['可兑0', true, false, true],
    ['可兑5', true, false, false],
  ]);
  rows()[2].didClickExChange();
  expect(showUI.mock.lastCall![3].buyData).toMatchObject({
    id: ITEM.refiningStone,
    costId: HONOUR,
    baseCostNum: 10,
    limitMax: 2,
  });
  tell(Proto_MAP.Mall.MsgBuyMallItemRsp, { mallBuy: [{ id: 302, count: 3 }] });
  expect(looks()[0]).toEqual(['今日3/3', false, true, false]);
  rows()[0].didClickExChange();
  page._actId = 10_197;
  tell(Proto_MAP.Mall.MsgMallBuyInfoRsp, {});
  rows()[2].didClickExChange();
  owned = 9;
  rows()[2].didClickExChange();
  expect([tips, showUI.mock.calls.length]).toEqual([['无次数', '结束', '不足'], 1]);
});
