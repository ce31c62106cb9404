import { call, delay, fadeOut, type Label, moveBy, OPAQUE, parallel, sequence } from '../engine';

const [BETTER, WORSE] = ['#7dff6a', '#ff9a7a'];

interface Timing {
  /** Seconds before it appears, and before it fades. */
  wait?: number;
  stay?: number;
}

/** Shows by how much a number has changed: from its place the text rises a little, and fades. */
export function flyUp(
  label: Label,
  change: number | string,
  [x, y]: readonly [number, number],
  { wait = 0, stay = 0 }: Timing = {},
): void {
  const { node } = label;
  const isLess = String(change).startsWith('-');
  label.string = isLess ? String(change) : `+${change}`;
  node.color = isLess ? WORSE : BETTER;
  node.stopAllActions();
  node.setPosition(x, y);
  node.opacity = 0;
  const appear = call(() => {
    node.opacity = OPAQUE;
  });
  node.runAction(sequence(delay(wait), appear, parallel(moveBy(0.5, 0, 10), sequence(delay(stay), fadeOut(1)))));
}
