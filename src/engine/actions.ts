/*
 * Describes motions as plain actions and plays them on nodes. An action holds no progress: `start`
 * makes a play with its own state, so one action can run on many nodes at once. Each frame the
 * player steps its plays with the seconds passed, and a play answers with the time it did not need
 * or with a negative number while it runs. Sequences and repeats pass that rest on, so that chains
 * lose no time at the joints. `begin` has to be called once a frame before `step`, since new
 * actions wait until the frame number has changed.
 */
import { OPAQUE } from './color';
import type { Node } from './node';

export type Ease = (t: number) => number;

export const linear: Ease = t => t;
export const easeIn =
  (power: number): Ease =>
  t =>
    t ** power;
export const easeOut =
  (power: number): Ease =>
  t =>
    t ** (1 / power);
/**
 * Two mirrored halves that meet at 0.5: with power 2, 0.25 gives 0.125 and 0.75 gives 0.875.
 */
export const easeInOut =
  (power: number): Ease =>
  t =>
    t < 0.5 ? (2 * t) ** power / 2 : 1 - (2 - 2 * t) ** power / 2;

/**
 * One play of an action on one node. `step` takes the seconds passed and gives back what it left unused,
 * or a negative number while it still runs.
 */
interface Play {
  step(dt: number): number;
}

/** What a running action is told: whether somebody stopped it meanwhile. */
export interface Run {
  stopped: boolean;
}

/** A motion as plain description: it can be run on any number of nodes, again and again. */
export interface Action {
  readonly start: (node: Node, run: Run) => Play;
}

const RUNNING = -1;

/** Calls `update` with 0 to 1 over the seconds; `begin` reads the node when the action's turn comes. */
function interval(seconds: number, begin: (node: Node) => (t: number) => void, ease: Ease = linear): Action {
  return {
    start(node) {
      let passed = 0;
      let update: ((t: number) => void) | undefined;
      return {
        step(dt) {
          // Read at the first step, not in `start`, so that values changed between the two count.
          update ??= begin(node);
          passed += dt;
          // An interval of 0 seconds is over at once, which also keeps the division below from
          // dividing by 0.
          const over = passed >= seconds;
          // The end is exactly 1, whatever the ease would give, so the node lands on its target.
          update(over ? 1 : ease(passed / seconds));
          // With 0.5 seconds and two steps of 0.3, the first answers -1 and the second about 0.1.
          return over ? passed - seconds : RUNNING;
        },
      };
    },
  };
}

function instant(act: (node: Node) => void): Action {
  return {
    start: node => ({
      step(dt) {
        act(node);
        // Takes no time: the whole frame is left for the next action of a sequence.
        return dt;
      },
    }),
  };
}

const mix = (from: number, to: number, t: number) => from + (to - from) * t;

export function moveTo(seconds: number, x: number, y: number, ease?: Ease): Action {
  return moving(seconds, () => ({ x, y }), ease);
}

export function moveBy(seconds: number, dx: number, dy: number, ease?: Ease): Action {
  return moving(seconds, node => ({ x: node.x + dx, y: node.y + dy }), ease);
}

function moving(seconds: number, target: (node: Node) => { x: number; y: number }, ease?: Ease): Action {
  return interval(
    seconds,
    node => {
      const { x, y } = node;
      const to = target(node);
      // Reckoned from the start and not from the last step, so a position set by others meanwhile
      // is overwritten.
      return t => node.setPosition(mix(x, to.x, t), mix(y, to.y, t));
    },
    ease,
  );
}

export function scaleTo(seconds: number, x: number, y = x, ease?: Ease): Action {
  return interval(
    seconds,
    node => {
      const { scaleX, scaleY } = node;
      return t => node.setScale(mix(scaleX, x, t), mix(scaleY, y, t));
    },
    ease,
  );
}

/**
 * Factors on the scale at the start: a node at 2 scaled by 1.5 ends at 3.
 */
