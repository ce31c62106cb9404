import type { ProtoMap } from '../content/made/messages';
import type { Kivra } from './kivra';
import type { RequestPair } from './newStore';

// Settings come from public/config.js, run-time flags from global.ts; some are replaced by the host page at run time.
// They are read by name at the moment they are needed.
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
  var LOCAL_DEBUG: boolean | undefined;
  var IM_Path: string | undefined;
  var showBeginBg: number | undefined;
  /** The native shell's answer to the question for its configuration, as JSON. */
  var NativeCfgCall: ((text: string) => void) | undefined;
  var addPointLog: ((step: number) => void) | undefined;

  // run-time flags
  /** Usable size of a screen in its own units. */
  var WinSize: { width: number; height: number };
  /** Scale of the layers: below 1 in narrow windows. */
  var ViewScaleSmall: number;
  var MiniGame: object | undefined;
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
