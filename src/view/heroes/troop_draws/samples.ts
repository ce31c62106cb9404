import type { Replies } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';

const messages: Partial<Replies> = {
  MsgCorpsDrawInfoRsp: { times: 7, freeCd: Math.floor(Date.now() / 1000) + 30_000, last: 1420 },
};
const list = [42601, 42301, 42302, 42401, 42301, 42402, 42302, 42301, 42503, 42301].map(id => ({ id, count: 1 }));

export const samples: Samples = {
  corp_draw_sys: { messages },
  corp_tankexc_sys: { messages },
  corp_tanklit_unit: {
    messages,
    rows: [42401, 42601].map(id => ({
      mallCfg: { id: 3_400_000 + id, type: 34, itemModelId: 3_400_000 + id, costtype: 1130, cost: 300 },
      exchange: () => {},
    })),
  },
  common_getcorp_sys: { data: { list } },
  common_corps_unit: { rows: [{ cardId: 42601 }, { cardId: 42301 }] },
};
