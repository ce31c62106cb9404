import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { heroName } from '../../../helpers/things/heroes';
import type { hero_card } from '../../../kit/heroes/hero_card';

interface PlaceData {
  /** From 0. */
  index: number;
  /** Who stands there; the name of another player's own hero comes with him. */
  detail?: Common.Member & { otherName?: string };
  /** The line-up is another player's. */
  other?: boolean;
}

/** A place in a line-up, with the hero who stands there. */
export class card_layout_unit extends BaseComponent {
  card!: hero_card;

  initData(_index: number, { index, detail, other }: PlaceData): void {
    this.card.setMark(String(index + 1));
    this.card.setHero(detail && { ...detail, name: detail.otherName ?? heroName(other ? { id: detail.id } : detail) });
  }
}

register(card_layout_unit);
