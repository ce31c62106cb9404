/*
 * Sets the daily timetable of the tournament and does the work of its stages, all on one stored
 * state per server. `first` is filled when the seats open and sorted by hourly rounds, its best
 * are copied into `second`, and after the draw these fight the finals. `isSettled`, `isDrawn` and
 * the length of `finals` tell how far the day has come and keep a step from acting on a stage that
 * is over. Other modules add their own steps with `eachDay`.
 */
import { BUTTON, HOURS } from '../../../../content/names';
import { HOUR, MINUTE } from '../../../../content/rules/time';
import { table } from '../../../world/tables';
import { happens, type Server } from '../../diary';
import { holdFinals } from './finals';
import { tellFinalists, tellFinals } from './lists';
import { playRound } from './matches';
import { someoneChallenges, tellSeats } from './seats';
import { championOf, contestant, entrants, lookAtTournament, program, tournament } from './tournament';

const { seats, rounds, draw, finals, results } = HOURS;
/** The seconds of a day at which its stages begin. */
export const STAGES = [seats, rounds, draw, finals, results].map(
  row => table('limitedtimeactive')[row].startTime![0].start,
);
export const [SEATS, ROUNDS, DRAW, FINAL, OVER] = STAGES;
/** The day of a server on which the first tournament is held. */
const [, FIRST_DAY] = table('buttonsort')[BUTTON.tournament].key!;
/** How many go on, by how many there were. */
const PROMOTED = [
  { from: 200, count: 48 },
  { from: 100, count: 32 },
  { from: 0, count: 16 },
];

/**
 * The times strictly between both ends. From 0 until 900 with a pause of 300 gives 300 and 600;
 * until 1000 it gives 900 as well.
 */
const every = (pause: number, from: number, until: number) =>
  Array.from({ length: Math.ceil((until - from) / pause) - 1 }, (_, index) => from + (index + 1) * pause);

/** After a long absence the last whole tournament has been held, too. */
export function eachDay(at: number[], act: (server: Server) => void): void {
  // The day on which a server opens counts as 1, hence the addition to its age.
  const isDay = (day: number, { realm, serverId }: Server) =>
    realm.servers.age(serverId, realm.clock.midnight(day)) + 1 >= FIRST_DAY;
  happens({ at, isDay, latest: 2 * at.length, act });
  program.push(...at.map(second => ({ second, act })));
}

eachDay([SEATS], server => {
  const own = tournament(server);
  // Kept before seats and finals are emptied. If the last tournament had no champion, the older
  // name stays.
  own.former = championOf(server) || own.former;
  own.seats.fill(0);
  own.first = entrants(server).map(contestant);
  Object.assign(own, { isSettled: false, second: [], isDrawn: false, finals: [], isPaid: false });
  tellSeats(server);
  tellFinals(server);
});

eachDay(every(5 * MINUTE, SEATS, ROUNDS), server => {
  if (!lookAtTournament(server).isSettled) someoneChallenges(server);
});

eachDay(every(HOUR, SEATS, ROUNDS), server => {
  const { first, isSettled } = tournament(server);
  // The round counts and sorts in place, so it has to get the stored list itself and not a copy.
  if (!isSettled) playRound(server, first);
});

/** Who holds a seat stands before all others. */
eachDay([ROUNDS], server => {
  const own = tournament(server);
  const seated = own.seats.flatMap(roleId => {
    const person = server.realm.people.byId(roleId);
    // A holder who is not in `first` enters with a fresh record; a seat for which nobody is found
    // is left out.
    return own.first.find(each => each.roleId === roleId) ?? (person ? [contestant(person)] : []);
  });
  // The filter keeps seat holders from standing in the list twice.
  own.first = [...seated, ...own.first.filter(({ roleId }) => !own.seats.includes(roleId))];
  own.isSettled = true;
  // The rows go from large to small, so the first that fits is right: 150 people send on 32. The
  // last one starts at 0 and fits any number.
  const { count } = PROMOTED.find(({ from }) => own.first.length >= from)!;
  // Copies, so that the wins of the second stage start from zero and do not change the records of
  // the first.
  own.second = own.first.slice(0, count).map(each => ({ ...each, winCount: 0, falseCount: 0 }));
});

eachDay(every(10 * MINUTE, ROUNDS, DRAW), server => {
  const { second, isDrawn } = tournament(server);
  if (!isDrawn) playRound(server, second);
});

eachDay([DRAW], server => {
  tournament(server).isDrawn = true;
  tellFinalists(server);
});

eachDay([FINAL], server => {
  const { second, isDrawn, finals } = lookAtTournament(server);
  // Without a draw there are no finals, and those that have results already are not fought again.
  if (isDrawn && !finals.length) holdFinals(server, second);
});
