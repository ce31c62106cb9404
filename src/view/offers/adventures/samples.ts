import type { Samples } from '../../dev/kit/sample';

const now = Math.floor(Date.now() / 1000);
const times = { openTimeS: 1, openTimeE: now + 462_000, showTimeS: 1, showTimeE: now + 462_000 };
const offer = { expire: now + 5076, count: 0, limitBuy: 1 };

export const samples: Samples = {
  adventure_sys: {
    messages: {
      MsgActListRsp: { list: [{ uid: '10160-1', actId: 10160, ...times, timeType: 1 }] },
      MsgAdventrueUpdate: { list: [1, 3, 2].map(key => ({ ...offer, key, status: key === 2 ? 1 : 0 })) },
    },
  },
};
