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
        { id: 2, count: 2400 },
        { id: 4, count: 12_500 },
        { id: 1019, count: 1 },
      ],
    },
  },
};
