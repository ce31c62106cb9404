import type { Replies } from '../../../content/made/messages';

/** False, 0 and nothing at all show no badge; a number above 1 is shown as well. */
export type RedPointValue = number | boolean | undefined;

/** Gets the badge's key, and what its last event brought. */
export type Predicate = (key: number, argument?: unknown) => RedPointValue;

/** What a badge shows: a method of a data class tells, and is asked anew after each of these messages and events. */
export interface RedPointEntry {
  dcls: string;
  func: string;
  event: readonly string[];
  /** Tells in place of the data class. */
  value?: Predicate;
  /** A group's badge also stands for these, beside its members. */
  own?: readonly RedPointEntry[];
}

/** Events of the client itself. */
type LocalEvent =
  | 'DrawCardTime'
  | 'DzBsssTime'
  | 'CenterRedPoint'
  | 'LegionWarTime'
  | 'WorldPostTime'
  | 'AdventureRedPoint'
  | 'ClickMainCenterCity'
  | 'ChatNoRedPoint'
  | 'ReadFriendMsg';
type Event = keyof Replies | LocalEvent;
/** The method's name, then the events. */
type Row = readonly [func: string, ...events: readonly Event[]];

// ---- events that several badges share

/** A building that opens may have something already. */
const build: Event[] = ['MsgBuildRwdUpdate', 'MsgBuildInfoRsp', 'MsgMainPassLvUpdate'];
const stove: Event[] = ['MsgStoveInfoRsp', 'MsgComposePaperRsp', 'MsgSWComposeResRsp', 'MsgComposeEndRsp'];
const school: Event[] = ['MsgSchoolInfoRsp', 'MsgSTComposePaperRsp', 'MsgSTComposeResRsp', 'MsgSTComposeEndRsp'];
const ore: Event[] = ['MsgRefreshQualityRsp', 'MsgUpdateDigOreRsp', 'MsgDigOreExpireRsp', 'MsgOreInfoRsp'];
const boss: Event[] = [
  'MsgBossCountUpdateRsp',
  'MsgDZBossInspireRsp',
  'MsgBossCountRsp',
  'MsgDZBuyCountRsp',
  'DzBsssTime',
  'MsgUpdateDZBossDataPsp',
  'MsgDZBossInfoRsp',
];
const tower: Event[] = ['MsgTongQueInfoRsp', 'MsgUpdateTongRsp', 'CenterRedPoint'];
const legionRequests: Event[] = ['MsgUpdateCheckListRsp', 'MsgRequestListRsp', 'MsgRoleAttrUpdate'];
const legionWar: Event[] = ['AlliWarInfoUpdate', 'MsgAlliWarEndRsp', 'LegionWarTime'];
const firstRecharge: Event[] = ['MsgRoleAttrUpdate', 'MsgNewRechargeInfoRsp', 'MsgGetNewRechargeRwdRsp'];
const luck: Event[] = [
  'MsgLuckInfoRsp',
  'MsgNewLuckRwdRsp',
  'MsgUpdateLuckCountRsp',
  'MsgUpdateLuckRwdRsp',
  'MsgUpdateLuckFreeRsp',
];
const weekParcel: Event[] = ['MsgWeekParcelUpdate', 'MsgGetActWeekPaceInfoRsp'];
const dailyRecharge: Event[] = ['MsgDailyRechargeInfoUpdate', 'MsgDailyRechargeUpdate'];
const linkRecharge: Event[] = ['MsgLinkRechargeInfoRsp', 'MsgLinkRechargeAwdRsp'];
const task: Event[] = ['MsgFinishTaskRsp', 'MsgTaskListRsp', 'MsgTaskUpdate'];
const signIn: Event[] = ['MsgSignRwdRsp', 'MsgSignRwdUpdate', 'MsgSignInfoRsp'];
const online: Event[] = ['MsgOnLineInfoRsp', 'MsgOnLineRwdRsp'];
const sevenDayLogin: Event[] = ['MsgSevenLoginInfoUpdate', 'MsgSevenLoginRwdRsp'];
const officialRank: Event[] = ['MsgUpdateOfficialRank', 'MsgOfficialRankInfoRsp'];
const rankReward: Event[] = ['MsgRankRewardRsp', 'MsgGetRankRewardRsp', 'MsgActListUpdate'];
const general: Event[] = ['MsgGeneralUpdate', 'GeneralUpdateByType', 'GeneralRwdUpdate'];
const friendRequests: Event[] = ['MsgApplyListRsp', 'MsgApplyListUpdate'];
const privateChat: Event[] = ['MsgPMUpdate', 'MsgPMLogin', 'ReadFriendMsg'];
const gearEvents: Event[] = [
  'MsgGearFettersRsp',
  'MsgGearDressRsp',
  'MsgGearStarUpRsp',
  'MsgGearLvUpRsp',
  'MsgGearInfoRsp',
];

// ---- badges by data class; most keys are ids of function buttons

