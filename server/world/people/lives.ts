import { NAMES } from './names';

/** They came with their server. The first is always the farthest, the last lives a tenth as fast as the server. */
const FOUNDERS = 200;
const paceOf = (founder: number) => 0.1 + 3.9 * ((FOUNDERS - founder) / (FOUNDERS - 1)) ** 4;

/**
 * The others give up after half a day, a hundred days or any time between, and somebody new takes their place. So every
 * new player finds its equals.
 */
const RESTLESS = NAMES.length - FOUNDERS;
const spanOf = (place: number) => 0.5 * 200 ** (place / (RESTLESS - 1));

/** Who was there from the start never gives up. */
export const isFounder = (number: number) => number <= FOUNDERS;

/** Those who play when a server is so many days old, by their numbers. */
export function numbersAt(age: number): number[] {
  if (age < 0) return [];
  const founders = Array.from({ length: FOUNDERS }, (_, index) => index + 1);
  const others = Array.from({ length: RESTLESS }, (_, place) => Math.floor(age / spanOf(place)) * RESTLESS + place);
  return [...founders, ...others.map(each => FOUNDERS + 1 + each)];
}

/** How far somebody has come on a server of that age. All times are in days. */
export interface Life {
  /** How much faster than a free player. */
  pace: number;
  /** The day on which a free player is as far. */
  day: number;
  /** Since it gave up, 0 for who still plays. */
  gone: number;
}

/** Nothing for who has not come yet. */
export function lifeOf(number: number, age: number): Life | undefined {
  if (age < 0 || number < 1) return undefined;
  if (isFounder(number)) return { pace: paceOf(number), day: paceOf(number) * age, gone: 0 };
  const span = spanOf(placeOf(number));
  const before = Math.floor((number - FOUNDERS - 1) / RESTLESS);
  if (before > Math.floor(age / span)) return undefined;
  const played = age - before * span;
  return { pace: 1, day: Math.min(played, span), gone: Math.max(0, played - span) };
}

const placeOf = (number: number) => (number - FOUNDERS - 1) % RESTLESS;

/** 77 has no factor in common with the count of names: neighbours differ, and nobody is called the same. */
export function nameOf(serverId: number, number: number) {
  const place = isFounder(number) ? number - 1 : FOUNDERS + placeOf(number);
  return NAMES[(77 * place + 31 * serverId) % NAMES.length];
}
