import { BaseComponent } from '../../core/component/base_component';
import { getCardHeadPath } from '../../core/pictures/picture_paths';
import { type Label, register, type Sprite } from '../../engine';
import { figureOf } from '../../helpers/things/figures';
import { Config } from '../../tables/config';
import { breathe } from '../scenery/breathe';

interface Winner {
  head: number;
  name: string;
  /** Rows of `wardrobe` and `title` that are worn. */
  outfit?: number;
  title?: number;
  /** Below the name of the first. */
  facts?: readonly string[];
}

/** The first three of a ranking, as figures on their steps. */
export class podium extends BaseComponent {
  /** Each stands on its step; the first comes first. */
  figures!: Sprite[];
  /** Over their heads. */
  titles!: Sprite[];
  lbNames!: Label[];
  lbFacts!: Label[];
  spLand!: Sprite;
  season: 'spring' | 'autumn' | 'desert' | 'dusk' | 'snow' | 'night' = 'spring';

  override onLoad(): void {
    this.setSeason(this.season);
    this.figures.forEach(({ node }, place) => {
      breathe(node, place * 0.4);
    });
  }

  setSeason(season: podium['season']): void {
    this.season = season;
    this.autoSetSprite(this.spLand, `art/scene/meadow-${season}`);
  }

  /** Steps without anybody stay empty. */
  setWinners(winners: readonly Winner[]): void {
    this.figures.forEach((figure, place) => {
      const winner = winners[place];
      figure.node.active = !!winner;
      this.lbNames[place].string = winner?.name ?? '';
      const title = Config('title')?.[winner?.title ?? 0]?.pic;
      this.titles[place].node.active = !!title;
      if (title) this.autoSetSprite(this.titles[place], `art/herotitle/${title}`);
      if (!winner) return;
      const { head, outfit = 0 } = winner;
      this.autoSetSprite(figure, `${getCardHeadPath(figureOf(head, outfit) ?? head)}-full`);
    });
    this.lbFacts.forEach((label, i) => {
      label.string = winners[0]?.facts?.[i] ?? '';
    });
  }
}

register(podium);
