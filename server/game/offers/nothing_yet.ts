import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

const { Activity: act } = proto;

const FIRST_RECHARGE = 10042;
const TOTAL_RECHARGE = 10043;

/** Every reward still to be earned. */
const unearned = (count: number): number[] => Array(count).fill(0);
const NOT_BOUGHT = { monBuy: 0, monEnd: 0, expired: 0, monStatus: 0, superBuy: 0, superStatus: 0 };
const NOT_DRAWN = { count: 0, times: 0 };
const nothingPaid = (actId: number) => always(act.MsgDailyRechargeInfoUpdate, { actId, recharge: 0, reset: 0 });

// welfare
answer(proto.Activity.MsgSignInfoReq, player => {
  const month = new Date(player.realm.clock.now()).getMonth() + 1;
  player.send(act.MsgSignInfoRsp, { count: 0, month, supSign: 0 });
});
answer(proto.Activity.MsgOnLineInfoReq, always(act.MsgOnLineInfoRsp, { time: 0 }));
answer(
  proto.Activity.MsgSpiritBoxInfoReq,
  always(act.MsgSpiritBoxInfoRsp, { spicount: 0, total: 0, count: 0, status: 0 }),
);
answer(proto.Activity.MsgSevenLoginInfoReq, always(act.MsgSevenLoginInfoUpdate, { awdStatus: unearned(7) }));
answer(proto.Activity.MsgMonthCardInfoReq, always(act.MsgMonthCardInfoRsp, NOT_BOUGHT));
answer(proto.Activity.MsgDailyGiftInfoReq, always(act.MsgDailyGiftInfoRsp, {}));
answer(proto.Activity.MsgTreasureGiftInfoReq, always(act.MsgTreasureGiftInfoRsp, {}));
answer(proto.Activity.MsgAdventrueInfoReq, always(act.MsgAdventrueUpdate, {}));

// recharge
answer(proto.Activity.MsgGetDoubleRechargeReq, always(act.MsgDoubleRechargeInfoRsp, {}));
answer(proto.Activity.MsgNewRechargeInfoReq, always(act.MsgNewRechargeInfoRsp, { recharge: 0, status: unearned(9) }));
answer(proto.Activity.MsgGetDailyRechargeInfoReq, nothingPaid(FIRST_RECHARGE));
answer(proto.Activity.MsgGetSumRechargeInfoReq, nothingPaid(TOTAL_RECHARGE));
// the month's end looks at the same total
answer(proto.Activity.MsgCumulativeInfoReq, nothingPaid(TOTAL_RECHARGE));
answer(proto.Activity.MsgLinkRechargeInfoReq, always(act.MsgLinkRechargeInfoRsp, { status: 0, count: 0, recharge: 0 }));
answer(proto.Activity.MsgGetActWeekPaceInfoReq, always(act.MsgGetActWeekPaceInfoRsp, { nextTime: 0, weeks: 0 }));
answer(proto.Activity.MsgActDirectInfoReq, always(act.MsgActDirectInfoRsp, {}));
answer(proto.Activity.MsgActDirectBigReq, always(act.MsgActDirectBigRecRsp, {}));
answer(proto.Activity.MsgTotalRechargeInfoReq, always(act.MsgTotalRechargeInfoRsp, { status: 0 }));
answer(proto.Activity.MsgActSeckillRwdInfoReq, always(act.MsgActSeckillRwdInfoRsp, { onceStatus: 0 }));
answer(proto.Activity.MsgGeneralInfoReq, always(act.MsgGeneralUpdate, { exp: 0, buy: 0 }));

