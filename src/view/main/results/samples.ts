import { CURRENCY, ITEM } from '../../../../content/names';
import { farStage, type Samples } from '../../dev/kit/sample';
import type { battle_result } from './battle_result';

/** Results close by themselves, too soon to be looked at. */
const stay = (view: battle_result) => {
  view._closeTime = 99;
};

export const samples: Samples = {
  result_lose_sys: { messages: farStage, opened: stay },
  result_win_sys: {
    messages: { MsgMainPassLvUpdate: { passLv: 12 } },
    opened: stay,
    data: {
      reward: [
        { id: CURRENCY.experience, count: 2400 },
        { id: CURRENCY.coin, count: 12_500 },
        { id: ITEM.recruitOrder, count: 1 },
      ],
    },
  },
};
