import { CURRENCY, ITEM } from '../names';
import type { Rewards } from '../tables/forms';
import type { EquipmentRow } from '../tables/gear/gear.rows';
import type { Tables } from '../tables/rows';
import { type Growth, UNTRAINED } from './attributes';
import { AWAKENING_QUALITY } from './awakening';
import { type GearRecord, type ReadTable, sublimation } from './gear';
import { countFor, gearValue, HERO_VALUES, itemValue } from './values';

/** Things as tables write them. */
type Things = Exclude<Rewards, string>;
/** A hero or a piece of gear of the bag. */
type Thing = GearRecord & Partial<Growth>;
type Steps = 'equipmentlv' | 'equiprefine' | 'equipirri' | 'specialtylv' | 'jewelylv';

/** Items that can stand in for an eaten hero, from the first quality on. */
const [RANK_FODDER, STAR_FODDER] = [1169, 1179];
const GREEN_HERO = 8;
const FIRST_GEAR_LEVEL = 1;

const item = (id: number, count: number) => ({ type: 'item', value: `${id}:${count}` });
const currency = (id: number, count: number) => ({ type: 'currency', value: `${id}:${count}` });
const things = (rewards: Rewards = []): Things => (typeof rewards === 'string' ? JSON.parse(rewards) : rewards);
const repeated = (rewards: Rewards | undefined, count: number) =>
  Array.from({ length: count }, () => things(rewards)).flat();
const costs = (rows: readonly { cost?: Rewards }[]) => rows.flatMap(({ cost }) => things(cost));

/** Everything that has been paid to raise a hero or a piece of gear: whoever takes the steps back gets it. */
export function paidFor(read: ReadTable, thing: Thing): Things {
  const { type, quality = 1 } = read('item')?.[thing.id] ?? {};
  const rows = <Name extends keyof Tables>(name: Name) => Object.values(read(name) ?? {}) as Tables[Name][];
  const steps = (name: Steps, reached = 0, first = 0) =>
    reached > first
      ? costs(rows(name).filter(row => row.quality === quality && row.level >= first && row.level < reached))
      : [];
  switch (type) {
    case 'CARD':
      return paidForHero(read, thing);
    case 'EQUIPMENT':
      return [
        ...steps('equipmentlv', thing.streng),
        ...steps('equiprefine', thing.refine),
        ...steps('equipirri', thing.pour),
        ...(thing.lithosList ?? []).flatMap(gem =>
          gem.level ? costs(rows('gem').filter(row => row.type === gem.type && row.lv < gem.level)) : [],
        ),
      ];
    case 'ORNAMENT1':
      return steps('specialtylv', thing.lv, FIRST_GEAR_LEVEL);
    case 'ORNAMENT2':
      return steps('jewelylv', thing.lv, FIRST_GEAR_LEVEL);
    case 'WEAPON':
      return paidForMount(read, 'weapon', thing, quality);
    case 'MOUNT':
      return paidForMount(read, 'mount', thing, quality);
    case 'TRIGRAM':
      return starsBelow(read, thing.id);
    default: {
      const ranks = rows('soldier').filter(({ itemid, level }) => itemid === thing.id && level < (thing.lv ?? 1));
      return [...costs(ranks), ...ranks.flatMap(({ samename = [] }) => samename.map(id => item(id, 1)))];
    }
  }
}

function paidForMount(read: ReadTable, kind: 'weapon' | 'mount', piece: Thing, quality: number): Things {
  const { id, lv = 0, rank = 0, star = 0, refine = 0 } = piece;
  const { cultureitem, staritem = [] } = read(kind)?.[id] ?? {};
  const steps = (name: 'advance' | 'refine', reached: number) =>
    costs(Object.values(read(`${kind}${name}`) ?? {}).filter(row => row.quality === quality && row.level < reached));
  const raises = Object.values(read(`${kind}raise`) ?? {}).slice(0, sublimation(piece));
  return [
    ...steps('advance', rank),
    ...steps('refine', refine),
    ...costs(raises),
    ...repeated(cultureitem, lv),
    ...(star ? staritem : []).map(([same, count]) => item(same, count * star)),
  ];
}

