/*
 * Splits the giant's whole life into bars and draws the present one, whose numbers and percent
 * refer to that bar alone.
 */
import { countText } from '../../../../content/rules/terms';
import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';

const LIFE = 1001300;

/** The life bars of a giant: the present one lies over the next. */
export class giant_life extends Component {
  ndFill!: Node;
  ndNext!: Node;
  txtLife!: Label;
  txtPercent!: Label;
  txtBars!: Label;
  ndWounded!: Node;
  ndKilled!: Node;
  /** Width of a full bar. */
  width = 0;

  setLife(hp: number, oneBar: number, bars: number): void {
    const left = Math.ceil(hp / oneBar);
    // With 100 a bar, 250 leaves 50 in the third bar; exactly 200 leaves no remainder and counts
    // as a full second bar.
    const present = hp > 0 ? Math.floor(hp % oneBar) || oneBar : 0;
    this.txtBars.string = countText(left);
    this.txtLife.string = `${i18n(LIFE)}${formatNumToBig(present, 1)}/${formatNumToBig(oneBar, 1)}`;
    // A remnant under one percent still reads 1%.
    this.txtPercent.string = `${Math.max(1, Math.floor((present / oneBar) * 100))}%`;
    this.ndFill.active = present > 0;
    this.ndFill.width = Math.max(this.ndFill.height, (this.width * present) / oneBar);
    this.ndNext.active = left > 1;
    // Wounded once a whole bar is gone.
    this.ndWounded.active = hp > 0 && left < bars;
    this.ndKilled.active = hp <= 0;
  }
}

register(giant_life);
