/*
 * Fills a row with one hero and reports the choice through the `clickBack` that came with the
 * row's data.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import type { star_row } from '../../../kit/heroes/star_row';
import type { item_cell } from '../../../kit/things/item_cell';
import type { Hero } from '../../../mgrs/data/card/hero_lists';

interface Entry {
  cardInfo: Hero;
  clickBack(hero: number): void;
}

/** A hero who is free to join a team. */
export class fight_up_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  txtLevel!: Label;
  stars!: star_row;
  private entry!: Entry;

  initData(_index: number, entry: Entry): void {
    this.entry = entry;
    const { id, lv, star, awaken } = entry.cardInfo;
    this.cell.setItem({ id });
    setTxtItemColor(this.txtName, { id });
    // Wraps what the label holds after `setTxtItemColor`, so it has to stay below that call.
    this.txtName.string = `【${this.txtName.string}】`;
    setLevelColor(lv, this.txtLevel);
    this.stars.setStars(star, awaken);
  }

  didClickThis(): void {
    // Hands back the hero's `uid`, not the `id` that serves for the icon and the name.
    this.entry.clickBack(this.entry.cardInfo.uid);
  }
}

register(fight_up_unit);
