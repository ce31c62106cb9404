/*
 * Gives the state under each store key its type. These are types alone: nothing of them exists at
 * run time, so they cannot check what really arrives. Most keys take a message type from
 * made/messages as it is, and the helper types describe what is merged, indexed or derived beyond
 * a message. Complete ties the map to msg.StoreKey: a key of StoreKey that is missing in Slices
 * stops the compilation, whereas a surplus key in Slices passes.
 */
import type * as msg from '../made/messages';

/** What the last change of the role's attributes added, where the screen shows gains. */
type Gains = Partial<Record<`add${'coin' | 'gold' | 'exp' | 'support' | 'bless'}`, number>>;

/** What is counted and looked up in the bag all the time. */
interface BagIndex {
  /** Units of each item that can be spent: neither worn nor, as a rule, upgraded. */
  countMgr?: Record<number, number>;
  /** Units that are upgraded and not worn. */
  countLvMgr?: Record<number, number>;
  /** The owned heroes by uid. */
  cardUidData?: Record<number, msg.Bag.BagHero>;
  /** Card ids of the heroes that are at work outside the team. */
  cardIdUp?: Record<number, boolean>;
}

/** A partner with its place, from 0, and what its last gain of experience brought. */
interface PartnerState extends msg.Partner.Partner {
  /**
   * The one required addition: a partner of the message type fits as soon as it has its place,
   * since both changes may be missing.
   */
  paridx: number;
  expChange?: number;
  lvChange?: number;
}

/** Things of which one is worn. */
interface Dress {
  /**
   * May be missing as well as empty, whereas currentDress has to be given even when nothing is
   * worn.
   */
  list?: msg.Common.Worn[];
  /** None is worn: null. */
  currentDress: number | null;
}

/** The terrace of paintings. A list that ran empty is null. */
interface Terrace {
  /**
   * Three cases are possible: missing, null and a list. A test for undefined alone lets null
   * through; optional chaining covers both.
   */
  tongPaint?: msg.TongQueTan.Painting[] | null;
  tarList?: msg.TongQueTan.Painting[] | null;
  paintNum: number;
  expired: number;
}

/** A prize that was chosen: 0 still to be drawn, else drawn. */
type Prize = msg.Common.Reward & { status: number };

/** A private line, as it was sent by either side. */
type PrivateLine = msg.Chat.MsgPMUpdate & { read: boolean };

/** Lets only compile what describes every store key. */
type Complete<S extends Record<msg.StoreKey, object>> = S;

