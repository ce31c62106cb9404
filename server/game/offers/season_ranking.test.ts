/*
 * Checks a weekly contest of its own over the end of a season. Two roles reach different stages,
 * one of them leaves, and the clock moves from Saturday through the free Sunday to Monday. The
 * ranking and its prizes have to be those of Saturday's last second, until the next season starts
 * a live list.
 */
import { expect, test } from 'vitest';
import { CURRENCY, ITEM } from '../../../content/names';
import { monthOf } from '../../../content/rules/days';
import { ranked } from '../../../content/rules/rankings';
import type { Role } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { season } from '../../world/calendar';
import { proto } from '../protocol';
import { rankSeason } from './season_ranking';

const [RACE, LIST] = [99_001, 9901];
const stage = useWorld({ testers: ['夏侯渊', '张郃'] });
/** Times of China. */
const at = (text: string) => Date.parse(`${text}+08:00`);

season({
  actId: RACE,
  every: 'week',
  to: 6,
  claimDays: 1,
  // The month of the first day shows which season's rules were used. This week begins on 31
  // December, so the first prize is 12 orders although it is paid in January.
  rules: firstDay => [
    ranked.prize({ first: 1, last: 1 }, [[ITEM.recruitOrder, monthOf(firstDay)]]),
    ranked.prize({ first: 2, last: 9 }, [[ITEM.rankPill, 5]]),
    ranked.extra({ points: 50 }, [[1, 100]]),
    ranked.extra({ points: 50 }, [[1, 10]]),
  ],
});
rankSeason({
  actId: RACE,
  type: LIST,
  name: '赛马',
  // Persons whom nobody plays count 0, and the list below holds just the two roles.
  value: ({ isPlayed, passLv }) => (isPlayed ? passLv : 0),
});

test('a season ends with the ranking of its last second, which is paid and stays to be seen', async () => {
  const { clock } = stage.world;
  clock.set(at('2030-01-05T12:00'));
  const [one, other] = [await stage.startRole('夏侯渊'), await stage.startRole('张郃')];
  await one.command('setpass 60');
  await other.command('setpass 40');
  one.leave();
  const list = async () => {
    const { MsgGetRankListRsp } = await other.ask(proto.RankList.MsgGetRankListReq, { type: LIST });
    return MsgGetRankListRsp!.list?.map(({ name, rankValue }) => [name, ...rankValue!]);
  };
  clock.set(at('2030-01-06T00:00'));
  // Asked in the very second after the end, the list must already be settled.
  expect(await list()).toHaveLength(2);
  clock.set(at('2030-01-06T08:00'));
  // Comes after the end: it may change neither the list nor the prizes.
  await other.command('setpass 90');

  const prize = async (role: Role) => (await role.letters('赛马奖励')).map(({ attach }) => attach);
  expect(await list()).toEqual([
    ['夏侯渊', 60],
    ['张郃', 40],
  ]);
  // 60 points reach the 50 that the extra asks for. The other role has 40 and gets only the prize
  // of its rank.
  expect(await prize(await stage.startRole('夏侯渊'))).toEqual([
    [
      { id: ITEM.recruitOrder, count: 12 },
      { id: CURRENCY.gold, count: 100 },
    ],
  ]);
  expect(await prize(other)).toEqual([[{ id: ITEM.rankPill, count: 5 }]]);
  clock.set(at('2030-01-07T00:00'));
  // The new season ranks by the present stage, so 90 now leads.
  expect((await list())![0]).toEqual(['张郃', 90]);
});
