import { STUDY_STEPS } from '../../../../content/rules/tracks';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setQualityColor } from '../../../helpers/texts/colors';
import { paintingOf } from '../../../helpers/things/figures';
import { heroName } from '../../../helpers/things/heroes';
import { flyUp } from '../../../kit/fly_up';
import type { star_row } from '../../../kit/heroes/star_row';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { type HeroAttribute, type HeroRecord, valueOfHero } from '../detail/hero_record';
import { nextBonus } from './bonus_texts';
import { gainsOf, isFull, layerOf, qualityOf, type Track, tracks } from './tracks';

const STARS = 10;
/** "再研习${str0}次，升至第${str1}重" */
const TO_NEXT_LAYER = 1001296;
/** Of the columns before and after the step, and of the first one alone. */
const COLUMN = { left: -152, middle: 0 };

/** The attributes that every step raises, as the columns have them. */
const MAIN: readonly HeroAttribute[] = [1, 2, 5, 6];
/** Where gains begin to fly, from the middle of the column. */
const GAINS = { x: 80, top: 72, step: 47 };

/** How far a hero has come on a track, and what one more step gives. */
export class growth_board extends BaseComponent {
  lbTitle!: Label;
  spFigure!: Sprite;
  stars!: star_row;
  lbLayer!: Label;
  now!: attribute_list;
  next!: attribute_list;
  ndNow!: Node;
  /** All that is gone after the last step. */
  ndNext!: Node;
  rtBonus!: RichText;
  /** Beside the lines of `now`. */
  lbGains!: Label[];

  show(track: Track, hero: HeroRecord): void {
    const full = isFull(track, hero);
    const { nowData, nextData } = gainsOf(track, hero);
    const { study = 0, star, awaken } = hero;
    this.showTitle(track, hero);
    this.stars.node.active = track === 'Star';
    this.stars.setStars(star, awaken, STARS);
    const toNext = i18n(TO_NEXT_LAYER, STUDY_STEPS - (study % STUDY_STEPS), layerOf(study) + 1);
    this.lbLayer.string = track === 'Study' && !full ? toNext : '';
    this.now.setGains(nowData);
    this.next.setGains(nextData);
    this.ndNext.active = !full;
    this.ndNow.x = full ? COLUMN.middle : COLUMN.left;
    this.rtBonus.string = nextBonus(track, hero);
  }

  private showTitle(track: Track, hero: HeroRecord): void {
    const { field, text } = tracks[track];
    this.lbTitle.string = `${heroName(hero)}  ${text(hero[field] ?? 0)}`;
    setQualityColor(this.lbTitle, qualityOf(hero));
    const figure = paintingOf(hero.id);
    if (figure) this.autoSetSprite(this.spFigure, figure);
  }

  /** Shows what the hero has gained with the last step. */
  celebrate(before: HeroRecord, after: HeroRecord): void {
    const { star = 0 } = after;
    if (star > (before.star ?? 0)) this.stars.flash(star - 1);
    const [old, now] = [before, after].map(fightingValues);
    for (const [line, label] of this.lbGains.entries()) {
      const gain = now[line] - old[line];
      if (gain) flyUp(label, gain, [GAINS.x, GAINS.top - line * GAINS.step], { stay: 1.2 });
    }
  }
}

function fightingValues(hero: HeroRecord): number[] {
  const own = hero.pos ? {} : kivra.DataMgr.getDataInst('Card').getCardAttr(hero as Hero);
  return MAIN.map(attribute => valueOfHero(hero, attribute, own));
}

register(growth_board);
