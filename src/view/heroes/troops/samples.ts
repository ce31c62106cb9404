import type { Common, Replies } from '../../../../content/made/messages';
import { GEAR, ITEM } from '../../../../content/names';
import type { SoldierRow } from '../../../../content/tables/troops/troops.rows';
import type { Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

const troop = (id: number, equipIndex: number, lv: number) =>
  ({ uid: 10 * id + lv, id, count: 1, lv, equipIndex, cardPos: 0 }) as Common.Item;

const troops = [
  troop(GEAR.tigerLeopardRiders, 1, 4),
  troop(GEAR.whitePlumeGuards, 2, 3),
  troop(GEAR.rattanTroops, 3, 2),
  troop(GEAR.rattanTroops, 0, 1),
  troop(GEAR.qingzhouTroops, 0, 1),
];

const messages: Partial<Replies> = {
  MsgBagDataRsp: {
    corpsBag: troops,
    mapBag: stacks([ITEM.trainingTally, 86], [ITEM.tigerTally, 86]),
  },
  MsgCorpsInfoRsp: { corpsLv: 7, list: troops.filter(({ equipIndex }) => equipIndex) },
};

const row: SoldierRow = {
  itemid: GEAR.tigerLeopardRiders,
  level: 2,
  skill_name: '骁锐',
  introduce: '编入军中，全体武将攻击+35，物防+12，生命+297',
  attr: [
    [2, 35, 0],
    [5, 12, 0],
    [1, 297, 0],
  ],
};

export const samples: Samples = {
  card_corps_sys: { messages },
  corp_revision_sys: { messages },
  corp_promotion_sys: { data: troops[1], messages },
  corp_book_sys: {},
  corp_detail_sys: { data: { ...row, showButton: true, uid: troops[0].uid } },
  corp_item_unit: {
    rows: [
      { item: troops[0], showUp: true, showDetail: true },
      { item: { id: GEAR.whitePlumeGuards } },
      { showUp: true },
    ],
  },
};
