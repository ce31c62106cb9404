import type { BattleView } from '../../mgrs/battle/battle_view';

// What the battle view passes on of all that the round player tells it.

/** Tells in words what happens. */
export type LogPart = Pick<BattleView, 'addLogData'>;

/** Names the boss with its hit points and whoever hurt it most, or how a legion war stands; hidden in other battles. */
export type HeaderPart = Pick<BattleView, '_refreshBlood'>;
