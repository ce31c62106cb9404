import { attackUp, defenceUp, energy, heal, levelUp, revive, shield } from './blessings';
import { hit, shot, slash, thrust } from './blows';
import { arrow, ember, gust } from './flights';
import { dust, gather, shock } from './ground';
import { burning, death, poisoned, stunned } from './harms';
import { cut, gale, pierce, pinned } from './impacts';
import { burnDown, cast, frost, lightning } from './magic';
import { dice, lure, shineGold, shineViolet, siege, sparkle, tap } from './signs';
import { title } from './titles';
import { claws, dipper, moon, quake, spears, tide } from './ultimates';
import { arrowRain, blossoms } from './volleys';

/** The frames of each effect, as markup around the point where its node stands. */
export const effects: Record<string, () => string[]> = {
  hit,
  cut,
  pierce,
  pinned,
  gale,
  slash,
  thrust,
  shot,
  arrow,
  gust,
  ember,
  dust,
  shock,
  gather,
  cast,
  fire: burnDown,
  lightning,
  frost,
  moon,
  spears,
  claws,
  quake,
  tide,
  dipper,
  'arrow-rain': arrowRain,
  blossoms,
  heal,
  shield,
  energy,
  'attack-up': attackUp,
  'defence-up': defenceUp,
  stunned,
  poisoned,
  burning,
  death,
  revive,
  'level-up': levelUp,
  lure,
  'shine-gold': shineGold,
  'shine-violet': shineViolet,
  tap,
  sparkle,
  dice,
  siege,
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(number => [`title-${number}`, () => title(number)])),
};

/** What is drawn twice as large as it shows, because it is put on nodes that enlarge it. */
export const SCALES: Record<string, number> = { 'shine-gold': 0.5, 'shine-violet': 0.5 };
