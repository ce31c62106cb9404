import { ownRole, type Samples } from '../../dev/kit/sample';

const NAMES = [
  ...['醉卧沙场君莫笑', '白马听风', '韦孤城', '老卒温酒', '何惊鸿', '云中鹤', '青萝', '李长风'],
  ...['司马长歌', '千钧', '小楼听雨', '映雪', '陆听涛', '南宫夜雨', '一剑霜寒', '江山如画'],
];
const people = NAMES.map((name, place) => ({ roleId: place + 1, name, lv: 113 - place }));
const list = people.map((person, place) => ({ ...person, rank: place + 1, winCount: 15 - place, falseCount: place }));
const messages = { ...ownRole, MsgGetServRankRsp: { total: 60, list }, MsgSecRankRsp: { list } };
const finals = [1, 2, 3].map(group => ({ group, list: people.toReversed() }));

export const samples: Samples = {
  city_duel3_pop: { messages },
  city_duel6_unit: { rows: [{ group: 1, rank: [1, 1], name: '冠军', reward: 55_009 }] },
  city_duel7_sys: {
    messages,
    hour: 22,
    // legions have a message of the same name
    before: () => kivra.NewStore.dispatchData(Proto_MAP.FightParty.MsgLastRankRsp.id, { list: finals }),
  },
  city_duel8_unit: { rows: [{ ...list[0], total: 60 }] },
  city_duel9_unit: { rows: [list[0], { ...people[1], group: 1 }] },
};
