import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, type Prefab, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setQualityColor } from '../../../helpers/texts/colors';
import type { BookHero, common_book2_unit } from './common_book2_unit';

export interface BookGroup {
  quality: number;
  heroes: readonly BookHero[];
}

/** `i18n`: the first quality that has a name, and its name; the others follow. */
const [NAMED, FIRST_NAME] = [2, 1001280];

/** Heroes of one quality in the handbook. */
export class common_book_unit extends BaseComponent {
  lbTitle!: Label;
  ndHeroes!: Node;
  pfHero!: Prefab<common_book2_unit>;

  initData(_index: number, { quality, heroes }: BookGroup): void {
    this.lbTitle.string = i18n(FIRST_NAME + quality - NAMED);
    setQualityColor(this.lbTitle, quality);
    const { ndHeroes, pfHero } = this;
    while (ndHeroes.children.length < heroes.length) ndHeroes.addChild(pfHero.instantiate());
    for (const [place, card] of ndHeroes.children.entries()) {
      card.active = place < heroes.length;
      if (card.active) card.getComponent(pfHero.script)?.initData(place, heroes[place]);
    }
  }
}

register(common_book_unit);
