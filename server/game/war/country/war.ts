import type { Realm } from '../../../world/realm';
import { table } from '../../../world/tables';
import type { Server } from '../../diary';

/** A team of somebody, played or not. It stands in `from`, unless it is on its way. */
export interface Team {
  roleId: number;
  /** 1 to 3, by whose it is. */
  uid: number;
  isPlayed: boolean;
  country: number;
  state: State;
  from: number;
  /** Cities on the way, the last one is where it goes. */
  to: number[];
  stime: number;
  etime: number;
  /** `formation` row. */
  military: number;
  /** Of 10000, as it was in the second `since`: it recovers while it is idle. */
  hp: number;
  since: number;
  /** All hit points of a player's team, as they were when `hp` was a part of them. */
  points?: number;
  /** What it lacked besides when it became a weaker one, and when that has recovered. */
  lack?: { points: number; until: number };
}

export enum State {
  Idle,
  Marching,
  Fighting,
}

/** Hostile soldiers of nobody. */
export interface Garrison {
  /** `robotpool` row. */
  uid: number;
  measures: number;
  military: number;
  hp: number;
}

/** Who waits for a turn in a siege: a team by its key, or a garrison. */
export interface Rank {
  team?: string;
  garrison?: Garrison;
  /** Rounds that it has won here. */
  win: number;
}

/** The first of both queues fight. A round is decided when it begins, and counts once it is over. */
export interface Siege {
  /** The country that came first. */
  country: number;
  attack: Rank[];
  defence: Rank[];
  /** When the next round begins. */
  nextTime: number;
  /** Of both who fight, before and after the round. */
  ohp: number[];
  hp: number[];
  /** Who has lost the round: 0 the attacker, 1 the defender; -1 before the first one. */
  loser: number;
  /** 0 for a round that nobody watched. */
  hisId: number;
  /** Until then somebody watches. */
  watched: number;
  /** Roles that had a part in it. */
  roles: number[];
}

export interface City {
  id: number;
  country: number;
  /** `vampire` row of raiders who hold it, else 0. */
  yellow: number;
  /** Those of them who are left. */
  raiders: Garrison[];
  /** Since when this country holds it. */
  t: number;
  /** Who sits in it; 0 for nobody. */
  governor: number;
  /** Since when. */
  seated: number;
  /** Until when he has been paid; without it for no hour yet. */
  paid?: number;
  siege?: Siege;
  /** How the last siege ended: the side that won, and both countries. */
  ended?: { win: number[]; at: number };
}

export interface War {
  /** The day before the month of which it is the war; 0 before the first one. */
  month: number;
  /** It has been lived up to this second. */
  until: number;
  cities: Record<number, City>;
  teams: Record<string, Team>;
  /** Roles that have not heard yet which country is theirs. */
  newcomers: number[];
}

export const COUNTRIES = [1, 2, 3];
/** Row of `i18n`. */
const COUNTRY_NAMES = 1002451;
export const nameOf = (country: number): string => table('i18n')[COUNTRY_NAMES].value!.split('|')[country - 1];
/** Everybody has three. */
export const TEAMS = [1, 2, 3];

/** Neighbouring servers make war together. */
const SERVERS = 5;
export const zoneOf = (serverId: number): number => Math.ceil(serverId / SERVERS);

/** Those of them that have opened. */
export function serversIn({ servers }: Pick<Realm, 'servers'>, zone: number): number[] {
  const all = Array.from({ length: SERVERS }, (_, index) => SERVERS * (zone - 1) + index + 1);
  return all.filter(id => servers.exists(id) && servers.age(id) >= 0);
}

export const openWar = ({ disk }: Pick<Realm, 'disk'>, zone: number): War =>
  disk.open<War>(`countryWars/${zone}`, () => ({ month: 0, until: 0, cities: {}, teams: {}, newcomers: [] }));

/** Of all on which somebody plays, those that are at war. */
export function zonesAtWar(realm: Realm): number[] {
  const zones = new Set([...realm.roles.begun().keys()].map(zoneOf));
  return [...zones].filter(zone => openWar(realm, zone).month);
}

/** A war at work: a moment of it, and what has changed in that. */
export interface Turn {
  server: Pick<Server, 'game' | 'realm'>;
  zone: number;
  war: War;
  now: number;
  news: News;
}

interface News {
  cities: Set<City>;
  teams: Set<Team>;
  /** Teams that were beaten. */
  home: Set<Team>;
}

export const turnOf = ({ game, realm }: Turn['server'], zone: number): Turn => ({
  server: { game, realm },
  zone,
  war: openWar(realm, zone),
  now: realm.clock.seconds(),
  news: { cities: new Set(), teams: new Set(), home: new Set() },
});

export const keyOf = (roleId: number, uid: number): string => `${roleId}-${uid}`;
export const teamsOf = ({ teams }: War, roleId: number): Team[] =>
  TEAMS.flatMap(uid => teams[keyOf(roleId, uid)] ?? []);

const capitals = Object.values(table('countrycity')).filter(({ type }) => type);
export const capitalOf = (country: number): number => capitals.find(({ type }) => type === country)!.id;
export const isCapital = (city: number): boolean => capitals.some(({ id }) => id === city);

/** Whether a country can go through a city and rest there. */
export const isHome = ({ cities }: War, country: number, city: number): boolean =>
  cities[city].country === country && !cities[city].yellow;