/** A trigram becomes another one with each star. */
function starsBelow(read: ReadTable, id: number): Things {
  const below = Object.entries(read('trigram') ?? {}).find(([, { starupid }]) => starupid === id);
  return below ? [...things(below[1].starupcost), ...starsBelow(read, Number(below[0]))] : [];
}

/** What stands in for an eaten hero comes back in his place. */
function paidForHero(read: ReadTable, thing: Thing): Things {
  const { id, lv, rank, star, study, awaken } = { ...UNTRAINED, ...thing };
  const { quality = 1, lead = 0 } = read('card')?.[id] ?? {};
  const taken = (row: { quality: number; lv: number; lead: number }, reached: number) =>
    row.quality === quality && row.lead === lead && row.lv < reached;
  const ranks = Object.values(read('cardadvance') ?? {}).filter(row => taken(row, rank));
  const stars = Object.values(read('cardstar') ?? {}).filter(row => taken(row, star));
  const awakenings = Object.values(read('cardawaken') ?? {}).filter(row => row.cardid === id && row.lv <= awaken);
  return [
    ...Object.values(read('cardlevel') ?? {})
      .slice(0, lv - 1)
      .flatMap(({ cost }) => things(cost?.[quality - 1])),
    ...costs([...ranks, ...stars]),
    ...costs(Object.values(read('cardstudy') ?? {}).slice(0, study)),
    ...awakenings.flatMap(({ consumes, group = [0, 0] }) => [
      ...things(consumes),
      item(STAR_FODDER + quality, 1),
      item(RANK_FODDER + AWAKENING_QUALITY, group[1]),
    ]),
    ...ranks.filter(({ samequality }) => samequality).map(() => item(RANK_FODDER + quality, 1)),
    ...stars.filter(({ samename }) => samename).map(() => item(STAR_FODDER + quality, 1)),
  ];
}

/** Kinds of gear whose rows tell what they are melted down for, and what it costs to begin anew. */
const GEAR_TABLES = {
  EQUIPMENT: 'equipment',
  ORNAMENT1: 'specialty',
  ORNAMENT2: 'jewely',
  WEAPON: 'weapon',
  MOUNT: 'mount',
} as const;

export function gearRow(read: ReadTable, id: number): Pick<EquipmentRow, 'reborncost' | 'resolve'> | undefined {
  const type = read('item')?.[id]?.type as keyof typeof GEAR_TABLES;
  return GEAR_TABLES[type] && read(GEAR_TABLES[type])?.[id];
}

/** What is left of a hero who goes, or of a piece that is melted down: a quarter of its worth, and all that was paid. */
export const yieldOf = (read: ReadTable, thing: Thing): Things => [...remains(read, thing.id), ...paidFor(read, thing)];

function remains(read: ReadTable, id: number): Things {
  const { type, quality = 1 } = read('item')?.[id] ?? {};
  const row = gearRow(read, id);
  if (row) return things(row.resolve);
  if (type === 'CARD')
    return [currency(CURRENCY.heroSoul, countFor((HERO_VALUES[quality] ?? GREEN_HERO) / 4, CURRENCY.heroSoul))];
  const material =
    type === 'TRIGRAM' ? ITEM.diviningStone : read('counsellor')?.[id] ? ITEM.adviceSlips : ITEM.trainingTally;
  // the poorest are worth less than one piece of it
  return gearValue(quality) < itemValue(material)
    ? salePrice(quality)
    : [item(material, countFor(gearValue(quality) / 4, material))];
}

/** What an ordinary item is sold for. */
export const salePrice = (quality = 1): Things => [currency(CURRENCY.coin, 4500 * 3 ** (quality - 4))];
