import { type Label, type Node, register } from '../../../engine';
import { arenaPointChange, setLevelColor } from '../../../helpers/texts/colors';
import type { star_row } from '../../../kit/heroes/star_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

interface KnighthoodData {
  /** The own hero has reached a level with a new title. */
  data?: { name: string; level: number };
  /** The points of the arena are worth a new rank. */
  point?: number;
}

const MOST_STARS = 5;

/** Celebrates a new title of the player's own hero, or a new rank in the arena. */
export class card_knighthood_pop extends view_base {
  lbBanner!: Label;
  lbTitle!: Label;
  ndName!: Node;
  lbName!: Label;
  lbLevel!: Label;
  lbTips!: Label;
  stars!: star_row;

  override initData({ data, point }: KnighthoodData): void {
    this.ndName.active = !!data;
    this.stars.node.active = !data;
    if (data) this.showTitle(data);
    else this.showRank(point);
  }

  private showTitle({ name, level }: { name: string; level: number }): void {
    this.lbName.string = name;
    for (const label of [this.lbTitle, this.lbLevel]) setLevelColor(level, label);
    this.lbTips.string = Config('cardlevel')?.[level]?.describe ?? '';
  }

  private showRank(point?: number): void {
    const { rank, star } = arenaPointChange(point);
    const { name = '', star: all = 0 } = Config('dan')?.[rank] ?? {};
    const most = Math.min(all, MOST_STARS);
    this.lbBanner.string = '段位';
    this.lbTitle.string = name;
    this.lbTips.string = '';
    this.stars.setStars(star % most || most, 0, most);
  }
}

register(card_knighthood_pop);
