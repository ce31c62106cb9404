/*
 * Checks the reducers of flags, war machines, insights, troops and buffs by folding messages into
 * a starting slice and comparing the outcome. Each row is one story, and its messages build on
 * each other in the order given.
 */
import { expect, it } from 'vitest';
import { fold } from '../../../test/fold';

/**
 * Must equal what MsgFlagActiveRsp adds for id 1; the first row overrides just the fields that its
 * later messages change.
 */
const flag = { id: 1, flagLv: 0, skillLv: 1, strengLv: 0, strengExp: 0, groupPos: 0, skill: [] };
/**
 * The value 5 in args is the base for the row about a longer buff: 6 is exactly 1 more, the
 * smallest step that marks it.
 */
const buff = { id: 1, args: 5, buybuff: [{ id: 8 }] };

// Some messages are there to have no effect: flag 9 was never activated, and lv 0 in the dress
// message must not reach machine 1. The field own in the row of the repeated buff shows that the
// old state is returned, since the message lacks it. The id '1' in the last row must stay without
// a status.
it.each<[what: string, slice: object, messages: [string, object?][], after: object]>([
  [
    'raises a flag',
    {},
    [
      ['Flag.MsgFlagActiveRsp', { id: 1 }],
      ['Flag.MsgFlagLvUpRsp', { id: 1, lv: 2 }],
      ['Flag.MsgFlagSkillLvUpRsp', { id: 1, lv: 3 }],
      ['Flag.MsgFlagUpdateExpRsp', { id: 1, lv: 4, exp: 5 }],
      ['Flag.MsgAddSkillRsp', { id: 1, skill: [6] }],
      ['Flag.MsgFlagLvUpRsp', { id: 9, lv: 9 }],
    ],
    { list: [{ ...flag, flagLv: 2, skillLv: 3, strengLv: 4, strengExp: 5, skill: [6] }] },
  ],
  [
    'raises war machines, and changes nothing else where one is placed',
    { list: [{ id: 1, lv: 1, dressed: true }] },
    [
      ['Gear.MsgGearLvUpRsp', { id: 1, lv: 2, exp: 3 }],
      ['Gear.MsgGearStarUpRsp', { id: 1, star: 4 }],
      ['Gear.MsgGearDressRsp', { list: [{ id: 1, lv: 0, dressed: false }, { id: 2 }] }],
      ['Gear.MsgGearFettersRsp', { type: 1, star: 1 }],
      ['Gear.MsgGearFettersRsp', { type: 1, star: 2 }],
    ],
    { list: [{ id: 1, lv: 2, exp: 3, star: 4, dressed: false }, { id: 2 }], fetters: [{ type: 1, star: 2 }] },
  ],
  [
    'wears another insight, also a new one',
    { list: [{ id: 1, dressed: true }], dressed: 1 },
    [
      ['Kaiwu.MsgKaiwuDressRsp', { list: [{ id: 1 }, { id: 2, dressed: true }] }],
      ['Kaiwu.MsgUpdateKaiwulvRsp', { id: 2, lv: 5 }],
    ],
    { list: [{ id: 1 }, { id: 2, dressed: true, lv: 5 }], dressed: 2 },
  ],
  [
    'wears no insight any more',
    {},
    [
      ['Kaiwu.MsgKaiwuInfoRsp', { list: [{ id: 1, dressed: true }] }],
      ['Kaiwu.MsgKaiwuDressRsp', { list: [{ id: 1 }] }],
    ],
    { list: [{ id: 1 }], dressed: 0 },
  ],
  [
    'keeps the level of troops that are all sent away',
    { list: [1] },
    [['Corps.MsgUpdateCorpslvRsp', { lv: 2 }], ['Corps.MsgCorpsBagUpdate']],
    { list: [], corpsLv: 2 },
  ],
  ['keeps a buff that is told again', { ...buff, own: 1 }, [['Buff.MsgUpdateBuffRsp', buff]], { ...buff, own: 1 }],
  [
    'marks no buff as another for what was bought',
    buff,
    [['Buff.MsgUpdateBuffRsp', { ...buff, buybuff: [] }]],
    { ...buff, buybuff: [] },
  ],
  ['marks a new buff', {}, [['Buff.MsgUpdateBuffRsp', { id: 2 }]], { id: 2, addBuff: 2 }],
  ['marks a buff that is gone', buff, [['Buff.MsgBuffInfoRsp', {}]], { deleteBuff: 1 }],
  ['marks a longer buff', buff, [['Buff.MsgBuffInfoRsp', { id: 1, args: 6 }]], { id: 1, args: 6, replaceBuff: [1, 1] }],
  [
    'takes the rewards of exactly the buffs that are named',
    { list: [{ id: 1 }, { id: '1' }] },
    [['Buff.MsgBuffBookRwdRsp', { idList: [1] }]],
    { list: [{ id: 1, status: 2 }, { id: '1' }] },
  ],
])('%s', (_what, slice, messages, after) => {
  // Compares the whole slice, so a mark such as addBuff that should not be there fails the row
  // too.
  expect(fold(slice, ...messages)).toEqual(after);
});
