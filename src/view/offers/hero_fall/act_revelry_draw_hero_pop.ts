import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { act_revelry_draw_hero_unit, Hero, HopedHero } from './act_revelry_draw_hero_unit';

interface OpenData {
  index: number;
  heros: readonly Hero[];
  selcall(idx: number, hero: Hero): void;
}

/** Lets the player say for whom he hopes. */
export class act_revelry_draw_hero_pop extends view_base {
  svHeroes!: ScrollView<act_revelry_draw_hero_unit>;
  private openData!: OpenData;

  override initData(data: OpenData): void {
    this.openData = data;
  }

  override initWidget(): void {
    this.show(this.openData.index);
  }

  private show(index: number): void {
    const choose = ({ idx, hero }: HopedHero) => {
      this.openData.selcall(idx, hero);
      this.show(idx);
    };
    this.svHeroes.showItem(this.openData.heros.map((hero, idx) => ({ idx, sel: idx === index, hero, choose })));
  }
}

register(act_revelry_draw_hero_pop);
