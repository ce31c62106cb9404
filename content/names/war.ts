export const VIEW = {
  passes: 36,
  dungeons: 44,
  dailyDungeons: 45,
  ore: 48,
  arrest: 52,
  arrestInList: 54,
  oreInList: 55,
  giantInList: 56,
  dailyInList: 57,
  giant: 58,
  weaponTrialInList: 63,
  weaponTrial: 64,
  horses: 65,
  world: 83,
  posts: 84,
  patrolTask: 85,
  tradingPosts: 86,
  overlords: 87,
  patrolShop: 88,
  patrolLog: 89,
  treasures: 90,
  treasureList: 91,
  countryWar: 116,
  endlessTrial: 155,
  tower: 156,
  towerShop: 157,
} as const;

export const BUTTON = {
  patrol: 1021,
  passes: 1024,
  dungeons: 1030,
  dailyDungeons: 1031,
  ore: 1032,
  arrest: 1033,
  giant: 1034,
  weaponTrial: 1035,
  horses: 1036,
  posts: 1077,
  overlords: 1078,
  treasures: 1081,
  countryWar: 1108,
  endlessTrial: 1150,
  tower: 1151,
  towerShop: 1152,
} as const;

export const COUNTER = {
  ore: 11,
  robbery: 12,
  taming: 13,
  horses: 14,
  weaponTrial: 15,
  patrolRobbery: 20,
  arrest: 23,
  courage: 29,
} as const;

export const BATTLE = {
  oreRobbery: 10,
  arrest: 11,
  giant: 12,
  horses: 13,
  weaponTrial: 14,
  passes: 15,
  robbery: 19,
  expulsion: 20,
  overlord: 21,
  cityOwner: 24,
  siege: 25,
  raid: 27,
  endlessTrial: 28,
  towerFloor: 29,
  towerSeat: 30,
} as const;

export const SETTING = {
  dungeonPrice: 10046,
  dungeonNames: 10049,
  /** Level of the lead hero that sweeping dungeons needs. */
  sweepingLevel: 10050,
  oreDrawPrice: 10051,
  oreAtOncePrice: 10052,
  giantTries: 10057,
  giantMorale: 10058,
  giantTryPrice: 10061,
  horsesPrice: 10068,
  trialSweepingPrice: 10069,
  /** Of the bar that tames horses: what each colour gives. */
  tamingPoints: 10072,
  /** How often a day somebody can be robbed on patrol, and driven away from there. */
  mostSuffered: 10089,
  /** What draws treasures, and the offer that sells it. */
  treasureCharm: 10101,
  patrolMap: 10155,
  /** Boxes of exploits that unlock each team. */
  warTeams: 10177,
  warMap: 10176,
  warBonuses: 10188,
  /** What each encouragement gives to who fights for the seat of a city, and what its walls give. */
  seatAttack: 10189,
  seatDefence: 10190,
  /** Seconds for which a new governor is left alone. */
  seatProtection: 10194,
  /** `image` rows of soldiers by country, the last one of nobody. */
  warSoldiers: 10182,
  exploitTabs: 10184,
  /** What heals teams, and how many hit points each of it gives back. */
  warCure: 10192,
} as const;
