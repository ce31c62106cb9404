import type { Replies } from '../../../../content/made/messages';
import { GEAR, ITEM } from '../../../../content/names';
import { now, type Samples } from '../../dev/kit/sample';

const messages: Partial<Replies> = {
  MsgCorpsDrawInfoRsp: { times: 7, freeCd: now + 30_000, last: 1420 },
};
const list = [
  GEAR.tigerLeopardRiders,
  GEAR.qingzhouTroops,
  GEAR.danyangTroops,
  GEAR.rattanTroops,
  GEAR.qingzhouTroops,
  GEAR.jiefanTroops,
  GEAR.danyangTroops,
  GEAR.qingzhouTroops,
  GEAR.whitePlumeGuards,
  GEAR.qingzhouTroops,
].map(id => ({ id, count: 1 }));

export const samples: Samples = {
  corp_draw_sys: { messages },
  corp_tankexc_sys: { messages },
  corp_tanklit_unit: {
    messages,
    rows: [GEAR.rattanTroops, GEAR.tigerLeopardRiders].map(id => ({
      mallCfg: { id: 3_400_000 + id, type: 34, itemModelId: 3_400_000 + id, costtype: ITEM.troopPoint, cost: 300 },
      exchange: () => {},
    })),
  },
  common_getcorp_sys: { data: { list } },
  common_corps_unit: { rows: [{ cardId: GEAR.tigerLeopardRiders }, { cardId: GEAR.qingzhouTroops }] },
};