// exchanges and draws
answer(
  proto.Activity.MsgDrawCardInfoReq,
  always(act.MsgDrawCardInfoRsp, { lowTimes: 0, drawCD: 0, cLowTimes: 0, fLowTimes: 0 }),
);
answer(proto.Activity.MsgCorpsDrawInfoReq, always(act.MsgCorpsDrawInfoRsp, { times: 0, freeCd: 0, last: 0 }));
answer(proto.Activity.MsgExchangeInfoReq, always(act.MsgExchangeUpdate, {}));
answer(proto.Activity.MsgCollectItemInfoReq, always(act.MsgCollectItemInfoRsp, {}));
answer(proto.Activity.MsgRecWeekendRwdInfoReq, always(act.MsgWeekendLuckDrawRsp, { recharge: 0, count: 0 }));
answer(proto.Activity.MsgActRebateInfoReq, always(act.MsgRebateUpdate, { recharge: 0, rateGlod: 0, rate: 0 }));
answer(proto.Activity.MsgRuyiInfoReq, always(act.MsgRuyiInfoRsp, { lucknum: 0 }));
answer(proto.Activity.MsgLuckInfoReq, always(act.MsgLuckInfoRsp, { count: 0, costCount: 0, free: 0, times: 0 }));
answer(proto.Activity.MsgWeekendRwdInfoReq, always(act.MsgLuckWeekendRsp, { first: false, jackpot: 0 }));
answer(proto.Activity.MsgChoiceRwdInfoReq, always(act.MsgChoiceRwdInfoRsp, { status: 0, count: 0 }));
answer(proto.Activity.MsgOptionalInfoReq, always(act.MsgOptionalInfoRsp, { lucknum: 0 }));

// festival, month-end and month-mid
answer(proto.Activity.MsgHolidayTaskInfoReq, always(act.MsgHolidayUpdate, {}));
answer(proto.Activity.MsgExcInfoReq, always(act.MsgExchangeItemRsp, {}));
answer(proto.Activity.MsgRecLimitBuyInfoReq, always(act.MsgRecLimitBuyInfoRsp, {}));
answer(proto.Activity.MsgOpenBoxInfoReq, always(act.MsgOpenBoxInfoRsp, {}));
answer(proto.Activity.MsgSevenLampInfoReq, always(act.MsgSevenLampInfoRsp, { awdStatus: unearned(7) }));
answer(proto.Activity.MsgWeaponDrawInfoReq, always(act.MsgWeaponDrawInfoRsp, NOT_DRAWN));
answer(proto.Activity.MsgMountDrawInfoReq, always(act.MsgMountDrawInfoRsp, NOT_DRAWN));
answer(proto.Activity.MsgJewelyDrawInfoReq, always(act.MsgJewelyDrawInfoRsp, NOT_DRAWN));
answer(proto.Activity.MsgClothDrawInfoReq, always(act.MsgClothDrawInfoRsp, NOT_DRAWN));
answer(proto.Activity.MsgCardDrawInfoReq, always(act.MsgCardDrawInfoRsp, NOT_DRAWN));
answer(proto.Activity.MsgEquipDrawInfoReq, always(act.MsgEquipDrawInfoRsp, NOT_DRAWN));
answer(proto.Activity.MsgRankRewardReq, (player, { actId = 0 }) => {
  player.send(act.MsgRankRewardRsp, { actId });
});
answer(proto.Activity.MsgFujiaWordInfoReq, always(act.MsgFujiaWordInfoRsp, { pos: 0, stepsNum: 0, circle: 0 }));

// trials
answer(
  proto.Activity.MsgEndLessInfoReq,
  always(act.MsgEndLessInfoRsp, { passLv: 0, totalPassLv: 0, count: 0, dailyStatus: 0 }),
);
answer(proto.Activity.MsgFirstGroupInfoReq, always(act.MsgFirstGroupInfoRsp, { layer: unearned(4) }));

greet(always(proto.OfficialRank.MsgOfficialRankInfoRsp, { recharge: 0 }));
greet(always(proto.OfficialRank.MsgAtlasDataRsp, {}));
greet(always(proto.OfficialRank.MsgOfficialMultipleRsp, {}));
greet(always(act.MsgSevenSignInfoRsp, { awdStatus: unearned(7) }));
