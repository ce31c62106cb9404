import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { hero_card } from '../../../kit/heroes/hero_card';

/** A hero's card by itself. Only hosts ask `EntityMgr` for it: screens of the game have cards of their own. */
export class card_unit extends BaseComponent {
  card!: hero_card;

  setHero(...hero: Parameters<hero_card['setHero']>): void {
    this.card.setHero(...hero);
  }
}

register(card_unit);
