import type { Bag } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf, sampleTeam, spareBlades } from '../team/sample_team';
import { kinds } from './kinds';

const levels = { lv: 6, rank: 8, refine: 3, star: 3 };
const horse = pieceOf(451, 35601, 1, 1, { ...levels, attr: [6] });
const halberd = pieceOf(452, 34602, 1, 1, { ...levels, rank: 7, attr: [6] });
const sword = pieceOf(453, 34503, 0, 0, { lv: 5, rank: 5, refine: 2, star: 1, attr: [2] });

/** A team with both, and what raises them. */
const messages = {
  ...sampleTeam,
  MsgBagDataRsp: {
    mapBag: [1010, 1011, 1012, 1013, 1014, 1015, 1016, 1017].map((id, place) =>
      pieceOf(place, id, 0, 0, { count: 1260 }),
    ),
    equipBag: spareBlades,
    mountBag: [pieceOf(454, 35601, 0, 0, { lv: 0 }), pieceOf(455, 35503, 0, 0, { lv: 0 })],
  } as Bag.MsgBagDataRsp,
  MsgMountInfoRsp: { list: [{ cardPos: 1, equipPos: [horse] }] },
  MsgWeaponInfoRsp: { list: [{ cardPos: 1, equipPos: [halberd] }] },
};

export const samples: Samples = {
  card_horse_sys: { data: { item: horse }, messages },
  card_autohorse_pop: { data: { item: horse }, messages },
  card_horseInfo_sys: { data: { item: horse }, messages },
  card_horsebag_sys: { data: { item: sword, type: 1, reborn: true }, messages },
  ndsublimation: { messages, rows: [undefined], filled: panel => panel.setData(halberd, kinds[1]) },
};
