/*
 * Sample data for looking at the ministry's views: replies for the whole screen, and rows for its
 * group and its single rank.
 */
import type { Replies } from '../../../../content/made/messages';
import { ACTIVITY, ITEM } from '../../../../content/names';
import { farStage, ownRole, running, type Samples } from '../../dev/kit/sample';
import type { Rank } from './government2_unit';

const recharge = 128;
/**
 * The first two of the twelve get status 2, the third gets 1, and the rest fall back to 0.
 */
const awdStatus = Array.from({ length: 12 }, (_, place) => ({ id: place + 1, status: [2, 2, 1][place] ?? 0 }));
const messages: Partial<Replies> = {
  ...ownRole,
  ...farStage,
  ...running(ACTIVITY.royalTreasure, ACTIVITY.signIn),
  MsgOfficialRankInfoRsp: { recharge, awdStatus },
};

const reward = [ITEM.recruitOrder, ITEM.rankPill, ITEM.starJade].map(id => ({ type: 'item', value: `${id}:12` }));
const list = ['亭长', '县丞', '县令'].map((name, place): Rank => {
  const [id, price] = [place + 1, [6, 30, 98][place]];
  const item = { id, price, name, reward, attrshow: 500, des: 2200103, pic: `rank-seal-1-${id}` };
  // Places 0, 1 and 2 give the statuses 2, 1 and 0, so each state is seen once.
  return { item, recharge, awdStatus: { id, status: 2 - place } };
});

export const samples: Samples = {
  government_sys: { messages },
  government_unit: { rows: [{ describe: '县乡之吏：挂机收益再加1%', list }] },
  government2_unit: { rows: list },
};
