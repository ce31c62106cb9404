/*
 * Sends messages to the reducers of the war models and compares the slice that is left. Each row
 * of the table names a starting slice, the messages in order as model and name, and the slice
 * expected after the last. The trial has a test of its own, because its reducer also changes a
 * global.
 */
import { expect, it } from 'vitest';
import { fold } from '../../../test/fold';

/**
 * The owner stands first in player.info, where the reducer looks to tell teams of one uid apart.
 * The last argument belongs to no comparison, so it shows whether a team was replaced.
 */
const team = (uid: number, owner: number, from = 1) => ({ uid, player: { info: [owner] }, from });
const exploits = { dailyexploit: 3, totalbox: 1 };

it.each<[what: string, slice: object, messages: [string, object?][], after: object]>([
  [
    'knows only the cities of the map',
    { citylist: [{ id: 1 }] },
    [['CountryFight.MsgCityUpdate', { list: [{ id: 1, yellow: 2 }, { id: 2 }] }]],
    { citylist: [{ id: 1, yellow: 2 }] },
  ],
  ['waits for the map', {}, [['CountryFight.MsgCityUpdate', { list: [{ id: 1 }] }]], {}],
  [
    'tells teams of the same number apart',
    { mapteamlist: [team(2, 7), team(2, 8)] },
    [
      [
        'CountryFight.MsgMapTeamUpdate',
        {
          list: [
            { opt: 3, data: team(2, 7) },
            { opt: 2, data: team(2, 8, 5) },
            { opt: 2, data: team(1, 8) },
            { opt: 1, data: team(3, 8) },
          ],
        },
      ],
    ],
    { mapteamlist: [team(2, 8, 5), team(3, 8)] },
  ],
  [
    'comes back to a map without teams',
    { mapteamlist: [team(1, 1)], country: 2 },
    [['CountryFight.MsgFightInfoRsp', { myTeam: [1] }]],
    { country: 2, myTeam: [1] },
  ],
  [
    'keeps exploits that are told as 0',
    exploits,
    [['CountryFight.MsgExploitInfoUpdate', { dailyexploit: 0, totalbox: 5 }]],
    { dailyexploit: 3, totalbox: 5 },
  ],
  [
    'counts an overlord only when it is a higher one',
    {},
    [3, 2].map(bossLv => ['Cruise.MsgBossBattleRsp', { bossLv }]),
    { bossLv: 3 },
  ],
  [
    'buys tries against the giant',
    { bossInfo: [1] },
    [
      ['DZBoss.MsgDZBossInspireRsp', { count: 2 }],
      ['DZBoss.MsgDZBuyCountRsp', { count: 1, total: 4 }],
      ['DZBoss.MsgDZBossBattleRsp', { bossCount: 3 }],
    ],
    { bossInfo: [1], inspire: 2, buyCount: 1, count: 3 },
  ],
  [
    'begins a new day with the giant',
    { buyCount: 3, bossInfo: [1] },
    [
      ['DZBoss.MsgBossCountRsp', { count: 5, inspire: 0 }],
      ['DZBoss.MsgUpdateDZBossDataPsp', { list: [2] }],
    ],
    { count: 5, inspire: 0, buyCount: 0, bossInfo: [2] },
  ],
  [
    'buys tries for dungeons',
    { list: [{ type: 1, count: 0 }] },
    [1, 2].map(type => ['DailyPass.MsgDailyPassBuyCountRsp', { type, count: 1 }]),
    {
      list: [
        { type: 1, count: 1 },
        { type: 2, count: 3, lv: 1, win: false },
      ],
    },
  ],
  [
    'digs, is robbed, and begins anew once the ore is claimed',
    {},
    [
      ['DigOre.MsgRefreshQualityRsp', { quality: 4 }],
      ['DigOre.MsgUpdateDigOreRsp', { list: [{ id: 4, expired: 9 }] }],
      ['DigOre.MsgDigOreExpireRsp', { id: 4, robList: [1] }],
      ['DigOre.MsgOnTimeRefreshRsp', { list: [5] }],
    ],
    { quality: 4, refresh: 1, oreList: [{ id: 4, expired: 0, robList: [1] }], tarList: [5] },
  ],
  [
    'has no ore once it is claimed',
    { quality: 4, refresh: 1, oreList: [1], tarList: [5] },
    [['DigOre.MsgUpdateDigOreRsp', { type: 1 }]],
    { quality: 0, refresh: 0, tarList: [5] },
  ],
  [
    'holds posts of the customs pass',
    { riseLv: 1, list: [1] },
    [
      ['RisePass.MsgRisePassBattleRsp', { riseLv: 2 }],
      ['RisePass.MsgOwnPassListRsp', { list: [2] }],
    ],
    { riseLv: 2, list: [2] },
  ],
  [
    'drops the oldest line of the market',
    { specLog: [1] },
    [
      ['City.UpdateSpecLogData', { list: [{ opt: 1, data: [2] }, { opt: 3 }] }],
      ['City.MsgSpecLogInfoRsp', { rateLog: [3] }],
    ],
    { specLog: [2], rateLog: [3] },
  ],
  [
    'replaces an estate whatever it is told to do',
    {},
    [
      ['City.MsgUpdateCityRsp', { opt: 1, list: [{ cityId: 1 }] }],
      ['City.MsgUpdateCityRsp', { opt: 3, list: [{ cityId: 1, lv: 2 }] }],
    ],
    { list: [{ cityId: 1, lv: 2 }] },
  ],
])('%s', (_what, slice, messages, after) => {
  // Undefined fields count as absent, so the claimed ore matches whether oreList is gone or merely
  // undefined.
  expect(fold(slice, ...messages)).toEqual(after);
});

it('opens the map of the last trial again, but not that of a new one', () => {
  // Starts with a number so that both outcomes can be seen: it stays 5 for the same trial and
  // becomes null for another.
  globalThis.ExerciseGroupId = 5;
  const trial = { drill: 1, step: [1], count: 2 };
  // The message has the trial's own drill, so its steps replace the old ones and the count, which
  // it does not mention, stays.
  expect(fold(trial, ['Drill.MsgDrillInfoRsp', { drill: 1, step: [1, 2] }])).toEqual({ ...trial, step: [1, 2] });
  expect(ExerciseGroupId).toBe(5);
  // Drill 2 differs from the trial's 1. The message brings no steps, and the old ones must go, for
  // they belong to the former trial; the count of 2 stays.
  expect(fold(trial, ['Drill.MsgDrillInfoRsp', { drill: 2 }])).toEqual({ drill: 2, count: 2 });
  expect(ExerciseGroupId).toBeNull();
});
