import type { Common } from '../../../content/made/messages';
import { ranked } from '../../../content/rules/rankings';
import type { Rule } from '../../../content/rules/rule';
import { placesText } from '../../../content/rules/terms';
import { allRulesOf, endsWith, firstDayOf, rewardsIn, seasonOf } from '../../world/calendar';
import { reading } from '../../world/disk/looks';
import type { Person } from '../../world/people/person';
import { entriesOf, places, withOwn } from '../../world/people/ranking';
import { chore } from '../chores';
import { happens, type Server } from '../diary';
import { post } from '../goods/mail';
import { totals } from '../goods/trade';
import { rankedBy } from '../social/ranks';

interface Contest {
  actId: number;
  /** Of the list that shows it. */
  type: number;
  /** As letters call it. */
  name: string;
  /** What somebody has reached in these days of a season. */
  value(person: Person, firstDay: number, lastDay: number): number;
}

/** So many seasons are still paid to who was away. */
const MOST_SEASONS = 12;

/**
 * Ranks everybody on a server as long as an activity runs. The ranking of its last second stays until the next season,
 * and is paid by mail: the activity's rules say what each rank brings, see `rankPrizes`.
 */
export function rankSeason({ actId, type, name, value }: Contest) {
  const last = ({ realm, serverId }: Server) =>
    realm.disk.open(`rankings/${actId}-${serverId}`, () => ({
      list: [] as Common.RankEntry[],
      ranks: {} as Record<number, number>,
      points: {} as Record<number, number>,
    }));

  /** Nothing between two seasons. */
  function current(server: Server) {
    const { realm, serverId } = server;
    const season = seasonOf(realm, actId, false, server);
    if (!season) return undefined;
    const days = [firstDayOf(season), realm.clock.day()] as const;
    const placed = places(realm.people.on(serverId), person => value(person, ...days));
    return { placed, rules: allRulesOf(season) };
  }

  /** By the rules of the season that has ended. */
  const pay = chore<readonly Rule[]>(`ranking-${actId}`, (server, roleId, rules) => {
    const role = server.realm.roles.byId(roleId);
    const { ranks, points } = reading(() => last(server));
    const attach = prizeOf(rules, ranks[roleId], points[roleId]);
    if (!role || !attach.length) return;
    const str = [`主公位列${name}${placesText(ranks[roleId])}，奖励请查收。`];
    post(server.game, role, { titleStr: `${name}奖励`, str, attach });
  });

  /** Each contest by itself: others may end in the same second. */
  const settle = chore(`contest-${actId}`, server => {
    const { clock } = server.realm;
    clock.holdAt(clock.seconds() - 1, () => rank(server));
  });

  function rank(server: Server): void {
    const { placed, rules } = current(server)!;
    const own = last(server);
    Object.assign(own, { list: entriesOf(placed, type), ranks: {}, points: {} });
    for (const [index, { person, points }] of placed.entries()) {
      if (!person.isPlayed) continue;
      own.ranks[person.roleId] = index + 1;
      own.points[person.roleId] = points;
    }
    pay(server, Object.keys(own.ranks).map(Number), rules);
  }

  happens({
    at: [0],
    isDay: (day, { realm, serverId }) => endsWith(realm, actId, day - 1, serverId),
    latest: MOST_SEASONS,
    act: server => settle(server, [actId]),
  });

  rankedBy(
    each => each === type,
    player => {
      const { roleId } = player.role;
      const now = current(player);
      if (now) {
        const own = now.placed.findIndex(({ person }) => person.roleId === roleId);
        return withOwn(entriesOf(now.placed, type), now.placed[own], own + 1);
      }
      // it may have ended just now
      player.game.diary.chores.doFor(actId);
      const { list, ranks, points } = reading(() => last(player));
      const person = player.realm.people.byId(roleId);
      return withOwn(list, person && { person, points: points[roleId] ?? 0, power: 0 }, ranks[roleId] ?? 0);
    },
  );
}

/** The reward of a rank, and with enough points the one beside it. */
function prizeOf(rules: readonly Rule[], rank: number, points: number): Common.Reward[] {
  const bands = ranked.prize.in(rules);
  const place = bands.findIndex(({ first, last }) => first <= rank && rank <= last);
  if (place < 0) return [];
  const extra = ranked.extra.in(rules)[place];
  const isEarned = extra && points >= extra.points;
  return totals([...rewardsIn(bands[place]), ...(isEarned ? rewardsIn(extra) : [])]);
}
