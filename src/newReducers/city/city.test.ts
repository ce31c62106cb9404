/*
 * Checks the reducers of the city by replaying server messages. Each row of the table gives a
 * starting slice, the messages to fold into it in order, and the slice that must come out. The
 * clock and the tables are faked once before the first row, because some results depend on them.
 * The constants above the table are shared by several rows, as starting slices, as payloads and as
 * expected results.
 */
import { beforeAll, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { fold } from '../../../test/fold';

/**
 * The maincity row fits building 2 at level 3 and lasts 600. Building 1 has no row at all, which
 * is what the row about an unknown building relies on. In famous, the keys matter: a record of
 * type 1 with rankValue [2, 5] is expected to get indexPos '1', and one of type 3 gets '2'.
 */
const tables: Record<string, object> = {
  maincity: { 7: { buildid: 2, lv: 3, lvcd: 600 } },
  famous: { 1: { type: 1, args: [2, 5] }, 2: { type: 3 }, 3: { type: 9 } },
};

// Both fakes must be in place before a message is folded that reads the time or a table.
beforeAll(() => {
  // The server time stands still at 1000, so the building that takes 600 is expected to have
  // lvExpire 1600.
  fakeKivra({ TimeMgr: { getServTimes: () => 1000 } });
  fakeTables(tables);
});

/**
 * Three rows start from this slice and also build their expected result from it. Level 3 of
 * building 2 has to stay equal to lv in the maincity row above, or no time is found for it.
 */
const city = {
  list: [
    { id: 1, lv: 3 },
    { id: 2, lv: 3 },
  ],
};
/**
 * No worker has a job yet: the fields of a job are absent here, whereas a worker who has finished
 * one holds zeros in them.
 */
const workers = { worker: [{ quality: 1 }, { quality: 2 }] };
/**
 * What a worker holds after a job has ended, whether it succeeded, failed or had its result taken.
 */
const idle = { itemId: 0, paperId: 0, expired: 0 };
/**
 * The worker of quality 2 at work on paper 50; itemId repeats the paperId of the message.
 */
const busy = { quality: 2, itemId: 50, paperId: 50, expired: 9 };
/**
 * Both workers carry the zeros, also the one of quality 1 who had no job, since the end of a job
 * resets the whole crew.
 */
const rested = [1, 2].map(quality => ({ quality, ...idle }));

// A message is a path of reducer and message name with an optional payload; rows that leave the
// payload out test the defaults. Several rows need their order. In the camp, type 1 moves from pos
// 1 to 2, then type 2 takes pos 1 and leaves with pos 3, so one record remains. For the sage,
// counts 2 and 3 of id 5 add up to 5, and the earlier storeRwd is replaced. The building id '2' is
// text on purpose: it must still match the number 2.
it.each<[what: string, slice: object, messages: [string, object?][], after: object]>([
  [
    'raises a building for as long as the table says',
    city,
    [['MainCity.MsgBuildLvUpRsp', { buildId: '2' }]],
    { list: [city.list[0], { id: 2, lv: 3, lvExpire: 1600 }] },
  ],
  ['leaves a building that the table does not know', city, [['MainCity.MsgBuildLvUpRsp', { buildId: 1 }]], city],
  [
    'ends the work on a building',
    city,
    [
      ['MainCity.MsgQuickBuildLvUpRsp', { buildId: 1, time: 5 }],
      ['MainCity.MsgBuildLvUpSuccRsp', { buildId: 1, buildLv: 4 }],
      ['MainCity.MsgBuildRwdUpdate', { list: [{ buildId: 1, itemList: [] }, { buildId: 9 }] }],
    ],
    { list: [{ id: 1, lv: 4, lvExpire: 5, itemList: [] }, city.list[1]] },
  ],
  [
    'blesses',
    { list: [{ type: 1, lv: 0 }] },
    [['MainCity.MsgBlessRsp', { type: 1, lv: 2 }]],
    { list: [{ type: 1, lv: 2 }] },
  ],
  [
    'knows a book by its type and number',
    {},
    [
      ['MainCity.MsgBookLvUpRsp', { type: 1, bookId: 1, lv: 1 }],
      ['MainCity.MsgBookLvUpRsp', { type: 2, bookId: 1, lv: 1 }],
      ['MainCity.MsgBookRankUpRsp', { type: 1, bookId: 1, rank: 3 }],
    ],
    {
      list: [
        { type: 1, bookId: 1, lv: 1, rank: 3 },
        { type: 2, bookId: 1, lv: 1 },
      ],
    },
  ],
  [
    'seats heroes in the camp, and has them leave',
    {},
    [1, 1, 2, 2].map((type, i) => ['MainCity.MsgChangeMagicPosRsp', { type, pos: [1, 2, 1, 3][i] }]),
    { list: [{ type: 1, pos: 2 }] },
  ],
  [
    'shows one painting at a time',
    {},
    [
      ...[1, 2].map((id): [string, object] => ['MainCity.MsgActivePaintRsp', { id }]),
      ...[1, 2].map((id): [string, object] => ['MainCity.MsgSelectPaintRsp', { id }]),
      ['MainCity.MsgPaintLvUpRsp', { id: 2 }],
    ],
    {
      paint: [
        { id: 1, lv: 1, use: false },
        { id: 2, lv: 2, use: true },
      ],
    },
  ],
  [
    'takes in what the sage found, each thing once',
    {
      sageRwd: [
        [5, 2],
        [7, 1],
        [5, 3],
      ].map(([id, count]) => ({ id, count })),
      storeRwd: [{ id: 9, count: 9 }],
    },
    [['MainCity.MsgSageUnderstandRsp']],
    {
      sageRwd: [],
      storeRwd: [
        { id: 5, count: 5 },
        { id: 7, count: 1 },
      ],
    },
  ],
  [
    'studies',
    { study: [{ type: 1 }] },
    [
      ['MainCity.MsgStudentStudyRsp', { study: [{ type: 2 }] }],
      ['MainCity.MsgSTStudyEndRsp', { stLv: 2, stExp: 5 }],
    ],
    { study: [], stLv: 2, stExp: 5 },
  ],
  [
    'puts the worker of a quality to work',
    {},
    [
      ['MainCity.MsgUseSWPaperRsp', { list: workers.worker }],
      ['MainCity.MsgComposePaperRsp', { quality: 2, paperId: 50, expired: 9 }],
    ],
    { worker: [{ quality: 1 }, busy] },
  ],
  [
    'has something made at the stove',
    { worker: [{ quality: 1 }, busy] },
    [['MainCity.MsgComposeEndRsp', { result: 1, id: 50 }]],
    { worker: rested, compose: [2, 50] },
  ],
  [
    'has something made at the school',
    workers,
    [['MainCity.MsgSTComposeEndRsp', { result: 1, id: 50, count: 3, total: 5 }]],
    { worker: rested, compose: [2, 50, 3, 5] },
  ],
  ['fails', {}, [['MainCity.MsgSTComposeEndRsp', { result: 0, id: 50 }]], { compose: [1] }],
  [
    'empties the workshop that has workers',
    { ...workers, compose: [1] },
    [['MainCity.MsgSWComposeResRsp']],
    { worker: rested, compose: [] },
  ],
  ['leaves the workshop without any', { compose: [1] }, [['MainCity.MsgSTComposeResRsp']], { compose: [1] }],
  [
    'guides a painting',
    { tarList: [{ id: 1 }, { id: 2, curRob: [{ expired: 1 }] }] },
    [['TongQueTan.MsgTongGuideRsp', { paintNum: 1, pos: 2, curRob: { expired: 2 } }]],
    { paintNum: 1, expired: 0, tarList: [{ id: 1 }, { id: 2, curRob: [{ expired: 1 }, { expired: 2 }] }] },
  ],
  [
    'has no painting once it is claimed',
    { tongPaint: [1], tarList: [1] },
    [['TongQueTan.MsgUpdateTongRsp'], ['TongQueTan.MsgRefreshTongRsp']],
    { tongPaint: null, tarList: [] },
  ],
  [
    'keeps the standing in the arena',
    { rank: 3, arenaList: [1] },
    [
      ['Arena.MsgArenaInfoUpdate', { list: [{ type: '5', value: 3 }] }],
      ['Arena.MsgArenaBattleRsp', { record: 1, link: 2, ownRank: 4, ownPoint: 10 }],
      ['Arena.MsgChangeListRsp', { list: [2] }],
      ['Arena.MsgArenaInfoRsp', { point: 11 }],
    ],
    { 5: 3, record: 1, link: 2, rank: 4, point: 11, arenaList: [2] },
  ],
  [
    'keeps each board of the hegemony',
    { 1: ['a'], 2: ['b'] },
    [['WangZhe.MsgGetWZRankListRsp', { index: 2 }]],
    { 1: ['a'], 2: [] },
  ],
  [
    'keeps the race',
    { list: [1], rank: 9 },
    [['Race.MsgRaceRefreshListRsp'], ['Race.MsgRaceUpdateRankRsp', { rank: 8 }]],
    { list: [], rank: 8 },
  ],
  ['begins a tournament without anybody', { list: [1], own: 1 }, [['FightParty.MsgFirstListRsp']], { own: 1 }],
  [
    'tells what each famous record stands for',
    {},
    [['FamousRank.MsgFamousListRsp', { oldList: [{ type: 3 }, { type: 1, rankValue: [2, 5] }] }]],
    {
      oldList: [
        { type: 3, indexPos: '2' },
        { type: 1, rankValue: [2, 5], indexPos: '1' },
      ],
    },
  ],
  [
    'passes famous records on',
    {
      oldList: [
        { type: 1, roleId: 1, rankValue: [5] },
        { type: 2, roleId: 1, rankValue: [5] },
      ],
    },
    [
      ['FamousRank.UpdateFamousData', { opt: 1, changeData: { type: 1 } }],
      ['FamousRank.UpdateFamousData', { opt: 2, oldData: { type: 1, roleId: 1, rankValue: [5, 6] } }],
    ],
    {
      changeList: [{ type: 1 }],
      oldList: [
        { type: 1, roleId: 1, rankValue: [5, 6] },
        { type: 2, roleId: 1, rankValue: [5] },
      ],
    },
  ],
])('%s', (_what, slice, messages, after) => {
  // A field that is undefined equals an absent one for toEqual, but null does not, so a row that
  // expects null, such as the one for tongPaint, really demands it.
  expect(fold(slice, ...messages)).toEqual(after);
});
