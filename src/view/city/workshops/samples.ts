import type { Replies } from '../../../../content/made/messages';
import { Config } from '../../../tables/config';
import { ownRole, type Samples } from '../../dev/kit/sample';

const PLAIN = {
  type: 'PROP',
  cardPos: 0,
  equipIndex: 0,
  lv: 1,
  exp: 0,
  rank: 0,
  refine: 0,
  star: 0,
  streng: 0,
  pour: 0,
  suit: 0,
  upCount: 0,
  clCount: 0,
};
const stacks = Object.entries({ 1051: 360, 1053: 480, 1054: 150, 1055: 90, 1056: 520 });
const [STOVE, TIGER_HALBERD] = [17, 4505];
const places = [1, 2, 3].map(quality => ({ quality, itemId: 0, paperId: 0, expired: 0 }));

const messages: Partial<Replies> = {
  ...ownRole,
  MsgBagDataRsp: { mapBag: stacks.map(([id, count], uid) => ({ ...PLAIN, uid, id: Number(id), count })) },
  MsgStoveInfoRsp: { swLv: 9, swExp: 2460, worker: places },
  MsgPaperRsp: { paper: [4501, 4502, 4511, 4503, 4513, 4505] },
};

const SWORD = [{ type: 'item', value: '31201:1' }];

export const samples: Samples = {
  city_stove_sys: {
    data: { buildId: STOVE },
    messages,
    opened: view => {
      const paper = Object.values(Config('paper') ?? {}).find(({ id }) => id === TIGER_HALBERD);
      if (paper) view.showSelectInfo(paper);
    },
  },
  city_paper_sys: { data: { buildId: STOVE }, messages },
  city_paper_unit: {
    messages,
    rows: [{ title: '1品图纸', papers: [{ paperCfg: { id: 1, reward: SWORD }, havePaper: true, isHave: true }] }],
  },
  stove_item_unit: {
    messages,
    rows: [
      { itemData: { id: 1051, count: 36 }, count: 360, num: 1 },
      { itemData: { id: 31301, count: 2 }, count: 1, num: 1 },
    ],
  },
};
