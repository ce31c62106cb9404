import {
  Component,
  delay,
  easeOut,
  fadeIn,
  fadeOut,
  moveTo,
  type Node,
  type Point,
  parallel,
  register,
  scaleTo,
  sequence,
  tintTo,
  WHITE,
} from '../../../engine';
import type { BattleField } from '../../../mgrs/battle/battle_view';

/** The night that a great deed spreads over the land. */
const NIGHT = { color: 0x4c5c9c, falls: 0.12, lifts: 0.25 };
const BACK_SECONDS = 0.3;
/** A tremor swings out and dies away. */
const SWINGS: readonly (readonly [x: number, y: number])[] = [
  [1, -0.7],
  [-0.8, 0.5],
  [0.5, -0.3],
  [-0.25, 0.15],
  [0, 0],
];
const SWING_SECONDS = 0.035;

/** The land of a battle with all who stand on it. */
export class battle_field extends Component implements BattleField {
  /** Holds land, fighters and effects. */
  ndLens!: Node;
  /** Its layers. */
  ndLand!: Node;
  /** Names and bars, which nobody reads from near. */
  ndBars!: Node;

  tremble(way: number): void {
    this.node.stopAllActions();
    this.node.runAction(sequence(...SWINGS.map(([x, y]) => moveTo(SWING_SECONDS, x * way, y * way))));
  }

  darken(seconds: number): void {
    const { color, falls, lifts } = NIGHT;
    for (const layer of this.ndLand.children) {
      layer.stopAllActions();
      layer.runAction(sequence(tintTo(falls, color), delay(seconds), tintTo(lifts, WHITE)));
    }
  }

  approach({ x, y }: Point, scale: number, seconds: number, rest: number): void {
    const { ndLens, ndBars } = this;
    // counted from the middle, and never so far that an edge shows
    const way = 1 - scale;
    const [dx, dy] = [(x - ndBars.width / 2) * way, (y - ndBars.height / 2) * way];
    ndLens.stopAllActions();
    ndLens.runAction(
      sequence(
        parallel(scaleTo(seconds, scale, scale, easeOut(2)), moveTo(seconds, dx, dy, easeOut(2))),
        delay(rest),
        parallel(scaleTo(BACK_SECONDS, 1), moveTo(BACK_SECONDS, 0, 0)),
      ),
    );
    ndBars.stopAllActions();
    ndBars.runAction(sequence(fadeOut(seconds / 2), delay(seconds / 2 + rest), fadeIn(BACK_SECONDS)));
  }
}

register(battle_field);
