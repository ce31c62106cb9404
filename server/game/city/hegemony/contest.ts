import type { WangZhe } from '../../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER, CURRENCY, HOURS } from '../../../../content/names';
import { isWithin } from '../../../../content/rules/bands';
import { DEFEAT, LAST_CHALLENGER, VICTORY } from '../../../../content/rules/hegemony';
import { placesText } from '../../../../content/rules/terms';
import type { Person } from '../../../world/people/person';
import { entriesOf } from '../../../world/people/ranking';
import { oneOf } from '../../../world/random';
import { part, type Role } from '../../../world/roles';
import { table } from '../../../world/tables';
import { isHour } from '../../../world/windows';
import { answer } from '../../answers';
import { greet } from '../../arrival';
import { armyOf } from '../../battle/armies';
import { fight, Result } from '../../battle/fight';
import { eveningPrize } from '../../goods/evening_prizes';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { spendOrBuy } from '../../main/counts';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { count, placesIn, standingOf } from './standings';

gives(BUTTON.hegemony, CURRENCY.contestPoint, 'wzreward.reward');

/** The power of who is matched, as a part of the player's own. */
const [WEAKEST, STRONGEST] = [0.8, 1.2];
const SHOWN_BATTLES = 20;
/** The series of reports of friendly fights, which is no type of battle. */
const FRIENDLY = 99;

/** The latest battles, the last one first. */
const records = part('hegemonyRecords', () => [] as WangZhe.DuelLog[]);

// ---- who stands where

/** Names the opponent of a match, whom the player sees before the battle. */
function tellStanding(player: Player, { name = '', head = 0 }: Partial<Person> = {}): void {
  const { role, realm } = player;
  const { points: point } = standingOf(role, realm.clock.day());
  const rank = rankOf(placesIn(player), role.roleId);
  player.send(proto.WangZhe.MsgWangZheUpdateRankRsp, { rank, point, name, head, myName: name && role.name });
}

/** From 1; 0 for who has not fought yet. */
const rankOf = (places: ReturnType<typeof placesIn>, roleId: number) =>
  1 + places.findIndex(({ person }) => person.roleId === roleId);

function tellList(player: Player, index: number): void {
  player.send(proto.WangZhe.MsgGetWZRankListRsp, { index, list: entriesOf(placesIn(player, index), index) });
}

greet(player => tellStanding(player));
answer(proto.WangZhe.MsgWangZheInfoReq, player => tellStanding(player));
answer(proto.WangZhe.WangZheRankInfoReq, (player, { index = 0 }) => tellList(player, index));
answer(proto.WangZhe.MsgRankBattleLogReq, player => {
  player.send(proto.WangZhe.MsgRankBattleLogRsp, { list: records(player.role) });
});

// ---- battles

answer(
  proto.WangZhe.MsgPointBattleReq,
  whileOpen(BUTTON.hegemony, player => {
    const { role, realm } = player;
    if (!isHour(HOURS.matches, realm.clock)) throw new Refusal(ErrorId.Over);
    const rival = matchFor(player);
    spendOrBuy(player, COUNTER.hegemony);
    const isWon = meet(player, rival, BATTLE.hegemony);
    count(standingOf(role, realm.clock.day()), isWon);
    trade(player, { give: [isWon ? VICTORY : DEFEAT] });
    tellStanding(player, rival);
  }),
);

/** Somebody as strong as the player, or nearly so where nobody else is. */
function matchFor({ realm, role, serverId }: Player): Person {
  const { people, random } = realm;
  const { power } = people.who(role);
  const equals = people.on(serverId).filter(other => {
    const share = other.power / power;
    return other.roleId !== role.roleId && share >= WEAKEST && share <= STRONGEST;
  });
  return oneOf(equals, random) ?? people.near(role)[0];
}

/** Who wins against somebody before takes that place. */
answer(
  proto.WangZhe.MsgRankBattleReq,
  whileOpen(BUTTON.hegemony, (player, { key = 0 }) => {
    const { role, realm } = player;
    if (!isHour(HOURS.challenges, realm.clock)) throw new Refusal(ErrorId.Over);
    const places = placesIn(player);
    const rank = rankOf(places, role.roleId);
    if (!rank || rank > LAST_CHALLENGER) throw new Refusal();
    const rival = places[key - 1];
    if (!rival || key >= rank) throw new Refusal(ErrorId.Gone);
    spendOrBuy(player, COUNTER.hegemony);
    const isWon = meet(player, rival.person, BATTLE.hegemonyRank);
    const own = standingOf(role, realm.clock.day());
    count(own, isWon);
    if (isWon) own.points = Math.max(own.points, rival.points + 1);
    trade(player, { give: [isWon ? VICTORY : DEFEAT] });
    tellList(player, 0);
    tellStanding(player);
  }),
);

/** A friendly fight costs nothing, and counts once a week against each. */
answer(
  proto.WangZhe.MsgRankBattleDuelReq,
  whileOpen(BUTTON.hegemony, (player, { roleId = 0 }) => {
    const { role, realm, serverId } = player;
    const rival = realm.people.byId(roleId);
    if (rival?.serverId !== serverId || roleId === role.roleId) throw new Refusal(ErrorId.Gone);
    if (!meet(player, rival, BATTLE.hegemonyRank, FRIENDLY)) return;
    const own = standingOf(role, realm.clock.day());
    if (!own.beaten.includes(roleId)) own.beaten.push(roleId);
    own.friendly = own.beaten.length;
  }),
);

/** Has the player fight somebody; both find the battle in their records. Tells whether the player has won. */
function meet(player: Player, rival: Person, type: number, series = type): boolean {
  const { role, realm } = player;
  const { report } = fight(armyOf(role), rival.army(), { type, random: realm.random });
  const isWon = report.result === Result.Won;
  const self = realm.people.who(role);
  const defender = realm.roles.byId(rival.roleId);
  const hisId = realm.battles.keep(report, role.roleId, defender?.roleId, series);
  const places = placesIn(player);
  const [own, other] = [self, rival].map(({ name, head, outfit, roleId }) => {
    return { name, head, outfit, rank: rankOf(places, roleId) };
  });
  note(role, own, other, { result: isWon, hisId });
  if (defender) note(defender, other, own, { result: !isWon, hisId });
  player.send(proto.History.MsgBattleRsp, report);
  return isWon;
}

interface Side {
  name: string;
  head: number;
  outfit: number;
  rank: number;
}

function note(role: Role, own: Side, other: Side, outcome: Pick<WangZhe.DuelLog, 'result' | 'hisId'>): void {
  const list = records(role);
  list.unshift({
    tarName: own.name,
    tarRank: own.rank,
    tarHead: own.head,
    tarOutfit: own.outfit,
    otherName: other.name,
    otherRank: other.rank,
    otherHead: other.head,
    otherOutfit: other.outfit,
    ...outcome,
  });
  list.splice(SHOWN_BATTLES);
}

// ---- prizes

eveningPrize(
  server => placesIn(server).map(({ person }) => person.roleId),
  ({ roleId }, ranked) => {
    const place = 1 + ranked.indexOf(roleId);
    const row = Object.values(table('wzreward')).find(({ rank }) => isWithin(place, rank));
    if (!row?.reward) return undefined;
    return {
      title: '群雄争霸每日奖励',
      text: `主公位列群雄争霸${placesText(place)}，今日奖励请查收。`,
      reward: row.reward,
    };
  },
);
