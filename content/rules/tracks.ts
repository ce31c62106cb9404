import { WHOLE } from './attributes';
import { byQuality, tidy } from './economy';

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
  /** Its steps double in price. */
  doubles?: boolean;
  /** Measures for each hero that all pieces give together, by step and quality. */
  flat?: (step: number, quality: number) => number;
  /** The same as a part of everything the hero has. */
  rate?: (step: number, quality: number) => number;
}

/** Days' incomes that the whole of a track costs whose steps do not double. */
const WHOLE_TRACK = 4000 / 2.2;

/**
 * The price of a step for one piece; step 1 is the first. Half a year of a free player's income buys six tenths of any
 * track, however many steps it has; those of ranks and stars double.
 */
export function stepPrice({ daily, pieces, cap, doubles }: Track, step: number): number {
  const upTo = (reached: number) => WHOLE_TRACK * (reached / cap) ** 2.2;
  const days = doubles ? 2.4 * 2 ** ((10 * (step - 1)) / cap) : upTo(step) - upTo(step - 1);
  return tidy((daily * days) / pieces);
}

// what is raised with experience, coins and pills costs the same for every player of a level

/** 经验 for the next level of a hero. */
export const levelPrice = (level: number, quality: number) =>
  tidy((level <= 20 ? 29 * level ** 1.8 : 6370 * (level / 20) ** 4.25) * 1.2 ** (quality - 5));
/** Chance that a hero of a level reaches the next one, in 1/10000: sure for beginners. */
export const levelChance = (level: number) => Math.min(WHOLE, WHOLE - 25 * (level - 20));
/** Steps of strengthening, and 铜钱 for each. */
export const STRENGTHENED = 10;
export const strengthenPrice = (step: number) => tidy(32_000 * (step - 0.5) ** 4 + 24_000 * (step - 1) + 5000);
/** Measures of four pieces of equipment, without all that is raised apart. */
export const strengthened = (level: number, quality: number) => byQuality(quality) * (0.5 + 0.8 * level);
export const rankPrice = (step: number) => tidy(8 * 1.4 ** (step - 1));
export const starPrice = (step: number) => tidy(10 * 1.9 ** (step - 1));
export const studyPrice = (step: number) => tidy(4 * step ** 1.2);
/** Quality from which on heroes study; so many steps make a layer. */
export const STUDY_QUALITY = 5;
export const STUDY_STEPS = 5;

const rank = (step: number, quality: number) => byQuality(quality) * (0.4 + 0.16 * step);
const refine = (step: number, quality: number) => 0.16 * byQuality(quality) * step;
const culture = (step: number, quality: number) => 0.16 * byQuality(quality) * step;
const raise = (step: number) => 0.21 * step;

/**
 * By the table with their prices. What costs the same at each step, as culture does, comes to this on the whole. Few
 * steps, so that each of them is felt.
 */
export const tracks = {
  equiprefine: track('equipment', { stage: 12 }, [30, 24, 5], { flat: (n, q) => 0.5 * byQuality(q) * n }),
  equipirri: track('equipment', { stage: 80 }, [10, 24, 5], { flat: (n, q) => 0.4 * byQuality(q) * n }),
  gem: track('equipment', { stage: 24 }, [30, 96, 5], { flat: n => 1.2 * n }),
  specialtylv: track('small gear', { level: 15 }, [30, 24, 6], { flat: (n, q) => byQuality(q) * (0.1 + 0.3 * n) }),
  jewelylv: track('small gear', { level: 50 }, [30, 36, 4], { rate: (n, q) => byQuality(q) * (0.002 + 0.014 * n) }),
  weaponadvance: track('weapons', { level: 44 }, [30, 6, 10], { flat: rank, doubles: true }),
  weaponrefine: track('weapons', { level: 44 }, [15, 6, 5], { flat: refine }),
  weaponculture: track('weapons', { level: 44 }, [30, 6, 10], { flat: culture }),
  weaponraise: track('weapons', { level: 100 }, [10, 6, 12], { flat: raise }),
  mountadvance: track('mounts', { level: 36 }, [30, 6, 10], { flat: rank, doubles: true }),
  mountrefine: track('mounts', { level: 36 }, [15, 6, 5], { flat: refine }),
  mountculture: track('mounts', { level: 36 }, [30, 6, 10], { flat: culture }),
  mountraise: track('mounts', { level: 100 }, [10, 6, 12], { flat: raise }),
  soullv: track('souls', { level: 55 }, [30, 24, 30], { flat: (n, q) => byQuality(q) * (0.2 + 0.08 * n) }),
  trigram: track('trigrams', { level: 69 }, [3, 24, 5], {
    flat: (n, q) => byQuality(q) * (0.5 + 0.4 * n),
    doubles: true,
  }),
  counsellor: track('advisers', { level: 75 }, [3, 12, 10], {
    flat: (n, q) => byQuality(q) * (0.4 + 0.12 * n),
    doubles: true,
  }),
  booklevel: track('city', { stage: 73 }, [4, 12, 5], { flat: n => 0.8 * n, doubles: true }),
  paint: track('city', { stage: 104 }, [6, 10, 5], { flat: n => 0.8 * n }),
  bless: track('city', { stage: 28 }, [200, 6, 10], { rate: n => 0.01 * n }),
  front: track('legion', { stage: 16 }, [300, 4, 10], { flat: n => 0.6 * n }),
  flag: track('flags', { level: 61 }, [6, 4, 6], { flat: n => 0.9 * n }),
  corps: track('troops', { level: 82 }, [10, 1, 12], { flat: n => 0.6 * n }),
  jiguanshulv: track('machines', { level: 93 }, [10, 10, 6], { flat: n => n }),
};

function track(
  group: string,
  from: Pick<Track, 'level' | 'stage'>,
  [daily, pieces, cap]: [daily: number, pieces: number, cap: number],
  gain: Pick<Track, 'flat' | 'rate' | 'doubles'>,
): Track {
  return { group, ...from, daily, pieces, cap, ...gain };
}
