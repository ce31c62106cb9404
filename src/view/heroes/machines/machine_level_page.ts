/*
 * Draws the level page for one war machine, given its id. show() reads the machine's level and
 * experience, looks up the rows of this level and the next, and fills the attributes, the level
 * text and the bar from them. Whether a next row exists decides between the raising controls and
 * what replaces them at the top. The experience items are drawn by a separate step, so a change in
 * the bag can refresh their counts without redrawing the rest.
 */
import { levelText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import type { progress_bar } from '../../../kit/progress_bar';
import type { item_cell } from '../../../kit/things/item_cell';
import type { now_next } from '../../../kit/values/now_next';
import { levelRow, machines } from './machine_rows';

/** What the next level of a war machine brings, and what leads to it. */
export class machine_level_page extends BaseComponent {
  lbLevel!: Label;
  progress!: progress_bar;
  step!: now_next;
  foods!: item_cell[];
  lbFoods!: Label[];
  /** All that is gone after the last level. */
  ndRaise!: Node;
  /** In its place after the last one. */
  ndTop!: Node;

  override onLoad(): void {
    // Items can be spent or gained while the page stays open, so the counts follow the bag and not
    // just show().
    this.addStateLister(() => this.showFoods(), 'MsgMapBagItemDataUpdate');
  }

  show(id: number): void {
    // A machine the player does not have is drawn as level 1 with no experience.
    const { lv, exp } = machines().getMechaDataById(id) ?? { lv: 1, exp: 0 };
    const [now, next] = [levelRow(id, lv), levelRow(id, lv + 1)];
    const { lowexp = 0, highexp = 0 } = now ?? {};
    this.step.setGains(now?.attr, next?.attr);
    this.lbLevel.string = levelText(lv);
    this.ndRaise.active = !!next;
    this.ndTop.active = !next;
    // Experience counts up across levels, so the bar measures from the start of this one: with
    // lowexp 100, highexp 300 and exp 150 it stands at 50/200 = 0.25, while the text reads
    // 150/300. Experience below lowexp gives 0, not a negative bar.
    if (next) this.progress.setProgress(Math.max(0, (exp - lowexp) / (highexp - lowexp)), `${exp}/${highexp}`);
    this.showFoods();
  }

  private showFoods(): void {
    for (const [place, { id, count, botDes }] of machines().getExpItemList().entries()) {
      // The item list may be longer than the row of cells; entries without a cell or a label are
      // skipped.
      this.foods[place]?.setItem({ id, count });
      if (this.lbFoods[place]) this.lbFoods[place].string = `+${botDes}`;
    }
  }
}

register(machine_level_page);