export function scaleBy(seconds: number, x: number, y = x, ease?: Ease): Action {
  return interval(
    seconds,
    node => {
      const { scaleX, scaleY } = node;
      return t => node.setScale(mix(scaleX, scaleX * x, t), mix(scaleY, scaleY * y, t));
    },
    ease,
  );
}

export function rotateTo(seconds: number, degrees: number, ease?: Ease): Action {
  return rotating(seconds, () => degrees, ease);
}

export function rotateBy(seconds: number, degrees: number, ease?: Ease): Action {
  return rotating(seconds, node => node.rotation + degrees, ease);
}

function rotating(seconds: number, target: (node: Node) => number, ease?: Ease): Action {
  return interval(
    seconds,
    node => {
      const from = node.rotation;
      const to = target(node);
      return t => {
        node.rotation = mix(from, to, t);
      };
    },
    ease,
  );
}

export function fadeTo(seconds: number, opacity: number, ease?: Ease): Action {
  return interval(
    seconds,
    node => {
      const from = node.opacity;
      return t => {
        node.opacity = mix(from, opacity, t);
      };
    },
    ease,
  );
}

/** To a colour as 0xRRGGBB. */
export function tintTo(seconds: number, color: number, ease?: Ease): Action {
  return interval(
    seconds,
    node => {
      const from = node.color;
      // Each colour byte is mixed on its own, as mixing the whole number would carry from one into
      // the next. Red to blue, 0xff0000 to 0x0000ff, is 0x800080 half way. The ease must stay
      // within 0 and 1, or a byte overflows into its neighbour.
      const channel = (shift: number, t: number) =>
        Math.round(mix((from >> shift) & 0xff, (color >> shift) & 0xff, t)) << shift;
      return t => {
        node.color = channel(16, t) | channel(8, t) | channel(0, t);
      };
    },
    ease,
  );
}

export const fadeIn = (seconds: number): Action => fadeTo(seconds, OPAQUE);
export const fadeOut = (seconds: number): Action => fadeTo(seconds, 0);

/** Hides and shows the node that many times. */
export function blink(seconds: number, times: number): Action {
  return interval(seconds, node => {
    const { opacity } = node;
    return t => {
      // Each round starts hidden: with 2 times in 1 second the node is hidden from 0 to 0.25 and
      // from 0.5 to 0.75. At the end it gets back the opacity it had at the start.
      node.opacity = t < 1 && (t * times) % 1 < 0.5 ? 0 : opacity;
    };
  });
}

export const delay = (seconds: number): Action => interval(seconds, () => () => {});
export const call = (callback: (node: Node) => void): Action => instant(callback);

export const show = (): Action =>
  instant(node => {
    node.active = true;
  });

/**
 * The node's own actions wait while it is inactive, so a `show` after a `delay` in the same
 * sequence does not come until something else activates the node.
 */
export const hide = (): Action =>
  instant(node => {
    node.active = false;
  });

/** One after the other; what one leaves of a frame goes to the next. */
export function sequence(...actions: Action[]): Action {
  return {
    start(node, run) {
      let index = 0;
      let play: Play | undefined;
      return {
        step(dt) {
          let rest = dt;
          while (index < actions.length) {
            // Started only when its turn comes. With a frame of 0.25, a delay of 0.1 leaves 0.15
            // for the action after it.
            play ??= actions[index].start(node, run);
            rest = play.step(rest);
            // An action may stop its own sequence, for instance from a `call`; the ones after it
            // must then not start.
            if (rest < 0 || run.stopped) return RUNNING;
            play = undefined;
            index++;
          }
          return rest;
        },
      };
    },
  };
}

/** All at once, ended when the last one is. */
export function parallel(...actions: Action[]): Action {
  return {
    start(node, run) {
      const plays = actions.map(action => action.start(node, run));
      let least = Number.POSITIVE_INFINITY;
      return {
        step(dt) {
          let left = 0;
          for (const play of plays) {
            const rest = play.step(dt);
            if (run.stopped) return RUNNING;
            // Moves the plays still running to the front of the same array. The write place never
            // passes the read place, so none is overwritten before its step.
            if (rest < 0) plays[left++] = play;
            else least = Math.min(least, rest);
          }
          plays.length = left;
          // Without any actions `least` is still infinite, and the whole frame is given back.
          return left ? RUNNING : Math.min(least, dt);
        },
      };
    },
  };
}

