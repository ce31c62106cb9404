/*
 * Shows one card of the preview and opens its details on a press. The id is kept because the press
 * brings no data; a new `initData` replaces both id and figure.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { openItemView } from '../../../helpers/things/items';
import type { hero_stand } from './hero_stand';

/** Who can come of a draw. */
export class city_tankpre_unit extends BaseComponent {
  hero!: hero_stand;
  private id = 0;

  initData(_index: number, { cardId }: { cardId: number }): void {
    this.id = cardId;
    this.hero.setThing(cardId);
  }

  didClickTank(): void {
    openItemView(this.id);
  }
}

register(city_tankpre_unit);
