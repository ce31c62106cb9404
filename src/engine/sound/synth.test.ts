/*
 * Plays a tune once as a loop and once written out twice, and compares the loop's first second
 * with the start of the second pass.
 */
import { expect, it } from 'vitest';
import { RATE } from './rate';
import { render } from './synth';
import type { Note, Tune } from './tune';

const SECONDS = 4;
const notes: Note[] = [
  [0, 220, 1, 1],
  [3.9, 330, 1, 1],
];
const tune: Tune = {
  seconds: SECONDS,
  room: 0.1,
  parts: [{ instrument: { kind: 'plucked', ring: 2, damp: 0.2 }, level: 1, notes }],
};

it('begins a loop with what rings on from its end', () => {
  const [loop] = render({ ...tune, loop: true });
  const again = notes.map(([start, ...note]): Note => [start + SECONDS, ...note]);
  const [twice] = render({ ...tune, seconds: 2 * SECONDS, parts: [{ ...tune.parts[0], notes: [...notes, ...again] }] });
  // The fade-out touches only the twofold render's last moments, so this second is free of it.
  const second = twice.slice(SECONDS * RATE, (SECONDS + 1) * RATE);
  expect(second.every((each, i) => Math.abs(each - loop[i]) < 0.01)).toBe(true);
});
