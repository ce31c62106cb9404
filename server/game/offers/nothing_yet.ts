import { OFFICIAL_PRICES } from '../../../content/rules/economy';
import { DAYS_A_WEEK, mondayOf } from '../../world/calendar';
import { SECOND } from '../../world/clock';
import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

const { Activity: act } = proto;

/** Every reward still to be earned. */
const unearned = (count: number): number[] => Array(count).fill(0);
const NOT_DRAWN = { count: 0, times: 0 };
const UNTOUCHED = { status: 0, count: 0 };

/** Weeks count from the one in which the server opened. */
answer(act.MsgGetActWeekPaceInfoReq, player => {
  const { clock, servers } = player.realm;
  const monday = mondayOf(clock.day());
  const first = mondayOf(clock.day() - servers.age(player.serverId));
  player.send(act.MsgGetActWeekPaceInfoRsp, {
    nextTime: clock.midnight(monday + DAYS_A_WEEK) / SECOND,
    weeks: 1 + (monday - first) / DAYS_A_WEEK,
  });
});
answer(act.MsgActDirectInfoReq, always(act.MsgActDirectInfoRsp, {}));
answer(act.MsgActDirectBigReq, always(act.MsgActDirectBigRecRsp, {}));
answer(act.MsgTotalRechargeInfoReq, always(act.MsgTotalRechargeInfoRsp, { status: 0, awdStatus: unearned(12) }));
answer(act.MsgActSeckillRwdInfoReq, always(act.MsgActSeckillRwdInfoRsp, { onceStatus: 0 }));
answer(act.MsgGeneralInfoReq, always(act.MsgGeneralUpdate, { exp: 0, buy: 0, lvBuy: [0, 0, 0] }));

// exchanges and draws
answer(act.MsgExchangeInfoReq, always(act.MsgExchangeUpdate, { excStatus: [UNTOUCHED], buyStatus: [UNTOUCHED] }));
answer(act.MsgCollectItemInfoReq, always(act.MsgCollectItemInfoRsp, {}));
answer(act.MsgRecWeekendRwdInfoReq, always(act.MsgWeekendLuckDrawRsp, { recharge: 0, count: 0 }));
answer(act.MsgActRebateInfoReq, always(act.MsgRebateUpdate, { recharge: 0, rateGlod: 0, rate: 0 }));
answer(act.MsgRuyiInfoReq, always(act.MsgRuyiInfoRsp, { lucknum: 0 }));
answer(act.MsgLuckInfoReq, always(act.MsgLuckInfoRsp, { count: 0, costCount: 0, free: 0, times: 0 }));
answer(act.MsgWeekendRwdInfoReq, always(act.MsgLuckWeekendRsp, { first: true, jackpot: 0 }));
answer(act.MsgChoiceRwdInfoReq, always(act.MsgChoiceRwdInfoRsp, { status: 0, count: 0 }));
answer(act.MsgOptionalInfoReq, always(act.MsgOptionalInfoRsp, { lucknum: 0 }));

// festival, month-end and month-mid
answer(act.MsgHolidayTaskInfoReq, always(act.MsgHolidayUpdate, {}));
answer(act.MsgExcInfoReq, always(act.MsgExchangeItemRsp, {}));
answer(act.MsgRecLimitBuyInfoReq, always(act.MsgRecLimitBuyInfoRsp, {}));
answer(act.MsgOpenBoxInfoReq, always(act.MsgOpenBoxInfoRsp, {}));
answer(act.MsgSevenLampInfoReq, always(act.MsgSevenLampInfoRsp, { awdStatus: unearned(7) }));
answer(act.MsgWeaponDrawInfoReq, always(act.MsgWeaponDrawInfoRsp, NOT_DRAWN));
answer(act.MsgMountDrawInfoReq, always(act.MsgMountDrawInfoRsp, NOT_DRAWN));
answer(act.MsgJewelyDrawInfoReq, always(act.MsgJewelyDrawInfoRsp, NOT_DRAWN));
answer(act.MsgClothDrawInfoReq, always(act.MsgClothDrawInfoRsp, NOT_DRAWN));
answer(act.MsgCardDrawInfoReq, always(act.MsgCardDrawInfoRsp, NOT_DRAWN));
answer(act.MsgEquipDrawInfoReq, always(act.MsgEquipDrawInfoRsp, NOT_DRAWN));
answer(act.MsgRankRewardReq, (player, { actId = 0 }) => {
  player.send(act.MsgRankRewardRsp, { actId });
});
answer(act.MsgFujiaWordInfoReq, always(act.MsgFujiaWordInfoRsp, { pos: 1, stepsNum: 0, circle: 0 }));

// trials
answer(act.MsgEndLessInfoReq, always(act.MsgEndLessInfoRsp, { passLv: 0, totalPassLv: 0, count: 0, dailyStatus: 0 }));
/** Nobody holds a floor of the four towers. */
answer(act.MsgFirstGroupInfoReq, always(act.MsgFirstGroupInfoRsp, { layer: unearned(4), firstPass: [{}, {}, {}, {}] }));

greet(
  always(proto.OfficialRank.MsgOfficialRankInfoRsp, {
    recharge: 0,
    awdStatus: OFFICIAL_PRICES.map((_price, rank) => ({ id: rank + 1, status: 0 })),
  }),
);
greet(always(proto.OfficialRank.MsgAtlasDataRsp, {}));
greet(always(proto.OfficialRank.MsgOfficialMultipleRsp, {}));
// a battle of the test command ends
answer(act.MsgEndFirstBattleReq, () => {});
