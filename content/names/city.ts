/**
 * Constant numbers by name, one object for each table they point into; `index.ts` spreads them
 * together with those of the other systems. A name has meaning only within its object: `arena` is
 * 47 as a view, 1025 as a button, 17 as a counter and 16 as a battle. In the merged objects a
 * later spread wins, so a name that a later file repeats would lose its number here.
 */
export const VIEW = {
  city: 2,
  hall: 3,
  levy: 4,
  recruitment: 5,
  heroExchange: 6,
  heroPool: 7,
  shop: 25,
  papers: 30,
  terrace: 35,
  drill: 46,
  arena: 47,
  terraceShop: 73,
  contests: 74,
  tournament: 75,
  sages: 77,
  soulShop: 79,
  ladderShop: 92,
  elite: 105,
  eliteChances: 106,
  eliteExchange: 107,
  eliteSwap: 108,
  generals: 109,
  banquet: 110,
  hegemony: 180,
} as const;

export const BUTTON = {
  hall: 1006,
  recruitment: 1007,
  temple: 1008,
  farm: 1009,
  homes: 1010,
  market: 1011,
  forest: 1012,
  mine: 1013,
  pasture: 1014,
  loom: 1015,
  brewery: 1016,
  camp: 1017,
  gallery: 1018,
  forge: 1019,
  school: 1020,
  terrace: 1023,
  arena: 1025,
  drill: 1026,
  contests: 1027,
  library: 1028,
  shop: 1037,
  city: 1069,
  sages: 1070,
  tournament: 1080,
  elite: 1102,
  generals: 1103,
  banquet: 1104,
  ownBanquet: 1106,
  prestige: 1107,
  hegemony: 1172,
  ladder: 1173,
} as const;

export const COUNTER = {
  ...{ levy: 1, freeLevy: 2, painting: 16, arena: 17, drill: 19, guidance: 22, cheer: 25 },
  ...{ hegemony: 30, banquet: 32, ladder: 107 },
} as const;

export const BATTLE = { arena: 16, drill: 17, ladder: 18, tournament: 22, hegemony: 31, hegemonyRank: 32 } as const;

/**
 * These are row numbers, not times of day. The tournament's do not rise with its order: `draw`,
 * 17, stands between 13 and 14.
 */
export const HOURS = {
  ladderRest: 8,
  /** Of the tournament, in their order. */
  ...{ seats: 12, rounds: 13, draw: 17, finals: 14, results: 15 },
  /** Of the hegemony. */
  ...{ matches: 18, challenges: 19 },
} as const;

export const SETTING = {
  bookKinds: 10027,
  paintingAtOncePrice: 10074,
  newRivals: 10087,
  hallHeroes: 10088,
  lastListedRank: 10096,
  mostSages: 10097,
  cityGround: 10117,
  waterClocks: 10187,
} as const;
