/**
 * Constant numbers by name, merged in `index.ts` after those of war and before the offers, where a
 * repeated name takes the later number. The same word may stand in several objects with unrelated
 * numbers.
 */
export const VIEW = {
  role: 9,
  rename: 20,
  heads: 21,
  bag: 31,
  legion: 39,
  legions: 40,
  ranks: 41,
  mail: 42,
  chat: 43,
  handbook: 53,
  ladderRanks: 78,
  legionBuilding: 82,
  redPacket: 93,
  wardrobe: 146,
  titles: 147,
  legionGuards: 188,
  friends: 201,
} as const;

export const BUTTON = { legion: 1039, ranks: 1042, mail: 1076, wardrobe: 1142, titles: 1143 } as const;

export const COUNTER = { guards: 3, supply: 26, attacks: 27, troops: 28 } as const;

export const BATTLE = { legionProtect: 2, legionWar: 3 } as const;

/**
 * A row number, not an hour; the same name is 3 in `BATTLE`, so the two can't be exchanged.
 */
export const HOURS = { legionWar: 1 } as const;

export const SETTING = {
  renamePrice: 10018,
  bookLevels: 10020,
  shopTabs: 10026,
  bagSize: 10032,
  legionTabs: 10038,
  legionPrice: 10040,
  legionWarRewards: 10042,
  legionWarRanks: 10048,
  guardColors: 10053,
  /** Seconds for which a leader may be away. */
  leaderPatience: 10090,
  mostRequests: 10093,
  /** Of an attack in the ore war: troops and orders. */
  attackPrice: 10173,
  channelNames: 10208,
  bagTabs: 10209,
  equipmentQualities: 10230,
  ornamentQualities: 10231,
  weaponQualities: 10232,
  mountQualities: 10233,
  silkBagQualities: 10234,
  packetEnergy: 11088,
} as const;
