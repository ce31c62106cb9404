import { beforeEach, expect, it, vi } from 'vitest';
import map from '../../../../content/made/ProtoMap.json';
import schema from '../../../../content/made/schema.json';
import { flashSale } from '../../../../content/rules/activities/flash_sale';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { ProtoTool } from '../../../3rdpart/prototool';
import { openKit } from '../../../core/pictures/kit';
import { engine, scene } from '../../../engine';
import { readConfigs } from '../../../mgrs/data/active/activity_configs';
import { NewStore } from '../../../newStore';
import { setLangArray } from '../../../tables/lang_cn';
import type { act_quick_gift_sys } from './act_quick_gift_sys';
import prefab from './act_quick_gift_sys.prefab';

const NOON = 1_799_985_600;
const [request, requestList, requestRecharge] = [vi.fn(), vi.fn(), vi.fn()];
const data = readConfigs([
  ...[11, 12, 13].map(recharge => flashSale.pack({ recharge, before: 99, limit: 1 }, [[7, 5]])),
  flashSale.all({ recharge: 14 }),
]);

let store: NewStore;
let view: act_quick_gift_sys;
let isOpen: boolean;

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  openKit();
  scene.setSize(720, 1280);
  fakeTables({
    recharge: Object.fromEntries([11, 12, 13, 14].map(id => [id, { id, currency: `1:${id}` }])),
    i18n: { 1002437: { value: '${str0}元购买' } },
  });
  setLangArray();
  store = new NewStore();
  isOpen = true;
  const Active = {
    getActCacheCfgsById: () => ({ data }),
    getActivityShowTimeEnded: () => NOON + 60,
    isActivityShow: () => isOpen,
  };
  fakeKivra({
    DataMgr: { getDataInst: () => Active },
    Net: { request, requestList },
    NewStore: store,
    SdkMgr: { requestRecharge },
    TimeMgr: { getServTimes: () => NOON },
  });
  new ProtoTool().loadJsonFinish(() => {}, {}, { protoMap: map.protoMap, schema });
  view = onStage(prefab);
  engine.step(0.02);
});

const hear = (...states: number[]) =>
  store.dispatchData(Proto_MAP.Activity.MsgActSeckillRwdInfoRsp.id, {
    onceStatus: 0,
    list: states.map((status, place) => ({ pos: place + 1, status })),
  });
const claim = (pos: number) => [Proto_MAP.Activity.MsgActSeckillRwdReq, { pos }];

it('sells all at once as long as none is bought, and gives all at once when none is taken', () => {
  const shown = () => [view.ndAll, view.ndBuyAll, view.ndClaimAll, view.ndAllGot].map(({ active }) => active);
  expect([shown(), view.priceAll.lbMoney.string]).toEqual([[true, true, false, false], '14元购买']);
  view.onClickQuickGetAll();
  expect(requestRecharge.mock.calls[0][0].payId).toBe(14);
  hear(1, 0, 0);
  expect(shown()[0]).toBe(false);
  hear(1, 1, 1);
  expect(shown()).toEqual([true, false, true, false]);
  view.onClickQuickGetAll();
  expect(requestList).toHaveBeenCalledExactlyOnceWith([1, 2, 3].map(claim));
  hear(2, 2, 2);
  expect(shown()).toEqual([true, false, false, true]);
});

it('buys the chosen pack, then claims it, and does neither when the sale is over', () => {
  view.didClickTier(undefined, 1);
  view.onClickQuickGet();
  expect(requestRecharge.mock.calls[0][0].payId).toBe(12);
  hear(0, 1, 0);
  view.onClickQuickGet();
  expect(request).toHaveBeenCalledExactlyOnceWith(...claim(2));
  isOpen = false;
  view.onClickQuickGet();
  view.onClickQuickGetAll();
  expect([request, requestRecharge, requestList].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);
});
