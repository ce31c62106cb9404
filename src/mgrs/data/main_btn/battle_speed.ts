import { recall, remember } from '../../../lib/storage';

const KEY = 'saveBattleSpeed';

/** The chosen speeds by role, as texts. */
type Speeds = Record<number, string>;

/** Mini-games always begin at normal speed. */
export function loadBattleSpeed(): void {
  const speed = !globalThis.MiniGame && RoleId && recall<Speeds>(KEY)?.[RoleId];
  globalThis.BattleSpeed = Number(speed) || 1;
}

export function saveBattleSpeed(): void {
  if (RoleId) remember(KEY, { ...recall<Speeds>(KEY), [RoleId]: String(BattleSpeed) });
}
