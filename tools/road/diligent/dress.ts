import { byQuality, FRONT_TO_BACK, TEAM_SIZE } from '../../../content/rules/economy';
import { type Family, familyOf, gear, isRaised } from '../../../server/game/goods/gear';
import { type Hero, isFree, isTrained, team } from '../../../server/game/heroes/team';
import { type Packed, proto } from '../../../server/game/protocol';
import { table } from '../../../server/world/tables';
import { each, one, upTo } from '../../../test/errands';
import type { Player } from './player';

const { Arrange, Card, Cloth, Counsellor, Equip, Jewely, MainCity, Mount, Soul, Weapon } = proto;

export const qualityOf = ({ id }: { id: number }) => table('item')[id]?.quality ?? 1;
const bestFirst = (one: { id: number }, other: { id: number }) => qualityOf(other) - qualityOf(one);
export const uidsOf = (things: readonly { uid: number }[]) => things.map(({ uid }) => uid);

// ---- who fights

export const membersOf = ({ role }: Player) =>
  team(role)
    .heroes.filter(({ pos }) => pos)
    .sort((one, other) => one.pos - other.pos);

/** The best heroes go into the team, one of a kind. */
export async function muster(player: Player): Promise<void> {
  for (let change = 0; change < TEAM_SIZE; change++) {
    const members = membersOf(player);
    const isNew = ({ id }: Hero) => !members.some(member => member.id === id);
    const best = othersOf(player).find(isNew);
    const weakest = members.slice(1).sort(bestFirst).at(-1);
    const isFull = members.length === TEAM_SIZE;
    if (!best || (isFull && qualityOf(best) <= qualityOf(weakest!))) break;
    const pos = isFull ? weakest!.pos : members.length + 1;
    if (!(await player.does(one(Card.MsgReplaceCardReq, { uid: best.uid, pos })))) break;
  }
}

const othersOf = ({ role }: Player) => team(role).heroes.filter(isFree).sort(bestFirst);

const TENTS = 8;

/** The best of the others live in the camp, and each helps his former companions for good. */
export async function settle(player: Player): Promise<void> {
  const guests = team(player.role).heroes.filter(({ camp }) => camp);
  await player.tries(guests.map(({ uid, camp: pos }) => one(MainCity.MsgChangeMagicPosReq, { type: 0, uid, pos })));
  const kinds = new Map(othersOf(player).map(({ id, uid }) => [id, uid]));
  const best = [...kinds.values()].slice(0, TENTS);
  await player.tries(best.flatMap(uid => each(MainCity.MsgChangeMagicPosReq, 'pos', upTo(TENTS), { type: 1, uid })));
  await player.tries(each(MainCity.MsgFamousCardReq, 'id', Object.keys(table('fetter')).map(Number)));
}

const ORANGE = 5;
/** So many of a kind stay to be eaten: the better ones by their like, too. */
const foodOf = (hero: Hero) => (qualityOf(hero) >= ORANGE ? 3 : 1);
/** Whoever has more ranks is worth the gold with which he begins anew. */
const FEW_RANKS = 2;

/** Who had to make room begins anew, once there is gold for it; of whom there are more than enough, the others leave. */
export async function release(player: Player): Promise<void> {
  for (const { uid } of othersOf(player).filter(({ rank }) => rank > FEW_RANKS))
    await player.does(one(Card.MsgResetCardReq, { uid }));
  const idle = othersOf(player).filter(hero => !isTrained(hero));
  const leaving = idle.filter(
    (hero, place) => idle.slice(0, place).filter(({ id }) => id === hero.id).length >= foodOf(hero),
  );
  if (leaving.length) await player.does(one(Card.MsgCardSmeltReq, { uidList: uidsOf(leaving) }));
}

/** Guards stand in front, strategists behind. */
export async function lineUp(player: Player): Promise<void> {
  const { heroes, lineup } = team(player.role);
  const rankOf = (uid: number) => FRONT_TO_BACK.indexOf(table('card')[heroes.find(hero => hero.uid === uid)!.id].type!);
  const wanted = lineup.toSorted((one, other) => rankOf(one.uid) - rankOf(other.uid) || one.pos - other.pos);
  for (const [place, { uid }] of wanted.entries()) {
    const { pos } = team(player.role).lineup.find(slot => slot.uid === uid)!;
    if (pos !== place + 1) await player.does(one(Card.MsgChangeFightPosReq, { pos, tarPos: place + 1 }));
  }
}

// ---- what they wear

interface Wardrobe {
  family: Family;
  /** Hero after hero has so many places for it. */
  slots: number;
  wear(uid: number, cardPos: number, equipPos: number): Packed;
  melt?(uidList: number[]): Packed;
  /** A raised piece has to begin anew before it can be melted. */
  reset?(uid: number): Packed;
}

const many = (request: typeof Equip.MsgEquipCardReq) => (uid: number, cardPos: number, equipPos: number) =>
  one(request, { uid, cardPos, equipPos });
const single = (request: typeof Weapon.MsgWeaponCardReq) => (uid: number, cardPos: number) =>
  one(request, { uid, cardPos });
