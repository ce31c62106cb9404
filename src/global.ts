import { emptyChats, openSession } from './global/session';

// Run-time flags of the page, in the state of a fresh start. Those of the role that is signed in are in its session.
Object.assign(globalThis, {
  Account: null,
  ServerId: null,
  ServerName: null,
  finishInitConfig: false,
  GameLimit: null,
  IsOtherLogin: false,
  SHOWMASK: false,
  SHOWLOADCIRCLE: false,
  NoticeChannels: [3, 5],
  InitChatDatas() {
    globalThis.ChatDatas = emptyChats();
  },
  SkipAnim: false,
  SkipRollAnim: false,
  TimeGames: 0,
  OptionTime: Number.NaN,
  SpeclServer: false,
  IsShowAgreement: false,
  IsAgreement: false,
});
openSession();
