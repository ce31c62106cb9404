/*
 * Sample data for looking at the soul views without a server: two worn souls, eight spare ones and
 * a few goods, wrapped in the messages that the views read. Views that show a single piece get it
 * as `data` besides.
 */
import { GEAR, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf, stacks } from '../../dev/kit/things';
import { sampleTeam } from '../team/sample_team';

const line = (id: number, type: number, value: number) => ({ id, type, value, percent: 1 });

/**
 * `cacheAttr` differs from `randomAttr` only in the second line, 99 against 21, so the refine
 * popup has a change to show.
 */
const dragon = pieceOf(501, GEAR.dragonSoul, 1, 1, {
  lv: 12,
  clCount: 28,
  randomAttr: [line(5, 7, 64), line(2, 2, 21)],
  cacheAttr: [line(5, 7, 64), line(2, 2, 99)],
});
const tortoise = pieceOf(502, GEAR.tortoiseSoul, 1, 2, { lv: 6, exp: 350, randomAttr: [line(6, 8, 47)] });

/**
 * Some kinds come twice; the `uid` counted up from 510 keeps them apart from each other and from
 * the two worn souls.
 */
const spare = [
  GEAR.qiongqiSoul,
  GEAR.taotieSoul,
  GEAR.kunpengSoul,
  GEAR.kunpengSoul,
  GEAR.lionSoul,
  GEAR.yaziSoul,
  GEAR.lionSoul,
  GEAR.yaziSoul,
].map((id, place) => pieceOf(510 + place, id, 0, 0));

const messages = {
  ...sampleTeam,
  MsgBagDataRsp: {
    ...sampleTeam.MsgBagDataRsp!,
    mapBag: stacks([ITEM.soulSand, 86], [ITEM.soulEssence, 4]),
    soulBag: [dragon, tortoise, ...spare],
  },
  MsgSoulInfoRsp: { list: [{ cardPos: 1, equipPos: [dragon, tortoise] }] },
};

export const samples: Samples = {
  card_willsoul_sys: { data: { pos: 1 }, messages },
  card_refine_pop: { data: { item: dragon }, messages },
  card_winsoul_pop: { data: { item: tortoise }, messages },
  card_swallow_pop: { data: { item: tortoise }, messages },
  card_book_pop: { messages },
  card_book_unit: {
    rows: [
      { id: GEAR.dragonSoul },
      { id: GEAR.kunpengSoul, lv: 8, choose: true },
      { id: ITEM.soulEssence, choose: true, showArrow: true },
    ],
    messages,
  },
};
