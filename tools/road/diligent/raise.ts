import type { Descriptor } from '../../../content/made/messages';
import { ITEM } from '../../../content/names';
import { byQuality } from '../../../content/rules/economy';
import { type Family, gear } from '../../../server/game/goods/gear';
import { bag } from '../../../server/game/goods/stacks';
import { type Hero, isFree, isTrained, power, team } from '../../../server/game/heroes/team';
import { type Packed, proto } from '../../../server/game/protocol';
import { reading } from '../../../server/world/disk/looks';
import { table } from '../../../server/world/tables';
import { each, one, upTo } from '../../../test/errands';
import { dress, lineUp, membersOf, muster, qualityOf, settle, spare, uidsOf, worn } from './dress';
import type { Player } from './player';
import { buy, offers } from './spend';
import { owned } from './stock';

const { Arrange, Card, Cloth, Corps, Counsellor, Equip, Flag, Gear, Jewely, Kaiwu, MainCity, Mount } = proto;
const { Soul, Weapon } = proto;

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
export const BOOKS = Object.values(table('booklevel')).flatMap(({ type, bookid: bookId, lv }) =>
  lv ? [] : [{ type, bookId }],
);
const GREEN = 2;
const MACHINES = Object.keys(table('jiguanshu')).map(Number);

/** Each hero eats somebody of the bag, of his quality for a rank, his like for a star; or what stands in for him. */
function feast(
  player: Player,
  request: typeof Card.MsgStrengCardRankReq,
  tasteOf: (hero: Hero) => number,
  firstStandIn: number,
): Packed[] {
  const food = team(player.role).heroes.filter(hero => isFree(hero) && !isTrained(hero));
  return membersOf(player).map(hero => {
    const eaten = food.find(each => tasteOf(each) === tasteOf(hero));
    const standIn = { id: firstStandIn + qualityOf(hero) - GREEN, count: 1 };
    const isReplaced = !eaten || owned(player.role, standIn.id);
    return one(request, { uid: hero.uid, ...(isReplaced ? { superConsume: standIn } : { consumeUid: eaten.uid }) });
  });
}

/** All that can be raised by a step, in groups of which everything is raised alike. */
const stepsOf = (player: Player): Packed[][] => [
  feast(player, Card.MsgStrengCardRankReq, qualityOf, ITEM.greenForRank),
  feast(player, Card.MsgStrengCardStarReq, ({ id }) => id, ITEM.greenForStar),
  each(Card.MsgCardStudyReq, 'uid', uidsOf(membersOf(player))),
  ...PIECES.flatMap(([family, ...steps]) => steps.map(step => each(step, 'uid', uidsOf(worn(player, family))))),
  ...GEMS.map(type => each(Equip.MsgGemEquipLvReq, 'uid', uidsOf(worn(player, 'equipBag')), { type })),
  each(MainCity.MsgBlessReq, 'type', upTo(6)),
  BOOKS.map(book => one(MainCity.MsgBookLvUpReq, book)),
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
  // a star takes two more of the kind, up to the fifth
  const byStars = gear(player.role).corpsBag.toSorted((one, other) => other.lv - one.lv);
  const strengthOf = ({ id, lv }: { id: number; lv: number }) =>
    byQuality(qualityOf({ id })) * Math.min(5, lv + (byStars.filter(troop => troop.id === id).length - 1) / 2);
  const troops = byStars
    .filter(({ id }, place) => byStars.findIndex(troop => troop.id === id) === place)
    .sort((one, other) => strengthOf(other) - strengthOf(one));
  await player.tries([
    one(Corps.MsgEquipCorpsReq, { list: troops.slice(0, 4).map(({ uid }, place) => ({ uid, equipIndex: place + 1 })) }),
    ...upTo(4).map(id => one(Flag.MsgEquipFlagReq, { id, groupPos: id })),
    one(MainCity.MsgSelectPaintReq, { id: 1 }),
    ...each(Gear.MsgGearFettersReq, 'type', upTo(12)),
  ]);
  // what stands there already would go
  const machines = (await player.does(one(Gear.MsgGearInfoReq)))?.MsgGearInfoRsp?.list ?? [];
  if (!machines.some(({ dressed }) => dressed)) await player.tries(each(Gear.MsgGearDressReq, 'id', MACHINES));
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

const SCHOOL = 1;
const SCROLL = offers.find(({ thing }) => thing === ITEM.militaryScroll)!;
/** Levels of a school for each of its ranks. */
const LEVELS = 5;

/** One school of thought is enough: only one can be worn. Scrolls are read as they are opened. */
async function enlighten(player: Player): Promise<void> {
  const schools = (await player.does(one(Kaiwu.MsgKaiwuInfoReq)))?.MsgKaiwuInfoRsp?.list;
  const { rank = 0, lv = 0, dressed } = schools?.find(({ id }) => id === SCHOOL) ?? {};
  if (rank && !dressed) await player.does(one(Kaiwu.MsgKaiwuDressReq, { id: SCHOOL }));
  if (LEVELS * rank > lv) await player.does(one(Kaiwu.MsgKaiwuLvUpReq, { id: SCHOOL }));
  else if (!owned(player.role, ITEM.militaryScroll)) await buy(player, SCROLL);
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
  await settle(player);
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
  await enlighten(player);
  await deploy(player);
}
