import type { Common } from '../../../../../content/made/messages';
import { SETTING } from '../../../../../content/names';
import { Config } from '../../../../tables/config';
import { rowWith } from '../../../../tables/row_with';
import { canPay, isBelow } from './costs';

/** A hero of the team or of the bag. */
type Hero = Pick<Common.Member, 'id'> & Partial<Pick<Common.Member, 'rank' | 'star'>>;

/** Where the caps of ranks and stars stand. */
const [RANK, STAR] = [1, 2];

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** An item that is used up in place of a hero of the same quality. */
export function _getItemUp(effecttype: string, { id }: Pick<Hero, 'id'>): { id: number; count: number } | undefined {
  if (Config('card')?.[id]?.lead) return undefined;
  const items = Config('item');
  const fits = (itemId: number) =>
    items?.[itemId]?.effecttype === effecttype && items[itemId].quality === items[id]?.quality;
  const found = kivra.NewStore.getData('bagInfo').mapBag?.find(({ id: itemId }) => fits(itemId));
  return found && { id: found.id, count: 1 };
}

/** The price of a hero's next step. The lead hero has rows of his own. */
export function stepOf<Table extends 'cardadvance' | 'cardstar'>(table: Table, { id }: Pick<Hero, 'id'>, lv = 0) {
  const { lead, quality } = Config('card')?.[id] ?? {};
  return rowWith(table, lead ? { lv, lead } : { quality, lv });
}

export function setCultureRankRedPoint(hero: Hero): boolean {
  if (!isBelow(hero.rank, SETTING.heroCaps, RANK)) return false;
  const row = stepOf('cardadvance', hero, hero.rank);
  if (row?.samequality && !Config('card')?.[hero.id]?.lead) {
    if (!_getItemUp('SUPERCARDRANK', hero) && !heroes().getCardByQuality(row.quality, true).length) return false;
  }
  return canPay(row);
}

export function setCultureStarRedPoint(hero: Hero): boolean {
  if (!isBelow(hero.star, SETTING.heroCaps, STAR)) return false;
  const row = stepOf('cardstar', hero, hero.star);
  if (row?.samename && !Config('card')?.[hero.id]?.lead) {
    if (!_getItemUp('SUPERCARDSTAR', hero) && !heroes().getCardById(hero.id, true).length) return false;
  }
  return canPay(row);
}

export const setCultureRedPoint = (hero: Hero): boolean => setCultureRankRedPoint(hero) || setCultureStarRedPoint(hero);
