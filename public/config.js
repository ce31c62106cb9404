// Settings of this deployment. Served as it stands: edit, reload the page, done.
{
  const origin = typeof location === 'undefined' ? 'http://localhost:8080' : location.origin;
  const loginServer = origin;
  const contentServer = origin;
  const configVersion = '1.0.3';
  const buildVersion = '7c1f0e5b9a3d48c6b2e07f94d1a85c3360be2f17';

  // Pictures of the start-up screens; below 0 shows none
  globalThis.PlatImgType = -1;
  globalThis.PlatBgImgType = 1;
  globalThis.LoadingBgType = 1;

  globalThis.Gid = '132';
  // Servers on the list: '0' normal, '1' all, '2' game masters, '3' test
  globalThis.TestVer = '0';
  globalThis.PLANTFORM = 'VOKSAL';
  globalThis.ChannelId = '';

  globalThis.NativeResDir = 'GameRes';
  globalThis.RES_DIR = 'LUMORA_PEXVIN';
  globalThis.HOST = `${loginServer}/login/`;
  globalThis.RES_SERVER = `${contentServer}/res/${globalThis.RES_DIR}/`;
  globalThis.COM_SERVER = `${contentServer}/H5COM/${configVersion}/`;
  globalThis.WEB_SERVER = `${contentServer}/H5Res/${buildVersion}/web/`;
  // The game server's socket: true for wss://, false for ws://
  globalThis.WSS = origin.startsWith('https:');

  globalThis.OpenGuide = true;
  globalThis.PlateTipsOpen = true;
  globalThis.NoticeAuToOpen = true;
  // The account popup remembers who played last
  globalThis.SaveAccount = true;
  globalThis.WelcomeStr = '';
  // Seconds the splash and the health notice are shown
  globalThis.initSceneTime = 1;
  globalThis.showFangChenMi = 0;

  // Purchases without a platform that takes the money: the server may book them unpaid
  globalThis.FreePurchases = true;

  // Filled by the component library
  globalThis.Vexa = {};

  // Switches that are off unless set
  // globalThis.OpenLoginBtn = true; // the sign-in also shows its own login button
  // globalThis.OpenRealName = true; // always sign in with a password
  // globalThis.HideExchange = true; // no exchange entry in the settings view
  // globalThis.NetProtoLogOnOff = true; // network traffic goes to the console
  // globalThis.OPEN_GM = true; // a console for test commands: the server obeys accounts named in its TESTERS
  // globalThis.SaveData = true; // nothing is fetched before a screen needs it
  // globalThis.ShowAllBtn = true; // every function button, whatever the platform
}
