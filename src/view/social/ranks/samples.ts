import type { Common } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

const PEOPLE = [
  ['醉卧沙场', '龙骧营', HERO.ownGuard, 133],
  ['韦孤城', '虎豹骑', HERO.simaYi, 130],
  ['何惊鸿', '陷阵营', HERO.guanYu, 129],
  ['司马长歌', '', HERO.sunShangxiang, 129],
  ['千钧', '', HERO.xiahouDun, 128],
  ['小楼听雨', '无当飞军', HERO.dianWei, 127],
  ['白马听风', '龙骧营', HERO.zhaoYun, 36],
] as const;

const list = PEOPLE.map(
  ([name, aname, head, lv], place): Common.RankEntry => ({
    roleId: place < 6 ? place + 1 : OWN_ID,
    name,
    aname,
    head,
    lv,
    title: [7, 0, 5][place] ?? 0,
    outfit: place ? 0 : 5,
    allipos: 1,
    type: 10,
    rankValue: [lv],
    point: 0,
    rank: place + 1,
  }),
);
const messages = { ...ownRole, MsgGetRankListRsp: { type: 10, list } };

export const samples: Samples = {
  common_rank_sys: { messages },
  common_rank_unit: { rows: list.slice(1, 5).map(entry => ({ entry, value: '车骑将军·十' })), messages },
};
