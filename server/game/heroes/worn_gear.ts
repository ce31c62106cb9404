/*
 * Tells a player on arrival, family by family, which positions of the team wear which gear. The
 * gear bag is the single source: an item's cardPos says who wears it, and wornAt picks the items
 * of one position.
 */
import type { Common } from '../../../content/made/messages';
import type { Role } from '../../world/roles';
import { greet } from '../arrival';
import { type Family, gear } from '../goods/gear';
import { proto } from '../protocol';

/** What tells of each family which heroes wear it. */
const infos = {
  equipBag: proto.Equip.MsgEquipInfoRsp,
  clothBag: proto.Cloth.MsgClothInfoRsp,
  jewelyBag: proto.Jewely.MsgJewelyInfoRsp,
  weaponBag: proto.Weapon.MsgWeaponInfoRsp,
  mountBag: proto.Mount.MsgMountInfoRsp,
  soulBag: proto.Soul.MsgSoulInfoRsp,
  arrangeBag: proto.Arrange.MsgArrangeInfoRsp,
  counsellorBag: proto.Counsellor.MsgCounsellorInfoRsp,
};

/** What the hero at a position of the team wears of a family. */
export const wornAt = (role: Role, position: number, family: Family): Common.Item[] =>
  gear(role)[family].filter(({ cardPos }) => cardPos === position);

// Position 0 is taken out, as it stands for no wearer. A family that nobody wears is still sent,
// with an empty list.
greet(player => {
  for (const [name, info] of Object.entries(infos)) {
    const family = name as Family;
    const positions = new Set(gear(player.role)[family].map(({ cardPos }) => cardPos));
    positions.delete(0);
    const list = [...positions].map(cardPos => ({ cardPos, equipPos: wornAt(player.role, cardPos, family) }));
    player.send(info, { list });
  }
});
