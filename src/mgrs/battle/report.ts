import type { Common } from '../../../content/made/messages';

// A battle as it is told: by the server for its battles, by the client itself for the fights of the idle stage.

/** Side 1 or 2 of the report, position 1 to 6. */
export type SidePos = Common.SidePos;
export type LookEntry = Common.Look;
export type BuffEntry = Partial<Common.BuffMark> & Pick<Common.BuffMark, 'id'>;

/** `value` is what the unit has left, never the damage. */
export type TargetEntry = Omit<Common.Target, 'buffList'> & { buffList?: BuffEntry[] };

export type BattleAction = Omit<Common.Action, 'tarSidePos'> & { tarSidePos?: TargetEntry[] };

/** `count` starts at 1; a later 1 begins the next wave. */
export type RoundRecord = Omit<Common.Round, 'flowList'> & { flowList?: BattleAction[] };

/** A unit as it enters the battle. */
export type BeginEntry = Omit<Common.Begin, 'totalHp' | 'energy' | 'totalEnergy' | 'recover'> &
  Partial<Common.Begin> & {
    /** Its looks, once they have been found in the report. */
    imgInfo?: Partial<LookEntry>;
  };

export type BattleReport = Omit<Common.Report, 'flowList' | 'beginInfo'> & {
  beginInfo?: BeginEntry[];
  flowList?: RoundRecord[];
};

/** What an action does: every other number acts on the spot. */
export const Origin = { moveAndAttack: 2, wait: 3, buffTrigger: 4 } as const;

/** Whether somebody has a turn, and does not only feel what came before. */
export const isTurn = ({ originType }: BattleAction): boolean =>
  originType === Origin.moveAndAttack || originType === Origin.wait;

export const Result = { lost: 1, won: 2 } as const;

/** The side that faces the given one. */
export const otherSide = (side: number): number => (side % 2) + 1;

/** How a battle went for the player, who may be side 2 of its report. */
export const ownResult = ({ result, exchange }: BattleReport): number => (exchange ? otherSide(result) : result);
