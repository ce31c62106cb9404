import type { Common, Slices } from '../../../content/made/messages';
import { isAlike } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { merge } from './slices';

type Family = 'Equip' | 'Cloth' | 'Jewely' | 'Soul' | 'Arrange' | 'Counsellor' | 'Mount' | 'Weapon';
type Worn = Slices['equipData'];

/** Families of which a hero wears a single piece; all others have numbered slots. */
const SINGLE: readonly Family[] = ['Mount', 'Weapon'];

/** The reducers of one family of gear: what the heroes of the team wear of it, by their positions. */
export function wornGear<F extends Family>(family: F): Reducers<F> {
  const hasSlots = !SINGLE.includes(family);
  return {
    [`Msg${family}InfoRsp`]: merge,
    [`Msg${family}BagUpdate`]: (worn: Worn, { list = [] }: { list?: Common.Item[] }) => {
      worn.list ??= [];
      for (const piece of list) place(worn.list, piece, hasSlots);
      return worn;
    },
  } as unknown as Reducers<F>;
}

/**
 * Puts a piece on, or takes it off when it names no place. Pieces are known by the places that they name themselves:
 * one that changes heroes stays with the old hero, too, until it is taken off there.
 */
function place(groups: Common.GearPos[], piece: Common.Item, hasSlots: boolean): void {
  let isPlaced = false;
  for (const group of groups) {
    group.equipPos ??= [];
    if (exchange(group.equipPos, piece, hasSlots)) {
      isPlaced = true;
    } else if (!isPlaced && isAlike(group.cardPos, piece.cardPos)) {
      group.equipPos.push(piece);
      return;
    }
  }
  if (!isPlaced) groups.push({ cardPos: piece.cardPos, equipPos: [piece] });
}

/** Replaces the piece in the same slot, or removes the piece itself; false when neither is there. */
function exchange(pieces: Common.Item[], piece: Common.Item, hasSlots: boolean): boolean {
  const { uid, cardPos, equipIndex } = piece;
  const isPutOn = !!cardPos && (!hasSlots || !!equipIndex);
  const found = pieces.findIndex(worn => {
    if (cardPos && isAlike(worn.cardPos, cardPos))
      return isPutOn && (!hasSlots || isAlike(worn.equipIndex, equipIndex));
    return !isPutOn && isAlike(worn.uid, uid);
  });
  if (found < 0) return false;
  pieces.splice(found, 1, ...(isPutOn ? [piece] : []));
  return true;
}
