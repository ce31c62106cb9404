import type { Bag, Replies } from '../../../../content/made/messages';
import { HERO, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../dev/kit/things';
import { sampleTeam, spareHeroes } from '../team/sample_team';

const [plain] = spareHeroes.filter(({ lv }) => lv === 1);
const offered = [HERO.zhaoYun, HERO.zhangFei, HERO.zhangFei, HERO.simaYi].map((id, place) => ({
  ...plain,
  uid: 250 + place,
  id,
}));
const stones = pieceOf(9, ITEM.awakeningStone, 0, 0, { count: 48 });

/** A team whose heroes can awaken. */
const awakeningTeam: Partial<Replies> = {
  ...sampleTeam,
  MsgBagDataRsp: { ...sampleTeam.MsgBagDataRsp, cardBag: offered, mapBag: [stones] } as Bag.MsgBagDataRsp,
};

const pick = { bagList: offered, chooseList: offered.slice(1, 2), type: 4, maxNum: 4, click() {} };

export const samples: Samples = {
  card_awake_unit: {
    rows: [undefined],
    messages: awakeningTeam,
    filled: unit => unit.setData({ id: HERO.zhaoYun, uid: 103, pos: 3, star: 5 }),
  },
  card_awake_pop: { data: pick, messages: awakeningTeam },
  card_awake2_pop: { data: { cardId: HERO.zhaoYun } },
  card_awake2_unit: {
    rows: offered.map((hero, place) => ({ hero, isChosen: () => !place, choose() {} })),
    messages: awakeningTeam,
  },
  card_awake3_unit: { rows: [{ cardid: HERO.zhaoYun, lv: 1, skill: [101021, 101022] }] },
};
