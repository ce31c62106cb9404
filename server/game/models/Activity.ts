/*
 * Answers the requests about activities. Many handlers are built with always and send a fixed
 * message of zeros or an empty one, whoever asks. The calendar, the month of the sign-in and the
 * boxes for time online are worked out for the player or from the realm's clock. Opening a box is
 * the one request here that hands out a reward; its rules live in the boxes module, and the
 * handler passes the results on.
 */
import { always } from '../always';
import { activities } from '../calendar';
import { boxStates, boxTime, openBox } from '../parts/boxes';
import { proto } from '../protocol';
import type { Handlers } from '.';

const { Activity: act } = proto;

/**
 * Sent as actId. The client gets the same message type for both of these ids and needs the id to
 * tell them apart.
 */
const FIRST_RECHARGE = 10042;
const TOTAL_RECHARGE = 10043;

/** Every reward still to be earned. */
const unearned = (count: number): number[] => Array(count).fill(0);
/**
 * One object for a card that was never bought: every time, purchase and status is 0.
 */
const NOT_BOUGHT = { monBuy: 0, monEnd: 0, expired: 0, monStatus: 0, superBuy: 0, superStatus: 0 };
/**
 * Shared by the six draws for weapon, mount, jewelry, cloth, card and equipment, so a change here
 * alters all of their answers.
 */
const NOT_DRAWN = { count: 0, times: 0 };
/**
 * Builds a handler that reports a recharge of 0 for one activity. Three requests use it, two of
 * them with the same id, so those two get equal answers.
 */
const nothingPaid = (actId: number) => always(act.MsgDailyRechargeInfoUpdate, { actId, recharge: 0, reset: 0 });

