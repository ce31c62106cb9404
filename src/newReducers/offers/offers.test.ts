/*
 * Feeds messages of the offers through fold and compares the slice that comes out with the
 * expected one. A row gives the slice to begin with, the messages in their order and the whole
 * slice afterwards, so fields that should stay untouched are checked along with the changed ones.
 * Many rows add a message or record with an unknown key, a refused result or a 0, to pin down that
 * it leaves the slice alone. The names in the messages hold the family before the dot and the
 * handler after it.
 */
import { expect, it } from 'vitest';
import { fold } from '../../../test/fold';

/**
 * Pairs whose status equals their position, so a state that lands in the wrong place shows: put
 * into [0, 0, 0] they give [1, 2, 0].
 */
const states = [1, 2].map(pos => ({ pos, status: pos }));
/**
 * Several rows use these records both in the slice and in what they expect. The row of the fund
 * clones them for one of its two lists; otherwise both lists would hold the same records, and a
 * claim in numberRwd would show in lvRwd as well.
 */
const rewards = [
  { key: 1, status: 0 },
  { key: 2, status: 1 },
];
/**
 * The same rewards after the second was claimed: its status goes from 1 to 2, and the first one
 * stays as it was.
 */
const taken = [rewards[0], { key: 2, status: 2 }];