const melting = (request: typeof Equip.MsgEquipSmeltReq) => (uidList: number[]) => one(request, { uidList });
const resetting = (request: typeof Equip.MsgResetEquipReq) => (uid: number) => one(request, { uid });

const WARDROBES: readonly Wardrobe[] = [
  { family: 'equipBag', slots: 4, wear: many(Equip.MsgEquipCardReq), melt: melting(Equip.MsgEquipSmeltReq) },
  { family: 'clothBag', slots: 4, wear: many(Cloth.MsgClothCardReq), melt: melting(Cloth.MsgClothSmeltReq) },
  { family: 'jewelyBag', slots: 6, wear: many(Jewely.MsgJewelyCardReq), melt: melting(Jewely.MsgJewelySellReq) },
  {
    family: 'weaponBag',
    slots: 1,
    wear: single(Weapon.MsgWeaponCardReq),
    melt: melting(Weapon.MsgWeaponSmeltReq),
    reset: resetting(Weapon.MsgResetWeaponReq),
  },
  {
    family: 'mountBag',
    slots: 1,
    wear: single(Mount.MsgMountCardReq),
    melt: melting(Mount.MsgMountSmeltReq),
    reset: resetting(Mount.MsgResetMountReq),
  },
  { family: 'soulBag', slots: 4, wear: many(Soul.MsgSoulCardReq) },
  { family: 'arrangeBag', slots: 4, wear: many(Arrange.MsgArrangeCardReq), melt: melting(Arrange.MsgArrangeSmeltReq) },
  {
    family: 'counsellorBag',
    slots: 2,
    wear: many(Counsellor.MsgCounsellorCardReq),
    melt: melting(Counsellor.MsgCounsellorSmeltReq),
  },
];

/** A hero wears only one piece of a sort, so another one of it takes the place of the first. */
const sortOf = ({ id }: { id: number }) =>
  (['equipment', 'specialty', 'jewely', 'soul', 'trigram'] as const).map(name => table(name)[id]?.type).find(Boolean);

export const worn = ({ role }: Player, family: Family) => gear(role)[family].filter(({ equipIndex }) => equipIndex);
export const spare = ({ role }: Player, family: Family) =>
  gear(role)
    [family].filter(({ cardPos }) => !cardPos)
    .sort(bestFirst);

/** How many pieces of a sort the team can wear. */
const placesFor = (family: Family) => (family === 'counsellorBag' ? 2 : 1) * TEAM_SIZE;

/** What somebody is worth to the team, or a piece of gear to who wears it. Stars make a trigram worth several others. */
function strengthOf({ id }: { id: number }): number {
  const takesStars = (table('trigram')[id]?.rank ?? 0) > 2;
  return byQuality(qualityOf({ id })) * (takesStars ? 3 : 1);
}

/** What the worst off would gain by a hero or a piece of gear. */
export function gainBy({ role }: Player, thing: number): number {
  const others = team(role).heroes.filter(({ pos }) => pos > 1);
  const family = familyOf(thing);
  const isHero = !!table('card')[thing];
  if (isHero ? others.some(({ id }) => id === thing) : !family) return 0;
  const alike = isHero ? others : gear(role)[family!].filter(piece => sortOf(piece) === sortOf({ id: thing }));
  const places = isHero ? TEAM_SIZE - 1 : placesFor(family!);
  const worst = alike.map(strengthOf).sort((one, other) => other - one)[places - 1] ?? 0;
  return strengthOf({ id: thing }) - worst;
}

/** Better weapons and mounts only give stars to others. */
const BEST_MELTED = 4;
/** Equipment is made of equipment. */
const PARTS = new Set(Object.values(table('paper')).flatMap(({ equipitem = [] }) => equipitem.map(([id]) => id)));

/** The best of everything goes on; what nobody needs any more is melted. */
export async function dress(player: Player): Promise<void> {
  for (const { family, slots, wear, melt, reset } of WARDROBES) {
    for (const { pos } of membersOf(player)) {
      for (const slot of upTo(slots)) {
        const former = worn(player, family).find(({ cardPos, equipIndex }) => cardPos === pos && equipIndex === slot);
        const isBetter = (piece: { id: number }) =>
          !former || (qualityOf(piece) > qualityOf(former) && sortOf(piece) === sortOf(former));
        const better = spare(player, family).filter(isBetter);
        for (const { uid } of new Map(better.map(piece => [piece.id, piece])).values()) {
          if (await player.does(wear(uid, pos, slot))) break;
        }
      }
    }
    if (!melt) continue;
    const parts = new Set<number>();
    const useless = spare(player, family).filter(piece => {
      // the next one is made of it
      if (PARTS.has(piece.id) && !parts.has(piece.id)) return !parts.add(piece.id);
      const better = worn(player, family).filter(
        each => sortOf(each) === sortOf(piece) && qualityOf(each) >= qualityOf(piece),
      );
      return better.length >= placesFor(family) && !(reset && qualityOf(piece) > BEST_MELTED);
    });
    if (reset) for (const piece of useless.filter(isRaised)) await player.does(reset(piece.uid));
    // a raised one stays when there is no gold for it to begin anew
    for (const { uid } of useless) await player.does(melt([uid]));
  }
}
