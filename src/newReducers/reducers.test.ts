/*
 * Checks what slices of several families hold after their messages went through fold. The first
 * table compares whole slices after a run of messages; the tests below it cover repeated messages
 * without fields, articles that get a new version, and settings. Settings are written to a shared
 * object as well as to the slice, so that test reads both.
 */
import { expect, it } from 'vitest';
import { fold } from '../../test/fold';
import { Setting } from '../global/settings';
import { useTables } from '../tables/config';

/**
 * Two places of a team. A message for place 2 replaces the second record, and one for place 3,
 * which is not there yet, adds a third.
 */
const two = [{ pos: 1 }, { pos: 2 }];
/**
 * The partner as stored from the first message: paridx counts from 0, while messages count
 * partners from 1. Going from 10.7 to 25.2 is a gain of 14.5, but the row expects a whole 15.
 */
const partner = { exp: 10.7, lv: 1, paridx: 0 };

// Role attributes arrive as text: a gold of '150' over 100 becomes the number 150 with an addgold
// of 50, while the name '007' stays text. Without an old value the gain is NaN, as for the coins
// of an unknown role. The former line-up is the list before the last message, or the new list
// itself when there was none. An auto-run row that is known takes the new type but keeps its
// select, and an unknown one is added.
it.each<[what: string, slice: object, messages: [string, object][], after: object]>([
  [
    'members of the team by their places',
    { list: two },
    [2, 3].map(pos => ['Card.MsgUpdateOneCardDataRsp', { list: { pos, lv: 5 } }]),
    { list: [two[0], { pos: 2, lv: 5 }, { pos: 3, lv: 5 }] },
  ],
  [
    'the former line-up',
    {},
    [
      ['Card.MsgFightGroupRsp', { list: [1] }],
      ['Card.MsgFightGroupRsp', { list: [2] }],
    ],
    { oldList: [1], list: [2] },
  ],
  ['the first line-up', {}, [['Card.MsgFightGroupRsp', { list: [1] }]], { oldList: [1], list: [1] }],
  ['a place before any line-up', {}, [['Card.MsgUpdateFightGroupRsp', { pos: 1, uid: 5 }]], {}],
  [
    'places of the line-up',
    { list: [{ pos: 1, uid: 5 }] },
    [1, 2].map(pos => ['Card.MsgUpdateFightGroupRsp', { pos, uid: 6 }]),
    {
      list: [
        { pos: 1, uid: 6 },
        { pos: 2, uid: 6 },
      ],
    },
  ],
  ['heroes of the handbook', { list: [1] }, [['Card.MsgUpdateBookletRsp', { list: [2, 3] }]], { list: [1, 2, 3] }],
  [
    "a partner's experience",
    {},
    [
      ['Partner.MsgPartnerDataRsp', { partner: [{ exp: 10.7, lv: 1 }] }],
      ['Partner.MsgPartnerExpUpdate', { partnerIndex: 1, exp: 25.2, lv: 1 }],
    ],
    { partner: [{ ...partner, exp: 25.2, expChange: 15, lvChange: 0 }] },
  ],
  [
    'a partner',
    { partner: [{}, {}] },
    [['Partner.MsgPartnerUpdate', { index: 2, data: { lv: 4 } }]],
    { partner: [{}, { lv: 4, paridx: 1 }] },
  ],
  ['a partner that is not there', {}, [['Partner.MsgPartnerEquipUpdate', { partnerIndex: 1, equip: [] }]], {}],
  [
    'attributes of partners',
    {},
    [['Partner.MsgPartnerAttrUpdate', { data: [{ partnerIndex: 1 }] }]],
    { data: [{ partnerIndex: 1 }] },
  ],
  [
    'a gain of gold',
    { roleData: { gold: 100 } },
    [['Role.MsgRoleAttrUpdate', { data: [{ name: 'gold', value: '150' }] }]],
    { roleData: { gold: 150, addgold: 50 } },
  ],
  [
    'attributes of an unknown role',
    {},
    [
      [
        'Role.MsgRoleAttrUpdate',
        {
          data: [
            { name: 'name', value: '007' },
            { name: 'coin', value: '5' },
          ],
        },
      ],
    ],
    { roleData: { name: '007', coin: 5, addcoin: Number.NaN } },
  ],
  [
    'a reward of the hour',
    { status: [1, 1] },
    [
      ['Role.MsgTimeEnergyRwdRsp', { result: false, id: 1 }],
      ['Role.MsgTimeEnergyRwdRsp', { result: true, id: 2 }],
    ],
    { status: [1, 2] },
  ],
  [
    'a refused name',
    { roleInfo: { roleId: 3, a: 1 } },
    [['Login.MsgCreateRoleRsp', { msg: -1 }]],
    { roleInfo: { roleId: -1 } },
  ],
  [
    'counters',
    {},
    [
      ['Count.MsgAllCountRsp', {}],
      ['Count.MsgCountUpdate', { data: { type: 5 } }],
      ['Count.MsgAllCountRsp', { data: [{ type: 6 }] }],
    ],
    { data: { 5: { type: 5 }, 6: { type: 6 } } },
  ],
  [
    'no boxes of yesterday',
    { list: [1], rewardlist: [1] },
    [['TaskDaily.MsgTaskDailyListRsp', { list: [2] }]],
    { list: [2] },
  ],
  ['the gift of the day', {}, [['Gift.MsgGetDailyGiftRsp', {}]], { list: [0, 1] }],
  [
    'gifts for levels as far as they are known',
    { list: [{ id: 1, status: 1 }] },
    [1, 2].map(id => ['Gift.MsgGetLevelGiftRewardRsp', { list: [{ id, status: 2, count: 1 }] }]),
    { list: [{ id: 1, status: 2 }] },
  ],
  [
    'auto-run rows',
    { diceSet: [{ eventType: 1, type: 1, select: 1 }] },
    [['Setting.MsgAutoRunInfoTypeUpdate', { list: [{ eventType: 1, type: 2, select: 2 }, { eventType: 3 }] }]],
    { diceSet: [{ eventType: 1, type: 2, select: 1 }, { eventType: 3 }] },
  ],
])('keeps %s', (_what, slice, messages, after) => {
  // The comparison takes a field of undefined for an absent one, so the rewardlist of yesterday
  // may be either.
  expect(fold(slice, ...messages)).toEqual(after);
});

