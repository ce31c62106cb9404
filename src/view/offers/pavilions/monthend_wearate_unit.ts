/*
 * Fills one row of the rates with the name, count and chance of a prize.
 */
import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { PoolPrize } from './monthend_weapon_unit';

/** How often a prize comes. */
export class monthend_wearate_unit extends BaseComponent {
  lbName!: Label;
  lbRate!: Label;

  /**
   * Needs at least one thing in newReward; further ones are not shown.
   */
  initData(_index: number, { rate = 0, newReward: [prize] }: PoolPrize): void {
    setTxtItemColor(this.lbName, { id: prize.id });
    // Adds to the text already in the label, so it has to follow the line above.
    this.lbName.string += countText(prize.count ?? 1);
    // Rates are in hundredths of a percent: 50 reads 0.5% and 3000 reads 30%.
    this.lbRate.string = `${rate / 100}%`;
  }
}

register(monthend_wearate_unit);
