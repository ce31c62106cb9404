import { HERO, ITEM } from '../../../../content/names';
import { UNTRAINED } from '../../../../content/rules/attributes';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';
import type { Swap } from './elite_exchange_unit';

const NEW = { ...UNTRAINED, levelUpRate: 0, enter: false, etype: 0, cardPos: 0 };

const things = stacks(
  [ITEM.eliteOrder, 6],
  [ITEM.elitePoint, 1260],
  [ITEM.heroVoucher, 3],
  [ITEM.weiToken, 3],
  [ITEM.shuToken, 25],
  [ITEM.wuToken, 2],
);
const heroes = [HERO.pangTong, HERO.sunShangxiang, HERO.zhangLiao, HERO.dianWei, HERO.maChao];

const bag = {
  ...ownRole,
  MsgBagDataRsp: {
    mapBag: things,
    cardBag: heroes.map((id, place) => ({ ...NEW, uid: 100 + place, id, count: 1 })),
  },
};

const swap: Swap = {
  uid: 1,
  id: HERO.pangTong,
  lv: 1,
  type: 1,
  quality: 3,
  cost: [{ id: ITEM.shuToken, count: 5 }],
  gain: [{ id: ITEM.heroVoucher, count: 3 }],
};

export const samples: Samples = {
  elite_draw_sys: { messages: bag, opened: view => view.leaves[1].tapped?.() },
  elite_probability_sys: { data: { campId: 2 } },
  elite_tankexc_sys: { messages: bag },
  elite_tanklit_unit: {
    messages: bag,
    rows: [{ mallCfg: { id: 1, type: 22, itemModelId: 2_210_104, costtype: ITEM.elitePoint, cost: 800 } }],
  },
  elite_exchange_sys: { messages: bag },
  elite_exchange_unit: { messages: bag, rows: [swap] },
};
