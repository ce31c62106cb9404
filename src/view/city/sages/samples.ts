import { ownRole, type Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../heroes/team/sample_team';

const FINDS: [id: number, count: number][] = [
  [1043, 3],
  [4, 20_000],
  [1003, 1],
  [1043, 5],
  [1111, 1],
];

export const samples: Samples = {
  city_search_sys: {
    messages: {
      ...ownRole,
      MsgBagDataRsp: { mapBag: [pieceOf(1, 1091, 0, 0, { count: 12 })] },
      MsgSageInfoRsp: { sage: 2, sageRwd: FINDS.map(([id, count]) => ({ id, count })) },
    },
  },
};
