import type { Descriptor, ProtoMap } from '../content/made/messages';
import type { Kivra } from './kivra';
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

declare global {
  /** The managers, by name. */
  var kivra: Kivra;

  // settings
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

  // what a host page may define
  /** Texts about real names and minors, by fixed places. */
  var RealNameTips: string[] | undefined;
  /** Word on the button of real-name notices. */
  var StrSure: string | undefined;
  var ServId: number | undefined;
  var HideLoginProgress: boolean | undefined;
  /** Names rows of the table `light`, by view key. */
  var viewLightId: Record<string, number> | undefined;
  var LOCAL_DEBUG: boolean | undefined;
  var IM_Path: string | undefined;
  var showBeginBg: number | undefined;
  /** The native shell's answer to the question for its configuration, as JSON. */
  var NativeCfgCall: ((text: string) => void) | undefined;
  /** Called by the native shell when a download has ended. */
  var LoadNativeCall: ((id: string | number) => void) | undefined;
  var addPointLog: ((step: number) => void) | undefined;

  // run-time flags
  /** Usable size of a screen in its own units. */
  var WinSize: { width: number; height: number };
  /** Scale of the layers: below 1 in narrow windows. */
  var ViewScaleSmall: number;
  var MiniGame: object | undefined;
  /** A mini-game on an iPhone: nothing can be paid there. */
  var IosWxGame: boolean | undefined;
  /** False while the health notice is shown: the login screen waits for it. */
  var GameInit: boolean;
  var RechargeSuccess: boolean;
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
  /** A purchase that the buy prompt has pending, and what it costs. */
  var ShowBuyId: number | null;
  var ShowBuyNum: number | null;
  var ShowBuyProto: Descriptor | null;
  var ShowBuyPrice: number | null;
  var ShowBuyCurrency: string | null;
  /** No login has completed since start-up or the last full reset. */
  var FirstLogin: boolean;
  /** A login is on its way from the login screen to the first scene. */
  var Loading: boolean;
  /** A full reset is under way or done, and no login has answered since. */
  var reconnect: boolean;
  /** The login screen has asked for the role data: the login batch need not. */
  var RequestRoleData: boolean;
  /** Empties the chat channels. */
  var InitChatDatas: (() => void) | undefined;
  /** Activity requests that wait for the activity configurations. */
  var ActProtoDatas: RequestPair[];
  /** Function buttons whose gated requests have been sent. */
  var reqProtoIds: Record<number, boolean>;
}
