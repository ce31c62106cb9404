import { expect, test } from 'vitest';
import { pieceAfter } from './piece_after';

const piece = (uid: number, cardPos: number, equipIndex: number) => ({ id: 7, uid, cardPos, equipIndex });
const shown = piece(1, 2, 3);
const [raised, other] = [piece(1, 2, 3), piece(5, 2, 3)];
const takenOff = piece(1, 0, 0);

test.each([
  ['it was raised', [raised], raised],
  ['another one took its place, whichever is named first', [takenOff, other], other],
  ['the same the other way round', [other, takenOff], other],
  ['it was taken off', [piece(7, 2, 1), takenOff], undefined],
  ['somebody else took one off', [piece(7, 0, 0)], shown],
  ['another slot was filled', [piece(7, 2, 4), piece(8, 1, 3)], shown],
  ['nothing changed', undefined, shown],
])('a view of worn gear follows its slot: %s', (_what, changed, expected) => {
  expect(pieceAfter(shown, changed)).toBe(expected);
});

test('a piece in the bag is in no slot', () => {
  expect(pieceAfter(piece(1, 0, 0), [piece(7, 0, 0)])).toEqual(piece(1, 0, 0));
});
