import { CURRENCY, ITEM } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

const FINDS: [id: number, count: number][] = [
  [ITEM.soulEssence, 3],
  [CURRENCY.coin, 20_000],
  [ITEM.breakthroughPill, 1],
  [ITEM.soulEssence, 5],
  [ITEM.adviceSlips, 1],
];

export const samples: Samples = {
  city_search_sys: {
    messages: {
      ...ownRole,
      MsgBagDataRsp: { mapBag: stacks([ITEM.sageOrder, 12]) },
      MsgSageInfoRsp: { sage: 2, sageRwd: FINDS.map(([id, count]) => ({ id, count })) },
    },
  },
};
