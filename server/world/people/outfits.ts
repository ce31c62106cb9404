import type { Common } from '../../../content/made/messages';
import { wornOn } from '../../../content/rules/road';
import { fresh } from '../../game/goods/gear';
import type { wornBy } from '../../game/heroes/worn_gear';
import { dice } from '../random';
import { table } from '../tables';

type Outfits = Partial<ReturnType<typeof wornBy>>;

/** Its table, the function that opens it, and how many pieces a hero wears. */
const KINDS = {
  Equip: ['equipment', 1001, 4],
  Cloth: ['specialty', 1002, 4],
  Jewely: ['jewely', 1005, 6],
  Weapon: ['weapon', 1004, 1],
  Mount: ['mount', 1003, 1],
} as const satisfies Partial<Record<keyof Outfits, readonly [string, number, number]>>;

/** Gear is strengthened a little less far than heroes. */
const STRENGTHENED = 0.87;
const BEST = 6;

/** What the heroes of one of the world's people wear, as good as it can be on that day of its way. */
export function outfits(heroes: number, day: number, level: number, seed: number): Outfits {
  const die = dice(seed);
  const wear = (kind: keyof typeof KINDS, cardPos: number): Common.GearPos => {
    const [name, , slots] = KINDS[kind];
    const equipPos = Array.from({ length: slots }, (_, index) => {
      const quality = Math.min(BEST, Math.floor(wornOn(day) + die()));
      const fits = ([, row]: [string, { quality?: number; type?: number }]) =>
        row.quality === quality && (row.type ?? index + 1) === index + 1;
      const choices = Object.entries(table(name)).filter(fits);
      const piece = fresh(index + 1, Number(choices[Math.floor(die() * choices.length)][0]));
      const streng = kind === 'Equip' ? Math.floor(STRENGTHENED * level) : 0;
      return { ...piece, cardPos, equipIndex: index + 1, streng };
    });
    return { cardPos, equipPos };
  };
  const kinds = Object.keys(KINDS) as (keyof typeof KINDS)[];
  const open = kinds.filter(kind => (table('buttonsort')[KINDS[kind][1]].key?.[0] ?? 0) <= level);
  return Object.fromEntries(open.map(kind => [kind, Array.from({ length: heroes }, (_, i) => wear(kind, i + 1))]));
}
