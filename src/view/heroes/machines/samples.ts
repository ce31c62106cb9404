import type { Common, Replies } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';

const machine = (id: number, lv: number, star: number, dressed = false) => ({ id, lv, exp: 0, star, dressed });

const messages: Partial<Replies> = {
  MsgBagDataRsp: {
    mapBag: [1081, 1082, 1083, 1084, 70005].map(id => ({ uid: id, id, count: 16 }) as Common.Item),
  },
  MsgGearInfoRsp: {
    list: [
      { ...machine(70001, 3, 3), exp: 24_000 },
      machine(70007, 2, 2, true),
      machine(70003, 6, 5),
      machine(70004, 1, 1),
    ],
    fetters: [{ type: 1, star: 1 }],
  },
};

const link = { type: 1, star: 1, canAct: true, canRaise: true, isFirst: false };

export const samples: Samples = {
  mechanism_main_sys: { messages },
  mechanism_main_unit: {
    messages,
    rows: [70001, 70005].map(type => ({ type, name: '', clickBack: () => {} })),
  },
  mechanism_link_unit: { messages, rows: [link, { ...link, type: 3, star: undefined, isFirst: true }] },
  mechanism_skill_sys: { data: { mecha: 70001 } },
  mechanism_skill_unit: {
    rows: [{ cfgStar: { itemid: 70001, star: 3, buffname: '诸葛连弩·3星', des: '全体武将攻击+8，生命+66' } }],
  },
};
