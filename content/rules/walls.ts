import type { Attributes } from '../tables/forms';
import { Attribute } from './attributes';
import { along, type Curve } from './curve';
import { tidy } from './economy';

/** Measures that each of six heroes needs to win half of its battles at a stage. */
const WALLS: Curve = [
  [1, 0.25],
  [8, 0.42],
  [12, 0.95],
  [20, 2.7],
  [30, 3.5],
  [40, 4.4],
  [60, 7.2],
  [100, 16],
  [165, 38],
  [210, 58],
  [300, 125],
  [400, 250],
];

/** How strong the enemies of a stage are: all other places are measured by it. */
export const wallOf = (stage: number) => along(WALLS, stage);

/** The stage whose enemies are as strong as those of a level elsewhere. */
export const stageLike = {
  /** `condition`: the stage that opens the level. */
  dailyDungeon: (condition: number) => condition - 5,
  pass: (level: number) => 70 + 2 * level,
  weaponTrial: (level: number, progress: number) => 55 + 10 * level + 2 * progress,
  horseBoss: (level: number) => 40 + 12 * level,
  drill: (map: number) => 95 + 15 * map,
  drillBoss: (map: number) => 85 + 15 * map,
  overlord: (level: number) => 140 + 6 * level,
  /** Its boss has three times the hit points, and keeps its wounds. */
  legionGuard: (level: number) => 10 + 10 * level,
  bestGeneral: (floor: number) => 140 + 20 * floor,
};

/** Measures that the endless trial asks for. */
export const endlessWall = (floor: number) => 12 * 1.025 ** floor;

/** Hit points and attack for each measure: a fight against such a team takes 5 to 10 rounds. */
const ENEMIES = { guard: [300, 200], archer: [180, 200], boss: [4800, 780] };

/** What makes an enemy as strong as a wall asks for. It needs no defence. */
export const enemy = (kind: keyof typeof ENEMIES, measures: number): Attributes => [
  [Attribute.HitPoints, tidy(ENEMIES[kind][0] * measures)],
  [Attribute.Attack, tidy(ENEMIES[kind][1] * measures)],
];
