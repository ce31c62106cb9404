/*
 * Undoes what was spent on gear and heroes. A reset keeps the thing and returns it to its
 * beginning for a price; melting takes it away and gives its yield. Both work out the refund from
 * the thing's present state and settle it through `turnBack`, whose first list is taken and second
 * given. One handler is registered for each family of gear, and heroes share `melt` with them.
 */
import type { Common } from '../../../content/made/messages';
import { CURRENCY } from '../../../content/names';
import { gearRow, paidFor, yieldOf } from '../../../content/rules/refunds';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards } from '../goods/gains';
import { type Family, familyOf, gear, isRaised, renewGear, unworn } from '../goods/gear';
import { turnBack } from '../goods/trade';
import { gives } from '../goods/ways';
import { type Hero, heroOf, isTrained, renewHero, team, tellHeroes } from '../heroes/team';
import { chosen } from '../lists';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(
  null,
  CURRENCY.heroSoul,
  'equipment.resolve',
  'specialty.resolve',
  'jewely.resolve',
  'mount.resolve',
  'weapon.resolve',
);

/** Weapons and mounts from this quality on are too good to be melted down. */
const TOO_GOOD = 5;

// ---- a piece of gear or a hero begins anew

const resets = {
  equipBag: proto.Equip.MsgResetEquipReq,
  clothBag: proto.Cloth.MsgResetClothReq,
  jewelyBag: proto.Jewely.MsgResetJewelyReq,
  weaponBag: proto.Weapon.MsgResetWeaponReq,
  mountBag: proto.Mount.MsgResetMountReq,
};

for (const [family, request] of Object.entries(resets)) {
  answer(request, (player, { uid }) => {
    // The family is checked too, so a request for one kind of gear cannot reset another.
    const piece = unworn(player.role).find(each => each.uid === uid && familyOf(each.id) === family);
    if (!piece || !isRaised(piece)) throw new Refusal();
    // `paidFor` reads the levels that `renewGear` wipes out, so the refund has to come first.
    turnBack(player, readRewards(gearRow(table, piece.id)?.reborncost ?? []), paidFor(table, piece));
    renewGear(player, piece);
  });
}

answer(proto.Card.MsgResetCardReq, (player, { uid }) => {
  const hero = heroOf(player.role, uid);
  // A hero with a place in the team has a `pos` other than 0 and must leave it first.
  if (hero.pos || !isTrained(hero)) throw new Refusal();
  turnBack(player, readRewards(table('card')[hero.id].reborncost ?? []), paidFor(table, hero));
  renewHero(hero);
  tellHeroes(player, [hero]);
});

// ---- heroes leave, gear is melted down

answer(proto.Card.MsgCardSmeltReq, (player, { uidList }) => melt(player, team(player.role).heroes, uidList));

const smelting: [Family, typeof proto.Equip.MsgEquipSmeltReq][] = [
  ['equipBag', proto.Equip.MsgEquipSmeltReq],
  ['clothBag', proto.Cloth.MsgClothSmeltReq],
  ['jewelyBag', proto.Jewely.MsgJewelySellReq],
  ['arrangeBag', proto.Arrange.MsgArrangeSmeltReq],
  ['counsellorBag', proto.Counsellor.MsgCounsellorSmeltReq],
  ['corpsBag', proto.Corps.MsgCorpsSmeltReq],
  ['weaponBag', proto.Weapon.MsgWeaponSmeltReq],
  ['mountBag', proto.Mount.MsgMountSmeltReq],
];
const PRECIOUS: Family[] = ['weaponBag', 'mountBag'];

for (const [family, request] of smelting) {
  answer(request, (player, { uidList }) => {
    const owned = gear(player.role)[family];
    // What is filtered out here looks to `melt` like a uid that the player does not own.
    melt(player, PRECIOUS.includes(family) ? owned.filter(isPlain) : owned, uidList);
  });
}

/**
 * An item without a quality counts as 1, so it may be melted unless it was raised.
 */
const isPlain = (piece: Common.Item) => !isRaised(piece) && (table('item')[piece.id].quality ?? 1) < TOO_GOOD;

/**
 * Takes every chosen thing and gives all the yields in a single exchange.
 */
function melt(player: Player, owned: readonly (Hero | Common.Item)[], uids: readonly number[] = []): void {
  if (!uids.length) throw new Refusal(ErrorId.NothingChosen);
  const leaving = chosen(owned, uids);
  // The uid goes along with the id, since several pieces can share an id and only the chosen one
  // may leave.
  const take = leaving.map(({ uid, id }) => ({ uid, id, count: 1 }));
  turnBack(
    player,
    take,
    leaving.flatMap(thing => yieldOf(table, thing)),
  );
}
