import { gearValue, itemValue } from '../../content/rules/values';
import type { ItemRow } from '../../content/tables/common/basis.rows';
import type { Good } from './goods';
import { itemRows } from './pieces';

/** What the items of a workshop do when they are used: they teach how to make something, or are a place for it. */
interface Workshop {
  papers: string[];
  place: string;
}

export const STOVE: Workshop = { papers: ['SWPAPER', 'SWUSEPAPER'], place: 'SWPLACE' };
export const SCHOOL: Workshop = { papers: ['STPAPER', 'STUSEPAPER'], place: 'STPLACE' };

interface Paper {
  id: number;
  quality: number;
  /** Only once can something be made by it. */
  isRare: boolean;
  /** Level of the master who understands it. */
  level: number;
  product: { id: number; quality: number; count: number; isGear: boolean };
  /** In gold, of all that is made at a time. */
  value: number;
}

/** Raw materials are made by the score. */
const [CHEAP, SCORE] = [1, 20];
const GEAR = ['EQUIPMENT', 'ORNAMENT2'];
/** How many of them a paper is worth by which no gear is made. */
const PAPER_OF = 5;

const itemsThat = (isWanted: (item: ItemRow) => boolean) =>
  Object.entries(itemRows)
    .filter(([, item]) => isWanted(item))
    .map(([id, item]) => ({ ...item, id: Number(id) }));

/** The papers of a workshop, the simplest first. Each bears the name of what is made by it. */
export const papersOf = ({ papers }: Workshop): Paper[] =>
  itemsThat(({ effecttype = '' }) => papers.includes(effecttype))
    .map(({ id, name = '', quality = 1, effecttype, effectcondition: level = 1 }): Paper => {
      const product = productOf(name.split('·')[1]);
      const value = product.isGear ? gearValue(product.quality) : product.count * itemValue(product.id);
      return { id, quality: quality - 1, isRare: effecttype !== papers[0], level, product, value };
    })
    .sort((one, other) => one.quality - other.quality || one.product.id - other.product.id);

function productOf(title: string): Paper['product'] {
  const [{ id, quality = 1, type = '' }] = itemsThat(({ name }) => name === title);
  const isGear = GEAR.includes(type);
  return { id, quality, count: !isGear && itemValue(id) < CHEAP ? SCORE : 1, isGear };
}

/** Places by their qualities. */
export const placesOf = ({ place }: Workshop) =>
  itemsThat(({ effecttype }) => effecttype === place).map(({ id, quality = 1 }) => ({ id, quality }));

/** What a workshop works with, for its shop: everybody knows the first paper, and rare ones have to be found. */
export function equipmentOf(workshop: Workshop): Good[] {
  const places = placesOf(workshop).map(({ id, quality }) => ({ id, count: 1, value: 10 * quality ** 2 }));
  const papers = papersOf(workshop).filter(({ level, isRare }) => level > 1 && !isRare);
  return [
    ...places,
    ...papers.map(({ id, product, value }) => ({ id, count: 1, value: product.isGear ? value : PAPER_OF * value })),
  ];
}
