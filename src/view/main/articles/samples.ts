import type { Samples } from '../../dev/kit/sample';

const article = (id: number, agree: number) => ({ id, version: 1, agree, reward: 0 });
const count = (id: number, likes: number) => ({ id, version: 1, count: likes });

export const samples: Samples = {
  strategy_sys: {
    messages: {
      MsgStrategyInfoRsp: {
        strategy: [article(1, 1), article(3, 1)],
        agreeList: [1286, 964, 731, 412, 388, 205].map((likes, place) => count(place + 1, likes)),
      },
    },
    before() {
      kivra.LoginMgr.noticeList = [{ id: 3, type: 4, title: '' }];
    },
  },
  strategy_unit: {
    rows: [
      { row: { id: 1, title: '前排后排怎么站，看这篇就够' }, liked: true, count: 731, open() {} },
      { row: { id: 2, title: '元宝花在哪里最划算' }, liked: false, count: 0, open() {} },
    ],
  },
};
