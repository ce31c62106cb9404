import type { Common } from '../../../../content/made/messages';
import { UNRAISED } from '../../../../content/rules/gear';

/** Gear as the server tells of it; 0 and 0 where nobody wears it. */
export const pieceOf = (
  uid: number,
  id: number,
  cardPos: number,
  equipIndex: number,
  more: Partial<Common.Item> = {},
) => ({
  ...UNRAISED,
  uid,
  id,
  cardPos,
  equipIndex,
  count: 1,
  type: '',
  ...more,
});

/** What else lies in the bag. */
export const stacks = (...things: (readonly [id: number, count: number])[]) =>
  things.map(([id, count], place) => pieceOf(place + 1, id, 0, 0, { count }));
