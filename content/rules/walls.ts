import type { Attributes } from '../tables/forms';
import { Attribute } from './attributes';
import { along, type Curve } from './curve';
import { tidy } from './economy';

/** Measures that each of six heroes needs to win half of its battles at a stage. */
const WALLS: Curve = [
  [1, 0.22],
  [8, 0.35],
  [12, 0.5],
  [20, 2.4],
  [30, 4.1],
  [40, 5.5],
  [60, 9.2],
  [100, 16.8],
  [165, 53],
  [210, 73],
  [300, 198],
  [400, 390],
];

/** `robotpool` row of the team around a stage's boss, before the first. */
export const BOSSES = 10_000;

/** How strong the enemies of a stage are: all other places are measured by it. */
export const wallOf = (stage: number) => along(WALLS, stage);

/** The stage whose enemies are as strong as those of a pass (过关斩将). */
export const passStage = (pass: number) => 70 + 2 * pass;

/** Hit points and attack for each measure: a fight against such a team takes 5 to 10 rounds. */
const ENEMIES = { guard: [300, 200], archer: [180, 200], boss: [4800, 780] };

/** What makes an enemy as strong as a wall asks for. It needs no defence. */
export const enemy = (kind: keyof typeof ENEMIES, measures: number): Attributes => [
  [Attribute.HitPoints, tidy(ENEMIES[kind][0] * measures)],
  [Attribute.Attack, tidy(ENEMIES[kind][1] * measures)],
];

/** The stage whose enemies are as strong as all of a level of the weapon trial (试剑台), from 1. */
export const trialStage = (level: number) => 65 + 10 * level;

/** The stage that a training level of the pasture (相马场) is measured by; whoever guards it is a little weaker. */
export const pastureStage = (level: number) => 40 + 12 * level;

/** The stage whose enemies are as strong as the last boss of a drill (沙场演武), from 1. */
export const drillStage = (drill: number) => 95 + 15 * drill;

/** The stage whose enemies are as strong as those of a floor in the tower of the strongest (最强武将), from 1. */
export const towerStage = (floor: number) => 140 + 20 * floor;

/** The stage whose enemies are as strong as an overlord (霸主台), from 1. */
export const overlordStage = (level: number) => 140 + 6 * level;

/** How strong the guards of a floor of the endless trial (无尽试炼) are, in the same measures. */
export const floorWall = (floor: number): number => 12 * 1.025 ** floor;