const badges: Record<string, Record<number, Row>> = {
  MainBtn: {
    1007: ['getCityCardPoint', 'MsgDrawCardRsp', 'MsgDrawCardInfoRsp', 'DrawCardTime', 'MsgMapBagItemDataUpdate'],
    1009: ['getCollectPoint1', ...build],
    1010: ['getCollectPoint2', ...build],
    1011: ['getCollectPoint3', ...build],
    1012: ['getCollectPoint4', ...build],
    1013: ['getCollectPoint5', ...build],
    1014: ['getCollectPoint6', ...build],
    1015: ['getCollectPoint7', ...build],
    1016: ['getCollectPoint8', ...build],
    1019: ['getCityCompPoint', ...stove],
    1020: ['getCityStudyPoint', ...school],
    1023: ['getAllCenterPoint', ...tower],
    1039: ['getLegionPoint', ...legionRequests, ...legionWar, 'MsgOreCityInfoRsp'],
    1040: ['getActGeneralRedPoint', ...general],
    1069: ['getCityPoint', ...stove, ...school, ...build, 'ClickMainCenterCity', 'DrawCardTime'],
    1076: ['getEmailAndChatRedPoint', 'MsgMailListRsp', 'MsgGetAttachmentRsp', 'MsgMailUpdate'],
    1077: ['getWorldPostRedPoint', 'MsgCruiseTaskInfoRsp', 'WorldPostTime'],
    10230: ['getCenterPoint', 'MsgCountUpdate'],
    20002: ['getBatRwdPoint', 'MsgMainPassLvUpdate', 'MsgPassRwdUpdate'],
    20004: ['getFriendListRedPoint', ...friendRequests, ...privateChat],
    20005: ['getFriendRequestRedPoint', ...friendRequests],
    20006: ['getPrivateChatRedPoint', ...privateChat],
    20007: ['getActGeneralDailyRedPoint', ...general],
    20008: ['getActGeneralWeekRedPoint', ...general],
    20009: ['getActGeneralmonthRedPoint', ...general],
    20010: ['getActGeneralbuyStatusRedPoint', ...general],
    20011: ['getReqInfoPoint', ...legionRequests],
    20012: ['getWarPoint', ...legionWar],
    20013: [
      'getChatRedPoint',
      'MsgWorldChatUpdate',
      'ChatNoRedPoint',
      'MsgAMUpdate',
      'MsgLoginWorldChat',
      'MsgAMLogin',
    ],
    20014: ['getAllianceChatRedPoint', 'ChatNoRedPoint', 'MsgAMUpdate', 'MsgLoginWorldChat', 'MsgAMLogin'],
    20015: ['getCrossRedChatPoint', 'MsgWorldChatUpdate', 'ChatNoRedPoint', 'MsgLoginWorldChat', 'MsgAMLogin'],
    20016: ['getWarRwdPoint', 'AlliWarInfoUpdate', 'MsgGetPointRwdInfoRsp', 'MsgLastRankRsp'],
    20017: ['getMiningRedPoint', 'MsgOreCityInfoRsp'],
    20018: ['getEndlessReward', 'MsgRankRewardRsp', 'MsgGetRankRewardRsp'],
  },
  Active: {
    1026: ['getExercisesRedPoint', 'MsgCountUpdate'],
    1041: ['getMonthRedPoint', 'MsgMonthCardInfoRsp', 'MsgMonthCardRwdRsp'],
    1043: ['firstPay3DayOpen', ...firstRecharge],
    1044: ['getWelfarePageRedPoint', ...task, ...signIn, ...online, ...sevenDayLogin],
    1045: ['getTaskRedPoint', ...task],
    1046: ['getSignRedPoint', ...signIn],
    1047: ['getOnlineRedPoint', ...online],
    1048: ['getSevenPoint', ...sevenDayLogin],
    1051: ['allDrawPoint', ...luck, 'MsgMainPassLvUpdate'],
    1052: ['luckDrawPoint', ...luck],
    1053: ['getRecPoint', ...weekParcel, ...dailyRecharge, 'MsgMainPassLvUpdate', 'MsgActDirectBigRecRsp'],
    1054: ['getOnePonit', ...weekParcel],
    1055: ['getDirectPoint', 'MsgActDirectBigRecRsp'],
    1056: ['getDayFirPoint', ...dailyRecharge],
    1057: ['getDayTotalPoint', ...dailyRecharge],
    1066: ['getSpeRecPoint', ...linkRecharge, 'MsgTotalRechargeInfoRsp'],
    1067: ['getInvestPoint', 'MsgTotalRechargeInfoRsp'],
    1068: ['getSevenLuckPoint', ...linkRecharge],
    1086: ['getAllRushRedPoint', ...rankReward],
    1087: ['getLevelRedPoint', ...rankReward],
    1088: ['getPassRedPoint', ...rankReward],
    1089: ['getPointRedPoint', ...rankReward],
    1091: ['getLevelRedPoint', ...rankReward],
    1096: ['getPassRedPoint', ...rankReward],
    1099: ['getPointRedPoint', ...rankReward],
    1111: ['getActQuickGiftRedPoint', 'MsgActSeckillRwdInfoRsp'],
    1113: ['getOverExchangRedPoint', 'MsgExchangeUpdate'],
    1117: ['getAdventureRedPoint', 'MsgAdventrueUpdate', 'AdventureRedPoint'],
    1133: ['getHalloweenTaskPoint', 'MsgHolidayUpdate'],
    1135: ['getOfficeRankRedPoint', ...officialRank],
    1141: ['actDayPoint', 'MsgDailyGiftInfoRsp', 'MsgDailyGiftRwdRsp'],
    1146: ['actTreDayPoint', 'MsgTreasureGiftInfoRsp', 'MsgTreasureGiftRwdRsp'],
    1188: ['getSevenDayPoint', 'MsgSevenSignInfoRsp', 'MsgSevenSignRwdRsp'],
    20001: [
      'getWelfarePoint',
      ...luck,
      ...task,
      ...signIn,
      ...online,
      ...sevenDayLogin,
      ...officialRank,
      'MsgMainPassLvUpdate',
    ],
    104300: ['firstOneOpen', ...firstRecharge],
    104301: ['firstTwoOpen', ...firstRecharge],
    104302: ['firstThreeOpen', ...firstRecharge],
  },
  Copy: {
    1030: ['getTrainbPoint', ...ore, ...boss, ...tower, 'MsgRoleAttrUpdate'],
    1032: ['getDigPoint', ...ore],
    1034: ['getDzBossCount', ...boss],
    10310: ['getDailyCount', 'MsgEndDailyPassRsp', 'MsgDailyPassBuyCountRsp', 'MsgDailyPassRsp'],
    10320: ['getDigCount', 'MsgCountUpdate'],
    10330: ['getArrestCount', 'MsgCountUpdate'],
    10340: ['getDzBossCount', ...boss],
    10350: ['getWeaponCount', 'MsgCountUpdate'],
    10360: ['getEnergyCount', 'MsgCountUpdate'],
  },
  Role: {
    1083: ['getSharePoint', 'MsgTaskUpdate'],
  },
  Mechanism: {
    1160: ['getMechanismPoint', ...gearEvents],
  },
  Card: {
    20003: [
      'getAllRedPoint',
      'MsgRoleAttrUpdate',
      'MsgUpdateCardDataRsp',
      'MsgUpdateOneCardDataRsp',
      'MsgUpdateCardBagRsp',
      'MsgMapBagItemDataUpdate',
      'MsgUpdateEquipBagRsp',
      'MsgUpdateClothBagRsp',
      'MsgUpdateWeaponBagRsp',
      'MsgUpdateJewelyBagRsp',
      'MsgUpdateMountBagRsp',
      'MsgEquipBagUpdate',
      'MsgClothBagUpdate',
      'MsgJewelyBagUpdate',
      'MsgWeaponBagUpdate',
      'MsgMountBagUpdate',
    ],
  },
};

