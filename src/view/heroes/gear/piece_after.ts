import type { GearRecord } from '../../../global/attributes';

/** What a hero wears, or what lies in the bag; an example has no `uid`. */
export interface Piece extends GearRecord {
  uid?: number;
  /** Experience since its last level. */
  exp?: number;
  /** New lines that wait to be kept, and how often there were any. */
  cacheAttr?: GearRecord['randomAttr'];
  clCount?: number;
}

/**
 * What a view of one worn piece shows after heroes have put gear on or taken it off: what is in its slot now. Nothing
 * when that became empty.
 */
export function pieceAfter(shown: Piece, changed: readonly Piece[] = []): Piece | undefined {
  const { uid, cardPos, equipIndex } = shown;
  const inSlot = changed.findLast(piece => cardPos && piece.cardPos === cardPos && piece.equipIndex === equipIndex);
  if (inSlot) return inSlot;
  return changed.some(piece => piece.uid === uid && !piece.cardPos) ? undefined : shown;
}
