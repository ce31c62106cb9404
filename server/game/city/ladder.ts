import type { Arena } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER, CURRENCY, HOURS, SETTING } from '../../../content/names';
import { ranking } from '../../world/people/ranking';
import { seen } from '../../world/people/seen';
import { part, type Role } from '../../world/roles';
import { numbersIn, table } from '../../world/tables';
import { isHour } from '../../world/windows';
import { answer } from '../answers';
import { duel } from '../battle/duel';
import { Result } from '../battle/fight';
import { deed } from '../deeds';
import { eveningPrize } from '../goods/evening_prizes';
import { rewardsOf } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { spend } from '../main/counts';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(BUTTON.ladder, 'dan.winRewId', 'danrankrew.rewId', 'danrankrew.kingrwd');

declare module '../../world/people/person' {
  interface Person {
    readonly ladderPoints: number;
  }
}

/** `attack` of a rival. */
const [LOST, WON] = [1, 2];
/** Points for a victory, with one more for so many that the rival stands higher, and those that a defeat costs. */
const [GAIN, ADVANTAGE, MOST_EXTRA, LOSS] = [20, 20, 40, 10];
/** What a fight has brought the people of the world, who win more often than they lose. */
const POINTS_A_FIGHT = 12;
/** Type of the list. */
const BY_POINTS = 4;

const ladder = part('ladder', () => ({
  points: 0,
  fights: 0,
  /** Who is offered since that day, and how it went. */
  day: 0,
  rivals: [] as { roleId: number; attack: number }[],
}));

seen(
  'ladderPoints',
  role => ladder(role).points,
  ({ done }) => POINTS_A_FIGHT * done('ladder'),
);

/** The tier of so many points: a row of `dan`, and of `danrankrew`. */
function tierOf(points: number): number {
  const tiers = Object.values(table('dan'));
  let end = 0;
  const below = tiers.findIndex(({ star = 0, starpoint = 0 }) => {
    end += star * starpoint;
    return points < end;
  });
  return below < 0 ? tiers.length : below + 1;
}

const best = ({ realm, serverId }: Pick<Player, 'realm' | 'serverId'>) =>
  ranking(realm.people.on(serverId), BY_POINTS, ({ ladderPoints }) => ladderPoints);

// ---- rivals

function newRivals({ realm, role }: Player): void {
  const rivals = realm.people.near(role).map(({ roleId }) => ({ roleId, attack: 0 }));
  Object.assign(ladder(role), { day: realm.clock.day(), rivals });
}

/** Others come with the day, and when all have been fought. */
function rivalsOf(player: Player) {
  const { day, rivals } = ladder(player.role);
  if (day !== player.realm.clock.day() || rivals.every(({ attack }) => attack)) newRivals(player);
  return ladder(player.role).rivals;
}

function offered(player: Player): Arena.Opponent[] {
  const { realm } = player;
  return rivalsOf(player).flatMap(({ roleId, attack }) => {
    const person = realm.people.byId(roleId);
    if (!person) return [];
    const { name, lv, head, ladderPoints: point } = person;
    return { roleId, name, lv, head, point, rank: tierOf(point), attack };
  });
}

answer(proto.Arena.MsgArenaInfoReq, player => {
  const { points: point } = ladder(player.role);
  player.send(proto.Arena.MsgArenaInfoRsp, { point, rank: tierOf(point), arenaList: offered(player) });
});

answer(
  proto.Arena.MsgChangeListReq,
  whileOpen(BUTTON.ladder, player => {
    trade(player, { take: [{ id: CURRENCY.gold, count: numbersIn(SETTING.newRivals)[0] }] });
    newRivals(player);
    player.send(proto.Arena.MsgChangeListRsp, { list: offered(player) });
  }),
);

answer(proto.Arena.MsgRankListReq, player => {
  const list = best(player).map(entry => ({ ...entry, point: entry.rankValue?.[0] ?? 0 }));
  player.send(proto.Arena.MsgRankListRsp, { list });
});

// ---- fights

answer(
  proto.Arena.MsgArenaBattleReq,
  whileOpen(BUTTON.ladder, (player, { roleId }) => {
    const { role, realm } = player;
    if (isHour(HOURS.ladderRest, realm.clock)) throw new Refusal(ErrorId.Busy);
    const rival = rivalsOf(player).find(each => each.roleId === roleId && !each.attack);
    const person = rival && realm.people.byId(rival.roleId);
    if (!person) throw new Refusal(ErrorId.Gone);
    spend(player, COUNTER.ladder);
    deed(player, 'ladder');
    const points = person.ladderPoints;
    const report = duel(player, person, BATTLE.ladder, '擂台');
    const isWon = report.result === Result.Won;
    rival.attack = isWon ? WON : LOST;
    move(role, isWon, points);
    if (isWon) trade(player, { give: rewardsOf(table('dan')[tierOf(points)].winRewId!) });
    const { points: ownPoint } = ladder(role);
    player.send(proto.Arena.MsgArenaBattleRsp, { record: 0, link: 0, ownRank: tierOf(ownPoint), ownPoint });
    player.send(proto.Arena.MsgChangeListRsp, { list: offered(player) });
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

function move(role: Role, isWon: boolean, rivalPoints: number): void {
  const own = ladder(role);
  const extra = Math.floor(Math.max(0, rivalPoints - own.points) / ADVANTAGE);
  own.points = Math.max(0, own.points + (isWon ? GAIN + Math.min(extra, MOST_EXTRA) : -LOSS));
  own.fights++;
}

// ---- prizes

eveningPrize(
  server => best(server).map(({ roleId }) => roleId),
  (role, kings) => {
    const { points, fights } = ladder(role);
    if (!fights) return undefined;
    const { name, rewId, kingrwd = [] } = table('danrankrew')[tierOf(points)];
    // the first of the highest tier get a prize of their own
    const reward = kingrwd[kings.indexOf(role.roleId)] ?? rewId!;
    return { title: '擂台每日奖励', text: `主公位列${name}，今日奖励请查收。`, reward };
  },
);
