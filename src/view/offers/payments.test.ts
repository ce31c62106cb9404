/*
 * Plays the views about payments on a stage: daily totals, linked days, cards, the first recharge
 * and weekly packs. Each case sets the rules in data, sends a server message into a real store,
 * opens the view, and then checks its texts, its buttons or the requests it sends. Clock, tables
 * and managers are faked, so days and deadlines are exact.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import map from '../../../content/made/ProtoMap.json';
import schema from '../../../content/made/schema.json';
import { HERO } from '../../../content/names';
import { monthCard } from '../../../content/rules/activities/month_card';
import { packs } from '../../../content/rules/activities/packs';
import { payments } from '../../../content/rules/activities/payments';
import { DAY, HOUR } from '../../../content/rules/time';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { onStage } from '../../../test/stage';
import { ProtoTool } from '../../3rdpart/prototool';
import { openKit } from '../../core/pictures/kit';
import { type Component, engine, type Prefab, scene } from '../../engine';
import { type ActivityConfig, readConfigs } from '../../mgrs/data/active/activity_configs';
import { NewStore } from '../../newStore';
import { setLangArray } from '../../tables/lang_cn';
import cards from './cards/active_month_sys.prefab';
import firstPayments from './first_recharge/first_pay2_sys.prefab';
import weekly from './packs/recharge_one_sys.prefab';
import { recharge_one_unit } from './payments/recharge_one_unit';
import linked from './payments/recharge_seven_sys.prefab';
import totals from './payments/recharge_total_sys.prefab';

/** Noon in China. */
const NOON = 1_799_985_600 + 12 * HOUR - 8 * HOUR;

const texts = {
  1001340: '累${str0}',
  1001344: '差${str0}',
  1001374: '连${str0}',
  1001371: '未到',
  1001370: '不足',
  1001358: '结束',
  1001297: '${str0},${str1}',
  1001298: '${str0},${str1}',
  1002089: '续费',
};
const reward = [[HERO.maChao, 100]] as const;

let store: NewStore;
/**
 * Has to be set before a view is opened, as the fake returns whatever it holds at the call.
 */
let data: ActivityConfig[];
/**
 * Also read at the call, which lets a case end the activity under an open view.
 */
let isOpen: boolean;
const request = vi.fn();
const showUI = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  openKit();
  scene.setSize(720, 1280);
  fakeTables({
    i18n: Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
    recharge: { 130: { id: 130, currency: '1:30' }, 131: { id: 131, currency: '1:98' } },
    configvalue: { 10165: { content: '甲|乙|丙' }, 10166: { content: '一|二|三' } },
    card: { [HERO.maChao]: {} },
  });
  setLangArray();
  store = new NewStore();
  isOpen = true;
  fakeKivra({
    DataMgr: {
      // The same object answers for every kind of data.
      getDataInst: () => ({
        getActCacheCfgsById: () => ({ data }),
        // Open for a day and a half already and for one more day: today is the second day, a third
        // still comes, a fourth does not.
        getActivityOpenTimeStart: () => NOON - DAY - DAY / 2,
        getActivityOpenTimeEnded: () => NOON + DAY,
        isActivityOpen: () => isOpen,
        getItemCount: () => 0,
      }),
    },
    Net: { request },
    NewStore: store,
    TimeMgr: { getServTimes: () => NOON },
    ViewMgr: { showUI },
  });
  new ProtoTool().loadJsonFinish(() => {}, {}, { protoMap: map.protoMap, schema });
});

/**
 * Five frames pass, a tenth of a second in all, before the view is looked at.
 */
function open<V extends Component>(prefab: Prefab<V>): V {
  const view = onStage(prefab);
  for (let frame = 0; frame < 5; frame++) engine.step(0.02);
  return view;
}

const tell = (message: { id: number }, fields: Record<string, unknown>) => store.dispatchData(message.id, fields);
/**
 * Title and note of each row in the order of the nodes, which is how the cases check sorting.
 */
const titles = (view: Component) =>
  view.node.getComponentsInChildren(recharge_one_unit).map(({ row }) => [row.lbTitle.string, row.lbNote.string]);

