import type { Samples } from '../../dev/kit/sample';

/** One blow decides. */
const duel = {
  type: 13,
  isHistory: true,
  exchange: false,
  result: 2,
  beginInfo: [
    { side: 1, pos: 1, hp: 900 },
    { side: 2, pos: 1, hp: 400 },
  ],
  ownGroup: [{ pos: 1, imageId: 10_101, name: '白马听风', job: 1, quality: 5, lv: 36, owner: true }],
  otherGroup: [{ pos: 1, imageId: 10_104, name: '醉卧沙场', job: 2, quality: 4, lv: 35, owner: true }],
  flowList: [
    {
      count: 1,
      flowList: [
        { id: 1, originType: 2, oriSidePos: [{ side: 1, pos: 1 }], tarSidePos: [{ side: 2, pos: 1, value: 0 }] },
      ],
    },
  ],
};

export const samples: Samples = {
  battle_scene_sys: { data: { battleInfo: duel, blackEnd: true } },
};
