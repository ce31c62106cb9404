import { HERO } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

const list = ['醉卧沙场', '青萝', '司马长歌', '何惊鸿', '李长风'].map((name, place) => {
  const head = [HERO.ownSpear, HERO.ownArcher, HERO.ownSage, HERO.ownGuard, HERO.ownSpear][place];
  return {
    name,
    lv: 111 - 3 * place,
    rank: [21, 26, 30, 33, 41][place],
    power: 88_000 - 4000 * place,
    head,
    outfit: 0,
  };
});
const counter = { today: 8, todayall: 10, nextcount: 0, buy: 0, toweekall: 70, buyweek: 0, costcount: 10 };
const messages = {
  MsgRoleAttrUpdate: { data: [...ownRole.MsgRoleAttrUpdate!.data!, { name: 'power', value: '78600' }] },
  MsgAllCountRsp: { data: [{ ...counter, type: 17 }] },
  MsgBattleListInfoRsp: { list, rank: 36 },
};

export const samples: Samples = {
  city_arena_sys: {
    messages,
    opened: () => kivra.NewStore.triggerDesignListener('MsgBattleListInfoRsp', messages.MsgBattleListInfoRsp),
  },
  city_arena_unit: { rows: list.slice(0, 1) },
  city_arena_pop: { messages },
  city_arena2_unit: { rows: [{ rank: [1, 1], reward: 20_201 }] },
};
