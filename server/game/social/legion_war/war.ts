import type { AllianceWar as Messages } from '../../../../content/made/messages';
import type { Gains } from '../../../../content/rules/attributes';
import { isWithin } from '../../../../content/rules/bands';
import type { Person } from '../../../world/people/person';
import { table } from '../../../world/tables';
import type { Where } from '../../diary';
import { ErrorId, Refusal } from '../../refusal';

type Shown = 'roleId' | 'name' | 'aid' | 'aname' | 'head' | 'outfit' | 'power' | 'isPlayed';

/** Who fights for a legion, and how that has gone. All times are in seconds since 1970. */
export interface Fighter extends Pick<Person, Shown> {
  /** The field on which it holds a seat, and since when. */
  field: number;
  since: number;
  /** Who leaves during a battle keeps the seat until that is over. */
  isThere: boolean;
  /** Until then it fights, and until then nobody may challenge it. */
  fights: number;
  rests: number;
  /** From then on it may challenge others. */
  ready: number;
  point: number;
  killCount: number;
  /** Victories in a row; below 0 defeats. */
  winCount: number;
  /** Rows of `warpointrwd`. */
  claimed: number[];
}

interface War {
  isOver: boolean;
  /** Fields that so many have come for stay open. */
  open: number[];
  fighters: Record<number, Fighter>;
}

/** `status` of a seat: only who is ready can be challenged. */
export const [READY, FIGHTING, RESTING] = [0, 1, 2];
/** Points for a defeat, wherever it was. */
const LOST = 3;
/** Seconds that somebody is out of the fight. */
const REST = { won: 20, lost: 40 };

/** The war that goes on, or the last one. */
export const warOf = ({ realm, serverId }: Where): War =>
  realm.disk.open(`legionwars/${serverId}`, () => ({ isOver: true, open: [], fighters: {} }));

export function runningWar(server: Where): War {
  const war = warOf(server);
  if (war.isOver) throw new Refusal(ErrorId.Over);
  return war;
}

export const newFighter = ({ roleId, name, aid, aname, head, outfit, power, isPlayed }: Person): Fighter => ({
  roleId,
  name,
  aid,
  aname,
  head,
  outfit,
  power,
  isPlayed,
  field: 0,
  since: 0,
  isThere: false,
  fights: 0,
  rests: 0,
  ready: 0,
  point: 0,
  killCount: 0,
  winCount: 0,
  claimed: [],
});

// ---- battles

export function stateOf({ fights, rests }: Fighter, now: number): number {
  if (now < fights) return FIGHTING;
  return now < rests ? RESTING : READY;
}

/** What a streak does to the attack. */
export const moraleOf = ({ winCount }: Fighter): Gains =>
  Object.values(table('linkwinbuff')).flatMap(({ wincount, attr = [] }) =>
    isWithin(winCount, wincount) ? attr.map(([id, value]) => [id, value, 1] as const) : [],
  );

/** Both are busy until it ends, and rest; who was challenged may go on at once. */
export function settle(challenger: Fighter, rival: Fighter, isWon: boolean, end: number): void {
  const share = rival.power / challenger.power;
  count(challenger, isWon, end, share);
  count(rival, !isWon, end, 1 / share);
  challenger.ready = challenger.rests;
}

/** A victory over somebody stronger counts up to twice, one over somebody weaker down to a half. */
function count(fighter: Fighter, isWon: boolean, end: number, share: number): void {
  const { field, winCount } = fighter;
  fighter.point += isWon
    ? Math.round((table('alliscene')[field].score ?? 0) * Math.min(2, Math.max(0.5, share)))
    : LOST;
  fighter.killCount += Number(isWon);
  fighter.winCount = isWon ? Math.max(0, winCount) + 1 : Math.min(0, winCount) - 1;
  fighter.fights = end;
  fighter.rests = end + (isWon ? REST.won : REST.lost);
}

// ---- who stands where

/** Everybody with points, the best first. */
export const rankedFighters = ({ fighters }: War): Fighter[] =>
  Object.values(fighters)
    .filter(({ point }) => point)
    .sort((one, other) => other.point - one.point || other.killCount - one.killCount || other.power - one.power);

export function rankedLegions(war: War): Messages.LegionPoints[] {
  const points = new Map<string, number>();
  for (const { aname, point } of rankedFighters(war)) points.set(aname, (points.get(aname) ?? 0) + point);
  return [...points].map(([aname, point]) => ({ aname, point })).sort((one, other) => other.point - one.point);
}
