/**
 * Constant numbers by name, which `index.ts` merges with those of the other systems. For views
 * they follow the common ones, so a name repeated here would replace a common one, and later files
 * could replace these.
 */
export const VIEW = {
  stageRewards: 1,
  settings: 51,
  strategy: 60,
  share: 95,
  events: 102,
  specials: 124,
} as const;

export const BUTTON = {
  salary: 1022,
  fold: 1038,
  nextFunction: 1075,
  share: 1083,
  lineup: 1084,
  events: 1093,
  specials: 1119,
} as const;

export const BATTLE = { campaign: 1 } as const;

export const ACTIVITY = { onlineBoxes: 10142 } as const;

export const SETTING = {
  autoStage: 10011,
  readingSeconds: 10012,
  offlinePrices: 10059,
  strategyTabs: 10066,
  flyingWords: 10120,
  milestoneReached: 10135,
  milestoneAhead: 10136,
  bossStep: 10137,
  bossFirst: 10138,
  bossBattles: 10139,
  strikingDistance: 10140,
  healingColor: 10147,
  battlePlaces: 10149,
  floatScale: 10167,
  speedStage: 10193,
} as const;
