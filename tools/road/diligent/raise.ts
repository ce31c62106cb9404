import type { Descriptor } from '../../../content/made/messages';
import { ITEM } from '../../../content/names';
import { FRONT_TO_BACK, TEAM_SIZE } from '../../../content/rules/economy';
import type { Family } from '../../../server/game/goods/gear';
import { gear, isRaised } from '../../../server/game/goods/gear';
import { bag } from '../../../server/game/goods/stacks';
import { type Hero, isFree, isTrained, power, team } from '../../../server/game/heroes/team';
import { type Packed, proto } from '../../../server/game/protocol';
import { reading } from '../../../server/world/disk/looks';
import { table } from '../../../server/world/tables';
import { each, one } from '../../../test/errands';
import type { Player } from './player';
import { owned } from './stock';

const { Arrange, Card, Cloth, Corps, Counsellor, Equip, Flag, Gear, Jewely, MainCity, Mount, Soul, Weapon } = proto;

const upTo = (last: number) => Array.from({ length: last }, (_, before) => before + 1);
const qualityOf = ({ id }: { id: number }) => table('item')[id]?.quality ?? 1;
const bestFirst = (one: { id: number }, other: { id: number }) => qualityOf(other) - qualityOf(one);
const uidsOf = (things: readonly { uid: number }[]) => things.map(({ uid }) => uid);

// ---- who fights

const membersOf = ({ role }: Player) =>
  team(role)
    .heroes.filter(({ pos }) => pos)
    .sort((one, other) => one.pos - other.pos);

/** The best heroes go into the team, one of a kind; who made room begins anew. */
async function muster(player: Player): Promise<void> {
  for (let change = 0; change < TEAM_SIZE; change++) {
    const members = membersOf(player);
    const isNew = ({ id }: Hero) => !members.some(member => member.id === id);
    const best = team(player.role)
      .heroes.filter(hero => isFree(hero) && isNew(hero))
      .sort(bestFirst)[0];
    const weakest = members.slice(1).sort(bestFirst).at(-1);
    const isFull = members.length === TEAM_SIZE;
    if (!best || (isFull && qualityOf(best) <= qualityOf(weakest!))) break;
    const pos = isFull ? weakest!.pos : members.length + 1;
    if (!(await player.does(one(Card.MsgReplaceCardReq, { uid: best.uid, pos })))) break;
    if (isFull && isTrained(weakest!)) await player.does(one(Card.MsgResetCardReq, { uid: weakest!.uid }));
  }
  const others = team(player.role).heroes.filter(isFree).sort(bestFirst);
  await player.tries(
    others.slice(0, 8).flatMap(({ uid }) => each(MainCity.MsgChangeMagicPosReq, 'pos', upTo(8), { type: 1, uid })),
  );
  await player.tries(each(MainCity.MsgFamousCardReq, 'id', Object.keys(table('fetter')).map(Number)));
}

