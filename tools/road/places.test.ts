import { expect, test } from 'vitest';
import { table } from '../../server/world/tables';
import { COLOURS, LEADS, ofColour, share } from './places';

/** Few battles: who is a little off is found by `npm run road -- heroes`. */
const BATTLES = 300;
const FAR_OFF = 14;

test.each([LEADS, ...COLOURS.map(ofColour)])(
  'no hero is worth far more or less than others of his colour: %i …',
  (...peers) => {
    const strange = peers.filter(id => Math.abs(share([id], peers, BATTLES) - 50) > FAR_OFF);
    expect(strange.map(id => table('card')[id].name)).toEqual([]);
  },
);

test('each colour beats the one below', () => {
  for (const quality of COLOURS.slice(0, -1))
    expect(share(ofColour(quality), ofColour(quality - 1), BATTLES), `colour ${quality}`).toBeGreaterThan(55);
});

test('who attacks has no advantage', () => {
  expect(Math.abs(share(LEADS, LEADS, 10 * BATTLES) - 50)).toBeLessThan(3);
});
