import { SETTING } from '../../../../content/names';
import { STUDY_STEPS } from '../../../../content/rules/tracks';
import type { Rewards, StepAttributes } from '../../../../content/tables/forms';
import { i18n } from '../../../helpers/i18n';
import { isBelow } from '../../../mgrs/data/card/badges/costs';
import { stepOf } from '../../../mgrs/data/card/badges/heroes';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import type { HeroRecord } from '../detail/hero_record';

/** What a hero gains step by step, by the names that requests have for it. */
export type Track = 'Rank' | 'Star' | 'Study';

interface Step {
  cost?: Rewards;
  /** Whether somebody is used up for it. */
  eats?: boolean;
}

interface TrackRules {
  field: 'rank' | 'star' | 'study';
  /** Where its highest step stands. */
  cap: number;
  bonuses: 'advanceextra' | 'starextra' | 'studyextra';
  /** Thresholds are told in so many steps. */
  unit: number;
  /** How far the hero is, in words. */
  text(steps: number): string;
  next(hero: HeroRecord): Step | undefined;
  /** Rows of `i18n`. */
  texts: { cost: number; next: number; bonuses: number; under?: number };
}

const TEXT = { star: 1001713, layer: 1001707, step: 1001708 };

export const tracks: Record<Track, TrackRules> = {
  Rank: {
    field: 'rank',
    cap: 1,
    bonuses: 'advanceextra',
    unit: 1,
    text: rank => ` +${rank}`,
    next(hero) {
      const row = stepOf('cardadvance', hero, hero.rank);
      return row && { cost: row.cost, eats: !!row.samequality && !isLead(hero) };
    },
    texts: { cost: 1001712, next: 1001004, bonuses: 1001029, under: 1001028 },
  },
  Star: {
    field: 'star',
    cap: 2,
    bonuses: 'starextra',
    unit: 1,
    text: star => `${star}${i18n(TEXT.star)}`,
    next(hero) {
      const row = stepOf('cardstar', hero, hero.star);
      return row && { cost: row.cost, eats: !!row.samename && !isLead(hero) };
    },
    texts: { cost: 1001710, next: 1001005, bonuses: 1001012, under: 1001027 },
  },
  Study: {
    field: 'study',
    cap: 3,
    bonuses: 'studyextra',
    unit: STUDY_STEPS,
    text: study => `${layerOf(study)}${i18n(TEXT.layer)}${study % STUDY_STEPS}${i18n(TEXT.step)}`,
    next: lessonOf,
    texts: { cost: 1001711, next: 1001295, bonuses: 1001459 },
  },
};

const cardOf = ({ id }: HeroRecord) => Config('card')?.[id];

export const isLead = (hero: HeroRecord) => !!cardOf(hero)?.lead;
export const qualityOf = (hero: HeroRecord) => cardOf(hero)?.quality ?? 0;
export const layerOf = (study: number) => Math.floor(study / STUDY_STEPS);

/** The row for the next step of a hero's studies; it also tells what it takes to begin anew. */
export function lessonOf({ study = 0 }: HeroRecord) {
  return rowWith('cardstudy', { layer: layerOf(study), lv: study % STUDY_STEPS });
}

/** How many steps the hero has made. */
export const stepsOf = (track: Track, hero: HeroRecord) => hero[tracks[track].field] ?? 0;

export const isFull = (track: Track, hero: HeroRecord) =>
  !isBelow(stepsOf(track, hero), SETTING.heroCaps, tracks[track].cap);

/** What the steps give now, and with one more. */
export function gainsOf(track: Track, hero: HeroRecord) {
  return kivra.DataMgr.getDataInst('Card')[`getNowAndNext${track}Data`](hero as Hero);
}

/** What a hero gets at each threshold: the first row of those that share one. */
export function bonusesOf(track: Track, hero: HeroRecord): StepAttributes {
  const rows = cardOf(hero)?.[tracks[track].bonuses] ?? [];
  return rows.filter(([threshold], place) => threshold !== rows[place - 1]?.[0]);
}
