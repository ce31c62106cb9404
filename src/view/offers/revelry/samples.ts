/*
 * Provides example data for showing the revelry's views without a server. Rows feed single list
 * units, data goes to a view as its opening argument, and messages stand for what the server has
 * sent. The shared cards, items and role state at the top keep the samples consistent with one
 * another.
 */
import { ACTIVITY, BUTTON, HERO, ITEM } from '../../../../content/names';
import { farStage, now, ownRole, running, type Samples } from '../../dev/kit/sample';

/**
 * Later spreads win, so the running activity overrides whatever the stage and role samples set
 * under the same key.
 */
const during = (actId: number) => ({ ...farStage, ...ownRole, ...running(actId) });

const heroes = [
  HERO.dianWei,
  HERO.zhangLiao,
  HERO.yellowTurban,
  HERO.zhangBao,
  HERO.chenGong,
  HERO.huaXiong,
  HERO.ironGuard,
  HERO.xiliangRider,
  HERO.pangTong,
];
/**
 * Nine cards at the odd positions 1, 3 and so on up to 17, so that open and covered ones
 * alternate.
 */
const turnCard = heroes.map((id, place) => ({ id, pos: 1 + 2 * place }));
/**
 * Covers the three statuses at once: stage 1 has 2, stage 2 has 1, the rest 0.
 */
const eventList = [2, 1, 0, 0, 0].map((status, place) => ({ pos: place + 1, status }));
const cards = { count: 5, nextTime: now + 2538, cost: 20, eventList, turnCard };

const items = [
  { id: ITEM.rankPill, count: 30 },
  { id: ITEM.martialNotes, count: 30 },
  { id: ITEM.starJade, count: 10 },
];
/**
 * The callbacks do nothing, so a tap in the sample is harmless.
 */
const day = { cond: 2, reward: items, paycall() {}, getcall() {} };
const awards = items.slice(1);

/**
 * The pay rows run through status 0, 1 and 2 with counts of 1, 2 and 2 out of 2. The sample of the
 * whole window runs three activities and leaves out superRecharge, so a closed page is seen too;
 * its chooseNum of 3 opens the rebate page.
 */
export const samples: Samples = {
  act_revelry_base_sys: { data: { btnId: BUTTON.revelry }, messages: during(ACTIVITY.cardFlip) },
  act_revelry_flip_board_unit: {
    rows: [
      { name: '', kernel: false, open: false, click() {} },
      { id: HERO.dianWei, name: '典韦', kernel: true, open: true, click() {} },
    ],
  },
  act_revelry_flip_rule_sys: {
    data: {
      curIdx: 2,
      curGet: false,
      actData: Array(5).fill({ reward: awards }),
    },
  },
  act_revelry_flip_rule_unit: {
    rows: [
      { pic: 'chapter-1', isCurrent: false, isDone: true, awards },
      { pic: 'chapter-2', isCurrent: true, isDone: false, awards },
      { pic: 'chapter-3', isCurrent: false, isDone: false, awards },
    ],
  },
  act_revelry_flip_unit: { messages: { ...during(ACTIVITY.cardFlip), MsgTurnCardInfoRsp: cards } },
  act_revelry_pay_award_unit: {
    rows: [0, 1, 2].map(status => ({ ...day, title: '充值2天', count: Math.min(2, 1 + status), status })),
  },
  act_revelry_pay_unit: {
    messages: {
      ...during(ACTIVITY.superRecharge),
      MsgSuperRechargeInfoRsp: {
        awdStatus: [2, 1, 0, 0].map((status, place) => ({ key: place + 1, cond: Math.min(2, place + 1), status })),
        timeList: [],
      },
    },
  },
  act_revelry_rebate_unit: {
    messages: {
      ...during(ACTIVITY.rebate),
      MsgCostRebateRsp: {
        costgold: 1260,
        rwdStatus: [2, 1, 1, 0, 0, 0].map((status, place) => ({ key: place + 1, status })),
      },
    },
  },
  act_revelry_sys: {
    data: { btnId: BUTTON.revelry, chooseNum: 3 },
    messages: { ...during(ACTIVITY.rebate), ...running(ACTIVITY.cardFlip, ACTIVITY.rebate, ACTIVITY.heroFall) },
  },
};
