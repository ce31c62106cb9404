import { along, type Curve } from './curve';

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

/** Attributes of hostile teams for each measure: a fight takes 5 to 10 rounds. */
export const GUARD = { hitPoints: 300, attack: 200 };
export const ARCHER = { hitPoints: 180, attack: 200 };
export const BOSS = { hitPoints: 4800, attack: 780 };
