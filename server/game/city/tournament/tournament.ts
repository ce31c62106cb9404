import { BUTTON } from '../../../../content/names';
import { reading } from '../../../world/disk/looks';
import type { Person } from '../../../world/people/person';
import { places } from '../../../world/people/ranking';
import type { Server, Where } from '../../diary';
import { isFunctionOpen, opensAt } from '../../openings';
import type { Player } from '../../player';

/** Somebody who takes part, as lists show him: what is settled stays, whatever becomes of him. */
export interface Contestant {
  roleId: number;
  name: string;
  lv: number;
  head: number;
  winCount: number;
  falseCount: number;
}

export interface Finalist extends Contestant {
  /** Where he began in the bracket: 1 to 16. */
  pos: number;
  /** The battles of the match that he has lost, or of the final. */
  hisData: number[];
}

const SEAT_COUNT = 8;

/**
 * The tournament of a server: today's, until nine in the morning yesterday's. Lists begin with the best. With everybody
 * in it, it is large: who only looks does so by `lookAtTournament`.
 */
export const tournament = ({ realm, serverId }: Where) =>
  realm.disk.open(`tournaments/${serverId}`, () => ({
    /** Champion of the one before. */
    former: '',
    /** Who holds them, from the first on, by their ids; 0 for nobody. */
    seats: Array<number>(SEAT_COUNT).fill(0),
    /** Everybody, and whether that is their last word: then the first of them go on. */
    first: [] as Contestant[],
    isSettled: false,
    second: [] as Contestant[],
    /** They have come into their groups, from which nobody leaves any more. */
    isDrawn: false,
    /** What has come out of each group. */
    finals: [] as Finalist[][],
    /** Everybody has had the prizes. */
    isPaid: false,
  }));

export const lookAtTournament = (server: Where): Readonly<ReturnType<typeof tournament>> =>
  reading(() => tournament(server));

/** What is due on a day, by its seconds. */
export const program: { second: number; act(server: Server): void }[] = [];

/** Whoever comes to a server on which nobody has played finds the day's tournament as if it had always been held. */
export function holdFirst(player: Player): void {
  if (lookAtTournament(player).first.length || !isFunctionOpen(player, BUTTON.tournament)) return;
  const { clock } = player.realm;
  const midnight = clock.startOf();
  const now = clock.seconds() - midnight;
  const due = program.filter(({ second }) => second <= now).sort((one, other) => one.second - other.second);
  for (const { second, act } of due) {
    player.game.diary.chores.finish(midnight + second);
    clock.holdAt(midnight + second, () => act(player));
  }
}

/** Of the highest group. */
export const championOf = (server: Where): string => lookAtTournament(server).finals[0]?.[0].name ?? '';

/** Whoever has come far enough takes part, the strongest first. */
export function entrants({ realm, serverId }: Where): Person[] {
  const stage = opensAt(BUTTON.tournament);
  const people = realm.people.on(serverId).filter(({ passLv }) => passLv >= stage);
  return places(people, ({ power }) => power).map(({ person }) => person);
}

export const contestant = ({ roleId, name, lv, head }: Person): Contestant => ({
  roleId,
  name,
  lv,
  head,
  winCount: 0,
  falseCount: 0,
});
