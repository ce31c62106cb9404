import type { Arena, Common } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { farStage, ownRole, type Samples } from '../../dev/kit/sample';

const rival = (name: string, head: number, lv: number, point: number, attack = 0): Arena.Opponent => {
  return { roleId: head, name, lv, head, point, rank: 1 + Math.floor(point / 500), attack };
};
const arenaList = [
  rival('何惊鸿', HERO.lvBu, 109, 6420),
  rival('青萝', HERO.simaYi, 107, 1890),
  rival('小楼听雨', HERO.guanYu, 105, 1760, 2),
  rival('千钧', HERO.xiahouDun, 98, 1510),
  rival('李长风', HERO.dianWei, 94, 1490, 1),
];
const best = ['醉卧沙场', '韦孤城', '司马长歌'].map((name, place): Common.RankEntry => {
  const lv = 113 - place;
  return {
    roleId: place + 1,
    name,
    aname: '',
    head: HERO.lvBu,
    lv,
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 4,
    rankValue: [3200 - 200 * place],
    point: 3200 - 200 * place,
    rank: place + 1,
  };
});
const counter = { today: 4, todayall: 5, nextcount: 0, buy: 0, toweekall: 70, buyweek: 0, costcount: 10 };
const messages = {
  ...ownRole,
  ...farStage,
  MsgAllCountRsp: { data: [{ ...counter, type: 107 }] },
  MsgArenaInfoRsp: { point: 1740, rank: 4, arenaList },
  MsgRankListRsp: { list: best },
};

export const samples: Samples = {
  city_duel_sys: { messages },
  city_duel2_sys: { messages, hub: { name: 'city_duel_sys' } },
  city_duel2_pop: { messages },
  city_duel2_unit: { rows: [{ name: '虎贲', rewId: 20_114 }] },
  city_duel3_unit: { rows: arenaList.slice(0, 3), messages },
  city_duel9_pop: { data: { point: 1740 } },
};