it('lists claimed rewards last, and claims by the place in the rules while there is time', () => {
  data = readConfigs([6, 30, 68].map(yuan => payments.ofDay({ yuan }, reward)));
  // 38 paid, and one status for each rule in its order: 6 is claimed, 30 is ready and 68 is not
  // reached.
  tell(Proto_MAP.Activity.MsgDailyRechargeInfoUpdate, { actId: 10_043, recharge: 38, awdStatus: [2, 1, 0] });
  const view = open(totals);
  // The ready reward leads and the claimed one ends the list; 68 lacks 68 - 38 = 30.
  expect(titles(view)).toEqual([
    ['累30', ''],
    ['累68', '差30'],
    ['累6', ''],
  ]);
  const [ready] = view.node.getComponentsInChildren(recharge_one_unit);
  ready.didClickGet();
  // The row was built while the activity ran, so the second tap shows that time is tested at the
  // tap.
  isOpen = false;
  ready.didClickGet();
  // One request from two taps. Its pos is 2, the place of 30 in the rules counted from 1, although
  // the row stands first in the list.
  expect(request.mock.calls).toEqual([[Proto_MAP.Activity.MsgGetSumRechargeAwdReq, { pos: 2 }]]);
});

it('tells what a reward for several days still waits for', () => {
  // Four rules but three statuses in the message, and just three rows are expected.
  data = readConfigs([1, 2, 3, 4].map(days => payments.days({ days, yuan: 6 }, reward)));
  // the fourth day does not come any more
  const awdStatus = [1, 2, 3].map(day => ({ key: day, status: 0, dayCond: day, rechCond: 6 }));
  tell(Proto_MAP.Activity.MsgLinkRechargeInfoRsp, { count: 1, recharge: 0, awdStatus });
  // The first day lacks its payment of 6, the second has too few paid days, and the third has not
  // come yet.
  expect(titles(open(linked)).map(([, note]) => note)).toEqual(['差6', '不足', '未到']);
});

it('offers a card that has run out anew', () => {
  data = readConfigs(Array.from({ length: 4 }, () => monthCard.gold({}, reward)));
  // The month card still has one second to run, and the other card has a reward to claim.
  tell(Proto_MAP.Activity.MsgMonthCardInfoRsp, { monBuy: 1, monEnd: NOON + 1, monStatus: 2, superStatus: 1 });
  const { month, forever } = open(cards);
  const buttons = () => [month.ndBuy, month.ndGot, forever.ndBuy, forever.ndGet].map(({ active }) => active);
  expect(buttons()).toEqual([false, true, false, true]);
  // Only the end has moved, to a second ago. The status is still 2, so the end must outweigh it
  // for the card to be on sale again.
  tell(Proto_MAP.Activity.MsgMonthCardInfoRsp, { monBuy: 1, monEnd: NOON - 1, monStatus: 2, superStatus: 1 });
  expect([buttons(), month.price.lbMoney.string]).toEqual([[true, false, false, true], '¥30 续费']);
});

it('opens the first recharge where something waits, and presents a hero only when he was given', () => {
  // Three days for 6 and then three for 30, so the places 1 to 3 belong to 6 and 4 to 6 belong to
  // 30.
  data = readConfigs([6, 30].flatMap(yuan => [1, 2, 3].map(day => payments.first({ day, yuan }, reward))));
  // The first 1 is the fourth entry, hence pos 4 in the request, counted from 1.
  const status = [2, 2, 2, 1, 0, 0, 0, 0, 0];
  tell(Proto_MAP.Activity.MsgNewRechargeInfoRsp, { recharge: 30, status });
  const view = open(firstPayments);
  view.didClickGet();
  expect(request).toHaveBeenCalledWith(Proto_MAP.Activity.MsgGetNewRechargeRwdReq, { pos: 4 });
  // An answer without a result gives nothing, so no hero may be presented.
  tell(Proto_MAP.Activity.MsgGetNewRechargeRwdRsp, { pos: 4 });
  expect(showUI).not.toHaveBeenCalled();
  tell(Proto_MAP.Activity.MsgGetNewRechargeRwdRsp, { pos: 4, result: true });
  // The hero comes from the reward in the rules, as the answer names only the place.
  expect(showUI).toHaveBeenCalledWith('common_gettank_sys', null, 0, { list: [HERO.maChao] });
});

it('lets a pack of the week be claimed as soon as it is paid', () => {
  data = readConfigs([130, 131].map(recharge => packs.week({ recharge })));
  tell(Proto_MAP.Activity.MsgGetActWeekPaceInfoRsp, {
    weeks: 1,
    nextTime: NOON + DAY,
    list: [{ id: 130 }, { id: 131 }],
  });
  // The rows are fetched once and looked at after the update, so they have to be refreshed in
  // place.
  const rows = open(weekly).node.getComponentsInChildren(recharge_one_unit);
  const buttons = () => rows.map(({ btnBuy, row }) => [btnBuy.active, row.ndClaim.active]);
  // Names only 131, so 130 has to keep its button for buying.
  tell(Proto_MAP.Activity.MsgWeekParcelUpdate, { weeks: 1, list: [{ id: 131, status: 1 }] });
  expect(buttons()).toEqual([
    [true, false],
    [false, true],
  ]);
});
