import { WHOLE } from './attributes';
import { tidy, worth } from './economy';

/** Something that is raised step by step with a material of its own. */
export interface Track {
  group: string;
  /** Hero level or stage from which there is anything to raise it with. */
  level?: number;
  stage?: number;
  /** Income of its material a day, before the bounty of the stage. */
  daily: number;
  /** So many things are raised side by side. */
  pieces: number;
  cap: number;
  /** Measures for each hero that all pieces give together, by step and quality. */
  flat?: (step: number, quality: number) => number;
  /** The same as a part of everything the hero has. */
  rate?: (step: number, quality: number) => number;
}

const SHORT = 10;

/**
 * The price of a step for one piece; step 1 is the first. Half a year of a free player's income buys six tenths of any
 * long track; the few steps of a short one double.
 */
export function stepPrice({ daily, pieces, cap }: Track, step: number): number {
  const price =
    cap > SHORT ? ((4000 * daily) / cap ** 2.2) * step ** 1.2 : 2.4 * daily * 2 ** ((SHORT * (step - 1)) / cap);
  return tidy(price / pieces);
}

// what is raised with experience, coins and pills costs the same for every player of a level

/** 经验 for the next level of a hero. */
export const levelPrice = (level: number, quality: number) =>
  tidy((level <= 20 ? 29 * level ** 1.8 : 6370 * (level / 20) ** 4.25) * 1.2 ** (quality - 5));
/** Chance that a hero of a level reaches the next one, in 1/10000: sure for beginners. */
export const levelChance = (level: number) => Math.min(WHOLE, WHOLE - 25 * (level - 20));
/** 铜钱 for a piece of equipment. */
export const strengthenPrice = (step: number) => tidy(60 * step + 0.01 * step ** 4);
/** Measures of four pieces of equipment, without all that is raised apart. */
export const strengthened = (level: number, quality: number) => worth(quality) * (0.1 + 0.02 * level);
export const rankPrice = (step: number) => tidy(8 * 1.4 ** (step - 1));
export const starPrice = (step: number) => tidy(10 * 1.9 ** (step - 1));
export const studyPrice = (step: number) => tidy(4 * step ** 1.2);
/** Quality from which on heroes study; so many steps make a layer. */
export const STUDY_QUALITY = 5;
export const STUDY_STEPS = 5;

const rank = (step: number, quality: number) => worth(quality) * (0.4 + 0.16 * step);
const refine = (step: number, quality: number) => 0.04 * worth(quality) * step;
const culture = (step: number, quality: number) => 0.03 * worth(quality) * step;
const raise = (step: number) => 0.05 * step;

/** By the table with their prices. What costs the same at each step, as culture does, comes to this on the whole. */
export const tracks = {
  equiprefine: track('equipment', { stage: 12 }, [30, 24, 30], { flat: (n, q) => 0.05 * worth(q) * n }),
  equipirri: track('equipment', { stage: 80 }, [10, 24, 20], { flat: (n, q) => 0.05 * worth(q) * n }),
  gem: track('equipment', { stage: 24 }, [30, 96, 15], { flat: n => 0.25 * n }),
  specialtylv: track('small gear', { level: 15 }, [30, 24, 30], { flat: (n, q) => worth(q) * (0.15 + 0.03 * n) }),
  jewelylv: track('small gear', { level: 50 }, [30, 36, 30], { rate: (n, q) => worth(q) * (0.006 + 0.0012 * n) }),
  weaponadvance: track('weapons', { level: 44 }, [30, 6, 10], { flat: rank }),
  weaponrefine: track('weapons', { level: 44 }, [15, 6, 20], { flat: refine }),
  weaponculture: track('weapons', { level: 44 }, [30, 6, 50], { flat: culture }),
  weaponraise: track('weapons', { level: 100 }, [10, 6, 50], { flat: raise }),
  mountadvance: track('mounts', { level: 36 }, [30, 6, 10], { flat: rank }),
  mountrefine: track('mounts', { level: 36 }, [15, 6, 20], { flat: refine }),
  mountculture: track('mounts', { level: 36 }, [30, 6, 50], { flat: culture }),
  mountraise: track('mounts', { level: 100 }, [10, 6, 50], { flat: raise }),
  soullv: track('souls', { level: 55 }, [30, 24, 30], { flat: (n, q) => worth(q) * (0.2 + 0.08 * n) }),
  trigram: track('trigrams', { level: 69 }, [3, 24, 5], { flat: (n, q) => worth(q) * (0.5 + 0.4 * n) }),
  counsellor: track('advisers', { level: 75 }, [3, 12, 10], { flat: (n, q) => worth(q) * (0.4 + 0.12 * n) }),
  booklevel: track('city', { stage: 73 }, [4, 12, 20], { flat: n => 0.1 * n }),
  paint: track('city', { stage: 104 }, [6, 10, 15], { flat: n => 0.12 * n }),
  bless: track('city', { stage: 28 }, [200, 6, 50], { rate: n => 0.002 * n }),
  front: track('legion', { stage: 16 }, [300, 4, 50], { flat: n => 0.12 * n }),
  flag: track('flags', { level: 61 }, [6, 4, 30], { flat: n => 0.18 * n }),
  corps: track('troops', { level: 82 }, [10, 1, 60], { flat: n => 0.12 * n }),
  jiguanshulv: track('machines', { level: 93 }, [10, 10, 30], { flat: n => 0.2 * n }),
};

function track(
  group: string,
  from: Pick<Track, 'level' | 'stage'>,
  [daily, pieces, cap]: [daily: number, pieces: number, cap: number],
  gain: Pick<Track, 'flat' | 'rate'>,
): Track {
  return { group, ...from, daily, pieces, cap, ...gain };
}
