/*
 * Answers what players ask about the seat of a city: who holds it, a challenge for it, its pay,
 * the order of teams and the log of past contests. Each request about a city first takes the war
 * from warOf and refuses a city that does not exist. Contests, pay and protection are worked out
 * elsewhere; the handlers here check who may ask, and in which order things happen. The order of
 * teams is kept with the role and is read again by the next contest.
 */
import type { CountryFight, Sent } from '../../../../content/made/messages';
import { BUTTON, COUNTER, ITEM } from '../../../../content/names';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { distinct } from '../../lists';
import { counter } from '../../main/counts';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { contest, contestsFor, guardsOf, orderOf } from './contests';
import { playerRecord, tell } from './news';
import { ownTeam, warOf } from './own';
import { heldFor, isProtected, payIn, settlePay } from './seats';
import { cardsOf, defenders } from './teams';
import { type City, isHome, TEAMS, type Turn } from './war';

gives(BUTTON.countryWar, ITEM.royalOrder, ITEM.greatHeroBox);

const { CountryFight: Fight } = proto;

/** Whom a team is known by: the own hero, if he is in it. */
function leaderOf(cards: readonly number[]): number {
  // Zeros are empty places. Without an own hero the first card stands for the team, and a team
  // without cards gives 0.
  const heroes = cards.filter(Boolean);
  return heroes.find(id => table('card')[id].lead) ?? heroes[0] ?? 0;
}

/**
 * Who governs is looked up as a person, and if nobody is found the guards are shown, the same ones
 * that a contest would send. Pay is listed for the governor himself; others get an empty list.
 */
function seatRecord(player: Player, turn: Turn, city: City): CountryFight.MsgCityOwnerInfoRsp {
  const { realm, role } = player;
  const { governor, country } = city;
  const owner = realm.people.byId(governor);
  const record: Sent<CountryFight.MsgCityOwnerInfoRsp> = {
    myTeam: orderOf(player, role.roleId),
    cardId: owner
      ? orderOf(player, governor).map(uid => leaderOf(cardsOf(realm, governor, uid)))
      : guardsOf(turn, city).map(({ uid }) => uid),
    list: governor === role.roleId ? payIn(turn, city) : [],
    holdTime: owner ? heldFor(turn, city) : 0,
  };
  // Set afterwards, so that a seat without a governor has no such field at all.
  if (owner) record.owner = playerRecord(owner, country);
  return record as CountryFight.MsgCityOwnerInfoRsp;
}

answer(Fight.MsgCityOwnerInfoReq, (player, { cityId = 0 }) => {
  const turn = warOf(player);
  player.send(Fight.MsgCityOwnerInfoRsp, seatRecord(player, turn, existing(turn.war.cities[cityId])));
});

answer(Fight.MsgCityOwnerBattleReq, (player, { cityId = 0 }) => {
  const turn = warOf(player);
  const { war } = turn;
  const self = player.realm.people.who(player.role);
  const city = existing(war.cities[cityId]);
  if (city.governor === self.roleId) throw new Refusal(ErrorId.Owned);
  // All teams are fetched, not just the one in the city, because a contest may need each of them.
  // If one is still closed, the challenge is refused here.
  const teams = TEAMS.map(uid => ownTeam(player, turn, uid));
  // The city must belong to the player's own country, and one of his teams must have it as its
  // place. A contest passes a seat round within a country; cities change hands by siege.
  if (!isHome(war, teams[0].country, cityId) || !teams.some(({ from }) => from === cityId)) throw new Refusal();
  if (isProtected(turn, city)) throw new Refusal(ErrorId.Busy);
  // The contest itself seats the winner and writes the log. What it changed is told to the
  // watchers before the challenger gets his answer.
  const { reports, isWon } = contest(turn, city, self, counter(player, COUNTER.courage).buy);
  tell(turn);
  player.send(Fight.MsgCityOwnerBattleRsp, { list: reports, cityId, win: isWon });
});

answer(Fight.MsgGetOwnerRewardReq, player => {
  const turn = warOf(player);
  const city = existing(Object.values(turn.war.cities).find(({ governor }) => governor === player.role.roleId));
  // The pay is worked out before it is settled, since settling leaves nothing to collect. An empty
  // list is refused before anything changes.
  const give = payIn(turn, city);
  if (!give.length) throw new Refusal(ErrorId.NoReward);
  settlePay(turn, city);
  trade(player, { give });
  showGains(player, give);
  player.send(Fight.MsgGetOwnerRewardRsp, {});
});

answer(Fight.MsgModifyOwnerTeamReq, (player, { list = [] }) => {
  const order = [...distinct(list)];
  // Both checks together demand each team exactly once: [1, 1, 2] shrinks to two entries, and [1,
  // 2, 4] has three but lacks team 3.
  if (order.length !== TEAMS.length || !TEAMS.every(uid => order.includes(uid))) throw new Refusal();
  defenders(player.role).order = order;
  player.send(Fight.MsgModifyOwnerTeamRsp, { list: order });
});

answer(Fight.MsgGetOwnerBattleLogReq, (player, { cityId = 0 }) => {
  const turn = warOf(player);
  const { list } = contestsFor(turn, existing(turn.war.cities[cityId]).id);
  // Won or lost is meant from the challenger's side. Both halves keep the latest first and share
  // the same limited log, so together they hold at most twenty.
  const [win, fail] = [true, false].map(isWon => list.filter(each => each.win === isWon));
  player.send(Fight.MsgGetOwnerBattleLogRsp, { win, fail });
});
