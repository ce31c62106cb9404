import type { Node, Point } from '../../engine';
import type { BattleAction, BuffEntry } from './report';
import type { Weight } from './weight';

/** What the round player asks of a unit. */
export interface FightUnit {
  readonly node: Node;
  /** Where its figure stands: it may have stepped out of its column. */
  readonly spot: Point;
  readonly pos: number;
  readonly isDie: boolean;
  /** Side of the screen: 1 left, 2 right. */
  readonly _exchangeSide: number;
  batSpeed: number;
  /** Of the blow that it takes; none of one that misses, or of a blessing. */
  weight: Weight | undefined;
  /** What follows its attack; without it the attack has no consequences. */
  _attackFinishFunc: (() => void) | undefined;

  moveTo(point: Point, freeAtEnd?: boolean, arrived?: () => void): void;
  attackEnemy(action: BattleAction, realSide: number, target: FightUnit, finished: () => void): void;
  _addBuffInfo(buffs: readonly BuffEntry[], hpLeft: number): void;
  changeHp(hpLeft: number, word?: string, noFlash?: boolean): void;
  relive(): void;
  /** Its side has won. */
  cheer(): void;
  _reduceBuffTimes(): void;
  _refreshEnergy(amount?: number): void;
  _cleanEnergy(): void;
  /** Ends all it does and takes its clips away. */
  cleanAndInit(): void;
}
