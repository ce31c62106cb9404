import { Component, type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import type { HeroRecord } from '../detail/hero_record';
import { isFull, type Track, tracks } from './tracks';

/** The goods that the next step costs. Of several the first one is shown. */
export class price_board extends Component {
  lbCaption!: Label;
  cost!: price_tag;
  private costs: RewardEntry<number>[] = [];

  show(track: Track, hero: HeroRecord): void {
    this.costs = isFull(track, hero) ? [] : getItemDataAtStr(tracks[track].next(hero)?.cost, false);
    const [cost] = this.costs;
    this.node.active = !!cost;
    if (!cost) return;
    this.lbCaption.string = i18n(tracks[track].texts.cost);
    this.cost.setPrice(cost);
  }

  /** Tells the player what is short. */
  canPay(): boolean {
    return canAfford(this.costs);
  }
}

register(price_board);
