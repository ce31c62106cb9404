import type { Common } from '../../../content/made/messages';
import type { ViewId } from '../../global/views';
import { i18n } from '../../helpers/i18n';
import { Config } from '../../tables/config';
import type { BattleReport } from './report';

/** What the plate over a battle says: its kind, and where or against whom it is fought. */
interface BattleTitle {
  kind?: string;
  place?: string;
}

/** A place in a ranking before a battle, and after it. */
interface Climb {
  from: number;
  to: number;
}

/** A boss that many fight: who has hurt it, and how much it could bear. */
interface Damages {
  hitters: readonly Common.Hitter[];
  hp: number;
}

/** What a feature says of the battles that it starts. */
export interface BattleKind {
  title?(report: BattleReport): BattleTitle;
  /** Where it is fought: a folder of landscapes, "river-night" say. Without one it is the land of the stage. */
  land?: string;
  /** It has been seen, or nobody will see it: what the server is told, and what was held back until now. */
  ended?(type: number): void;
  /** What a victory has changed about the player's place among all, if it has. */
  climbed?(): Climb | undefined;
  /** Who has hurt the boss by now that was fought. */
  damages?(): Damages | undefined;
  /** Its victory is shown when the reward comes. */
  rewardedLater?: boolean;
  /** Where the player goes back to: a view, or all that it takes to get there. */
  back?: ViewId | (() => void);
}

/** By battle type, as `BattleType` numbers them. */
export type BattleKinds = Record<number, BattleKind>;

let kinds: BattleKinds = {};

export function useBattles(all: BattleKinds): void {
  kinds = all;
}

export const battleKind = (type: number): BattleKind => kinds[type] ?? {};

// ---- titles, with the name that `ProName` holds

/** Who was fought: nobody has named them where a battle is seen again, or where they came unexpected. */
export function rivalIn({ isHistory, exchange, ownGroup, otherGroup }: BattleReport): string {
  const rivals = exchange ? ownGroup : otherGroup;
  const rival = rivals?.find(({ owner }) => owner)?.name ?? '';
  return isHistory ? rival || ProName : ProName || rival;
}

/** One text of `i18n` with the name in it. */
export const against = (id: number) => (report: BattleReport) => ({ kind: i18n(id, rivalIn(report)) });
export const kindAndName = (id: number) => () => ({ kind: i18n(id), place: ProName });
export const kindAndBrackets = (id: number) => () => ({ kind: i18n(id, ProName), place: `(${ProName})` });

/** What the function is called that leads to it. */
export const functionName = (button: number) => Config('buttonsort')?.[button]?.name;

/** The title of a battle. Whoever started it may have chosen another one. */
export function titleOf(report: BattleReport): BattleTitle {
  if (BattleCustomType) return { kind: i18n(BattleCustomType, ProName) };
  return battleKind(report.type).title?.(report) ?? {};
}

/** Rewards do not show before the battle does. */
export const releaseRewards = () => kivra.NewStore.resetProtoDispatch(Proto_MAP.Bag.MsgRewardUpdate.id);
