import type { Replies } from '../../../../content/made/messages';
import { ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

const messages: Partial<Replies> = {
  MsgBagDataRsp: {
    mapBag: stacks(
      [ITEM.flagCloth, 36],
      [ITEM.flagSoul, 30],
      [ITEM.drumstick, 24],
      [ITEM.horn, 18],
      [ITEM.marshalOrder, 12],
    ),
  },
  MsgFlagInfoRsp: {
    list: [
      {
        id: 1,
        groupPos: 2,
        flagLv: 4,
        skillLv: 3,
        strengLv: 3,
        strengExp: 6_000,
        skill: [ITEM.drumstick, ITEM.horn, ITEM.marshalOrder, ITEM.horn].map((itemId, place) => ({
          pos: place + 1,
          itemId,
        })),
      },
      { id: 2, groupPos: 0, flagLv: 0, skillLv: 1, strengLv: 0, strengExp: 0, skill: [] },
    ],
  },
};

export const samples: Samples = {
  main_flag_sys: { messages },
  flag_up_sys: { messages },
  flag_up_unit: { rows: [ITEM.horn, ITEM.marshalOrder].map(id => ({ id, count: 12 })) },
  flag_tab_unit: {
    rows: ['qinglong', 'zhuque'].map((picture, place) => ({
      type: place + 1,
      name: '战旗',
      picture,
      width: 170,
      clickBack: () => {},
    })),
  },
};
