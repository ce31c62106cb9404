/**
 * How the parts of a figure stand in one frame. `x` and `y` shift the figure, all other numbers are degrees clockwise.
 * `arm` is the near arm, `reach` slides it forward; `weapon` is the weapon's own angle, whatever the arm does.
 */
export interface Pose {
  x?: number;
  y?: number;
  lean?: number;
  head?: number;
  arm?: number;
  reach?: number;
  far?: number;
  weapon?: number;
  legNear?: number;
  legFar?: number;
  cape?: number;
  /** An arrow lies on the string. */
  arrow?: boolean;
  /** Knocked out: closed eyes. */
  ko?: boolean;
  /** The whole figure tips over. */
  fall?: number;
}

type Strike = 'slash' | 'thrust' | 'shoot' | 'cast';
export type Clip = 'idle' | 'hit' | 'walk' | 'attack' | 'die';

/** How a weapon leans at rest, and how it strikes. */
export const WEAPONS = {
  sword: { rest: -34, strike: 'slash' },
  saber: { rest: -30, strike: 'slash' },
  mace: { rest: -24, strike: 'slash' },
  glaive: { rest: 0, strike: 'slash' },
  halberd: { rest: 0, strike: 'slash' },
  spear: { rest: 0, strike: 'thrust' },
  serpent: { rest: 0, strike: 'thrust' },
  bow: { rest: -14, strike: 'shoot' },
  fan: { rest: -8, strike: 'cast' },
} satisfies Record<string, { rest: number; strike: Strike }>;

export type Weapon = keyof typeof WEAPONS;

const POSES: Record<Exclude<Clip, 'attack'> | Strike, Pose[]> = {
  idle: [{}, { y: 4, head: 1, arm: -3, far: 2, cape: 2 }],
  walk: [
    { legNear: 32, legFar: -32, arm: 5, far: -16, cape: 4 },
    { y: -8, legNear: 6, legFar: -6, cape: 9 },
    { legNear: -32, legFar: 32, arm: -5, far: 14, cape: 6 },
    { y: -8, legNear: -6, legFar: 6, cape: 2 },
  ],
  slash: [
    { x: 8, y: 4, lean: -10, head: 4, arm: 52, weapon: -22, far: -30, legNear: 10, legFar: -20, cape: -6 },
    { x: 14, y: -4, lean: 4, arm: -46, weapon: 34, far: 10, legNear: 22, legFar: -28, cape: 14 },
    { x: 34, y: 6, lean: 14, head: -6, arm: -112, weapon: 98, far: 30, legNear: 30, legFar: -38, cape: 20 },
    { x: 12, y: 2, lean: 4, arm: -40, weapon: 36, far: 10, legNear: 10, legFar: -14, cape: 8 },
  ],
  thrust: [
    { x: -16, y: 4, lean: -8, head: 4, arm: 10, weapon: 78, far: -24, legNear: 12, legFar: -22, cape: -4 },
    { x: 20, lean: 8, arm: -56, weapon: 84, far: 10, legNear: 24, legFar: -30, cape: 14 },
    { x: 44, y: 6, lean: 14, head: -8, arm: -106, weapon: 90, far: 34, legNear: 32, legFar: -40, cape: 22 },
    { x: 14, y: 2, lean: 4, arm: -40, weapon: 56, far: 8, legNear: 10, legFar: -14, cape: 8 },
  ],
  shoot: [
    { arm: -76, weapon: 4, reach: 20, legNear: 10, legFar: -16 },
    { x: -8, lean: -6, head: 4, arm: -102, weapon: 2, reach: 58, far: -30, arrow: true, legNear: 18, legFar: -24 },
    { x: -16, lean: -10, head: 4, arm: -104, weapon: -2, reach: 58, far: 30, legNear: 18, legFar: -24, cape: 8 },
    { arm: -50, weapon: 0, reach: 10, legNear: 6, legFar: -10 },
  ],
  cast: [
    { y: 4, lean: -6, arm: 44, weapon: -30, far: -20, cape: -4 },
    { y: -6, lean: 2, arm: -84, weapon: 48, reach: 40, far: -50, cape: 10 },
    { y: -8, lean: 6, head: -4, arm: -116, weapon: 62, reach: 58, far: -70, cape: 14 },
    { arm: -30, weapon: 10, far: -20, cape: 6 },
  ],
  hit: [
    { x: 6, y: 2, lean: -16, head: -8, arm: 20, weapon: -26, far: -40, legNear: -12, legFar: -24, cape: -10, ko: true },
  ],
  die: [
    { x: 40, y: 8, lean: -36, head: -10, arm: 44, weapon: -8, far: -50, legNear: -24, legFar: -46, ko: true },
    { x: 210, y: -104, fall: -86, arm: 24, weapon: -8, far: -24, legNear: -16, legFar: 4, ko: true },
  ],
};

/** The frames of a clip; an attack follows the weapon. */
export function posesOf(clip: Clip, weapon?: Weapon): Pose[] {
  if (clip !== 'attack') return POSES[clip];
  return POSES[weapon ? WEAPONS[weapon].strike : 'slash'];
}
