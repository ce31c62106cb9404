import type { BattleView } from '../../mgrs/battle/battle_view';

// What stands in the battle view beside the fighters. The view passes on what the round player tells it, and shows
// `BattleLog` from battle_log.tsx and `BattleHeader` from battle_header.tsx, each bound to its script.

/** Tells in words what happens. */
export type LogPart = Pick<BattleView, 'addLogData'>;

/** Names the boss with its hit points and whoever hurt it most, or how a legion war stands; hidden in other battles. */
export type HeaderPart = Pick<BattleView, '_refreshBlood'>;
