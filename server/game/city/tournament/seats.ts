/*
 * Decides who holds the tournament's seats, stored as role ids by place, with 0 for a free one.
 * Players ask for a duel over a seat, while the world's people are sent by the timetable through
 * `someoneChallenges`. Both ways end in `sit`, which alone changes places here, and then in
 * `tellSeats`, so that everybody sees the new order.
 */
import { BATTLE, BUTTON, HOURS } from '../../../../content/names';
import type { Person } from '../../../world/people/person';
import { oneOf } from '../../../world/random';
import { isHour } from '../../../world/windows';
import { answer } from '../../answers';
import { attack, beats, duel } from '../../battle/duel';
import { Result } from '../../battle/fight';
import type { Server, Where } from '../../diary';
import { whileOpen } from '../../openings';
import { type Player, tellAll } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { lookAtTournament, tournament } from './tournament';

/** How many of the best want one. */
const AMBITIOUS = 24;
const PLACE = '比武大会';

const { FightParty } = proto;

function seatList(server: Where) {
  // Free seats are left out, but the rank comes from the place in the full list: if the second of
  // three is free, ranks 1 and 3 are sent.
  const list = lookAtTournament(server).seats.flatMap((holder, seat) => {
    const person = server.realm.people.byId(holder);
    if (!person) return [];
    const { roleId, name, lv, head, outfit } = person;
    return { rank: seat + 1, roleId, name, lv, head, outfit };
  });
  return { list };
}

/** Everybody on the server sees who sits where. */
export function tellSeats(server: Server): void {
  tellAll(server.game.playersOn(server.serverId), FightParty.MsgFirstListRsp, seatList(server));
}

answer(FightParty.MsgFirstListReq, player => player.send(FightParty.MsgFirstListRsp, seatList(player)));

answer(
  FightParty.MsgFirstFightReq,
  whileOpen(BUTTON.tournament, (player, { rank = 0 }) => {
    const { role, realm } = player;
    const { seats } = lookAtTournament(player);
    // A free seat gives 0 and a rank that does not exist gives undefined, so the check below must
    // compare with undefined and not just test for a falsy value.
    const holder = seats[rank - 1];
    const own = seats.indexOf(role.roleId) + 1;
    if (holder === undefined) throw new Refusal(ErrorId.Missing);
    if (!isHour(HOURS.seats, realm.clock)) throw new Refusal(ErrorId.Over);
    // A player on seat 2 is refused that seat and an occupied seat 4, but may try seat 1 or a free
    // seat 4. `own` is 0 for somebody without a seat.
    if (own === rank || (own && holder && own < rank)) throw new Refusal(ErrorId.Owned);
    const rival = realm.people.byId(holder) ?? rivalFor(player);
    const report = duel(player, rival, BATTLE.tournament, PLACE);
    const winner = report.result === Result.Won ? role.roleId : rival.roleId;
    // Who defends a seat and wins changes nothing. On a free seat either winner is new, so a
    // player who loses there leaves the seat to the rival.
    if (winner !== holder) {
      sit(player, rank, winner);
      tellSeats(player);
    }
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** Somebody of the player's strength wants the free seat, too. */
function rivalFor(player: Player): Person {
  const { seats } = lookAtTournament(player);
  // Somebody who has a seat already is passed over, as winning would make him leave it.
  const rival = player.realm.people.near(player.role).find(({ roleId }) => !seats.includes(roleId));
  if (!rival) throw new Refusal(ErrorId.Gone);
  return rival;
}

/** Who held the seat gets the one that its new holder leaves, if any. */
function sit(server: Where, rank: number, roleId: number): void {
  const { seats } = tournament(server);
  const own = seats.indexOf(roleId);
  // Has to come before the next line, which overwrites the old holder. With seats 7, 8, 9, a win
  // of 9 over the first gives 9, 8, 7; a newcomer 5 gives 5, 8, 9, and 7 is left without a seat.
  if (own >= 0) seats[own] = seats[rank - 1];
  seats[rank - 1] = roleId;
}

/** Whoever is played can see how the seat was lost. */
function wins(server: Server, challenger: Person, holder: Person): boolean {
  if (!holder.isPlayed) return beats(server, challenger, holder);
  return attack(server, challenger, holder, BATTLE.tournament, PLACE).result === Result.Won;
}

/** One of the people of the world goes for the highest seat that he may hope for. */
export function someoneChallenges(server: Server): void {
  const { people, random } = server.realm;
  const { seats, first } = lookAtTournament(server);
  const waiting = first.slice(0, AMBITIOUS).filter(({ roleId }) => !seats.includes(roleId));
  const challenger = people.byId(oneOf(waiting, random)?.roleId);
  // Nobody is waiting, or the choice fell on a player, who challenges by request; then this time
  // passes without a duel.
  if (!challenger || challenger.isPlayed) return;
  const holders = seats.map(roleId => people.byId(roleId));
  // Searches from the best seat down for one that is free or held by somebody weaker. Against
  // powers of 90, 70 and 50, a challenger of 80 goes for the second.
  const seat = holders.findIndex(holder => !holder || holder.power < challenger.power);
  if (seat < 0) return;
  const holder = holders[seat];
  // A free seat is taken without a fight.
  if (holder && !wins(server, challenger, holder)) return;
  sit(server, seat + 1, challenger.roleId);
  tellSeats(server);
}
