import type { Common } from '../../content/made/messages';
import { type Track, tracks } from '../../content/rules/tracks';
import { gearValue, HERO_VALUES, itemValue, VALUES } from '../../content/rules/values';
import { rewardsOf } from '../../server/game/goods/gains';
import { table } from '../../server/world/tables';

type Thing = Common.Reward;

const books = [4101, 4201, 4301].flatMap(first => [0, 1, 2, 3].map(book => first + book));

/** What each track asks for at every step. The first one is the measure of the others. */
const MATERIALS: Record<keyof typeof tracks, readonly number[]> = {
  equiprefine: [1005],
  equipirri: [1007],
  gem: [38_101, 38_201, 38_501, 38_601],
  specialtylv: [1008],
  jewelylv: [1009],
  weaponadvance: [1010],
  weaponrefine: [1011],
  weaponculture: [1012],
  weaponraise: [1013],
  mountadvance: [1014],
  mountrefine: [1015],
  mountculture: [1016],
  mountraise: [1017],
  soullv: [1043],
  trigram: [1162],
  counsellor: [1111],
  booklevel: books,
  paint: [1092],
  bless: [13],
  front: [9],
  flag: [1071],
  corps: [1113],
  jiguanshulv: [1081, 1082, 1083],
};

const uses = new Map(
  Object.entries(MATERIALS).flatMap(([name, ids]) =>
    ids.map(id => [id, { track: tracks[name as keyof typeof tracks], pieces: itemValue(id) / itemValue(ids[0]) }]),
  ),
);

/** What a thing raises, and how many of that track's own material it stands for. */
export const useOf = (id: number): { track: Track; pieces: number } | undefined => uses.get(id);

const [GOLD, TOKENS, SUPPORT] = [1, 3, 6];

/** What a currency buys that raises something, each for all that is spent on it. */
export function boughtFor({ id: currency, count }: Thing): Thing[] {
  if ([GOLD, TOKENS, SUPPORT].includes(currency)) return [];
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
