import type { Common } from '../../../../content/made/messages';

type Piece = Pick<Common.Item, 'uid' | 'cardPos' | 'equipIndex'>;

/**
 * What a view of one worn piece shows after heroes have put gear on or taken it off: what is in its slot now. Nothing
 * when that became empty.
 */
export function pieceAfter<P extends Piece>(shown: P, changed: readonly P[] = []): P | undefined {
  const { uid, cardPos, equipIndex } = shown;
  const inSlot = changed.findLast(piece => cardPos && piece.cardPos === cardPos && piece.equipIndex === equipIndex);
  if (inSlot) return inSlot;
  return changed.some(piece => piece.uid === uid && !piece.cardPos) ? undefined : shown;
}
