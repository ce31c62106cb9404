import type { Common } from '../../../../content/made/messages';
import { handOver } from '../../../../content/rules/gear';
import type { GearRecord } from '../../../global/attributes';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { type GearType, gearKinds, type WearKind } from '../team/gear_kinds';

interface Place {
  cardPos: number;
  /** The slot, from 1. */
  equipPos: number;
}

/** What a piece will be once it has taken the place of another. */
function inPlaceOf(worn: GearRecord, piece: Common.Item): Common.Item {
  const [former, next] = structuredClone([worn, piece] as const);
  handOver(Config, former, next);
  return next;
}

/**
 * Lets the player choose what a hero wears in a slot, or tells that there is nothing. `worn` is what the hero has there
 * so far.
 */
export function chooseOf(kind: WearKind, candidates: readonly Common.Item[], place: Place, worn?: GearRecord): void {
  const { showType, row, sort, none, wear } = kind;
  const click = ({ uid }: { uid: number }) => wear({ uid, ...place });
  const itemList = candidates.map(piece => ({ ...(worn ? inPlaceOf(worn, piece) : piece), showType, click }));
  if (itemList.length) kivra.ViewMgr.showUI('card_up_pop', null, 0, { itemList, titleType: 1, type: row, sort });
  else tell(none);
}

export const choosePiece = (type: GearType, candidates: readonly Common.Item[], place: Place, worn?: GearRecord) =>
  chooseOf(gearKinds[type], candidates, place, worn);