it.each([
  'Alliance.MsgFrontLvUpRsp',
  'DailyPass.MsgDailyPassBuyCountRsp',
  'Flag.MsgFlagActiveRsp',
  'MainCity.MsgBuildLvUpRsp',
  'MainCity.MsgChangeMagicPosRsp',
  'MainCity.MsgPaintLvUpRsp',
])('%s changes nothing when it comes again, without its fields', name => {
  // This one record can be found by id, type or place, and its level and count are 1, so a handler
  // that raised a number or added a record would be noticed.
  const list = [{ id: 1, type: 1, pos: 1, lv: 1, count: 1 }];
  expect(fold({ list, paint: list }, [name])).toEqual({ list, paint: list });
});

it('begins anew with an article that was rewritten', () => {
  // Gives the same text for whichever table is asked for: article 5 in the given version.
  const write = (version: number) => useTables({ text: () => JSON.stringify({ 5: { version } }) });
  const agreed = (version: number) => ({
    strategy: { id: 5, agree: 1, reward: 1, version },
    count: { id: 5, count: 9, version },
  });
  let articles: object = {};
  // The slice is carried from one version to the next, so the second round meets the records of
  // the first.
  for (const version of [1, 2]) {
    write(version);
    // The second agreement has to overwrite the count 3 with 9 instead of adding another record.
    for (const count of [3, 9]) articles = fold(articles, ['Strategy.MsgStrategyAgreeRsp', { id: 5, count }]) as object;
    articles = fold(articles, ['Strategy.MsgStrategyRwdRsp', { id: 5 }]) as object;
  }
  const both = [1, 2].map(agreed);
  // Article 5 now has two records in each list, one for each version, and the older ones keep
  // their agreement, reward and count.
  expect(articles).toEqual({ strategy: both.map(each => each.strategy), agreeList: both.map(each => each.count) });
});

it('keeps each changed setting, new ones too, where everybody reads them', () => {
  const list = [
    { id: 12, value: 80 },
    { id: 99, value: 7 },
  ];
  expect(fold({ list: [{ id: 12, value: 100 }] }, ['Setting.MsgSettingUpdate', { list }])).toEqual({ list });
  // The shared object has to follow the update, for the known setting 12 and for the new 99.
  expect([Setting[12], Setting[99]]).toEqual([80, 7]);
  // A message with the whole list writes there too, over the 80 from above.
  fold({}, ['Setting.MsgGetSettingListRsp', { list: [{ id: 12, value: 30 }] }]);
  expect(Setting[12]).toBe(30);
});
