import { ACTIVITY, HERO, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const rwdStatus = [2, 0, 0, 0, 0].map((status, place) => ({ key: place + 1, status }));
const info = { count: 57, times: 23, free: 1, bitRwd: HERO.zhugeLiang, rwdStatus };
const during = { ...ownRole, ...running(ACTIVITY.heroFall), MsgDrawHeroInfoRsp: info };

const heros = [HERO.guanYu, HERO.liuBei, HERO.caoCao, HERO.zhouYu, HERO.zhugeLiang].map(id => ({ id }));
const cfgs = [10, 30, 60, 100, 200].map((goal, place) => ({
  key: place + 1,
  goal,
  reward: [{ type: 'Item', id: ITEM.recruitOrder, count: place + 1 }],
}));
const award = { item: { id: ITEM.recruitOrder, count: 2 }, count: 30, status: 0, isReached: false };

export const samples: Samples = {
  act_revelry_draw_unit: { messages: during },
  act_revelry_draw_award_pop: { data: { cur: 23, max: 30, info, cfgs } },
  act_revelry_draw_award_unit: { rows: [{ ...award, status: 2, isReached: true }, award] },
  act_revelry_draw_hero_pop: { data: { index: 4, heros, selcall() {} } },
  act_revelry_draw_hero_unit: {
    rows: heros.slice(0, 2).map((hero, idx) => ({ idx, sel: !idx, hero, choose() {} })),
  },
};