/** Again and again; a frame ends at most two rounds, so that a frame of minutes does not play minutes of rounds. */
export function repeat(action: Action, times = Number.POSITIVE_INFINITY): Action {
  return {
    start(node, run) {
      let left = times;
      let play = action.start(node, run);
      const round = (dt: number): number => {
        const rest = play.step(dt);
        if (rest < 0 || run.stopped) return RUNNING;
        // Every round gets a new play, since the old one has used up its state. Infinity less 1
        // stays Infinity, so an endless repeat never gets to 0.
        if (--left > 0) play = action.start(node, run);
        return rest;
      };
      return {
        step(dt) {
          let rest = round(dt);
          // With rounds of 0.1 and a frame of 0.35, two rounds end and the last 0.15 are dropped.
          // The limit also keeps an endless repeat of an instant action from looping forever
          // within a frame.
          if (rest >= 0 && left > 0) rest = round(rest);
          return left > 0 ? RUNNING : rest;
        },
      };
    },
  };
}

export const forever = (action: Action): Action => repeat(action);

interface Running extends Run {
  readonly node: Node;
  readonly action: Action;
  readonly play: Play;
  readonly born: number;
}

const hasEnded = ({ stopped, node }: Running) => stopped || !node.isValid;

/** Plays actions on nodes. Those of an inactive or paused node wait; those of a destroyed one end. */
export class ActionPlayer {
  private running: Running[] = [];
  private readonly paused = new WeakSet<Node>();
  /** Looking them up costs more than most actions do. */
  private hasPaused = false;
  private frame = 0;

  constructor(private readonly fail: (error: unknown) => void) {}

  run(node: Node, action: Action): Action {
    const entry = { node, action, stopped: false, born: this.frame } as Running;
    // The entry has to exist before its play, because `start` takes it as the `run` whose
    // `stopped` is watched.
    (entry as { play: Play }).play = action.start(node, entry);
    this.running.push(entry);
    return action;
  }

  /**
   * Only marks the entries; `step` removes them. It can thus be called from within an action while
   * the list is being walked. Without an action, all on the node are stopped.
   */
  stop(node: Node, action?: Action): void {
    for (const entry of this.running) {
      if (entry.node === node && (!action || entry.action === action)) entry.stopped = true;
    }
  }

  /**
   * Holds for this node alone, not for its children. The weak set does not keep a destroyed node
   * in memory.
   */
  pause(node: Node): void {
    this.paused.add(node);
    this.hasPaused = true;
  }

  resume(node: Node): void {
    this.paused.delete(node);
  }

  get size(): number {
    return this.running.length;
  }

  begin(): void {
    this.frame++;
  }

  step(dt: number): void {
    const { running } = this;
    // Actions started by a callback are pushed behind this length and wait for a later frame.
    const { length } = running;
    let anyEnded = false;
    for (let i = 0; i < length; i++) {
      const entry = running[i];
      if (!hasEnded(entry) && this.isMoving(entry)) this.advance(entry, dt);
      // Asked again after the step, which may have ended the action or destroyed its node. An
      // earlier entry stopped by a later one may stay in the list until the next frame, but does
      // not move.
      anyEnded ||= hasEnded(entry);
    }
    if (anyEnded) this.running = running.filter(entry => !hasEnded(entry));
  }

  private isMoving({ node, born }: Running): boolean {
    // An action begun in this frame does not get the frame's time, which passed before it started.
    return born !== this.frame && node.activeInHierarchy && !(this.hasPaused && this.paused.has(node));
  }

  private advance(entry: Running, dt: number): void {
    try {
      if (entry.play.step(dt) >= 0) entry.stopped = true;
    } catch (error) {
      // An action that throws ends alone; the others still get their step.
      entry.stopped = true;
      this.fail(error);
    }
  }
}