// Messages of a row build on each other. Of the purchases 1, 1, 2, code 2 with id 1 removes only
// the first 1, and id 9 finds nothing; code 3 gives purchase 2 the count 2 but leaves its own
// field, and again ignores 9; code 1 then appends 3. In the row of the general, key 9 and the list
// called nothing are dropped, buy stays 1 although 0 was sent, and the later exp of 0 does not
// undo the 5. Sign-ins go from [2, 0, 0] to [2, 2, 0] and then to [2, 2, 1].
it.each<[what: string, slice: object, messages: [string, object?][], after: object]>([
  [
    'signs in by days',
    { count: 1, awdStatus: [2, 0, 0] },
    [
      ['Activity.MsgSignRwdRsp', { count: 2, supSign: 1, awdStatus: [{ pos: 2, status: 2 }] }],
      ['Activity.MsgSignRwdUpdate', { supSign: 3, awdStatus: [{ pos: 3, status: 1 }] }],
    ],
    { count: 2, supSign: 3, awdStatus: [2, 2, 1] },
  ],
  [
    'begins the time online anew with a reward',
    { time: 50, awdStatus: [1] },
    [['Activity.MsgOnceOnLineRwdRsp', { awdStatus: [2] }]],
    { time: 0, awdStatus: [2] },
  ],
  [
    'takes what the cards bring',
    { monStatus: 1, superStatus: 1 },
    [
      ['Activity.MsgMonthCardRwdRsp', { type: 2 }],
      ['Activity.MsgMonthRunRsp', { expired: 9 }],
    ],
    { monStatus: 1, superStatus: 2, expired: 9 },
  ],
  [
    "follows the general's order",
    { exp: 1, buy: 1, lvBuy: [1], rwdStatus: rewards },
    [
      [
        'Activity.GeneralUpdateByType',
        {
          exp: 5,
          buy: 0,
          list: [
            { type: 'rwdStatus', value: [taken[1], { key: 9 }] },
            { type: 'nothing', value: rewards },
          ],
        },
      ],
      ['Activity.GeneralRwdUpdate', { exp: 0 }],
    ],
    { exp: 5, buy: 1, lvBuy: [1], rwdStatus: taken },
  ],
  [
    'removes purchases with 2 and copies them with 3',
    { list: [{ id: 1, count: 1 }, { id: 1 }, { id: 2, count: 1, own: 1 }] },
    [
      ['Activity.MsgDoubleRechargeUpdate', { opt: 2, list: [{ id: 1 }, { id: 9 }] }],
      ['Activity.MsgDoubleRechargeUpdate', { opt: 3, list: [{ id: 2, count: 2 }, { id: 9 }] }],
      ['Activity.MsgDoubleRechargeUpdate', { opt: 1, list: [{ id: 3 }] }],
    ],
    { list: [{ id: 1 }, { id: 2, count: 2, own: 1 }, { id: 3 }] },
  ],
  [
    'claims a first recharge only when the server did',
    { rechargeInfo: { status: [1, 1] } },
    [
      ['Activity.MsgGetNewRechargeRwdRsp', { result: false, pos: 1 }],
      ['Activity.MsgGetNewRechargeRwdRsp', { result: true, pos: 2 }],
    ],
    { rechargeInfo: { status: [1, 2] } },
  ],
  [
    'keeps payments by activity',
    { 7: { actId: 7 } },
    [
      ['Activity.MsgDailyRechargeUpdate', { actId: 8, recharge: 6, awdStatus: states }],
      ['Activity.MsgDailyRechargeUpdate', { actId: 8, reset: 1 }],
      ['Activity.MsgDailyRechargeInfoUpdate', { actId: 7, recharge: 1 }],
    ],
    { 7: { actId: 7, recharge: 1 }, 8: { actId: 8, recharge: 6, reset: 1, awdStatus: [1, 2] } },
  ],
  [
    'links payments',
    { LinkNum: 1, awdStatus: [0, 0, 0] },
    [['Activity.MsgLinkRechargeUpdate', { newCardList: [5], awdStatus: states }]],
    { LinkNum: 1, newCardList: [5], awdStatus: [1, 2, 0] },
  ],
  [
    'sells packs of the week',
    { weeks: 1, list: [{ id: 1, status: 0 }] },
    [
      ['Activity.MsgWeekParcelUpdate', { list: [{ id: 1, status: 1 }, { id: 2 }], weeks: 0 }],
      ['Activity.MsgWeekParcelUpdate', { weeks: 3 }],
    ],
    { weeks: 3, list: [{ id: 1, status: 1 }] },
  ],
  [
    'knows the packs of the week before their states',
    {},
    [
      ['Activity.MsgWeekParcelUpdate', { weeks: 3 }],
      ['Activity.MsgWeekParcelUpdate', { weeks: 4, list: [{ id: 1 }] }],
    ],
    { weeks: 3 },
  ],
  [
    'pays out the fund',
    { lvRwd: structuredClone(rewards), numberRwd: rewards, count: 1 },
    [
      ['Activity.MsgGetFundRwdRsp', { type: 2, pos: 2 }],
      ['Activity.MsgFundDataUpdate', { buyStatus: 1, lvRwd: [{ key: 1, status: 1 }, { key: 9 }] }],
    ],
    { lvRwd: [{ key: 1, status: 1 }, rewards[1]], numberRwd: taken, count: 1, buyStatus: 1 },
  ],
  [
    'exchanges what was collected',
    { awdStatus: [{ key: 1, count: 0, cond: 5 }] },
    [['Activity.UpdateCollectItem', { awdStatus: [{ key: 1, count: 1 }], serStatus: rewards }]],
    { awdStatus: [{ key: 1, count: 1 }] },
  ],
  [
    'counts lucky draws, but no costs of 0',
    { count: 1, costCount: 1 },
    [
      ['Activity.MsgUpdateLuckCountRsp', { count: 3, costCount: 0 }],
      ['Activity.MsgUpdateLuckFreeRsp', { free: 1 }],
    ],
    { count: 3, costCount: 1, free: 1 },
  ],
  [
    'shows each chosen prize with its state',
    { count: 9 },
    [
      ['Activity.MsgChoiceRwdInfoRsp', { status: 0 }],
      [
        'Activity.MsgUpdataChoiceRsp',
        { status: 1, count: 2, rewardList: [{ reward: [{ id: 5, count: 1 }], status: 1 }] },
      ],
    ],
    { status: 1, count: 2, rewardList: [{ id: 5, count: 1, status: 1 }] },
  ],
  [
    'rewards ranks by activity',
    {},
    [
      ['Activity.MsgRankRewardRsp', { actId: 7, list: [{ key: 1, state: 1 }] }],
      ...[7, 8].map((actId): [string, object] => ['Activity.MsgGetRankRewardRsp', { actId, key: 1 }]),
    ],
    { 7: [{ key: 1, state: 2 }] },
  ],
  [
    'fights the boss of all servers',
    { count: 2, awdStatus: rewards },
    [
      ['Activity.MsgUpdataWorldBossRsp', { count: -1, bossInfo: [1], totalAck: 5, rewardList: [1] }],
      ['Activity.MsgUpdataBossAwdRsp', { awdStatus: taken, rewardList: [1] }],
    ],
    { count: 2, bossInfo: [1], totalAck: 5, awdStatus: taken },
  ],
  [
    'names who holds a floor of the tower',
    { firstPass: [{}, { data: [{ layer: 1, name: 'a', own: 1 }] }] },
    [1, 2, 3].map(job => ['Activity.MsgUpdateFirstPassRsp', { job, data: { layer: 1, name: 'b' } }]),
    { firstPass: [{ data: [{ layer: 1, name: 'b' }] }, { data: [{ layer: 1, name: 'b', own: 1 }] }] },
  ],
  [
    'opens a server',
    { awdStatus: rewards, limitStatus: [{ key: 2, count: 1 }] },
    ['MsgOpenSerDayRwdRsp', 'MsgOpenSerBoxRwdRsp', 'MsgSerLimitRsp'].map(name => [`Activity.${name}`, { key: 2 }]),
    { awdStatus: taken, limitStatus: [{ key: 2, count: 2 }] },
  ],
  [
    'gives for speed, list by list',
    { speed: [{ type: 1 }], awdStatus: rewards, other: rewards },
    [
      [
        'Activity.MsgOpenSerGiveUpdateByType',
        {
          point: 1,
          list: [
            { type: 'speed', speed: [{ type: 1, value: 2 }] },
            { type: 'awdStatus', awdStatus: taken },
            { type: 'other', other: taken },
          ],
        },
      ],
    ],
    { speed: [{ type: 1, value: 2 }], awdStatus: taken, other: rewards, point: 1 },
  ],
  ['rolls only for what is known', { a: 1 }, [['Activity.MsgTreasureRollRsp', { a: 2, b: 3 }]], { a: 2 }],
  [
    'ranks at court',
    { list: [1] },
    [
      ['OfficialRank.MsgUpdateOfficialRank', { recharge: 5, list: [2] }],
      ['OfficialRank.MsgAtlasDataRsp', { list: [3] }],
    ],
    { recharge: 5, awdStatus: [2], list: [3] },
  ],
])('%s', (_what, slice, messages, after) => {
  // The comparison covers the whole slice, so a field that a handler should have dropped, such as
  // the rewardList of a boss message, fails the row. A field that holds undefined counts as
  // absent, though, so the rows cannot tell these two apart.
  expect(fold(slice, ...messages)).toEqual(after);
});
