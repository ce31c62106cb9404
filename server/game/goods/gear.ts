import type { Common } from '../../../content/made/messages';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { itemRecord, nextUid } from './stacks';

const { Bag } = proto;

/** What tells about each family's bag, by the name of the bag in the whole list. */
const updates = {
  equipBag: Bag.MsgUpdateEquipBagRsp,
  clothBag: Bag.MsgUpdateClothBagRsp,
  jewelyBag: Bag.MsgUpdateJewelyBagRsp,
  weaponBag: Bag.MsgUpdateWeaponBagRsp,
  mountBag: Bag.MsgUpdateMountBagRsp,
  soulBag: Bag.MsgUpdateSoulBagRsp,
  arrangeBag: Bag.MsgUpdateArrangeBagRsp,
  counsellorBag: Bag.MsgUpdateCounsellorBagRsp,
  corpsBag: Bag.MsgUpdateCorpsBagRsp,
};
export type Family = keyof typeof updates;

const families: Record<string, Family | undefined> = {
  EQUIPMENT: 'equipBag',
  ORNAMENT1: 'clothBag',
  ORNAMENT2: 'jewelyBag',
  WEAPON: 'weaponBag',
  MOUNT: 'mountBag',
  CONSTELLATION: 'soulBag',
  TRIGRAM: 'arrangeBag',
};
/** Advisers and troops have no type: the thousands of their ids tell them. */
const untyped: Record<number, Family | undefined> = { 41: 'counsellorBag', 42: 'corpsBag' };

export function familyOf(id: number): Family | undefined {
  const item = table('item')[id];
  return item && (item.type ? families[item.type] : untyped[Math.floor(id / 1000)]);
}

/** Every piece of gear a role has, worn or not, as the client knows it. */
export const gear = part<Record<Family, Common.Item[]>>('gear', () => ({
  equipBag: [],
  clothBag: [],
  jewelyBag: [],
  weaponBag: [],
  mountBag: [],
  soulBag: [],
  arrangeBag: [],
  counsellorBag: [],
  corpsBag: [],
}));

const GEM_TYPES = [2, 5, 6, 1];

/** What a piece of each family has before anything was raised. */
const unraised: Partial<Record<Family, Partial<Common.Item>>> = {
  equipBag: { lithosList: GEM_TYPES.map(type => ({ type, level: 0 })) },
  weaponBag: { lv: 0 },
  mountBag: { lv: 0 },
};

/** A piece that was never raised. */
export function fresh(uid: number, id: number): Common.Item {
  return { ...itemRecord({ uid, id, count: 1 }), ...structuredClone(unraised[familyOf(id)!]) };
}

/** The pieces that nobody wears. */
export function unworn(role: Role): Common.Item[] {
  const pieces = Object.values(gear(role)).flat();
  return pieces.filter(({ cardPos, equipIndex }) => !cardPos && !equipIndex);
}

export function isRaised(piece: Common.Item): boolean {
  return JSON.stringify(fresh(piece.uid, piece.id)) !== JSON.stringify({ ...piece, cardPos: 0, equipIndex: 0 });
}

const blessings: Partial<Record<Family, (piece: Common.Item, random: () => number) => void>> = {};

/** Says what luck gives to each new piece of a family. */
export function bless(family: Family, give: (piece: Common.Item, random: () => number) => void): void {
  blessings[family] = give;
}

/** New pieces, each with a uid of its own; the player is told. */
export function addGear(player: Player, things: readonly Common.Reward[]): void {
  const { role } = player;
  const pieces = things.flatMap(({ id, count }) => Array.from({ length: count }, () => fresh(nextUid(role), id)));
  for (const piece of pieces) {
    const family = familyOf(piece.id)!;
    gear(role)[family].push(piece);
    blessings[family]?.(piece, player.realm.random);
  }
  tellGear(player, Opt.Add, pieces);
}

export function removeGear(player: Player, pieces: readonly Common.Item[]): void {
  const own = gear(player.role);
  const gone = new Set(pieces);
  for (const family of new Set(pieces.map(({ id }) => familyOf(id)!))) {
    own[family] = own[family].filter(piece => !gone.has(piece));
  }
  tellGear(player, Opt.Remove, pieces);
}

/** A piece begins anew, without anything that was raised; the player is told. */
export function renewGear(player: Player, piece: Common.Item): void {
  const family = gear(player.role)[familyOf(piece.id)!];
  const renewed = fresh(piece.uid, piece.id);
  family.splice(family.indexOf(piece), 1, renewed);
  tellGear(player, Opt.Replace, [renewed]);
}

/** One message for each family. */
export function tellGear(player: Player, opt: Opt, pieces: readonly Common.Item[]): void {
  for (const [family, update] of Object.entries(updates)) {
    const list = pieces.filter(({ id }) => familyOf(id) === family);
    if (list.length) player.send(update, { opt, list });
  }
}
