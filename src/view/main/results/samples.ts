import { farStage, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  result_lose_sys: { messages: farStage },
  result_win_sys: {
    messages: { MsgMainPassLvUpdate: { passLv: 12 } },
    data: {
      reward: [
        { id: 2, count: 2400 },
        { id: 4, count: 12_500 },
        { id: 1019, count: 1 },
      ],
    },
  },
};
