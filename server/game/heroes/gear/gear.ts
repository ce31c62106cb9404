import type { Common, Descriptor, Sent } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import { gemRow } from '../../../../content/rules/gear';
import { rowsBy } from '../../../world/row_index';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { gear } from '../../goods/gear';
import { payFor } from '../../goods/trade';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { ownHero } from '../team';
import { tellPieces, type WornFamily } from './worn_gear';

const { Equip, Cloth, Jewely } = proto;

/** Functions that have to be open. */
const FUNCTIONS: Partial<Record<WornFamily, number>> = {
  equipBag: BUTTON.equipment,
  clothBag: BUTTON.ornaments,
  mountBag: BUTTON.mounts,
  weaponBag: BUTTON.weapons,
  jewelyBag: BUTTON.silkBags,
};

type Raise = (player: Player, piece: Common.Item, gemType?: number) => void;

/** Raises what a hero wears by one step; the hero is stronger at once. */
export function raising(request: Descriptor<{ uid: number }>, family: WornFamily, raise: Raise): void {
  const handler = (player: Player, { uid, type }: Sent<{ uid: number; type: number }>) => {
    const piece = gear(player.role)[family].find(each => each.uid === uid && each.cardPos);
    if (!piece) throw new Refusal(ErrorId.Missing);
    raise(player, piece, type);
    tellPieces(player, family, [piece]);
  };
  answer(request, whileOpen(FUNCTIONS[family]!, handler));
}

type Steps = 'equipmentlv' | 'equiprefine' | 'equipirri' | 'specialtylv' | 'jewelylv';

function step(field: 'streng' | 'refine' | 'pour' | 'lv', steps: Steps): Raise {
  const stepRow = rowsBy(steps, 'quality', 'level');
  return (player, piece) => {
    payFor(player, stepRow(table('item')[piece.id].quality!, piece[field])?.cost);
    piece[field]++;
  };
}

const strengthen = step('streng', 'equipmentlv');

raising(Equip.MsgStrengEquipLvReq, 'equipBag', (player, piece) => {
  // no piece gets ahead of the own hero
  if (piece.streng >= ownHero(player.role).lv) throw new Refusal(ErrorId.LowLevel);
  strengthen(player, piece);
});
raising(Equip.MsgRefineEquipLvReq, 'equipBag', step('refine', 'equiprefine'));
raising(Equip.MsgPourEquipLvReq, 'equipBag', step('pour', 'equipirri'));
raising(Equip.MsgGemEquipLvReq, 'equipBag', (player, { lithosList }, type) => {
  const gem = lithosList?.find(each => each.type === type);
  if (!gem) throw new Refusal(ErrorId.Missing);
  payFor(player, gemRow(table, gem.type, gem.level)?.cost);
  gem.level++;
});

raising(Cloth.MsgStrengClothLvReq, 'clothBag', step('lv', 'specialtylv'));
raising(Jewely.MsgStrengJewelyLvReq, 'jewelyBag', step('lv', 'jewelylv'));
