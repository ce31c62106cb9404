/*
 * Packs the requests that make up a player's day into lists: at home, events, fights, legion and
 * spoils. The helper one packs a single request, and each makes one for every value of a field,
 * where the value wins over the same field in the further ones. The constant lists are packed
 * once, when the module loads, and are shared by whoever imports them, so they should not be
 * changed in place. Only the fights depend on the day and are built anew at each call.
 */
import type { Descriptor } from '../content/made/messages';
import { type Packed, pack, proto } from '../server/game/protocol';
import { table } from '../server/world/tables';

/**
 * Message names are unique only within their group: Cruise and WorldBoss both have a
 * MsgBossBattleReq. So the requests below keep the group's name in front.
 */
const { Activity, Alliance, AllianceOreWar, AllianceWar, CountryFight, Cruise, DailyPass, DigOre, Drill } = proto;
const { FightParty, MainCity, MainPass, TongQueTan, TrainHorses } = proto;

// What players do on a day. They ask for all that it may offer; where that is nothing, the server says so.

export const upTo = (last: number) => Array.from({ length: last }, (_, before) => before + 1);
/**
 * The cast hides fields that were left out, so the compiler does not tell when a request lacks one
 * that it needs.
 */
export const one = <M>(request: Descriptor<M>, fields: Partial<M> = {}): Packed => pack(request, fields as M);
/** The same request for each value of a field. */
export const each = <M>(
  request: Descriptor<M>,
  field: keyof M,
  values: readonly number[],
  more?: Partial<M>,
): Packed[] => values.map(value => one(request, { ...more, [field]: value } as Partial<M>));

/** Of the city, that can be raised. */
export const BUILDINGS = upTo(12);

/**
 * The search for a sage has no fields, so upTo(4) serves only to repeat the same request four
 * times, ahead of the one that needs a sage. The rewards by buildId run to 13, one further than
 * BUILDINGS, so the two ranges cannot stand in for each other.
 */
export const AT_HOME = [
  one(proto.LogoutRwd.MsgGetLogoutRwdReq, { id: 1 }),
  one(proto.Role.MsgGetAlmsRwdReq),
  one(MainPass.MsgHangRewardReq),
  one(MainCity.MsgCityLevyReq),
  ...each(MainCity.MsgGetRwdByBuildIdReq, 'buildId', upTo(13)),
  ...each(MainCity.MsgBlessReq, 'type', upTo(3)),
  ...upTo(4).map(() => one(MainCity.MsgSearchSageReq)),
  one(MainCity.MsgSageUnderstandReq),
  one(TongQueTan.MsgGeTongRewardReq),
  one(TongQueTan.MsgTongPaintReq, { id: 3 }),
  one(TongQueTan.MsgTongQueInfoReq),
  one(TongQueTan.MsgTongGuideReq, { pos: 1 }),
  ...each(proto.Banquet.MsgHoldBanquetReq, 'id', [1, 2]),
];

/** Gifts, draws and games of whatever runs, festivals too. */
export const EVENTS = [
  ...each(Activity.MsgSevenLoginRwdReq, 'pos', upTo(7)),
  ...each(Activity.MsgSevenSignRwdReq, 'pos', upTo(7)),
  ...each(Activity.MsgOnceOnLineRwdReq, 'pos', upTo(4)),
  ...each(Activity.MsgMonthCardRwdReq, 'type', [1, 2]),
  ...each(Activity.MsgSpiritBoxGetRwdReq, 'pos', upTo(3)),
  ...each(Activity.MsgHolidayTaskRwdReq, 'pos', upTo(10)),
  ...each(Activity.MsgGetOpenBoxRwdReq, 'pos', upTo(5)),
  ...each(Activity.MsgOpenBoxRwdReq, 'pos', upTo(5)),
  ...each(Activity.MsgCostRebateRwdReq, 'pos', upTo(5)),
  ...each(Activity.MsgTurnCardReq, 'pos', upTo(3)),
  ...each(Activity.MsgGetExcRwdReq, 'key', upTo(5), { count: 1 }),
  ...each(Activity.MsgCollectItemRwdReq, 'key', upTo(5), { count: 1 }),
  ...each(Activity.MsgDrawCardReq, 'id', [1, 3, 7]),
  one(Activity.MsgCorpsDrawReq, { id: 9 }),
  one(Activity.MsgDrawHeroReq, { id: 13 }),
  one(Activity.MsgKingShipReq, { id: 15 }),
  one(Activity.MsgGetNewLuckAwdReq, { times: 1 }),
  one(Activity.MsgLuckRuyiReq, { times: 10 }),
  one(Activity.MsgLuckWeekendRwdReq, { times: 10 }),
  one(Activity.MsgDrawOptionalRwdReq, { times: 10 }),
  one(Activity.MsgWeekendRwdReq, { times: 1 }),
  ...upTo(5).map(() => one(Activity.MsgDiceDiceRwdReq, { num: 1 })),
  one(Activity.MsgActRebateReq),
  one(Activity.MsgExchangeReq),
];

