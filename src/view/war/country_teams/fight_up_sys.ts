import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { fight_up_unit } from './fight_up_unit';

/** Lets the player choose a hero for a team of the country war, the best trained first. */
export class fight_up_sys extends view_base {
  svHeroes!: ScrollView<fight_up_unit>;
  ndNobody!: Node;
  private clickBack!: (hero: number) => void;

  override initData({ clickBack }: { clickBack(hero: number): void }): void {
    this.clickBack = clickBack;
  }

  override initWidget(): void {
    const all = kivra.DataMgr.getDataInst('Card').getNoFightCard();
    const heroes = all.toSorted((one, other) => other.lv - one.lv);
    this.svHeroes.showItem(heroes.map(cardInfo => ({ cardInfo, clickBack: this.clickBack })));
    this.ndNobody.active = !heroes.length;
  }
}

register(fight_up_sys);
