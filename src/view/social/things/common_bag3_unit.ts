/*
 * Shows the entry as a hero card instead of the item cell and name label that the base class
 * fills.
 */
import { register } from '../../../engine';
import type { hero_card } from '../../../kit/heroes/hero_card';
import { Config } from '../../../tables/config';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** A hero who waits outside the team. */
export class common_bag3_unit extends base_bag_unit {
  card!: hero_card;

  protected override draw(hero: BagEntry): void {
    // A missing row is only logged; the card is still filled.
    if (!Config('card')?.[hero.id]) console.error('card表缺少配置', hero.id);
    this.card.setHero(hero);
    this.card.setMark(hero.isNew ? '新' : '');
  }
}

register(common_bag3_unit);
