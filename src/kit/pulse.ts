import { type Action, forever, type Node, scaleTo, sequence } from '../engine';

const [SCALE, SECONDS] = [1.25, 0.25];

const beats = new WeakMap<Node, Action>();

/** Has a word grow and shrink for as long as something can be done there. */
export function pulse(node: Node, on: boolean): void {
  const beat = beats.get(node);
  if (on === !!beat) return;
  if (beat) {
    node.stopAction(beat);
    beats.delete(node);
    node.scale = 1;
  } else beats.set(node, node.runAction(forever(sequence(scaleTo(SECONDS, SCALE), scaleTo(SECONDS, 1)))));
}

const GAIN = { scale: 1.5, seconds: 0.2 };

/** Has a number that grows swell once. */
export function swell(node: Node, rest = 1): void {
  node.runAction(sequence(scaleTo(GAIN.seconds, GAIN.scale), scaleTo(GAIN.seconds, rest)));
}
