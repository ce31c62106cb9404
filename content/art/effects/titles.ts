import { inside } from '../kit';
import { platePicture } from '../things/plates';
import { at, gold, shine } from './shapes';

const SCALE = 0.6;
/** Where light plays on the plaque, one after the other, and how large it gets. */
const CORNERS = [
  [-106, -34],
  [112, 22],
] as const;
const GLEAMS = [8, 18, 24, 16, 6, 0, 0, 0];

/** A title over the head of who wears it: light runs over its rim. */
export function title(number: number): string[] {
  const plaque = at(0, 0, inside(platePicture(`title-${number}`)!), SCALE);
  return CORNERS.flatMap(([x, y]) =>
    GLEAMS.map(radius => plaque + (radius ? shine(x * SCALE, y * SCALE, radius, gold) : '')),
  );
}
