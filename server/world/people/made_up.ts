import { MEASURE_POWER, OFFICIAL_PRICES, TEAM_SIZE } from '../../../content/rules/economy';
import { roadAt } from '../../../content/rules/road';
import { passStage } from '../../../content/rules/walls';
import { ownCard } from '../../game/heroes/team';
import { type Clock, DAY, SECOND } from '../clock';
import { dice } from '../random';
import { isFounder, type Life, nameOf } from './lives';
import { LEGIONS } from './names';
import type { Person } from './person';
import { lastSeen } from './presence';
import { squad } from './squads';

/** Far above those of roles. */
const FIRST_ID = 10_000_000;
const IDS_OF_SERVER = 100_000;
const JOBS = 4;
/** Their power varies by so much. */
const SPREAD = 0.05;
/** Yuan a day that somebody pays who is twice as fast as who pays nothing. */
const PAID = 100;
/** A free player comes for every fifth half hour. */
const VISITS = 5;

export const LEGION_STAGE = 16;
const PASS_STAGE = 86;
/** What a free player gives to its legion in a day. */
const GIVEN = 200;
/** Who comes up to here leads its legion, is deputy, belongs to the elite. */
const POSTS = [1, 2, 5].map(each => each * LEGIONS.length);
/** Every fifth of the others has no legion, and may join that of a player. */
const LONERS = 5;

/** Somebody of the world in the legion of a player. */
export interface Recruit extends Pick<Person, 'aid' | 'aname' | 'allipos'> {
  /** The second in which it came there. */
  since: number;
}

/** Server and number of a made-up player; for the id of a role both are below 0. */
export function originOf(roleId: number): [serverId: number, number: number] {
  const rest = roleId - FIRST_ID;
  return [Math.floor(rest / IDS_OF_SERVER), rest % IDS_OF_SERVER];
}

/** Somebody whom the world made up, as it is in a second. Everything follows from its number and how far it has come. */
export function madeUp(
  serverId: number,
  number: number,
  { pace, day, gone }: Life,
  recruits: Readonly<Record<number, Recruit>>,
  second: number,
  clock: Clock,
): Person {
  const roleId = FIRST_ID + serverId * IDS_OF_SERVER + number;
  const recruit = recruits[roleId];
  const die = dice(roleId);
  const luck = 1 + SPREAD * (2 * die() - 1);
  const traits = { ...nameOf(serverId, number), job: 1 + Math.floor(JOBS * die()) };
  const progress = roadAt(day);
  const { level: lv, stage: passLv } = progress;
  const measures = progress.measures * luck;
  const paid = (PAID * Math.max(0, pace - 1) * day) / pace;
  const ownSquad = () => squad(traits, day, progress, measures, roleId);
  return {
    ...{ roleId, serverId, ...traits, head: ownCard(traits), lv, passLv },
    power: Math.floor(measures * TEAM_SIZE * MEASURE_POWER),
    riselv: passLv < PASS_STAGE ? 0 : Math.floor((passLv - passStage(0)) / 2),
    ...(recruit ? served(recruit, pace, second) : legionOf(number, passLv, day)),
    camp: 1 + (number % 3),
    official: OFFICIAL_PRICES.filter(price => price <= paid).length,
    title: 0,
    lastlogout: gone
      ? second - Math.round((gone * DAY) / SECOND)
      : lastSeen(clock, second, Math.max(2, Math.round(VISITS / pace)), number),
    army: () => ownSquad().army(),
    team: () => ownSquad().team(),
  };
}

type Standing = Pick<Person, 'aid' | 'aname' | 'allipos' | 'given'>;

function served({ aid, aname, allipos, since }: Recruit, pace: number, second: number): Standing {
  return { aid, aname, allipos, given: Math.floor((GIVEN * pace * SECOND * (second - since)) / DAY) };
}

function legionOf(number: number, stage: number, day: number): Standing {
  const isLoner = isFounder(number) && number > POSTS[2] && number % LONERS === 0;
  if (stage < LEGION_STAGE || isLoner) return { aid: 0, aname: '', allipos: 0, given: 0 };
  const index = (number - 1) % LEGIONS.length;
  const allipos = 1 + POSTS.filter(last => number > last).length;
  return { aid: index + 1, aname: LEGIONS[index].name, allipos, given: Math.round(GIVEN * day) };
}
