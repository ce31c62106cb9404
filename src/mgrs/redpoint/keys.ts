import type { Replies } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import type { DataClasses } from '../data/data_classes';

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
  | 'ReadFriendMsg'
  | 'LOCAL_TIMING_RED_POINT';
type Event = keyof Replies | LocalEvent;
/** Methods of a data class that tell what a badge shows. */
type Teller<Data> = { [Name in keyof Data]: Data[Name] extends Predicate ? Name : never }[keyof Data] & string;
/** The method's name, then the events. */
type Row<Data> = readonly [func: Teller<Data>, ...events: readonly Event[]];
type Rows<Data> = Record<number, Row<Data>>;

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
const rushLevel: Event[] = [...rankReward, 'MsgUpdateOneCardDataRsp'];
const rushStage: Event[] = [...rankReward, 'MsgMainPassLvUpdate'];
const rushPoints: Event[] = [...rankReward, 'MsgArenaInfoRsp', 'MsgArenaBattleRsp'];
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

const badges: { [Name in keyof DataClasses]?: Rows<DataClasses[Name]> } = {
  MainBtn: {
    [BUTTON.recruitment]: [
      'getCityCardPoint',
      'MsgDrawCardRsp',
      'MsgDrawCardInfoRsp',
      'DrawCardTime',
      'MsgMapBagItemDataUpdate',
    ],
    [BUTTON.farm]: ['getCollectPoint1', ...build],
    [BUTTON.homes]: ['getCollectPoint2', ...build],
    [BUTTON.market]: ['getCollectPoint3', ...build],
    [BUTTON.forest]: ['getCollectPoint4', ...build],
    [BUTTON.mine]: ['getCollectPoint5', ...build],
    [BUTTON.pasture]: ['getCollectPoint6', ...build],
    [BUTTON.loom]: ['getCollectPoint7', ...build],
    [BUTTON.brewery]: ['getCollectPoint8', ...build],
    [BUTTON.forge]: ['getCityCompPoint', ...stove],
    [BUTTON.school]: ['getCityStudyPoint', ...school],
    [BUTTON.terrace]: ['getAllCenterPoint', ...tower],
    [BUTTON.legion]: ['getLegionPoint', ...legionRequests, ...legionWar, 'MsgOreCityInfoRsp'],
    [BUTTON.nobility]: ['getActGeneralRedPoint', ...general],
    [BUTTON.city]: ['getCityPoint', ...stove, ...school, ...build, 'ClickMainCenterCity', 'DrawCardTime'],
    [BUTTON.mail]: ['getEmailAndChatRedPoint', 'MsgMailListRsp', 'MsgGetAttachmentRsp', 'MsgMailUpdate'],
    [BUTTON.posts]: ['getWorldPostRedPoint', 'MsgCruiseTaskInfoRsp', 'WorldPostTime'],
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
    [BUTTON.drill]: ['getExercisesRedPoint', 'MsgCountUpdate'],
    [BUTTON.monthCard]: ['getMonthRedPoint', 'MsgMonthCardInfoRsp', 'MsgMonthCardRwdRsp'],
    [BUTTON.firstRecharge]: ['firstPay3DayOpen', ...firstRecharge],
    [BUTTON.welfare]: ['getWelfarePageRedPoint', ...task, ...signIn, ...online, ...sevenDayLogin],
    [BUTTON.achievements]: ['getTaskRedPoint', ...task],
    [BUTTON.signIn]: ['getSignRedPoint', ...signIn],
    [BUTTON.online]: ['getOnlineRedPoint', ...online],
    [BUTTON.sevenDays]: ['getSevenPoint', ...sevenDayLogin],
    [BUTTON.draws]: ['allDrawPoint', ...luck, 'MsgMainPassLvUpdate'],
    [BUTTON.luckyDraw]: ['luckDrawPoint', ...luck],
    [BUTTON.recharge]: ['getRecPoint', ...weekParcel, ...dailyRecharge, 'MsgMainPassLvUpdate', 'MsgActDirectBigRecRsp'],
    [BUTTON.weekGifts]: ['getOnePonit', ...weekParcel],
    [BUTTON.directGifts]: ['getDirectPoint', 'MsgActDirectBigRecRsp'],
    [BUTTON.firstOfDay]: ['getDayFirPoint', ...dailyRecharge],
    [BUTTON.totalOfDay]: ['getDayTotalPoint', ...dailyRecharge],
    [BUTTON.exclusive]: ['getSpeRecPoint', ...linkRecharge, 'MsgTotalRechargeInfoRsp'],
    [BUTTON.fund]: ['getInvestPoint', 'MsgTotalRechargeInfoRsp'],
    [BUTTON.linkRecharge]: ['getSevenLuckPoint', ...linkRecharge],
    [BUTTON.rushes]: ['getAllRushRedPoint', ...new Set([...rushLevel, ...rushStage, ...rushPoints])],
    [BUTTON.levelRush]: ['getLevelRedPoint', ...rushLevel],
    [BUTTON.stageRush]: ['getPassRedPoint', ...rushStage],
    [BUTTON.arenaRush]: ['getPointRedPoint', ...rushPoints],
    [BUTTON.levelRushRewards]: ['getLevelRedPoint', ...rushLevel],
    [BUTTON.stageRushRewards]: ['getPassRedPoint', ...rushStage],
    [BUTTON.arenaRushRewards]: ['getPointRedPoint', ...rushPoints],
    [BUTTON.flashSale]: ['getActQuickGiftRedPoint', 'MsgActSeckillRwdInfoRsp'],
    [BUTTON.overlordExchange]: ['getOverExchangRedPoint', 'MsgExchangeUpdate'],
    [BUTTON.adventures]: ['getAdventureRedPoint', 'MsgAdventrueUpdate', 'AdventureRedPoint'],
    [BUTTON.festivalTasks]: ['getHalloweenTaskPoint', 'MsgHolidayUpdate'],
    [BUTTON.ministry]: ['getOfficeRankRedPoint', ...officialRank],
    [BUTTON.dailyGift]: ['actDayPoint', 'MsgDailyGiftInfoRsp', 'MsgDailyGiftRwdRsp'],
    [BUTTON.treasureGift]: ['actTreDayPoint', 'MsgTreasureGiftInfoRsp', 'MsgTreasureGiftRwdRsp'],
    [BUTTON.sevenSigns]: ['getSevenDayPoint', 'MsgSevenSignInfoRsp', 'MsgSevenSignRwdRsp'],
    20001: [
      'getWelfarePoint',
      ...weekParcel,
      ...dailyRecharge,
      ...linkRecharge,
      'MsgActDirectBigRecRsp',
      'MsgTotalRechargeInfoRsp',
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
    [BUTTON.dungeons]: ['getTrainbPoint', ...ore, ...boss, ...tower, 'MsgRoleAttrUpdate'],
    [BUTTON.ore]: ['getDigPoint', ...ore],
    [BUTTON.giant]: ['getDzBossCount', ...boss],
    10310: ['getDailyCount', 'MsgEndDailyPassRsp', 'MsgDailyPassBuyCountRsp', 'MsgDailyPassRsp'],
    10320: ['getDigCount', 'MsgCountUpdate'],
    10330: ['getArrestCount', 'MsgCountUpdate'],
    10340: ['getDzBossCount', ...boss],
    10350: ['getWeaponCount', 'MsgCountUpdate'],
    10360: ['getEnergyCount', 'MsgCountUpdate'],
  },
  Role: {
    [BUTTON.share]: ['getSharePoint', 'MsgTaskUpdate'],
  },
  Mechanism: {
    [BUTTON.machines]: ['getMechanismPoint', ...gearEvents],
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

function gearBadges(gear: number): Rows<DataClasses['Mechanism']> {
  return {
    [gear]: ['getMechaPointById', ...gearEvents],
    [gear * 10]: ['getActPoint', 'MsgGearDressRsp'],
    [gear * 10 + 1]: ['getUpLvPoint', 'MsgGearLvUpRsp', 'MsgGearDressRsp'],
    [gear * 10 + 2]: ['getUpStarPoint', 'MsgGearStarUpRsp', 'MsgGearDressRsp'],
    [gear * 10 + 3]: ['getLinkPoint', 'MsgGearFettersRsp'],
  };
}

function entriesOf(
  dcls: string,
  rows: Record<number, readonly [func: string, ...events: readonly string[]]>,
): Record<number, RedPointEntry> {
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
