import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { view_base } from '../../view_base';
import type { card_awake2_unit } from './card_awake2_unit';

interface PickData {
  /** Who could be used up. */
  bagList: readonly Hero[];
  /** Who is chosen already. */
  chooseList: readonly Hero[];
  /** The place that they fill, from 1. */
  type: number;
  maxNum: number;
  click(type: number, chosen: Hero[]): void;
  hideTips?: boolean;
}

/** Lets the player choose who is used up for an awakening. Nothing counts before it is confirmed. */
export class card_awake_pop extends view_base {
  svHeroes!: ScrollView<card_awake2_unit>;
  lbCount!: Label;
  ndEmpty!: Node;
  ndTips!: Node;
  private data!: PickData;
  private chosen: Hero[] = [];

  override initData(data: PickData): void {
    this.data = data;
    this.chosen = [...data.chooseList];
    const rows = data.bagList.map(hero => ({
      hero,
      isChosen: () => this.chosen.includes(hero),
      choose: () => this.choose(hero),
    }));
    this.svHeroes.showItem(rows);
    this.ndEmpty.active = !rows.length;
    this.ndTips.active = data.hideTips !== false;
    this.showCount();
  }

  private choose(hero: Hero): void {
    const { chosen } = this;
    if (chosen.includes(hero)) this.chosen = chosen.filter(other => other !== hero);
    else if (chosen.length < this.data.maxNum) chosen.push(hero);
    this.showCount();
  }

  private showCount(): void {
    this.lbCount.string = `${this.chosen.length}/${this.data.maxNum}`;
  }

  didClickSure(): void {
    this.data.click(this.data.type, this.chosen);
    this.close();
  }
}

register(card_awake_pop);
