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
  /** Claws tear the air. */
  claws?: boolean;
  /** Knocked out: closed eyes. */
  ko?: boolean;
  /** The whole figure tips over. */
  fall?: number;
}

type Strike = 'slash' | 'thrust' | 'shoot' | 'cast' | 'pounce';
export type Clip = 'idle' | 'hit' | 'walk' | 'attack' | 'die' | 'cheer';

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
  axe: { rest: -26, strike: 'slash' },
  pick: { rest: -26, strike: 'slash' },
  hammer: { rest: -26, strike: 'slash' },
  staff: { rest: 0, strike: 'cast' },
  club: { rest: -26, strike: 'slash' },
  rings: { rest: -24, strike: 'slash' },
  trident: { rest: 0, strike: 'thrust' },
  whisk: { rest: -6, strike: 'cast' },
  crossbow: { rest: 0, strike: 'shoot' },
  /** Of scholars. */
  slips: { rest: 0, strike: 'cast' },
  tablet: { rest: 0, strike: 'cast' },
  brush: { rest: 0, strike: 'cast' },
  scroll: { rest: 0, strike: 'cast' },
  gourd: { rest: 0, strike: 'cast' },
  /** Of beasts. */
  claws: { rest: 0, strike: 'pounce' },
} satisfies Record<string, { rest: number; strike: Strike }>;

export type Weapon = keyof typeof WEAPONS;

const POSES: Record<Exclude<Clip, 'attack'> | Strike | 'flop', Pose[]> = {
  idle: [{}, { y: 4, arm: -3, far: 2, cape: 2 }],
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
  ],
  thrust: [
    { x: -16, y: 4, lean: -8, head: 4, arm: 10, weapon: 78, far: -24, legNear: 12, legFar: -22, cape: -4 },
    { x: 20, lean: 8, arm: -56, weapon: 84, far: 10, legNear: 24, legFar: -30, cape: 14 },
    { x: 44, y: 6, lean: 12, head: -8, arm: -106, weapon: 76, far: 34, legNear: 32, legFar: -40, cape: 22 },
  ],
  shoot: [
    { arm: -76, weapon: 4, reach: 20, legNear: 10, legFar: -16 },
    { x: -8, lean: -6, head: 4, arm: -102, weapon: 2, reach: 58, far: -30, arrow: true, legNear: 18, legFar: -24 },
    { x: -16, lean: -10, head: 4, arm: -104, weapon: -2, reach: 58, far: 30, legNear: 18, legFar: -24, cape: 8 },
  ],
  cast: [
    { y: 4, lean: -6, arm: 44, weapon: -30, far: -20, cape: -4 },
    { y: -6, lean: 2, arm: -84, weapon: 48, reach: 40, far: -50, cape: 10 },
    { y: -8, lean: 6, head: -4, arm: -116, weapon: 62, reach: 58, far: -70, cape: 14 },
  ],
  pounce: [
    { x: -24, y: 16, lean: 8, head: 6, legNear: 30, legFar: -24 },
    { x: 34, y: -34, lean: -20, head: -4, legNear: -56, legFar: 44 },
    { x: 70, y: -8, lean: 4, head: 10, legNear: -50, legFar: 34, claws: true },
  ],
  hit: [
    { x: 6, y: 2, lean: -16, head: -8, arm: 20, weapon: -26, far: -40, legNear: -12, legFar: -24, cape: -10, ko: true },
  ],
  die: [
    { x: 130, y: -34, fall: -52, arm: 60, weapon: -8, far: -60, legNear: -30, legFar: -10, cape: -10, ko: true },
    { x: 210, y: -104, fall: -86, arm: 24, weapon: -8, far: -24, legNear: -16, legFar: 4, ko: true },
  ],
  cheer: [{ x: -4, y: -6, lean: -4, head: -6, arm: 114, weapon: 10, far: -34, legNear: 8, legFar: -12, cape: 8 }],
  flop: [
    { y: 24, lean: -8, head: -10, legNear: -44, legFar: 46, ko: true },
    { x: -10, y: 70, head: 16, legNear: -80, legFar: 80, ko: true },
  ],
};

/** The frames of a clip; how a figure strikes and falls follows from its weapon. */
export function posesOf(clip: Clip, weapon?: Weapon): Pose[] {
  if (clip === 'attack') return POSES[weapon ? WEAPONS[weapon].strike : 'slash'];
  return clip === 'die' && weapon === 'claws' ? POSES.flop : POSES[clip];
}
