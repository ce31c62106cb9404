/*
 * Shows one tier and keeps the picks made in it. They live in the global ConsumerChoose under the
 * tier's pos, not in the cell, so they outlast it and the popup can read them all.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { row_grid } from '../../../kit/row_grid';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { CellItem } from '../../../kit/things/item_cell';
import type { consumer_choice2_unit } from './consumer_choice2_unit';

const FULL = 1002815;
/** Above the prizes, of each of their rows, and how many stand in one. */
const [HEAD, ROW, COLUMNS] = [54, 126, 5];

/** Prizes of which the player picks some. */
export interface Tier {
  /** From 1. */
  pos: number;
  i18n: string;
  count: number;
  list: readonly CellItem[];
}

/** A tier, with what was picked of it. */
export class consumer_choice3_unit extends BaseComponent {
  lbName!: Label;
  lbPicked!: Label;
  vwOptions!: row_grid<consumer_choice2_unit>;
  private tier!: Tier;

  initData(_index: number, tier: Tier): void {
    this.tier = tier;
    this.lbName.string = tier.i18n;
    // Seven prizes take two rows, so the height is 54 + 126 * 2 = 306.
    this.node.height = HEAD + ROW * Math.ceil(tier.list.length / COLUMNS);
    const choose = (option: consumer_choice2_unit) => this.choose(option);
    this.vwOptions.showItem(
      tier.list.map((prize, place) => ({ ...prize, isChosen: this.picked.includes(place), choose })),
    );
    this.showPicked();
  }

  /**
   * A tier nobody has touched has no entry yet and counts as empty.
   */
  private get picked(): readonly number[] {
    return ConsumerChoose[this.tier.pos] ?? [];
  }

  private choose(option: consumer_choice2_unit): void {
    const { picked } = this;
    const { pos, count } = this.tier;
    const isChosen = picked.includes(option.place);
    // A pick can be taken back at any time, but a new one is refused when the tier is full; the
    // player has to free a place first.
    if (!isChosen && picked.length >= count) {
      tell(FULL);
      return;
    }
    // A new array is stored each time. Only the tapped cell and the count are redrawn, since the
    // other picks stay as they were.
    ConsumerChoose[pos] = isChosen ? picked.filter(place => place !== option.place) : [...picked, option.place];
    option.setChosen(!isChosen);
    this.showPicked();
  }

  private showPicked(): void {
    const { length } = this.picked;
    const { count } = this.tier;
    this.lbPicked.string = `${length}/${count}`;
    this.lbPicked.node.color = length === count ? ENOUGH : SHORT;
  }
}

register(consumer_choice3_unit);
