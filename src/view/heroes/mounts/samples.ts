import type { Bag } from '../../../../content/made/messages';
import { GEAR, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../dev/kit/things';
import { sampleTeam, spareBlades } from '../team/sample_team';
import { kinds } from './kinds';

const levels = { lv: 6, rank: 8, refine: 3, star: 3 };
const horse = pieceOf(451, GEAR.redHare, 1, 1, { ...levels, attr: [6] });
const halberd = pieceOf(452, GEAR.skyHalberd, 1, 1, { ...levels, rank: 7, attr: [6] });
const sword = pieceOf(453, GEAR.yitianSword, 0, 0, { lv: 5, rank: 5, refine: 2, star: 1, attr: [2] });

/** A team with both, and what raises them. */
const messages = {
  ...sampleTeam,
  MsgBagDataRsp: {
    mapBag: [
      ITEM.swordStone,
      ITEM.whettingSand,
      ITEM.swordSpirit,
      ITEM.forgeFire,
      ITEM.halter,
      ITEM.horseshoe,
      ITEM.clover,
      ITEM.horseSpirit,
    ].map((id, place) => pieceOf(place, id, 0, 0, { count: 1260 })),
    equipBag: spareBlades,
    mountBag: [pieceOf(454, GEAR.redHare, 0, 0, { lv: 0 }), pieceOf(455, GEAR.whiteLion, 0, 0, { lv: 0 })],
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
