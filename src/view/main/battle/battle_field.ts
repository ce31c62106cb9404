import {
  type Action,
  Component,
  delay,
  easeOut,
  fadeIn,
  fadeOut,
  fadeTo,
  moveTo,
  type Node,
  type Point,
  parallel,
  register,
  scaleTo,
  sequence,
} from '../../../engine';
import type { BattleField } from '../../../mgrs/battle/battle_view';

/** Of the dark that a great deed spreads over the land. */
const DARK = { opacity: 165, falls: 0.12, lifts: 0.25 };
/** Height of the last of six rows, and how the field is seen when three of them are free. */
const ROWS = { last: 320, spare: 350, scale: 0.05, down: 160 };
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
  /** Lies on the land, under the fighters. */
  ndVeil!: Node;
  /** Names and bars, which nobody reads from near. */
  ndBars!: Node;

  /** How it is seen as a whole. */
  private view = { scale: 1, y: 0 };

  tremble(way: number): void {
    this.node.stopAllActions();
    this.node.runAction(sequence(...SWINGS.map(([x, y]) => moveTo(SWING_SECONDS, x * way, y * way))));
  }

  darken(seconds: number): void {
    const { opacity, falls, lifts } = DARK;
    this.ndVeil.stopAllActions();
    this.ndVeil.runAction(sequence(fadeTo(falls, opacity), delay(seconds), fadeTo(lifts, 0)));
  }

  /** Fills the screen with those who are there, the lowest of whom stands at this height. */
  frame(lowest: number): void {
    const free = Math.max(0, Math.min(1, (lowest - ROWS.last) / ROWS.spare));
    this.view = { scale: 1 + ROWS.scale * free, y: -ROWS.down * free };
    this.ndLens.stopAllActions();
    this.ndLens.runAction(this.drawBack());
  }

  private drawBack(): Action {
    const { scale, y } = this.view;
    return parallel(scaleTo(BACK_SECONDS, scale), moveTo(BACK_SECONDS, 0, y));
  }

  approach({ x, y }: Point, scale: number, seconds: number, rest: number): void {
    const { ndLens, ndBars, node } = this;
    // counted from the middle, and never so far that an edge shows
    const way = 1 - scale;
    const [dx, dy] = [(x - node.width / 2) * way, (y - node.height / 2) * way];
    ndLens.stopAllActions();
    ndLens.runAction(
      sequence(
        parallel(scaleTo(seconds, scale, scale, easeOut(2)), moveTo(seconds, dx, dy, easeOut(2))),
        delay(rest),
        this.drawBack(),
      ),
    );
    ndBars.stopAllActions();
    ndBars.runAction(sequence(fadeOut(seconds / 2), delay(seconds / 2 + rest), fadeIn(BACK_SECONDS)));
  }
}

register(battle_field);
