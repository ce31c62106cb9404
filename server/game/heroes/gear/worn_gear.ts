import type { Common } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import type { Role } from '../../../world/roles';
import { numbersIn } from '../../../world/tables';
import { greet } from '../../arrival';
import { type Family, gear, tellGear } from '../../goods/gear';
import { Opt } from '../../opt';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { type Hero, tellMembers } from '../team';

/** What tells of each family which heroes wear it, and what changes in that. */
const messages = {
  equipBag: [proto.Equip.MsgEquipInfoRsp, proto.Equip.MsgEquipBagUpdate],
  clothBag: [proto.Cloth.MsgClothInfoRsp, proto.Cloth.MsgClothBagUpdate],
  jewelyBag: [proto.Jewely.MsgJewelyInfoRsp, proto.Jewely.MsgJewelyBagUpdate],
  weaponBag: [proto.Weapon.MsgWeaponInfoRsp, proto.Weapon.MsgWeaponBagUpdate],
  mountBag: [proto.Mount.MsgMountInfoRsp, proto.Mount.MsgMountBagUpdate],
  soulBag: [proto.Soul.MsgSoulInfoRsp, proto.Soul.MsgSoulBagUpdate],
  arrangeBag: [proto.Arrange.MsgArrangeInfoRsp, proto.Arrange.MsgArrangeBagUpdate],
  counsellorBag: [proto.Counsellor.MsgCounsellorInfoRsp, proto.Counsellor.MsgCounsellorBagUpdate],
} as const;
export type WornFamily = keyof typeof messages;

/** What the hero at a position of the team wears of a family. */
export const wornAt = (role: Role, position: number, family: Family): Common.Item[] =>
  gear(role)[family].filter(({ cardPos }) => cardPos === position);

/** All that the team wears of a family, by the positions of its heroes. */
function wornGroups(role: Role, family: Family): Common.GearPos[] {
  const positions = new Set(gear(role)[family].map(({ cardPos }) => cardPos));
  positions.delete(0);
  return [...positions].map(cardPos => ({ cardPos, equipPos: wornAt(role, cardPos, family) }));
}

/** The same of every family, for others who look at the role. */
export const wornBy = (role: Role) => ({
  Equip: wornGroups(role, 'equipBag'),
  Cloth: wornGroups(role, 'clothBag'),
  Jewely: wornGroups(role, 'jewelyBag'),
  Weapon: wornGroups(role, 'weaponBag'),
  Mount: wornGroups(role, 'mountBag'),
  Soul: wornGroups(role, 'soulBag'),
  Arrange: wornGroups(role, 'arrangeBag'),
  Counsellor: wornGroups(role, 'counsellorBag'),
});

/** Stars of the hero open the slots for war souls one after the other. */
export function isSoulSlotOpen({ star }: Pick<Hero, 'star'>, slot: number): boolean {
  return star >= numbersIn(SETTING.soulStars)[slot - 1];
}

/**
 * Pieces were put on, taken off or raised: the player hears of them, and how strong the heroes at these positions are
 * now. What takes a place is named before what leaves it.
 */
export function tellPieces(
  player: Player,
  family: WornFamily,
  pieces: readonly Common.Item[],
  positions: readonly number[] = pieces.map(({ cardPos }) => cardPos),
): void {
  tellGear(player, Opt.Replace, pieces);
  player.send(messages[family][1], { list: [...pieces] });
  tellMembers(player, positions);
}

greet(player => {
  for (const [family, [info]] of Object.entries(messages))
    player.send(info, { list: wornGroups(player.role, family as WornFamily) });
});
