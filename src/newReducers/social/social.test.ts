/*
 * Runs single reducers of the social models, such as Mail, Friend, Task and RedPacket, against
 * small slices and compares the result. Reducers are taken from RduLists by model and message
 * name, so the tests need no store. The first table gives a reducer one message through reduce;
 * the second sends one or more messages in turn through fold, where each builds on what the former
 * left. Two tests at the end watch what a reducer writes into the slice it was given, and a call
 * to the platform, which fakeKivra replaces before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fold } from '../../../test/fold';
import { RduLists } from '../../newReducer';

/**
 * Made once for all tests, because the fake platform has to hand the reducers the same function
 * that the last test asks about.
 */
const reportFirEquipFinish = vi.fn();

beforeEach(() => {
  // Forgets the calls of former tests; without this, a report made in one of them would count in
  // the last test too.
  vi.clearAllMocks();
  fakeKivra({ SdkMgr: { reportFirEquipFinish } });
});

/**
 * Gives one message to one reducer and returns what it returns. A model or name that RduLists
 * lacks throws here, so a misspelt row fails at once instead of comparing nothing.
 */
const reduce = (model: string, name: string, slice: object, message: object) =>
  RduLists[model]![name]!(slice as never, message as never, '');

/**
 * The uid follows the id and the role stays 1, so packets differ by their first argument. Expired
 * matters for the order: the expected lists run 3, 9 and 3, 5, 9, and where it is equal, the
 * packet of status 0 stands before that of status 1.
 */
const packet = (id: number, status: number, expired = 0) => ({ id, roleId: 1, uid: id, status, expired });
/**
 * Both are shared between tests, which is why the row of the grabbed packet hands over a spread of
 * the first one: its status is to change from 0 to 1.
 */
const [first, second] = [packet(1, 0), packet(2, 1)];
/**
 * What a message says of a packet without its status and expiry; the reducers have to find the
 * packet by these three fields.
 */
const ref = ({ id, roleId, uid }: typeof first) => ({ id, roleId, uid });

// The task row sends four changes: opt 1 for ids 1 and 2 with value 1, then opt 2 for ids 1 and 3
// with value 2. Id 1 is there already and gets no second entry, id 2 is added, id 1 then rises to
// 2, and id 3 is left out since there is nothing to replace. A friend differs: two adds make two
// entries, and one replacement changes both.
it.each<[what: string, model: string, name: string, old: object, message: object, now: object]>([
  [
    'copies into a mail what has changed',
    'Mail',
    'MsgMailUpdate',
    { list: [{ mailId: 1, titleStr: 'a', attach: [{ id: 5, count: 1 }, { id: 6 }] }] },
    {
      list: [
        { opt: 2, mail: { mailId: 1, status: 1, attach: [{ count: 0 }] } },
        { opt: 2, mail: { mailId: 2 } },
        { opt: 3, mail: { mailId: 3 } },
      ],
    },
    { list: [{ mailId: 1, titleStr: 'a', status: 1, attach: [{ id: 5, count: 0 }, { id: 6 }] }, { mailId: 2 }] },
  ],
  [
    'lists a friend twice who is added twice',
    'Friend',
    'MsgFriendListUpdate',
    {},
    { list: [1, 1, 2].map(opt => ({ opt, role: { roleId: 1, lv: opt } })) },
    { list: [2, 2].map(lv => ({ roleId: 1, lv })) },
  ],
  [
    'adds no task twice, and none that it should replace',
    'Task',
    'MsgTaskUpdate',
    { list: [{ id: 1, value: 0 }] },
    { list: [1, 2].flatMap(opt => [1, opt + 1].map(id => ({ opt, data: { id, value: opt } }))) },
    {
      list: [
        { id: 1, value: 2 },
        { id: 2, value: 1 },
      ],
    },
  ],
  [
    'keeps the red packets that a message leaves out',
    'RedPacket',
    'MsgRedPacketRsp',
    { list: [packet(1, 0, 9), packet(2, 1, 3)] },
    {},
    { list: [packet(2, 1, 3), packet(1, 0, 9)] },
  ],
  [
    'puts a grabbed red packet behind the open ones',
    'RedPacket',
    'MsgRobRoleRPRsp',
    { list: [{ ...first }, packet(3, 0)] },
    { ...ref(first), status: 0, drawList: [{ roleId: 4 }] },
    { list: [packet(3, 0), { ...first, status: 1, drawList: [{ roleId: 4 }] }] },
  ],
  [
    'puts red packets that are new or have changed among the others',
    'RedPacket',
    'MsgSendRedPacketRsp',
    { list: [packet(1, 0, 9), packet(2, 0, 3)] },
    { list: [packet(1, 2, 9), packet(3, 0, 5)] },
    { list: [packet(2, 0, 3), packet(3, 0, 5), packet(1, 2, 9)] },
  ],
  [
    'wears one outfit at a time',
    'Wardrobe',
    'MsgWardrobeUpdate',
    { list: [{ id: 1, dressed: true }], currentDress: 1 },
    { wardrobe: { id: 2, dressed: true } },
    {
      list: [
        { id: 1, dressed: false },
        { id: 2, dressed: true },
      ],
      currentDress: 2,
    },
  ],
])('%s', (_what, model, name, old, message, now) => {
  // Compares the returned slice only, so a reducer may change the old one or build another. Fields
  // that are undefined count as absent.
  expect(reduce(model, name, old, message)).toEqual(now);
});

