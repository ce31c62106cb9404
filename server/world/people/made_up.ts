import { MEASURE_POWER, OFFICIAL_PRICES, TEAM_SIZE } from '../../../content/rules/economy';
import { roadAt } from '../../../content/rules/road';
import { stageLike } from '../../../content/rules/walls';
import { ownCard } from '../../game/heroes/team';
import { type Clock, DAY, SECOND } from '../clock';
import { dice } from '../random';
import { LEGIONS, NAMES } from './names';
import type { Person } from './person';
import { lastSeen } from './presence';
import { squad } from './squads';

/** They came with their server. The first is always the farthest, the last lives a tenth as fast as the server. */
const FOUNDERS = 200;
/**
 * The others give up after half a day, a hundred days or any time between, and begin anew as somebody else. So every new
 * player finds its equals.
 */
const RESTLESS = NAMES.length - FOUNDERS;
const lifeOf = (place: number) => 0.5 * 200 ** (place / (RESTLESS - 1));

/** Far above those of roles. */
const FIRST_ID = 10_000_000;
const IDS_OF_SERVER = 100_000;
const JOBS = 4;
/** Their power varies by so much. */
const SPREAD = 0.05;
/** Yuan a day that somebody pays who is twice as fast as who pays nothing. */
const PAID = 100;
const VISITS = 5;

const [LEGION_STAGE, PASS_STAGE] = [16, 86];
/** Who comes up to here leads its legion, is deputy, belongs to the elite. */
const POSTS = [1, 2, 5].map(each => each * LEGIONS.length);

/** Those who play when a server is so many days old, by their numbers. */
export function numbersAt(age: number): number[] {
  if (age < 0) return [];
  const founders = Array.from({ length: FOUNDERS }, (_, index) => index + 1);
  const others = Array.from({ length: RESTLESS }, (_, place) => Math.floor(age / lifeOf(place)) * RESTLESS + place);
  return [...founders, ...others.map(each => FOUNDERS + 1 + each)];
}

/** Which of the restless it is, when it began and for how long it plays. */
function lifeAt(number: number) {
  const place = (number - FOUNDERS - 1) % RESTLESS;
  const life = lifeOf(place);
  return { place, life, begin: Math.floor((number - FOUNDERS - 1) / RESTLESS) * life };
}

/** How much faster than a free player. */
const paceOf = (number: number) => (number > FOUNDERS ? 1 : 0.1 + 1.9 * ((FOUNDERS - number) / (FOUNDERS - 1)) ** 2.2);

/** Server and number of a made-up player; for the id of a role both are below 0. */
export function placeOf(roleId: number): [serverId: number, number: number] {
  const rest = roleId - FIRST_ID;
  return [Math.floor(rest / IDS_OF_SERVER), rest % IDS_OF_SERVER];
}

/** Whether this one has ever come to a server of that age. */
export const hasCome = (number: number, age: number) =>
  age >= 0 && number > 0 && (number <= FOUNDERS || lifeAt(number).begin <= age);

/** 77 has no factor in common with the count of names: neighbours differ, and nobody is called the same. */
function nameOf(serverId: number, number: number) {
  const place = number > FOUNDERS ? FOUNDERS + lifeAt(number).place : number - 1;
  return NAMES[(77 * place + 31 * serverId) % NAMES.length];
}

/** Somebody whom the world made up, on a server that is so many days old. Everything follows from its number. */
export function madeUp(serverId: number, number: number, age: number, clock: Clock): Person {
  const roleId = FIRST_ID + serverId * IDS_OF_SERVER + number;
  const die = dice(roleId);
  const luck = 1 + SPREAD * (2 * die() - 1);
  const traits = { ...nameOf(serverId, number), job: 1 + Math.floor(JOBS * die()) };
  const pace = paceOf(number);
  const { begin, life } = number > FOUNDERS ? lifeAt(number) : { begin: 0, life: age };
  const gone = Math.max(0, age - begin - life);
  const day = (age - begin - gone) * pace;
  const progress = roadAt(day);
  const measures = progress.measures * luck;
  const ownSquad = () => squad(traits, day, progress, measures, roleId);
  const paid = PAID * Math.max(0, pace - 1) * age;
  return {
    roleId,
    serverId,
    ...traits,
    head: ownCard(traits),
    lv: progress.level,
    power: Math.floor(measures * TEAM_SIZE * MEASURE_POWER),
    passLv: progress.stage,
    riselv: progress.stage < PASS_STAGE ? 0 : Math.floor((progress.stage - stageLike.pass(0)) / 2),
    ...legionOf(number, progress.stage),
    camp: 1 + (number % 3),
    official: OFFICIAL_PRICES.filter(price => price <= paid).length,
    title: 0,
    lastlogout: gone
      ? clock.seconds() - Math.round((gone * DAY) / SECOND)
      : lastSeen(clock, Math.max(2, Math.round(VISITS / pace)), number),
    army: () => ownSquad().army(),
    team: () => ownSquad().team(),
  };
}

function legionOf(number: number, stage: number): Pick<Person, 'aid' | 'aname' | 'allipos'> {
  if (stage < LEGION_STAGE) return { aid: 0, aname: '', allipos: 0 };
  const index = (number - 1) % LEGIONS.length;
  return { aid: index + 1, aname: LEGIONS[index], allipos: 1 + POSTS.filter(last => number > last).length };
}
