/*
 * Sample data for the adviser views: a few advisers, the replies that supply them, and the data or
 * rows each view opens with. `worn`, `spare` and `messages` serve several samples, so a change to
 * one of them shows in more than one view.
 */
import type { Bag, Common, Replies } from '../../../../content/made/messages';
import { ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf, stacks } from '../../dev/kit/things';
import { sampleTeam } from '../team/sample_team';

const line = (id: number, type: number, value: number): Common.RandAttr => ({ id, type, value, percent: 0 });
const lines = [line(1, 2, 186), line(2, 7, 450), line(3, 1, 1240), line(4, 11, 320)];
/**
 * Has the same ids as `lines` but other types and values, so the two sets can be told apart side
 * by side.
 */
const others = [line(1, 2, 214), line(2, 5, 86), line(3, 6, 90), line(4, 11, 475)];

/**
 * A slot of 0 makes a spare adviser. `more` is spread last and wins, so the spare ones have the
 * skill [10] instead of [18, 14].
 */
const adviser = (uid: number, id: number, slot: number, more: Partial<Common.Item> = {}) =>
  pieceOf(uid, id, slot ? 1 : 0, slot, { randomAttr: lines, randomSkill: [18, 14], ...more });

const refined = { cacheAttr: others, cacheSkill: [15], upCount: 9, clCount: 24 };
const worn = adviser(501, 41602, 1, refined);
/**
 * Uids run from 510 to 513 and so stay clear of the worn 501 and 502.
 */
const spare = [41501, 41401, 41402, 41403].map((id, place) => adviser(510 + place, id, 0, { randomSkill: [10] }));
const skill = { name: '经天纬地', quality: 6, type: 4, des: '所辅佐的武将攻击+2.5%，生命+2.5%' };

/**
 * The team's bag reply is spread once more inside, since replacing it outright would lose its
 * other fields.
 */
const messages: Partial<Replies> = {
  ...sampleTeam,
  MsgBagDataRsp: {
    ...sampleTeam.MsgBagDataRsp,
    counsellorBag: spare,
    mapBag: stacks([ITEM.adviceSlips, 42], [ITEM.scholarCard, 2]),
  } as Bag.MsgBagDataRsp,
  MsgCounsellorInfoRsp: { list: [{ cardPos: 1, equipPos: [worn, adviser(502, 41503, 2)] }] },
};
/**
 * `SlotData` requires both callbacks, even where a sample has no use for them.
 */
const slot = { click() {}, addClick() {} };

export const samples: Samples = {
  card_adviser_sys: { data: { pos: 1 }, messages },
  card_adviser_unit: {
    rows: [
      { item: worn, ...slot },
      { closed: '都督·六开启', ...slot },
    ],
    messages,
  },
  adviser_choose_sys: { data: { itemList: spare }, messages },
  adviser_choose_unit: { rows: spare.slice(0, 1).map(entry => ({ entry, choose() {} })), messages },
  adviser_book_pop: {},
  adviser_book_unit: { rows: [skill] },
  adviser_detail_pop: { data: skill },
  adviser_conspiracy_sys: { messages, opened: view => view.didClickOneUp() },
  adviser_reward_sys: { data: { result: true, reward: [{ id: 41501, count: 1 }] } },
  adviser_offer_sys: { data: { item: worn }, messages },
  adviser_item_sys: { data: { itemList: [ITEM.scholarCard], click() {} }, messages },
};