/** Most activities have no rules and rewards yet, so nobody has taken part in them. */
export const Activity: Handlers<'Activity'> = {
  // The list depends on the realm's clock, not on the role, so players of one realm who ask at the
  // same moment are told the same.
  MsgActListReq(player) {
    player.send(act.MsgActListRsp, { list: activities(player.realm.clock) });
  },

  // welfare
  MsgSignInfoReq(player) {
    // getMonth counts from 0, so January needs the + 1 to become month 1. The date comes from the
    // realm's clock but is read in the time zone of the server process.
    const month = new Date(player.realm.clock.now()).getMonth() + 1;
    player.send(act.MsgSignInfoRsp, { count: 0, month, supSign: 0 });
  },
  MsgOnLineInfoReq: always(act.MsgOnLineInfoRsp, { time: 0 }),
  // Sends the time counted towards the next box together with the state of the boxes. Asking opens
  // nothing.
  MsgOnceOnLineInfoReq(player) {
    player.send(act.MsgOnceOnLineInfoRsp, { time: boxTime(player), awdStatus: boxStates(player) });
  },
  // A missing pos becomes 0 and is left to openBox to judge.
  MsgOnceOnLineRwdReq(player, { pos = 0 }) {
    // Has to run before boxStates, so that the answer shows the box as taken. If it throws,
    // neither message is sent.
    const list = openBox(player, pos);
    player.send(act.MsgOnceOnLineRwdRsp, { awdStatus: boxStates(player) });
    // Shows the same list that openBox returned, so the client displays what this box gave.
    player.send(proto.Bag.MsgRewardUpdate, { type: 0, list });
  },
  MsgSpiritBoxInfoReq: always(act.MsgSpiritBoxInfoRsp, { spicount: 0, total: 0, count: 0, status: 0 }),
  MsgSevenLoginInfoReq: always(act.MsgSevenLoginInfoUpdate, { awdStatus: unearned(7) }),
  MsgMonthCardInfoReq: always(act.MsgMonthCardInfoRsp, NOT_BOUGHT),
  MsgDailyGiftInfoReq: always(act.MsgDailyGiftInfoRsp, {}),
  MsgTreasureGiftInfoReq: always(act.MsgTreasureGiftInfoRsp, {}),
  MsgAdventrueInfoReq: always(act.MsgAdventrueUpdate, {}),

  // recharge
  MsgGetDoubleRechargeReq: always(act.MsgDoubleRechargeInfoRsp, {}),
  MsgNewRechargeInfoReq: always(act.MsgNewRechargeInfoRsp, { recharge: 0, status: unearned(9) }),
  MsgGetDailyRechargeInfoReq: nothingPaid(FIRST_RECHARGE),
  MsgGetSumRechargeInfoReq: nothingPaid(TOTAL_RECHARGE),
  // the month's end looks at the same total
  MsgCumulativeInfoReq: nothingPaid(TOTAL_RECHARGE),
  MsgLinkRechargeInfoReq: always(act.MsgLinkRechargeInfoRsp, { status: 0, count: 0, recharge: 0 }),
  MsgGetActWeekPaceInfoReq: always(act.MsgGetActWeekPaceInfoRsp, { nextTime: 0, weeks: 0 }),
  MsgActDirectInfoReq: always(act.MsgActDirectInfoRsp, {}),
  MsgActDirectBigReq: always(act.MsgActDirectBigRecRsp, {}),
  MsgTotalRechargeInfoReq: always(act.MsgTotalRechargeInfoRsp, { status: 0 }),
  MsgActSeckillRwdInfoReq: always(act.MsgActSeckillRwdInfoRsp, { onceStatus: 0 }),
  MsgGeneralInfoReq: always(act.MsgGeneralUpdate, { exp: 0, buy: 0 }),

  // exchanges and draws
  MsgDrawCardInfoReq: always(act.MsgDrawCardInfoRsp, { lowTimes: 0, drawCD: 0, cLowTimes: 0, fLowTimes: 0 }),
  MsgCorpsDrawInfoReq: always(act.MsgCorpsDrawInfoRsp, { times: 0, freeCd: 0, last: 0 }),
  MsgExchangeInfoReq: always(act.MsgExchangeUpdate, {}),
  MsgCollectItemInfoReq: always(act.MsgCollectItemInfoRsp, {}),
  MsgRecWeekendRwdInfoReq: always(act.MsgWeekendLuckDrawRsp, { recharge: 0, count: 0 }),
  MsgActRebateInfoReq: always(act.MsgRebateUpdate, { recharge: 0, rateGlod: 0, rate: 0 }),
  MsgRuyiInfoReq: always(act.MsgRuyiInfoRsp, { lucknum: 0 }),
  MsgLuckInfoReq: always(act.MsgLuckInfoRsp, { count: 0, costCount: 0, free: 0, times: 0 }),
  MsgWeekendRwdInfoReq: always(act.MsgLuckWeekendRsp, { first: false, jackpot: 0 }),
  MsgChoiceRwdInfoReq: always(act.MsgChoiceRwdInfoRsp, { status: 0, count: 0 }),
  MsgOptionalInfoReq: always(act.MsgOptionalInfoRsp, { lucknum: 0 }),

  // festival, month-end and month-mid
  MsgHolidayTaskInfoReq: always(act.MsgHolidayUpdate, {}),
  MsgExcInfoReq: always(act.MsgExchangeItemRsp, {}),
  MsgRecLimitBuyInfoReq: always(act.MsgRecLimitBuyInfoRsp, {}),
  MsgOpenBoxInfoReq: always(act.MsgOpenBoxInfoRsp, {}),
  MsgSevenLampInfoReq: always(act.MsgSevenLampInfoRsp, { awdStatus: unearned(7) }),
  MsgWeaponDrawInfoReq: always(act.MsgWeaponDrawInfoRsp, NOT_DRAWN),
  MsgMountDrawInfoReq: always(act.MsgMountDrawInfoRsp, NOT_DRAWN),
  MsgJewelyDrawInfoReq: always(act.MsgJewelyDrawInfoRsp, NOT_DRAWN),
  MsgClothDrawInfoReq: always(act.MsgClothDrawInfoRsp, NOT_DRAWN),
  MsgCardDrawInfoReq: always(act.MsgCardDrawInfoRsp, NOT_DRAWN),
  MsgEquipDrawInfoReq: always(act.MsgEquipDrawInfoRsp, NOT_DRAWN),
  // Repeats the actId that was asked for, or 0 without one, and adds no ranks or rewards.
  MsgRankRewardReq(player, { actId = 0 }) {
    player.send(act.MsgRankRewardRsp, { actId });
  },
  MsgFujiaWordInfoReq: always(act.MsgFujiaWordInfoRsp, { pos: 0, stepsNum: 0, circle: 0 }),

  // trials
  MsgEndLessInfoReq: always(act.MsgEndLessInfoRsp, { passLv: 0, totalPassLv: 0, count: 0, dailyStatus: 0 }),
  MsgFirstGroupInfoReq: always(act.MsgFirstGroupInfoRsp, { layer: unearned(4) }),
};
