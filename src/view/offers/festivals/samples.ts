/*
 * Supplies made-up data with which the festival's views and rows can be shown without a server.
 * Views get store messages, opening data or both, while units get rows shaped like the second
 * argument of their initData. One set of messages serves all the pages, and the variants of a row
 * are spread from a base object, so a change to a base shows in each of its variants.
 */
import type { Replies } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../../content/names';
import { getCurTime } from '../../../helpers/time';
import { ENOUGH } from '../../../kit/text';
import { farStage, ownRole, running, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

const festival = running(
  ACTIVITY.festivalPacks,
  ACTIVITY.festivalNotice,
  ACTIVITY.festivalTasks,
  ACTIVITY.festivalBoxes,
  ACTIVITY.festivalExchange,
);
/** Of each task. */
const DONE = [3, 4, 30, 6, 15, 8, 2, 5, 4, 9];
/**
 * Places become keys from 1: the first task has status 1 with 3 done, the fifth has status 2 with
 * 15 done. Both lists need the same length, or a task would be without its progress.
 */
const during: Partial<Replies> = {
  ...farStage,
  ...ownRole,
  ...festival,
  MsgBagDataRsp: {
    mapBag: stacks([ITEM.lantern, 64], [ITEM.bronzeKey, 36]),
  },
  MsgHolidayUpdate: {
    list: [1, 0, 1, 0, 2, 0, 0, 0, 0, 0].map((status, place) => ({ key: place + 1, status, cond: DONE[place] })),
  },
  MsgExchangeItemRsp: { list: [1, 2, 0, 0, 0, 0, 3, 10].map((count, place) => ({ key: place + 1, count })) },
  MsgRecLimitBuyInfoRsp: { list: [1, 0, 0, 1].map((count, place) => ({ pos: place + 1, count })) },
  MsgOpenBoxInfoRsp: {
    boxStatus: [-1, -1, 2, 0, 0].map((status, place) => ({ pos: place + 1, status })),
    openBox: [ITEM.rankPill, ITEM.craftPack, ITEM.gemCasket, ITEM.swordStone, ITEM.halter].map((id, place) => ({
      pos: 2 + 4 * place,
      reward: [{ id, count: 10 }],
    })),
  },
};

/**
 * Taken once as the module loads, and shared by the samples below.
 */
const endTime = getCurTime() + 1e6;
const reward = [
  { id: ITEM.lantern, count: 10 },
  { id: ITEM.bronzeKey, count: 1 },
];
/**
 * The claimable case; the rows below change status and canGet together, as the unit takes them
 * separately and does not compare them.
 */
const task = {
  topStr: '竞技争先',
  midStr: `挑战竞技场20次 <color=${ENOUGH}>(20/20)</color>`,
  txtBtn: '未达成',
  reward,
  status: 1,
  canGet: true,
  showType: 1,
  getBack() {},
};
const slot = [ITEM.rankPill, ITEM.refiningStone, ITEM.swordStone, ITEM.halter].map(id => ({ id, count: 375 }));
/**
 * Slot 3 has one option less, and there is no slot 4, so the popup hides its last frame.
 */
const chooseItem = { 1: slot, 2: slot, 3: slot.slice(1) };
/**
 * Bought 1 of 3 times, so still on sale; the second row raises count to 3 and shows it sold out.
 */
const pack = {
  chooseItem,
  limit: 3,
  count: 1,
  reward: { id: CURRENCY.gold, count: 300 },
  endTime,
  rechargeId: 1721,
  money: '6',
  showType: 3,
};
const prize = { id: ITEM.orangeGearChoice, count: 1, floor: 2, status: 2, pos: 1, choose: true, click() {} };
/**
 * Makes five floors with the same three things, each floor with objects of its own.
 */
const itemList = Object.fromEntries(
  [1, 2, 3, 4, 5].map(floor => [
    floor,
    [ITEM.orangeGearChoice, ITEM.weaponChoice, ITEM.mountChoice].map(id => ({ id, count: 1 })),
  ]),
);

/**
 * The empty callbacks are needed: the first row of hallween_keepcharging2_unit calls click as soon
 * as it is filled.
 */
export const samples: Samples = {
  halloween_base_sys: { data: { btnId: BUTTON.lanternFestival }, messages: during },
  halloween_task_sys: { messages: during },
  halloween_task_unit: {
    rows: [
      task,
      { ...task, status: 0, canGet: false, showType: 2 },
      { ...task, status: 2, canGet: false, showType: 5 },
    ],
  },
  halloween_exchange_sys: { messages: during },
  halloween_recharge_sys: { messages: during },
  halloween_box_sys: { messages: during },
  halloween_box_unit: {
    rows: [
      { showBg: true, endTime, costItem: { id: ITEM.bronzeKey, count: 1 } },
      { id: ITEM.craftPack, count: 1, endTime },
      { endTime, clickAdd() {} },
    ],
  },
  halloween_boxreward_sys: { data: { status: 3, itemList, endTime, showType: 5 } },
  halloween_boxreward_unit: {
    rows: [prize, { ...prize, pos: 2, choose: false }, { ...prize, floor: 3, choose: false }],
  },
  hallween_keepcharging_sys: { messages: during },
  hallween_keepcharging_unit: { messages: during, rows: [pack, { ...pack, count: 3 }] },
  hallween_keepcharging2_unit: { rows: slot.map(item => ({ ...item, pos: 1, click() {} })) },
  hallween_keepcharging3_unit: { rows: [{ endTime }, { id: ITEM.rankPill, count: 375, endTime }] },
  hallween_keepcharging_pop: { data: { pos: 0, itemList: chooseItem } },
  festival_tab_unit: { rows: [{ name: '寻宝箱', btnId: BUTTON.festivalBoxes, clickBack() {} }] },
};
