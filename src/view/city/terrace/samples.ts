/*
 * Supplies made-up server replies and view data for the terrace views, keyed by view name. Small
 * builders make the counters and paintings, and all moments are counted from `now`, so the
 * countdowns still have time to run.
 */
import type { Replies, TongQueTan } from '../../../../content/made/messages';
import { Config } from '../../../tables/config';
import { now, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const counter = (type: number, today: number, todayall: number, nextcount = 0) => ({
  type,
  today,
  todayall,
  nextcount,
  buy: 0,
  toweekall: 0,
  buyweek: 0,
  costcount: 2,
});
/**
 * Ends 19476 seconds from `now`, that is 5 hours, 24 minutes and 36 seconds. Each given guide
 * becomes an entry of 1500 in `robList`.
 */
const painting = (id: number, name: string, roleId: number, guides: string[] = []): TongQueTan.Painting => ({
  id,
  roleId,
  name,
  aname: '虎豹骑',
  lv: 62,
  expired: now + 19_476,
  robList: guides.map(guide => ({ time: 1500, name: guide })),
});
const guided = { curRob: [{ expired: now + 750 }] };

/**
 * One painting for each of the eight places. The fourth has a guide at work, the seventh has had
 * two.
 */
const tarList = [
  painting(1, '何惊鸿', 1),
  painting(2, '青萝', 2),
  painting(4, '司马长歌', 3),
  { ...painting(2, '李长风', 4), ...guided },
  painting(1, '千钧', 5),
  painting(3, '韦孤城', 6),
  painting(2, '醉卧沙场', 7, ['青萝', '千钧']),
  painting(3, '小楼听雨', 8),
];
const own = { ...painting(3, '白马听风', OWN_ID), ...guided };

const messages: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  MsgAllCountRsp: { data: [counter(16, 1, 2), counter(22, 2, 3, now + 4833)] },
  MsgTongQueInfoRsp: { tongPaint: [own], tarList, paintNum: 2, expired: now + 4833 },
};

/**
 * The getter looks up the table when a row is read, not when this module loads.
 */
const kind = (id: number) => ({
  get row() {
    return Config('tongque')![id];
  },
  chosen() {},
});

/**
 * The `index` of 5 belongs to `tarList[5]`, so both must change together.
 */
export const samples: Samples = {
  city_center_sys: { messages },
  city_center_pop: { messages },
  city_center2_unit: { messages, rows: [1, 3, 4].map(kind) },
  city_center2_pop: { messages, data: { item: tarList[5], index: 5 } },
  city_center3_pop: { messages, data: { item: { ...own, robList: painting(3, '', 0, ['青萝', '李长风']).robList } } },
};
