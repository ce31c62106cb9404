import { BATTLE } from '../../content/names';

/** Sides as a report counts them; on the screen the own one is always on the left. */
export const Side = { own: 1, enemy: 2 } as const;

/** Looks of what floats up over a fighter. */
export type FloatLook = 'damage' | 'critical' | 'heal' | 'energy';

/** Whom a fighter at each position prefers to attack, best first. */
export const AttackPos: Record<number, readonly number[]> = {
  1: [1, 2, 3, 4, 5, 6],
  2: [2, 1, 3, 5, 4, 6],
  3: [3, 2, 1, 6, 5, 4],
  4: [1, 2, 3, 4, 5, 6],
  5: [2, 1, 3, 5, 4, 6],
  6: [2, 3, 1, 6, 5, 4],
};

/** Battle types in which fighters are labelled with name and job. */
export const RealType: readonly number[] = [3, 10, 15, 16, 18];
/** Other types in which players fight players: they tell their jobs as well. */
export const BETWEEN_PLAYERS: readonly number[] = [
  BATTLE.robbery,
  BATTLE.expulsion,
  BATTLE.tournament,
  BATTLE.cityOwner,
  BATTLE.siege,
  BATTLE.towerSeat,
  BATTLE.hegemony,
  BATTLE.hegemonyRank,
];

/** Types of reward updates that wait for the battle's result. */
export const proBattleReward: ReadonlySet<number> = new Set([13, 15, 16, 17, 18, 21]);

/** Views from which battles start, and that are as they were when the player comes back: hidden meanwhile, not closed. */
export const HIDDEN_VIEWS = [
  'world_map_sys',
  'monthend_base_sys',
  'monthmid_base_sys',
  'mostrank_rank_sys',
  'endless_trial_sys',
  'fight_main_sys',
  'fight_protect_sys',
  'fight_battle_sys',
] as const;
