import { easeInOut, forever, moveBy, type Node, parallel, rotateTo, sequence } from '../../../engine';

const [ANGLE, RISE] = [1.5, 4];
/** Seconds from one side to the other: neighbours never rock as one. */
const [SHORTEST, LONGER] = [1.7, 0.23];
const PERIODS = 5;
const SOFT = easeInOut(2);

/** Has a ship rock on the waves for ever, in its own time. */
export function rock(ship: Node, place: number): void {
  const seconds = SHORTEST + LONGER * ((2 * place) % PERIODS);
  const sway = (side: number) => parallel(rotateTo(seconds, side * ANGLE, SOFT), moveBy(seconds, 0, side * RISE, SOFT));
  ship.runAction(forever(sequence(sway(1), sway(-1))));
}