// ---- gear: a badge for each, and one for each thing that can be done with it

const FIRST_GEAR = 70001;
const GEAR_KINDS = 10;

function gearBadges(gear: number): Record<number, Row> {
  return {
    [gear]: ['getMechaPointById', ...gearEvents],
    [gear * 10]: ['getActPoint', 'MsgGearDressRsp'],
    [gear * 10 + 1]: ['getUpLvPoint', 'MsgGearLvUpRsp', 'MsgGearDressRsp'],
    [gear * 10 + 2]: ['getUpStarPoint', 'MsgGearStarUpRsp', 'MsgGearDressRsp'],
    [gear * 10 + 3]: ['getLinkPoint', 'MsgGearFettersRsp'],
  };
}

function entriesOf(dcls: string, rows: Record<number, Row>): Record<number, RedPointEntry> {
  const entries = Object.entries(rows).map(([key, [func, ...event]]) => [key, { dcls, func, event }]);
  return Object.fromEntries(entries);
}

/** A badge that a feature adds: what it shows, and after which messages and events it is asked anew. */
interface Badge {
  value: Predicate;
  events: readonly Event[];
}
export type Badges = Record<number, Badge>;

const added: Record<number, RedPointEntry> = {};

/** Adds badges by key. None may take the place of another. */
export function addBadges(badges: Badges): void {
  const known = redPointEntries();
  for (const [id, { value, events }] of Object.entries(badges)) {
    const key = Number(id);
    if (known[key]) throw new Error(`badge ${key} exists already`);
    added[key] = { dcls: '', func: '', event: events, value };
  }
}

/** A new table of all badges by key. */
export function redPointEntries(): Record<number, RedPointEntry> {
  const gears = Array.from({ length: GEAR_KINDS }, (_, place) =>
    entriesOf('Mechanism', gearBadges(FIRST_GEAR + place)),
  );
  const fixed = Object.entries(badges).map(([dcls, rows]) => entriesOf(dcls, rows));
  return Object.assign({}, ...fixed, ...gears, added);
}
