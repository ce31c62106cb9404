import type { Common, Descriptor, Sent } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import { handOver } from '../../../../content/rules/gear';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { gear } from '../../goods/gear';
import { noteArming } from '../../main/tasks';
import { isFunctionOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { members } from '../team';
import { isSoulSlotOpen, tellPieces, type WornFamily, wornAt } from './worn_gear';

/** What the requests of all families have; where a hero has a single piece they name no slot. */
interface Wish {
  uid: number;
  cardPos: number;
  equipPos?: number;
}

interface Place {
  cardPos: number;
  /** From 1. */
  slot: number;
}

interface Rules {
  /** The function that has to be open. */
  button: number;
  slots: number;
  /** Whether a piece may be worn there, whatever else is. */
  fits?(player: Player, piece: Common.Item, place: Place): boolean;
  /** Hears of a piece that is put on. */
  note?(player: Player): void;
  /** A hero wears only one piece of a sort. */
  sortOf?(piece: Common.Item): number | undefined;
}

wearing('equipBag', proto.Equip.MsgEquipCardReq, {
  button: BUTTON.equipment,
  slots: 4,
  fits: (_player, { id }, { slot }) => table('equipment')[id].type === slot,
  note: noteArming,
});
wearing('clothBag', proto.Cloth.MsgClothCardReq, {
  button: BUTTON.ornaments,
  slots: 4,
  sortOf: ({ id }) => table('specialty')[id].type,
});
wearing('jewelyBag', proto.Jewely.MsgJewelyCardReq, {
  button: BUTTON.silkBags,
  slots: 6,
  sortOf: ({ id }) => table('jewely')[id].type,
});
wearing('mountBag', proto.Mount.MsgMountCardReq, { button: BUTTON.mounts, slots: 1 });
wearing('weaponBag', proto.Weapon.MsgWeaponCardReq, { button: BUTTON.weapons, slots: 1 });
wearing('soulBag', proto.Soul.MsgSoulCardReq, {
  button: BUTTON.souls,
  slots: 4,
  fits: ({ role }, _piece, { cardPos, slot }) => isSoulSlotOpen(members(role)[cardPos - 1], slot),
  sortOf: ({ id }) => table('soul')[id].type,
});

/** Lets heroes put on the gear of a family, and take it off: position 0 is the bag. */
export function wearing<M extends Wish>(family: WornFamily, request: Descriptor<M>, rules: Rules): void {
  answer(request, (player: Player, { uid, cardPos = 0, equipPos = 1 }: Sent<Wish>) => {
    const own = gear(player.role)[family];
    const piece = own.find(each => each.uid === uid);
    // what a hero wears, nobody else can put on
    if (!piece || !cardPos === !piece.cardPos) throw new Refusal(ErrorId.Missing);
    if (!cardPos) {
      const former = piece.cardPos;
      takeOff(piece);
      tellPieces(player, family, [piece], [former]);
      return;
    }
    const place = { cardPos, slot: equipPos };
    const worn = wornAt(player.role, cardPos, family);
    const replaced = worn.filter(({ equipIndex }) => equipIndex === equipPos);
    const others = worn.filter(each => !replaced.includes(each));
    if (!isAllowed(player, piece, place, others, rules)) throw new Refusal();
    rules.note?.(player);
    for (const former of replaced) handOver(table, former, piece);
    replaced.forEach(takeOff);
    Object.assign(piece, { cardPos, equipIndex: equipPos });
    tellPieces(player, family, [piece, ...replaced]);
  });
}

const takeOff = (piece: Common.Item) => Object.assign(piece, { cardPos: 0, equipIndex: 0 });

function isAllowed(
  player: Player,
  piece: Common.Item,
  place: Place,
  others: readonly Common.Item[],
  { button, slots, fits = () => true, sortOf }: Rules,
): boolean {
  const { cardPos, slot } = place;
  const isThere = members(player.role).some(({ pos }) => pos === cardPos) && slot >= 1 && slot <= slots;
  const isDouble = !!sortOf && others.some(other => sortOf(other) === sortOf(piece));
  return isThere && !isDouble && isFunctionOpen(player, button) && fits(player, piece, place);
}
