/** How far the player has come on the way into the game. */
export enum Step {
  /** On the login screen. */
  Out,
  /** The game server was asked to let the account in. */
  Asking,
  /** The account makes its first role on this server. */
  Creating,
  /** The role's data were asked for. */
  Fetching,
  /** They are there, and the tables on their way. */
  Loading,
  /** All that the role's screens show was asked for. */
  Filling,
  /** The first scene opens. */
  Entering,
  Playing,
  /** Over a new link, the game server was asked to let the role go on. */
  Returning,
}

const CHAT_TABS = 8;

export const emptyChats = (): typeof ChatDatas => Array.from({ length: CHAT_TABS }, () => []);

/** What belongs to the role that is signed in, as it is before anybody has. */
const freshSession = () =>
  ({
    LoginStep: Step.Out as Step,
    RoleId: null,
    IsNewRole: false,
    oldLv: undefined,
    loginTime: null,
    IsShowLogin: false,
    IsShowSdkLogin: false,
    IsShowLoginCallCount: 0,
    PassRound: 0,
    nowChannel: 0,
    ChatDatas: emptyChats(),
    lastPMRoleId: null,
    NewCard: false,
    GroupUid: {},
    OtherData: {},
    ShareView: false,
    BackBattle: false,
    ReqPassInfo: false,
    ProReward: null,
    newKing: null,
    ProBattleType: null,
    ShowBuyId: null,
    ShowBuyNum: null,
    ShowBuyProto: null,
    ShowBuyPrice: null,
    ShowBuyCurrency: null,
    RechargeSuccess: false,
    CurPayCost: 0,
    BtnToCd: null,
    FriendCd: null,
    FreeDraw: false,
    DZBossOnTime: false,
    LEWAROPEN: false,
    WorldPostTime: false,
    CenterRedPoint: false,
    AdventureRedPoint: false,
    BtnShowState: {},
    FirstRedBtnIds: {},
    HaveGetBuildRwd: false,
    EnterHome: false,
    EnterBat: false,
    selectUid: 1,
    AutoRun: false,
    BattleSpeed: 1,
    BattleType: 0,
    ProName: '',
    BattleCustomType: null,
    BossData: null,
    LegBatInfo: null,
    MecTime: 0,
    isHistory: false,
    ShowLose: false,
    AutoFight: false,
    AutoChallenge: false,
    EnterSceneId: 0,
    ImRelive: true,
    ExerciseGroupId: null,
    ConsumerChoose: {},
    SelectTurnTtype: [],
    ActProtoDatas: [],
    reqProtoIds: {},
  }) satisfies Partial<typeof globalThis>;

/** Forgets the role that was signed in, whole. All code reads and writes the session by plain names. */
export function renewSession(): void {
  Object.assign(globalThis, freshSession());
}

const isWithin = (first: Step, last: Step) => () => LoginStep >= first && LoginStep <= last;

/** What code asks about a login; nobody sets these. */
const questions = {
  FirstLogin: isWithin(Step.Out, Step.Asking),
  reconnect: isWithin(Step.Out, Step.Asking),
  Loading: isWithin(Step.Asking, Step.Entering),
  IsLogin: isWithin(Step.Asking, Step.Fetching),
  RequestRoleData: isWithin(Step.Fetching, Step.Entering),
  FirstLoadEnd: isWithin(Step.Playing, Step.Returning),
};

export function openSession(): void {
  renewSession();
  for (const [name, get] of Object.entries(questions)) {
    Object.defineProperty(globalThis, name, { configurable: true, enumerable: true, get });
  }
}
