import type { Activity, Common, Descriptor, ProtoMap } from '../content/made/messages';
import type { Kivra } from './app/kivra';
import type { Step } from './global/session';
import type { AgreementReply } from './mgrs/sdk/agreement';
import type { ChatEntry } from './newReducers/social/chat/tabs';
import type { RequestPair } from './newStore';

// Settings come from public/config.js, run-time flags from global.ts; some are replaced by the host page at run time.
// They are read by name at the moment they are needed.
/** What the law allows a minor: money, and seconds of play. */
interface PlayLimit {
  RealName: boolean;
  OncePay: number;
  MonthPay: number;
  AllPay: number;
  /** Seconds left today; a whole day means no limit. */
  GameTime: number;
  /** Hours allowed a day. */
  TimeLength: number;
  /** Class of age, 0 (unknown) to 3. */
  Age: number;
  /** Allowed part of the day, in seconds. */
  TimeLimit?: { start: number; ended: number };
}

/** Where a host page has the trees that it describes itself. */
interface HostUi {
  initConfig(): void;
  UIUrl: string;
  AtlasDirUrl: string;
  AtlasJsonUrl: string;
}

declare global {
  /** The managers, by name. */
  var kivra: Kivra;

  // settings
  var UIConfig: HostUi | undefined;
  /** Downloads archives in place of the game. */
  var ZipHelper: { download(address: string): Promise<ArrayBuffer> } | undefined;
  var PlatImgType: number;
  var PlatBgImgType: number;
  var LoadingBgType: number;
  var Gid: string;
  var TestVer: string;
  var PLANTFORM: string;
  var NativeResDir: string;
  var RES_DIR: string;
  var HOST: string;
  var RES_SERVER: string;
  var COM_SERVER: string;
  var WEB_SERVER: string;
  var WSS: boolean;
  var OpenGuide: boolean;
  var ChannelId: string;
  var WelcomeStr: string;
  var initSceneTime: number;
  var PlateTipsOpen: boolean;
  var showFangChenMi: number;
  var NoticeAuToOpen: boolean;
  var NetProtoLogOnOff: boolean | undefined;
  /** Every function button is there, whatever the platform. */
  var ShowAllBtn: boolean | undefined;
  /** Nothing is fetched before a screen needs it. */
  var SaveData: boolean | undefined;
  /** The console for test commands has its button. */
  var OPEN_GM: boolean | undefined;
  /** The settings offer no gift codes. */
  var HideExchange: boolean | undefined;
  /** Accounts sign in with a password. */
  var OpenRealName: boolean | undefined;

  // what a host page may define
  /** Texts about real names and minors, by fixed places. */
  var RealNameTips: string[] | undefined;
  /** Word on the button of real-name notices. */
  var StrSure: string | undefined;
  var ServId: number | undefined;
  /** Build version of the client that the page carries. */
  var CVER: string | undefined;
  var gparam: { platform?: string } | undefined;
  var VornConfig: { REMOTE_GAME_VER?: string } | undefined;
  /** The account is remembered on this device. */
  var SaveAccount: boolean | undefined;
  /** A new server is entered without waiting for the enter button. */
  var EnterNewServer: boolean | undefined;
  /** The same for an account without any role, as soon as the login screen knows the server. */
  var NewServerRole: boolean | undefined;
  /** The login screen has a button to change the account. */
  var SwitchAccount: boolean | undefined;
  /** Every server of the list can be chosen. */
  var NotLimitEnter: boolean | undefined;
  /** Wants the event "LoadBGFinished" when the login screen's pictures have loaded. */
  var WaitLoadFinish: boolean | undefined;
  /** Days after which a player who comes back is sent to a new server. */
  var PlayerLoginTimeout: number | undefined;
  /** Channel whose customer service answers. */
  var cpchannelid: string | number | undefined;
  /** Nobody is asked to accept the agreement. */
  var CloseAgreement: boolean | undefined;
  var SdkPlatform: string | undefined;
  /** Nothing can be bought for real money, and why. */
  var RechargeClose: boolean | undefined;
  var RechargeCloseTips: string | undefined;
  /** The platform's test payments bring 10 gold each. */
  var SdkPayTest: boolean | undefined;
  /** Without a platform's payment the server is asked to book purchases unpaid. */
  var FreePurchases: boolean | undefined;
  /** The platform's login also gets a button of ours. */
  var OpenLoginBtn: boolean | undefined;
  /** What players write is not checked. */
  var CloseCheckComments: boolean | undefined;
  var HideLoginProgress: boolean | undefined;
  /** Names rows of the table `light`, by view key. */
  var viewLightId: Record<string, number> | undefined;
  /** Tables and protocol map come from where they are worked on, whatever the host says. */
  var LOCAL_DEBUG: boolean | undefined;
  var IM_Path: string | undefined;
  var showBeginBg: number | undefined;
  /** Recharging is allowed on an iPhone, too. */
  var showRechageBtn: boolean | undefined;
  /** The native shell's answer to the question for its configuration, as JSON. */
  var NativeCfgCall: ((text: string) => void) | undefined;
  /** The same with the number of the customer service. */
  var callNativeQQ: ((number: string) => void) | undefined;
  /** Called by the native shell when a download has ended. */
  var LoadNativeCall: ((id: string | number) => void) | undefined;
  var addPointLog: ((step: number) => void) | undefined;

  // run-time flags
  /** Usable size of a screen in its own units. */
  var WinSize: { width: number; height: number };
  /** Scale of the layers: below 1 in narrow windows. */
  var ViewScaleSmall: number;
  var MiniGame: object | undefined;
  var IsWxGame: boolean;
  /** A mini-game on an iPhone: nothing can be paid there. */
  var IosWxGame: boolean | undefined;
  /** Ways to the recharge views are hidden. */
  var HideRecBtn: boolean | undefined;
  /** Height of the home bar of a native shell's phone, in its own units. */
  var botHeight: number;
  /** False while the health notice is shown: the login screen waits for it. */
  var GameInit: boolean;
  var RechargeSuccess: boolean;
  /** Price of the purchase under way. */
  var CurPayCost: number;
  /** File name to parsed JSON: saves a request for each small file. */
  var ImportConfigs: Record<string, unknown> | undefined;
  /** Message descriptors by model and name; absent until the protocol map has loaded. */
  var Proto_MAP: ProtoMap;
  var RoleId: number | null;
  var Account: string | null;
  var ServerId: number | null;
  var ServerName: string | null;
  /** The role was created in this login. */
  var IsNewRole: boolean;
  /** The role's level when the last login was complete. */
  var oldLv: number | undefined;
  /** Server second at which the login began. */
  var loginTime: number | null;
  /** All tables have loaded. */
  var finishInitConfig: boolean;
  /** Limits for a minor; null for everybody else. */
  var GameLimit: PlayLimit | null;
  /** The account has signed in elsewhere. */
  var IsOtherLogin: boolean;
  /** Somebody asks for the input mask, or for the loading circle: the tutorial waits. */
  var SHOWMASK: boolean;
  var SHOWLOADCIRCLE: boolean;
  /** Rounds of the idle stage since the last automatic fight. */
  var PassRound: number;
  /** Channel that the chat shows. */
  var nowChannel: number;
  /** Chat channels whose notices scroll across the top. */
  var NoticeChannels: readonly number[];
  /** The next details of another player open on the shared line-up. */
  var ShareView: boolean;
  /** A replay was asked for from the battle history. */
  var BackBattle: boolean;
  /** A won stage of the campaign still waits for its reward. */
  var ReqPassInfo: boolean;
  /** What a battle brought, and its type: told when its result is shown. */
  var ProReward: Common.Reward[] | null;
  /** Points of the ladder that are worth another star: to be told when it is shown again. */
  var newKing: number | null;
  var ProBattleType: number | null;
  /** A purchase that the buy prompt has pending, and what it costs. */
  var ShowBuyId: number | null;
  var ShowBuyNum: number | null;
  var ShowBuyProto: Descriptor | null;
  var ShowBuyPrice: number | null;
  var ShowBuyCurrency: string | null;
  /** Lucky draws show their prizes at once. */
  var SkipAnim: boolean;
  /** Nobody walks over the board: he stands at once where the dice lead. */
  var SkipRollAnim: boolean;
  /** What is being picked for the ring of one's choice: places in each tier, in their order. */
  var ConsumerChoose: Record<number, number[]>;
  /** Which sets of prizes are being chosen for the tree of wishes, by grade. */
  var SelectTurnTtype: Activity.WheelPick[];
  /** Seconds since start-up. */
  var TimeGames: number;
  /** Seconds since the last touch; no number before the first one. */
  var OptionTime: number;
  /** Seconds until tabs and buttons answer again, and until friends can be searched again. */
  var BtnToCd: number | null;
  var FriendCd: number | null;
  /** A free recruitment waits; cleared by the recruitment. */
  var FreeDraw: boolean;
  /** The giant boss can be fought; the legion war is on. */
  var DZBossOnTime: boolean;
  var LEWAROPEN: boolean;
  /** A patrol has ended; the first painting is done; an adventure is running. */
  var WorldPostTime: boolean;
  var CenterRedPoint: boolean;
  var AdventureRedPoint: boolean;
  /** False hides a button of the main screen that could be open. */
  var BtnShowState: Record<number, boolean>;
  /** By button: true until the role has opened it today. */
  var FirstRedBtnIds: Record<number, boolean>;
  /** The player has seen what the buildings have ready. */
  var HaveGetBuildRwd: boolean;
  /** The player has asked to enter the world map; the country war. */
  var EnterHome: boolean;
  var EnterBat: boolean;
  /** The own team of the country war that gets the player's orders. */
  var selectUid: number;
  /** The own figure roams the world map by itself. */
  var AutoRun: boolean;
  var BattleSpeed: number;
  /** Type of the battle that is shown, or was the last one. */
  var BattleType: number;
  /** Whom or what the battle is fought against, as its title says. */
  var ProName: string;
  /** Text of `i18n` that the next battle has for its title, with `ProName` in it. */
  var BattleCustomType: number | null;
  /** The arrested boss that is fought, and its row. */
  var BossData: { bossData?: Pick<Common.Boss, 'id' | 'hp'>; bossCfg: { id?: number; hp?: number } } | null;
  /** How the player stands in the legion war. */
  var LegBatInfo: Record<'rankNum' | 'score' | 'killNum' | 'addAttr' | 'winStr', string | number> | null;
  /** Seconds that the war machines take to show up before its first round. */
  var MecTime: number;
  /** It is a replay from the history. */
  var isHistory: boolean;
  /** The last battle was lost. */
  var ShowLose: boolean;
  /** Stages are challenged one after the other. */
  var AutoFight: boolean;
  /** The stage that is fought now was challenged without a tap. */
  var AutoChallenge: boolean;
  /** The field of the legion war that the player has entered last. */
  var EnterSceneId: number;
  /** In that war the player may fight: nobody does who rests. */
  var ImRelive: boolean;
  /** Level of the city's trial whose boss was fought last: its map opens again. */
  var ExerciseGroupId: number | null;
  /** How far a login has come. The flags that follow only tell what this says. */
  var LoginStep: Step;
  /** No login has been answered since start-up or the last full reset. */
  const FirstLogin: boolean;
  const reconnect: boolean;
  /** A login is on its way from the enter button to the first scene. */
  const Loading: boolean;
  /** The enter button was pressed, and the role data have not come yet. */
  const IsLogin: boolean;
  /** The login has asked for the role data: the login batch need not. */
  const RequestRoleData: boolean;
  /** The first scene of this login stands. */
  const FirstLoadEnd: boolean;
  /** The account has been away so long that it starts on a new server. */
  var SpeclServer: boolean;
  /** Somebody asks the player who they are: the platform, or a view of ours. */
  var IsShowLogin: boolean;
  /** The platform's login has been started. */
  var IsShowSdkLogin: boolean;
  /** How often nobody was found signed in, and nobody was asked. */
  var IsShowLoginCallCount: number;
  /** The agreement's texts have been asked for. */
  var IsShowAgreement: boolean;
  /** The agreement has been accepted on this device. */
  var IsAgreement: boolean;
  var AgreementJson: AgreementReply | undefined;
  /** The lines of each chat tab, oldest first. */
  var ChatDatas: ChatEntry[][];
  /** Empties the chat tabs. */
  var InitChatDatas: () => void;
  /** The friend whom the player last wrote to. */
  var lastPMRoleId: number | null;
  /** A pack of heroes was opened: the next ones that come are shown. */
  var NewCard: boolean;
  /** Heroes by uid on the country-war teams that are being edited, 0 for an empty place. */
  var GroupUid: Record<number, number[]>;
  /** What another player's heroes wear, while that player is looked at. */
  var OtherData: Partial<Record<'weapon' | 'cloth' | 'jewely' | 'equip' | 'soul', Common.GearPos[]>>;
  /** Activity requests that wait for the activity configurations. */
  var ActProtoDatas: RequestPair[];
  /** Function buttons whose gated requests have been sent. */
  var reqProtoIds: Record<number, boolean>;
}
