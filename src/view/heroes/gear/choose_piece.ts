import type { Common } from '../../../../content/made/messages';
import { tell } from '../../../helpers/tell';
import { type GearType, gearKinds, type WearKind } from '../team/gear_kinds';

interface Place {
  cardPos: number;
  /** The slot, from 1. */
  equipPos: number;
}

/** Lets the player choose what a hero wears in a slot, or tells that there is nothing. */
export function chooseOf(kind: WearKind, candidates: readonly Common.Item[], place: Place): void {
  const { showType, row, sort, none, wear } = kind;
  const click = ({ uid }: { uid: number }) => wear({ uid, ...place });
  const itemList = candidates.map(piece => ({ ...piece, showType, click }));
  if (itemList.length) kivra.ViewMgr.showUI('card_up_pop', null, 0, { itemList, titleType: 1, type: row, sort });
  else tell(none);
}

export const choosePiece = (type: GearType, candidates: readonly Common.Item[], place: Place) =>
  chooseOf(gearKinds[type], candidates, place);
