import type { Common, Replies } from '../../../../content/made/messages';
import { ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';

const item = (id: number, count: number, place: number) => ({ id, count, uid: 900 + place }) as Common.Item;

const messages: Partial<Replies> = {
  MsgBagDataRsp: {
    mapBag: [ITEM.flagCloth, ITEM.flagSoul, ITEM.drumstick, ITEM.horn, ITEM.marshalOrder].map((id, place) =>
      item(id, 36 - 6 * place, place),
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
