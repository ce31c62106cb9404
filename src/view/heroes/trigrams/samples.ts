/*
 * Gives sample data for the views here: trigrams, the messages that carry them, and the data or
 * rows a view opens with. Three trigrams are listed for position 1 and a fourth lies in the bag
 * alone, so one slot of the page stays empty. The bag and the wear message hold the same objects,
 * so the two agree.
 */
import { ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf, stacks } from '../../dev/kit/things';
import { sampleTeam } from '../team/sample_team';

const line = (id: number, type: number, value: number) => ({ id, type, value, percent: 1 });

const dragon = pieceOf(601, 50515, 1, 1, { clCount: 12, randomAttr: [line(6, 8, 51), line(1, 1, 16)] });
const earth = pieceOf(602, 50523, 1, 2, { randomAttr: [line(2, 2, 72)] });
/**
 * This one has `cacheAttr` besides `randomAttr`; the two differ in their second line.
 */
const gate = pieceOf(603, 50937, 1, 3, {
  clCount: 12,
  randomAttr: [line(6, 8, 51), line(1, 1, 16)],
  cacheAttr: [line(6, 8, 51), line(2, 2, 98)],
});

/**
 * Later keys win: the team's other messages stay, and its bag message keeps the fields not
 * replaced here.
 */
const messages = {
  ...sampleTeam,
  MsgBagDataRsp: {
    ...sampleTeam.MsgBagDataRsp!,
    mapBag: stacks([ITEM.diviningStone, 64], [ITEM.diviningSticks, 36]),
    arrangeBag: [dragon, earth, gate, pieceOf(610, 50143, 0, 0)],
  },
  MsgArrangeInfoRsp: { list: [{ cardPos: 1, equipPos: [dragon, earth, gate] }] },
};

export const samples: Samples = {
  card_formation_sys: { data: { pos: 1 }, messages },
  card_formation_pop: { data: { item: gate }, messages },
  card_formationstar_pop: { data: { item: gate }, messages },
  card_formation_unit: { rows: [{ item: gate }, { item: earth }], messages },
  card_book2_pop: { messages },
  card_book2_unit: { rows: [{ id: 50113 }, { id: 50933 }], messages },
  card_formation2_pop: { data: { item: gate }, messages },
};
