import type { Common } from '../../content/made/messages';
import { CURRENCY, ITEM } from '../../content/names';
import { type Track, tracks } from '../../content/rules/tracks';
import { gearValue, HERO_VALUES, itemValue, VALUES } from '../../content/rules/values';
import { rewardsOf } from '../../server/game/goods/gains';
import { table } from '../../server/world/tables';

type Thing = Common.Reward;

const books = [ITEM.artOfWar, ITEM.bookOfSongs, ITEM.nineChapters].flatMap(first =>
  [0, 1, 2, 3].map(book => first + book),
);

/** What each track asks for at every step. The first one is the measure of the others. */
const MATERIALS: Record<keyof typeof tracks, readonly number[]> = {
  equiprefine: [ITEM.refiningStone],
  equipirri: [ITEM.quenchingOil],
  gem: [ITEM.redGem, ITEM.amberGem, ITEM.greenGem, ITEM.blueGem],
  specialtylv: [ITEM.jadeSand],
  jewelylv: [ITEM.goldThread],
  weaponadvance: [ITEM.swordStone],
  weaponrefine: [ITEM.whettingSand],
  weaponculture: [ITEM.swordSpirit],
  weaponraise: [ITEM.forgeFire],
  mountadvance: [ITEM.halter],
  mountrefine: [ITEM.horseshoe],
  mountculture: [ITEM.clover],
  mountraise: [ITEM.horseSpirit],
  soullv: [ITEM.soulEssence],
  trigram: [ITEM.diviningSticks],
  counsellor: [ITEM.adviceSlips],
  booklevel: books,
  paint: [ITEM.pigment],
  bless: [CURRENCY.blessing],
  front: [CURRENCY.contribution],
  flag: [ITEM.flagCloth],
  corps: [ITEM.trainingTally],
  jiguanshulv: [ITEM.woodenGear, ITEM.bronzeGear, ITEM.steelSpring],
};

const uses = new Map(
  Object.entries(MATERIALS).flatMap(([name, ids]) =>
    ids.map(id => [id, { track: tracks[name as keyof typeof tracks], pieces: itemValue(id) / itemValue(ids[0]) }]),
  ),
);

/** What a thing raises, and how many of that track's own material it stands for. */
export const useOf = (id: number): { track: Track; pieces: number } | undefined => uses.get(id);

/** What a currency buys that raises something, each for all that is spent on it. */
export function boughtFor({ id: currency, count }: Thing): Thing[] {
  if ([CURRENCY.gold, CURRENCY.treasureCoin, CURRENCY.support].includes(currency)) return [];
  const offers = Object.values(table('mall')).filter(({ costtype, activity }) => costtype === currency && !activity);
  return offers.flatMap(({ itemModelId, cost = 1 }) =>
    rewardsOf(itemModelId!)
      .filter(thing => useOf(thing.id))
      .map(thing => ({ id: thing.id, count: (thing.count * count) / cost })),
  );
}

const GEAR = ['EQUIPMENT', 'ORNAMENT1', 'ORNAMENT2', 'WEAPON', 'MOUNT', 'CONSTELLATION', 'TRIGRAM'];

/** What a thing that can be worn is worth; nothing if it is something else. */
export function wornValue({ id, count }: Thing): number {
  const { type = '', quality = 1 } = table('item')[id] ?? {};
  return GEAR.includes(type) ? count * gearValue(quality) : 0;
}

const GREEN_HERO = 8;

/** Gold that one piece is worth; nothing for what only raises levels. */
export function worthOf(id: number): number {
  const { effecttype, effectvalue = [] } = table('item')[id] ?? {};
  const hero = table('card')[id];
  if (hero) return HERO_VALUES[hero.quality!] ?? GREEN_HERO;
  if (effecttype === 'CHIP') return worthOf(effectvalue[1]) / effectvalue[0];
  return wornValue({ id, count: 1 }) || (VALUES.find(([, ids]) => ids.includes(id))?.[0] ?? 0);
}

/** Pieces that six heroes wear. */
const PIECES = 156;

/** The quality of all their gear when so much gold has gone into it. */
export const qualityFor = (gold: number) => 3 + Math.log(Math.max(1, gold) / PIECES / gearValue(3)) / Math.log(4.5);