/** Guards stand in front, strategists behind. */
async function lineUp(player: Player): Promise<void> {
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
export const sortOf = ({ id }: { id: number }) =>
  (['equipment', 'specialty', 'jewely', 'soul', 'trigram'] as const).map(name => table(name)[id]?.type).find(Boolean);

const worn = ({ role }: Player, family: Family) => gear(role)[family].filter(({ equipIndex }) => equipIndex);
const spare = ({ role }: Player, family: Family) =>
  gear(role)
    [family].filter(({ cardPos }) => !cardPos)
    .sort(bestFirst);

/** How many pieces of a sort the team can wear. */
export const placesFor = (family?: Family) => (family === 'counsellorBag' ? 2 : 1) * TEAM_SIZE;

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

// ---- one step after the other

const PIECES: [family: Family, ...steps: Descriptor<{ uid: number }>[]][] = [
  ['equipBag', Equip.MsgStrengEquipLvReq, Equip.MsgRefineEquipLvReq, Equip.MsgPourEquipLvReq],
  ['clothBag', Cloth.MsgStrengClothLvReq],
  ['jewelyBag', Jewely.MsgStrengJewelyLvReq],
  ['weaponBag', Weapon.MsgStrengWeaponRankReq, Weapon.MsgStrengWeaponRefineReq, Weapon.MsgStrengWeaponLvReq],
  ['weaponBag', Weapon.MsgStrengWeaponStarReq, Weapon.MsgSublimationWeaponReq],
  ['mountBag', Mount.MsgStrengMountRankReq, Mount.MsgStrengMountRefineReq, Mount.MsgStrengMountLvReq],
  ['mountBag', Mount.MsgStrengMountStarReq, Mount.MsgSublimationMountReq],
  ['arrangeBag', Arrange.MsgStrengArrangeStarReq],
  ['corpsBag', Corps.MsgBingZhongUpLvReq],
];
const GEMS = [2, 5, 6, 1];
const BOOKS = Object.values(table('booklevel')).flatMap(({ type, bookid: bookId, lv }) =>
  lv ? [] : [{ type, bookId }],
);
const MACHINES = Object.keys(table('jiguanshu')).map(Number);

/** Each hero eats somebody of the bag: of his quality for a rank, his like for a star. */
function feast(player: Player, request: typeof Card.MsgStrengCardRankReq, tasteOf: (hero: Hero) => number): Packed[] {
  const food = team(player.role).heroes.filter(hero => isFree(hero) && !isTrained(hero));
  return membersOf(player).map(hero => {
    const eaten = food.find(each => tasteOf(each) === tasteOf(hero));
    return one(request, { uid: hero.uid, ...(eaten && { consumeUid: eaten.uid }) });
  });
}

/** All that can be raised by a step, in groups of which everything is raised alike. */
const stepsOf = (player: Player): Packed[][] => [
  feast(player, Card.MsgStrengCardRankReq, qualityOf),
  feast(player, Card.MsgStrengCardStarReq, ({ id }) => id),
  each(Card.MsgCardStudyReq, 'uid', uidsOf(membersOf(player))),
  ...PIECES.flatMap(([family, ...steps]) => steps.map(step => each(step, 'uid', uidsOf(worn(player, family))))),
  ...GEMS.map(type => each(Equip.MsgGemEquipLvReq, 'uid', uidsOf(worn(player, 'equipBag')), { type })),
  each(MainCity.MsgBlessReq, 'type', upTo(6)),
  BOOKS.map(book => one(MainCity.MsgBookLvUpReq, book)),
  BOOKS.map(book => one(MainCity.MsgBookRankUpReq, book)),
  each(MainCity.MsgPaintLvUpReq, 'id', upTo(10)),
  each(proto.Alliance.MsgFrontLvUpReq, 'id', upTo(4)),
  each(Flag.MsgFlagActiveReq, 'id', upTo(4)),
  each(Flag.MsgFlagLvUpReq, 'id', upTo(4)),
  each(Flag.MsgFlagUpdateExpReq, 'id', upTo(4)),
  each(Flag.MsgFlagSkillLvUpReq, 'id', upTo(4)),
  [one(Corps.MsgCorpsUpLvReq)],
  each(Gear.MsgGearLvUpReq, 'id', MACHINES, { lv: 1 }),
  each(Gear.MsgGearStarUpReq, 'id', MACHINES),
];

/** What stands beside the heroes: troops, flags, a machine and a painting. */
async function deploy(player: Player): Promise<void> {
  const byStars = gear(player.role).corpsBag.toSorted((one, other) => one.lv - other.lv);
  const kinds = new Map(byStars.map(troop => [troop.id, troop]));
  const troops = [...kinds.values()].sort(bestFirst).slice(0, 4);
  await player.tries([
    one(Corps.MsgEquipCorpsReq, { list: troops.map(({ uid }, place) => ({ uid, equipIndex: place + 1 })) }),
    ...upTo(4).map(id => one(Flag.MsgEquipFlagReq, { id, groupPos: id })),
    one(MainCity.MsgSelectPaintReq, { id: 1 }),
    ...each(Gear.MsgGearFettersReq, 'type', upTo(12)),
  ]);
}

/** Each soul gets its part of the essences, and the first one all that nobody wears. */
async function feedSouls(player: Player): Promise<void> {
  const souls = worn(player, 'soulBag').sort((one, other) => one.lv - other.lv);
  const count = Math.floor(owned(player.role, ITEM.soulEssence) / souls.length);
  const wild = uidsOf(spare(player, 'soulBag'));
  for (const [place, { uid }] of souls.entries())
    await player.does(
      one(Soul.MsgStrengSoulLvReq, { uid, expCost: { id: ITEM.soulEssence, count }, itemCost: place ? [] : wild }),
    );
}

/** What luck adds to a piece: how it is rolled anew, and how that is kept. */
const ROLLED: [family: Family, roll: Descriptor<{ uid: number }>, keep: Descriptor<{ uid: number }>][] = [
  ['soulBag', Soul.MsgClearSoulReq, Soul.MsgReplaceSoulReq],
  ['arrangeBag', Arrange.MsgClearArrangeReq, Arrange.MsgReplaceArrangeReq],
  ['counsellorBag', Counsellor.MsgClearCounsellorReq, Counsellor.MsgReplaceCounsellorReq],
];
const sumOf = (lines: readonly { value: number }[] = []) => lines.reduce((sum, { value }) => sum + value, 0);

async function tryLuck(player: Player): Promise<void> {
  for (const [family, roll, keep] of ROLLED) {
    for (const { uid } of worn(player, family)) {
      while (await player.does(one(roll, { uid }))) {
        const { cacheAttr, randomAttr } = gear(player.role)[family].find(piece => piece.uid === uid)!;
        if (sumOf(cacheAttr) > sumOf(randomAttr)) await player.does(one(keep, { uid }));
      }
    }
  }
}

/** Pills make the next level surer, as long as it is not sure anyway. */
async function takePills(player: Player): Promise<void> {
  const { uid: id = 0 } = bag(player.role).stacks.find(stack => stack.id === ITEM.breakthroughPill) ?? {};
  const uses = membersOf(player).map(({ uid }) => ({ list: [{ id, count: 1, args: [String(uid)] }] }));
  await player.repeats(uses.map(use => one(proto.Bag.MsgUseMapBagItemReq, use)));
}

/** Raises all that can be paid for. */
export async function raise(player: Player): Promise<void> {
  await muster(player);
  await lineUp(player);
  await dress(player);
  const levels = each(Card.MsgStrengCardLvReq, 'uid', uidsOf(membersOf(player)));
  do await takePills(player);
  while (await player.repeats(levels, 1));
  const strength = () => reading(() => power(player.role));
  for (const steps of stepsOf(player)) {
    const before = strength();
    const taps = await player.repeats(steps);
    // people feed flags and machines once it brings a level
    if (strength() > before) player.taps += taps;
  }
  await feedSouls(player);
  await tryLuck(player);
  await deploy(player);
}
