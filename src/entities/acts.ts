import { FIGURE_CLIPS } from '../../content/schema/figures';

/** What a unit does, by the clip that shows it. */
export const Act = {
  stand: FIGURE_CLIPS.idle,
  /** At ease, where a hero is only shown. */
  pose: FIGURE_CLIPS.shown,
  attack: FIGURE_CLIPS.attack,
  walk: FIGURE_CLIPS.walk,
  hit: FIGURE_CLIPS.hit,
  die: FIGURE_CLIPS.death,
  cheer: FIGURE_CLIPS.cheer,
} as const;
