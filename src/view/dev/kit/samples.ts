import type { Replies } from '../../../../content/made/messages';
import { tabSamples } from './tab_samples';

/** What a view gets to show when it is opened outside of a game. */
export interface Sample {
  /** Its open data. */
  data?: unknown;
  /** What the server would have sent before. */
  messages?: Partial<Replies>;
  /** What its opener does once it stands. */
  opened?: (view: never) => void;
  /** For a row of lists: what each of several gets. */
  rows?: readonly unknown[];
  /** What the owner of the list does with each. */
  filled?: (row: never, place: number) => void;
}

const DAY = 24 * 3600;
const today = Math.floor(Date.now() / 1000);
const runningActivity = (actId: number, days: number) => {
  const [start, end] = [today - DAY, today + days * DAY];
  return { uid: '', actId, openTimeS: start, openTimeE: end, showTimeS: start, showTimeE: end, timeType: 1 };
};

/** The stage of a player who has come far, with what runs there. */
const farStage: Partial<Replies> = {
  MsgMainPassLvUpdate: { passLv: 127 },
  MsgActListRsp: { list: [10_145, 10_154, 10_157, 10_164, 10_170, 10_183].map(runningActivity) },
};

/** A battle in which one blow decides. */
const duel = {
  type: 13,
  isHistory: true,
  exchange: false,
  result: 2,
  beginInfo: [
    { side: 1, pos: 1, hp: 900 },
    { side: 2, pos: 1, hp: 400 },
  ],
  ownGroup: [{ pos: 1, imageId: 10_101, name: '白马听风', job: 1, quality: 5, lv: 36, owner: true }],
  otherGroup: [{ pos: 1, imageId: 10_104, name: '醉卧沙场', job: 2, quality: 4, lv: 35, owner: true }],
  flowList: [
    {
      count: 1,
      flowList: [
        { id: 1, originType: 2, oriSidePos: [{ side: 1, pos: 1 }], tarSidePos: [{ side: 2, pos: 1, value: 0 }] },
      ],
    },
  ],
};

/** By the name of the view. */
export const samples: Record<string, Sample> = {
  ...tabSamples,
  act_actbtns_sys: { data: { btnId: 1093 }, messages: farStage },
  common_info_pop: { data: { id: 1 } },
  common_itemTips_pop: {
    opened: (view: { setData(data: object): void; showWayBotton(): void }) => {
      view.setData({ itemData: { id: 1001 } });
      view.showWayBotton();
    },
  },
  friend_flower_anim: { data: { txtId: 0, str: ['诸葛亮送给黄月英九十九朵牡丹'] } },
  login_GongG_pop: { data: [{ id: 1, type: 1, title: '开卷公告' }] },
  login_agreement_sys: {
    data: {
      type: 1,
      notice: {
        explain: {
          title: '用户协议',
          content: ['一、账号', '二、文明游戏', '三、公平竞技', '四、虚拟物品', '五、服务变更', '六、未成年人']
            .map(heading => `${heading}\n请妥善保管账号与密码，尊重其他玩家，不使用外挂或脚本，也不利用程序漏洞牟利。`)
            .join('\n\n'),
        },
        privacy: {
          title: '隐私保护指引',
          button: '隐私保护指引',
          show: '1',
          content: "我们只保存运行游戏所必需的信息。\n<on click='openUrl|https://example.com/'><u>查看全文</u></on>",
        },
      },
    },
  },
  login_real_name_pop: {
    data: { str: '未成年人每日游戏时间为一小时，请合理安排，享受健康生活。', surename: '知道了' },
  },
  login_reconnect_pop: { data: { type: 2 } },
  main_bottom_sys: {
    messages: {
      MsgWorldChatUpdate: {
        msgList: [
          {
            channel: 1,
            roleId: 7,
            msg: {
              roleId: 7,
              name: '醉卧沙场',
              lv: 95,
              servId: 1,
              str: ['军团战还差两人，速来！'],
              txtId: 0,
              key: 0,
              time: 1,
              expired: 0,
              player: [],
              item: [],
              num: [],
            },
          },
        ],
      },
    },
  },
  main_btn_unit: { rows: [1025, 1037, 1086], messages: farStage },
  plot_sys: { data: [19, 20, 21] },
  main_fly_tips: { opened: (view: { setCoinArr(ids: number[]): void }) => view.setCoinArr([1, 4]) },
  main_newbuild_pop: { data: [1023] },
  main_newfunc_pop: { data: [1030] },
  main_sceneUI_sys: { messages: farStage },
  battle_scene_sys: { data: { battleInfo: duel, blackEnd: true } },
  battle_reward_sys: { messages: { MsgMainPassLvUpdate: { passLv: 12 }, MsgPassRwdInfoRsp: { list: [1] } } },
  offline_sys: {
    messages: { MsgMainPassLvUpdate: { passLv: 12 }, MsgLogoutInfoRsp: { allLogout: 0, curOut: 31_000 } },
  },
  result_lose_sys: { messages: farStage },
  result_win_sys: {
    messages: { MsgMainPassLvUpdate: { passLv: 12 } },
    data: {
      reward: [
        { id: 2, count: 2400 },
        { id: 4, count: 12_500 },
        { id: 1019, count: 1 },
      ],
    },
  },
  common_alert6_pop: {
    opened: (view: { ask(options: object): void }) =>
      view.ask({
        title: '加速建造',
        describe:
          '是否花费<color=#b92d24><b>200</b></color>元宝立即完成\n<color=#186a78><b>校场 31级</b></color>的升级？',
      }),
  },
};

/** Who is playing while views are looked at. */
export const ownRole: Partial<Replies> = {
  MsgRoleAttrUpdate: {
    data: Object.entries({
      roleId: 100_001,
      name: '白马听风',
      head: 10_001,
      lv: 36,
      gold: 3280,
      coin: 86_400,
      exp: 1_280_000,
    }).map(([name, value]) => ({
      name,
      value: String(value),
    })),
  },
};