/**
 * The remainders spread the choices over the days and start at 1: day 7 gives type 2 of 6, cruise
 * task 4 of 4 and rank 8 of 20, and day 12 is back at type 1. The day should be a whole number
 * from 0 on, as a negative one could fall below 1. The ids of the world bosses are read from the
 * table at the call, so the tables must be open by then, though not yet at the import. Object.keys
 * gives strings, hence the Number.
 */
export const fightsOn = (day: number) => [
  one(DailyPass.MsgDailyPassBattleReq, { type: 1 + (day % 6) }),
  ...each(proto.WeaponFight.MsgWeaponFightReq, 'id', [6001, 6002]),
  ...each(Drill.MsgDrillRunReq, 'gridId', upTo(25)),
  one(TrainHorses.MsgHorsesInfoReq),
  ...each(TrainHorses.MsgTrainReq, 'pos', upTo(5), { point: 1 }),
  one(TrainHorses.MsgTrainBattleReq),
  one(proto.RisePass.MsgRisePassLvReq),
  one(proto.RisePass.MsgOwnPassBattleReq, { lv: 10 }),
  one(DigOre.MsgGetOreRewardReq),
  one(DigOre.MsgRefreshQualityReq),
  ...each(DigOre.MsgDigOreReq, 'id', upTo(4)),
  one(DigOre.MsgRefreshOreReq),
  one(DigOre.MsgOreBattleReq, { pos: 1 }),
  ...each(proto.WorldBoss.MsgBossBattleReq, 'id', Object.keys(table('worldboss')).map(Number)),
  one(proto.DZBoss.MsgDZBossBattleReq),
  one(AllianceOreWar.MsgGetProfitReq),
  ...each(AllianceOreWar.MsgEnterOreCityReq, 'id', upTo(9)),
  one(Cruise.MsgCruiseGetRwdReq),
  one(Cruise.MsgCruiseAcceptTaskReq, { id: 1 + (day % 4) }),
  one(Cruise.MsgBossBattleReq, { lv: 1 }),
  one(proto.Race.MsgBattleListInfoReq),
  ...each(proto.Race.MsgRaceBattleReq, 'rank', upTo(3)),
  one(FightParty.MsgFirstFightReq, { rank: 1 + (day % 20) }),
  one(FightParty.MsgSupportFightReq),
  ...each(FightParty.MsgPartyGuessReq, 'id', upTo(3), { pos: 0 }),
  one(proto.WangZhe.MsgPointBattleReq),
  ...upTo(3).map(() => one(Activity.MsgEndLessBattleReq, { result: true })),
  ...each(Activity.MsgFirstGroupBattleReq, 'job', upTo(4)),
  ...each(Activity.MsgBattleCrossBossReq, 'id', upTo(3)),
];

/**
 * The scene is entered before its battles, and both name sceneId 1: the last line makes nine
 * requests, for pos 1 to 9, each with that scene. Whoever changes one scene has to change the
 * other.
 */
export const IN_LEGION = [
  one(Alliance.MsgReqListOneClickReq, { opt: true }),
  ...each(Alliance.MsgContributeReq, 'type', upTo(3)),
  ...each(Alliance.MsgProtectFightReq, 'id', upTo(3)),
  one(proto.Chat.MsgSendAMReq, { msg: '今晚一同出战' }),
  one(AllianceOreWar.MsgGetProfitReq),
  one(AllianceWar.MsgEnterSceneReq, { sceneId: 1 }),
  ...each(AllianceWar.MsgAlliWarBattleReq, 'pos', upTo(9), { sceneId: 1 }),
];

/**
 * Eight requests in all: entering comes first, then the boxes 1 to 5, then the two rewards.
 */
export const SPOILS = [
  one(CountryFight.MsgEnterReq),
  ...each(CountryFight.MsgGetExploitBoxReq, 'id', upTo(5)),
  one(CountryFight.MsgGetYellowRewardReq),
  one(CountryFight.MsgGetOwnerRewardReq),
];
