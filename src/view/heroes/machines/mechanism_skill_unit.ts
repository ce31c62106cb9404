/*
 * Fills one row of the star skills popup from a table row. It keeps no state, and a missing name
 * or description becomes an empty text.
 */
import type { JiguanshustarRow } from '../../../../content/tables/troops/troops.rows';
import { Component, type Label, register } from '../../../engine';
import type { star_row } from '../../../kit/heroes/star_row';

/** A star of a war machine. */
export class mechanism_skill_unit extends Component {
  lbName!: Label;
  lbGains!: Label;
  stars!: star_row;

  initData(_index: number, { cfgStar }: { cfgStar: JiguanshustarRow }): void {
    this.lbName.string = cfgStar.buffname ?? '';
    this.lbGains.string = cfgStar.des ?? '';
    this.stars.setStars(cfgStar.star);
  }
}

register(mechanism_skill_unit);