/** What the store holds under each key: mostly the message that fills it, else what the reducers make of several. */
export type Slices = Complete<{
  errorInfo: msg.System.MsgError;
  /**
   * The login reply lies one level down, under a roleInfo that is not the store key of the same
   * name on the next line.
   */
  userInfo: { roleInfo: msg.Login.MsgLoginRsp };
  /**
   * The names of the gains are put together without a capital: "add" and "coin" give addcoin. They
   * are optional, so role data without any gain fits too.
   */
  roleInfo: { roleData: msg.Role.MsgRoleDataRsp & Gains };
  settingInfo: msg.Setting.MsgGetSettingListRsp;
  guideListInfo: msg.Setting.MsgGetGuideListRsp;
  /**
   * A number without a counter has no entry, so a lookup can give undefined although the value
   * type does not say so.
   */
  countInfo: { data: Record<number, msg.Count.Counter> };
  taskInfo: msg.Task.MsgTaskListRsp;
  taskCompInfo: msg.Task.MsgGetTaskCompletedRsp;
  taskdailyInfo: msg.TaskDaily.MsgTaskDailyListRsp;
  getRwdList: msg.OpenFunction.MsgRewardInfoRsp;
  offLineInfo: msg.LogoutRwd.MsgLogoutInfoRsp;
  /**
   * Titles and wardrobe share one shape, so a change of Dress reaches both.
   */
  titleInfo: Dress;
  wardrobeInfo: Dress;
  /**
   * Three things in one object: the bag as sent, the index and the result of buying room. Index
   * and result are optional throughout, so a bare bag message compiles here and the compiler does
   * not notice an index that was never built.
   */
  bagInfo: msg.Bag.MsgBagDataRsp & BagIndex & { buyResult?: msg.Bag.MsgBuyGridRsp };
  equipData: msg.Equip.MsgEquipInfoRsp;
  ernamentData: msg.Cloth.MsgClothInfoRsp;
  silkBagData: msg.Jewely.MsgJewelyInfoRsp;
  godData: msg.Weapon.MsgWeaponInfoRsp;
  horseData: msg.Mount.MsgMountInfoRsp;
  soulData: msg.Soul.MsgSoulInfoRsp;
  formaData: msg.Arrange.MsgArrangeInfoRsp;
  counseData: msg.Counsellor.MsgCounsellorInfoRsp;
  groupData: msg.Card.MsgUpdateCardDataRsp;
  /**
   * Both lists are optional, so an empty object is a valid state and readers must expect either to
   * be missing.
   */
  fightGroupData: { list?: msg.Common.Slot[]; oldList?: msg.Common.Slot[] };
  cardBookInfo: msg.Card.MsgUpdateBookletRsp;
  /**
   * Unlike the index of the bag, dressed is required: a value that lacks it does not compile.
   */
  KaiwuData: msg.Kaiwu.MsgKaiwuInfoRsp & { dressed: number };
  FlagData: msg.Flag.MsgFlagInfoRsp;
  CorpsData: msg.Corps.MsgCorpsInfoRsp;
  GearData: msg.Gear.MsgGearInfoRsp;
  /**
   * The list is wrapped in an object and may be missing; its elements are PartnerState, which need
   * paridx beyond what the message type asks for.
   */
  partnerInfo: { partner?: PartnerState[] };
  parAttrInfo: msg.Partner.MsgPartnerAttrRsp;
  /**
   * Lines are grouped in lists under a number, and each carries its own read mark. Both the whole
   * record and the list under one number can be missing.
   */
  ChatInfo: { chatPMR?: msg.Chat.MsgPMRsp; privateChat?: Record<number, PrivateLine[]> };
  /**
   * The record is the slice itself, with no field around it. JavaScript turns number keys into
   * strings, so Object.keys gives "3" and not 3.
   */
  ChatSkin: Record<number, msg.ChatSkin.Skin>;
  mailInfo: msg.Mail.MsgMailListRsp;
  friendInfo: msg.Friend.MsgFriendListRsp;
  applyFriends: msg.Friend.MsgApplyListRsp;
  CommendListInfo: msg.Friend.MsgCommendFriendListRsp;
  newFriend: msg.Friend.MsgNewAddListRsp;
  RedPacket: msg.RedPacket.MsgRedPacketInfoRsp;
  RedPacketInfo: msg.RedPacket.MsgRedPacketRsp;
  allianceListinfo: msg.Alliance.MsgAllianceListRsp;
  AliReqInfo: msg.Alliance.MsgRequestListRsp;
  allianceMemInfo: msg.Alliance.MsgAllianceMemberListRsp;
  frontInfo: msg.Alliance.MsgFrontRsp;
  protectInfo: msg.Alliance.MsgProtectCacheRsp;
  /**
   * Inwar is required beside the fields of the update, so a value without it does not compile.
   */
  WarInfo: msg.AllianceWar.AlliWarInfoUpdate & { Inwar: boolean };
  LastRankList: msg.AllianceWar.MsgLastRankRsp;
  WarRwdList: msg.AllianceWar.MsgGetPointRwdInfoRsp;
  MsgOreCityInfo: msg.AllianceOreWar.MsgOreCityInfoRsp;
  /**
   * Several rankings lie side by side, one list of entries for each number; WangZheAllRank has the
   * same shape.
   */
  rankInfo: Record<number, msg.Common.RankEntry[]>;
  /**
   * Takes two fields of the battle reply and makes them optional, so the info reply alone fits as
   * well. Their types follow the message, and if one is renamed there, Pick no longer compiles.
   */
  arenaInfo: msg.Arena.MsgArenaInfoRsp & Partial<Pick<msg.Arena.MsgArenaBattleRsp, 'record' | 'link'>>;
  arenaRankInfo: msg.Arena.MsgRankListRsp;
  RaceInfo: msg.Race.MsgBattleListInfoRsp;
  WangZheRank: msg.WangZhe.MsgWangZheUpdateRankRsp;
  WangZheAllRank: Record<number, msg.Common.RankEntry[]>;
  TourInfo: msg.FightParty.MsgTourInfoRsp;
  FirstList: msg.FightParty.MsgFirstListRsp;
  SecList: msg.FightParty.MsgSecListRsp;
  LastList: msg.FightParty.MsgLastListRsp;
  LastRank: msg.FightParty.MsgLastRankRsp;
  ServRank: msg.FightParty.MsgGetServRankRsp;
  SecRank: msg.FightParty.MsgSecRankRsp;
  CheckGuess: msg.FightParty.MsgCheckGuessRsp;
  PassLv: msg.MainPass.MsgMainPassLvUpdate;
  PassReward: msg.MainPass.MsgPassRwdInfoRsp;
  DailyCopy: msg.DailyPass.MsgDailyPassRsp;
  BossInfo: msg.WorldBoss.MsgWorldBossInfoRsp;
  dzBossInfo: msg.DZBoss.MsgDZBossInfoRsp;
  WeaponFightInfo: msg.WeaponFight.MsgWeaponFightInfoRsp;
  DigInfo: msg.DigOre.MsgOreInfoRsp;
  CityBuildInfo: msg.MainCity.MsgBuildInfoRsp;
  TempleData: msg.MainCity.MsgTempleInfoRsp;
  CityBookData: msg.MainCity.MsgBookBuildInfoRsp;
  MagicData: msg.MainCity.MsgMagicInfoRsp;
  TongData: msg.MainCity.MsgCTongInfoRsp;
  SageInfo: msg.MainCity.MsgSageInfoRsp;
  FamousCard: msg.MainCity.MsgFamousCardRsp;
  StoveAllData: msg.MainCity.MsgStoveInfoRsp;
  SchoolAllData: msg.MainCity.MsgSchoolInfoRsp;
  PaperList: msg.MainCity.MsgPaperRsp;
  SchoolPaperList: msg.MainCity.MsgSchoolPaperRsp;
  SpecLogInfo: msg.City.MsgSpecLogInfoRsp;
  Banquet: msg.Banquet.MsgBanquetInfoRsp;
  /**
   * Described by hand and not by a message, because its lists may be null.
   */
  TongQueTanInfo: Terrace;
  /**
   * All fields of the second reply are optional here: the info reply fits with none, some or all
   * of them.
   */
  DrillInfo: msg.Drill.MsgDrillInfoRsp & Partial<msg.Drill.MsgDrillMopUpRsp>;
  RisePassInfo: msg.RisePass.MsgRisePassInfoRsp;
  StrategyInfo: msg.Strategy.MsgStrategyInfoRsp;
  fightWorld: msg.CountryFight.MsgFightInfoRsp;
  fightBatData: msg.CountryFight.MsgBattleInfoRsp;
  CruiseInfo: msg.Cruise.MsgCruiseInfoRsp;
  CruiseTaskInfo: msg.Cruise.MsgCruiseTaskInfoRsp;
  MallInfo: msg.Mall.MsgMallBuyInfoRsp;
  OfficialRank: msg.OfficialRank.MsgOfficialRankInfoRsp;
  OfficialMultiple: msg.OfficialRank.MsgOfficialMultipleRsp;
  DailyInfo: { list: number[] };
  /**
   * Despite its name actDataList is typed as the whole reply, not as an array.
   */
  actListInfo: { actDataList: msg.Activity.MsgActListRsp };
  dayInfo: msg.Activity.MsgSignInfoRsp;
  onlineInfo: msg.Activity.MsgOnLineInfoRsp;
  OnceLineInfo: msg.Activity.MsgOnceOnLineInfoRsp;
  SevenDay: msg.Activity.MsgSevenLoginInfoUpdate;
  SevenSign: msg.Activity.MsgSevenSignInfoRsp;
  monthInfo: msg.Activity.MsgMonthCardInfoRsp;
  ActDay: msg.Activity.MsgDailyGiftInfoRsp;
  Treasure: msg.Activity.MsgTreasureGiftInfoRsp;
  SupplyBoxInfo: msg.Activity.MsgSpiritBoxInfoRsp;
  adventrueInfo: msg.Activity.MsgAdventrueUpdate;
  DoubleRecharge: msg.Activity.MsgDoubleRechargeInfoRsp;
  /**
   * The reply is one level down: newRechargeInfo.rechargeInfo. The key consumeInfo is built the
   * same way and repeats its own name inside.
   */
  newRechargeInfo: { rechargeInfo: msg.Activity.MsgNewRechargeInfoRsp };
  /**
   * Holds one update for each number, where the neighbouring keys hold a single message.
   */
  dRechargeUpInfo: Record<number, msg.Activity.MsgDailyRechargeInfoUpdate>;
  linkRechargeInfo: msg.Activity.MsgLinkRechargeInfoRsp;
  ActWeekGiftInfo: msg.Activity.MsgGetActWeekPaceInfoRsp;
  RechargeDirect: msg.Activity.MsgActDirectBigRecRsp;
  InvestData: msg.Activity.MsgTotalRechargeInfoRsp;
  ActQuickGift: msg.Activity.MsgActSeckillRwdInfoRsp;
  ActGenInfo: msg.Activity.MsgGeneralUpdate;
  DrawCardInfo: msg.Activity.MsgDrawCardInfoRsp;
  CorpDraw: msg.Activity.MsgCorpsDrawInfoRsp;
  overExchange: msg.Activity.MsgExchangeUpdate;
  CollectInfo: msg.Activity.MsgCollectItemInfoRsp;
  luckdraw: msg.Activity.MsgWeekendLuckDrawRsp;
  luckrecherge: msg.Activity.MsgRebateUpdate;
  ruyiluck: msg.Activity.MsgRuyiInfoRsp;
  LuckyInfo: msg.Activity.MsgLuckInfoRsp;
  luckweek: msg.Activity.MsgLuckWeekendRsp;
  /**
   * This status belongs to the slice as a whole; each Prize in rewardList has another of its own,
   * where 0 means still to be drawn.
   */
  ChoiceData: { status: number; count: number; rewardList?: Prize[] };
  OptionalDraw: msg.Activity.MsgOptionalInfoRsp;
  Holiday: msg.Activity.MsgHolidayUpdate;
  NewChange: msg.Activity.MsgExchangeItemRsp;
  RecBuy: msg.Activity.MsgRecLimitBuyInfoRsp;
  OpenBox: msg.Activity.MsgOpenBoxInfoRsp;
  SevenLamp: msg.Activity.MsgSevenLampInfoRsp;
  WeaponDraw: msg.Activity.MsgWeaponDrawInfoRsp;
  MountDraw: msg.Activity.MsgMountDrawInfoRsp;
  JewelyDraw: msg.Activity.MsgJewelyDrawInfoRsp;
  ClothDraw: msg.Activity.MsgClothDrawInfoRsp;
  CardDraw: msg.Activity.MsgCardDrawInfoRsp;
  EquipDraw: msg.Activity.MsgEquipDrawInfoRsp;
  DrawHero: msg.Activity.MsgDrawHeroInfoRsp;
  /**
   * Each number leads to a list of states, not to a single one.
   */
  firRewardInfo: Record<number, msg.Activity.KeyState[]>;
  CrossBoss: msg.Activity.MsgCrossBossInfoRsp;
  Fujia: msg.Activity.MsgFujiaWordInfoRsp;
  TurnCard: msg.Activity.MsgTurnCardInfoRsp;
  SuperRecharge: msg.Activity.MsgSuperRechargeInfoRsp;
  CostRebate: msg.Activity.MsgCostRebateRsp;
  EndLess: msg.Activity.MsgEndLessInfoRsp;
  FirstData: msg.Activity.MsgFirstGroupInfoRsp;
  consumeInfo: { consumeInfo: msg.Activity.MsgConsumeInfoUpdate };
  FundInfo: msg.Activity.MsgFundDataUpdate;
  LoopDayRecharge: msg.Activity.MsgLoopRechargeUpdate;
  /**
   * Needs LinkNum from the start, while both lists may be missing.
   */
  lRechargeUpInfo: { LinkNum: number; newCardList?: number[]; awdStatus?: number[] };
  diceBuffData: msg.DiceBuff.MsgDiceBuffRsp;
  auctionInfo: msg.Auction.MsgAuctionListRsp;
  OfficerData: msg.Officer.MsgOfficerInfoRsp;
  HeadFrame: Record<number, msg.HeadFrame.Frame>;
}>;