// In the legion row lv is the index within the map, so opts 1, 1, 2 carry lv 0, 1, 2 and one entry
// with lv 2 remains. The auction counts places from 1: removing place 2 of an empty list does
// nothing, 'b' is added, 'c' replaces it at place 1, and removing place 2 again finds nothing.
it.each<[what: string, slice: object, messages: [string, object?][], after: object]>([
  [
    'lists a legion once',
    {},
    [1, 1, 2].map((opt, lv) => ['Alliance.MsgAllianceListUpdate', { opt, data: { id: 5, lv } }]),
    { list: [{ id: 5, lv: 2 }] },
  ],
  [
    'has no members before they were asked for',
    {},
    [
      ['Alliance.MsgAllianceMemberListUpdate', { opt: 1, data: { roleId: 1 } }],
      ['Alliance.MsgAllianceMemberListRsp', { list: [{ roleId: 1 }] }],
      ['Alliance.MsgAllianceMemberListUpdate', { opt: 1, data: { roleId: 1 } }],
    ],
    { list: [{ roleId: 1 }, { roleId: 1 }] },
  ],
  [
    "raises a legion's bonuses",
    {},
    [1, 2, 1].map(id => ['Alliance.MsgFrontLvUpRsp', { id }]),
    {
      list: [
        { id: 1, lv: 2 },
        { id: 2, lv: 1 },
      ],
    },
  ],
  [
    'remembers a war that is over',
    { old: 1 },
    [['AllianceWar.AlliWarInfoUpdate', { roleList: [1] }], ['AllianceWar.MsgAlliWarEndRsp']],
    { roleList: [1], Inwar: false },
  ],
  [
    'changes offers of the auction at their places',
    {},
    [
      ['Auction.MsgAuctionListUpdate', { opt: 3, index: 2, data: 'a' }],
      ['Auction.MsgAuctionListUpdate', { opt: 1, data: 'b' }],
      ['Auction.MsgAuctionListUpdate', { opt: 2, index: 1, data: 'c' }],
      ['Auction.MsgAuctionListUpdate', { opt: 3, index: 2 }],
    ],
    { list: ['c'] },
  ],
  [
    'counts what was bought',
    { list: [{ id: 1, count: 1 }], refresh: [1] },
    [['Mall.MsgBuyMallItemRsp', { mallBuy: [1, 2].map(id => ({ id, count: 2 })), list: [9] }]],
    { list: [1, 2].map(id => ({ id, count: 2 })), refresh: [1] },
  ],
  ['keeps each board', { 10: ['a'], 11: ['b'] }, [['RankList.MsgGetRankListRsp', { type: 11 }]], { 10: ['a'], 11: [] }],
  [
    'owns frames by their ids',
    {},
    [
      ['HeadFrame.MsgHeadFrameRsp', { list: [{ id: 1 }] }],
      ['HeadFrame.MsgHeadFrameUpdate', { headFrame: { id: 2 } }],
    ],
    { 1: { id: 1 }, 2: { id: 2 } },
  ],
  [
    'keeps the title that was worn when a list tells of none',
    { currentDress: 3 },
    [['Title.MsgTitleRsp', { titlelist: [{ id: 1 }] }]],
    { currentDress: 3, list: [{ id: 1 }] },
  ],
  [
    'changes titles, and adds those it should replace',
    { list: [{ id: 1, dressed: true }, { id: 3 }] },
    [
      [
        'Title.MsgTitleUpdate',
        {
          list: [
            { opt: 2, title: { id: 1 } },
            { opt: 2, title: { id: 2, dressed: true } },
            { opt: 3, title: { id: 3 } },
          ],
        },
      ],
    ],
    { list: [{ id: 1 }, { id: 2, dressed: true }], currentDress: 2 },
  ],
])('%s', (_what, slice, messages, after) => {
  // Looks at the end state alone; what a step between does shows only through what the last one
  // leaves.
  expect(fold(slice, ...messages)).toEqual(after);
});

it('removes a red packet from both lists', () => {
  // The packet with id 9 is in neither list, and asking for its removal must not touch the others.
  const message = { list: [ref(first), ref(packet(9, 0))] };
  // The packet to remove stands first in one list and last in the other.
  const slices = [{ list: [first, second] }, { list: [second, first] }];
  // What reduce returns is dropped here, so the removal has to show in the slice itself.
  for (const slice of slices) reduce('RedPacket', 'MsgRemoveRedPacketRsp', slice, message);
  expect(slices).toEqual([{ list: [second] }, { list: [second] }]);
});

it('reports the first piece of equipment once', () => {
  const tasks = { list: [{ id: 203001, value: 0 }] };
  // All three messages go to the same slice. The second and third meet the value of the one before
  // only because the reducer writes into it.
  for (const value of [0, 2, 3]) {
    reduce('Task', 'MsgTaskUpdate', tasks, { list: [{ opt: 2, data: { id: 203001, value } }] });
  }
  expect(reportFirEquipFinish).toHaveBeenCalledOnce();
});
