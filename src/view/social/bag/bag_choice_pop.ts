/*
 * Turns the reward of a pack into rows, each of which reports its click back to `choose`, and
 * sends the chosen option with the number of packs when the player confirms. Rows are built anew
 * whenever the counter changes, while `option` outlives them and ticks the same place again.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { count_picker } from '../../../kit/controls/count_picker';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { bag_choice_unit } from './bag_choice_unit';

/** Lets the player choose one of the things that a pack holds, and how many packs to open. */
export class bag_choice_pop extends view_base {
  svChoices!: ScrollView<bag_choice_unit>;
  counter!: count_picker;
  private pack!: { id: number; count: number };
  private cell: bag_choice_unit | undefined;
  /** Counted from 1. */
  private option = 1;

  override initData(pack: { id: number; count: number }): void {
    this.pack = pack;
    // Must come before the list is built, as `showChoices` multiplies by this count: 5 of a thing
    // in 3 packs are shown as 15.
    this.counter.setCount(1, pack.count);
    this.showChoices();
  }

  showChoices(): void {
    const things = getRewardItemData(Config('item')?.[this.pack.id]?.reward ?? 0, false);
    this.svChoices.showItem(
      things.map(({ id, count }, place) => ({
        id,
        count: count * this.counter.count,
        select: place + 1 === this.option,
        click: (cell: bag_choice_unit, option: number) => this.choose(cell, option),
      })),
    );
  }

  private choose(cell: bag_choice_unit, option: number): void {
    // The old tick goes first, so a second click on the same cell leaves it ticked.
    this.cell?.setSelect(false);
    this.cell = cell;
    this.option = option;
    cell.setSelect(true);
  }

  didClickSure(): void {
    kivra.DataMgr.getDataInst('Bag').useBagItemById(this.pack.id, null, this.counter.count, this.option);
    this.close();
  }
}

register(bag_choice_pop);
