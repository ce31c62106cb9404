import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { arenaPointChange } from '../../../helpers/texts/colors';
import type { star_row } from '../../../kit/heroes/star_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

const MOST_STARS = 5;

/** Tells where the player stands on the ladder now. */
export class city_duel9_pop extends view_base {
  spBadge!: Sprite;
  txtLevel!: Label;
  stars!: star_row;

  override initData({ point }: { point: number }): void {
    const { rank, star } = arenaPointChange(point);
    const { name = '', star: all = 1 } = Config('dan')?.[rank] ?? {};
    const most = Math.min(all, MOST_STARS);
    this.spBadge.spriteFrame = frameByName(`dan-${rank}`);
    this.txtLevel.string = name;
    this.stars.setStars(Math.min(star, MOST_STARS) % most || most, 0, most);
  }
}

register(city_duel9_pop);
