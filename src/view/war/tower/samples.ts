/*
 * Keeps made-up data for the tower views: messages with the progress in four towers for the full
 * screens, and single entries for the rows.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

/**
 * The layer doubles as role id, which must not be 0, or `victorOf` would take the floor for one
 * without a victor.
 */
const victor = (layer: number, name: string): Activity.Floor => ({ layer, roleId: layer, name, info: [1, 2] });
const data = [
  ...['江山如画', '云中鹤', '映雪', '千钧', '何惊鸿', '小楼听雨'].map((name, place) => victor(place + 1, name)),
  ...[victor(7, '白马听风'), victor(8, '韦孤城'), victor(9, '醉卧沙场'), victor(10, '醉卧沙场')],
  victor(11, '司马长歌'),
];
/**
 * Both lists go by job, not by tab. Job 1 has cleared 7 floors and job 3 none, with no victors
 * either; job 4, the first tab, has 10.
 */
const messages = {
  ...ownRole,
  ...running(ACTIVITY.tower, ACTIVITY.towerShop),
  MsgMainPassLvUpdate: { passLv: 320 },
  MsgFirstGroupInfoRsp: { layer: [7, 3, 0, 10], firstPass: [{ data }, { data: data.slice(0, 4) }, {}, { data }] },
};

const pieces = [CURRENCY.treasureCoin, ITEM.trainingTally, ITEM.woodenGear, ITEM.flagCloth, ITEM.pigment].map(
  (id, place) => ({
    id,
    count: 4 + place,
  }),
);
const seat = [
  { id: ITEM.royalOrder, count: 1 },
  { id: CURRENCY.treasureCoin, count: 60 },
];
/**
 * Ten floors with the same pieces, then the seat.
 */
const rewards = Array.from({ length: 11 }, (_, floor) => (floor < 10 ? pieces : seat));

export const samples: Samples = {
  mostrank_rank_sys: { messages },
  mostrank_rank_unit: {
    rows: [6, 7, 8].map(floor => ({ roleData: data[floor], nowFloor: 7, type: 1, floor })),
  },
  mostrank_job_unit: { rows: [4, 3].map(type => ({ type, name: type === 4 ? '谋士' : '神射', clickBack() {} })) },
  mostrank_reward_sys: { data: { reward: [1, 2, 3, 4].map(() => rewards) } },
  mostrank_reward_unit: { rows: rewards },
  mostrank_exchange_sys: { messages },
};
