import type { Common } from '../../../../content/made/messages';

/** Gear as the server tells of it; 0 and 0 where nobody wears it. */
export const pieceOf = (
  uid: number,
  id: number,
  cardPos: number,
  equipIndex: number,
  more: Partial<Common.Item> = {},
) => ({
  uid,
  id,
  cardPos,
  equipIndex,
  count: 1,
  type: '',
  lv: 1,
  exp: 0,
  rank: 0,
  refine: 0,
  star: 0,
  streng: 0,
  pour: 0,
  suit: 0,
  lithosList: [],
  attr: [],
  randomAttr: [],
  cacheAttr: [],
  randomSkill: [],
  cacheSkill: [],
  upCount: 0,
  clCount: 0,
  ...more,
});

/** What else lies in the bag. */
export const stacks = (...things: (readonly [id: number, count: number])[]) =>
  things.map(([id, count], place) => pieceOf(place + 1, id, 0, 0, { count }));
