/*
 * Fills a row of the reward list, taking the floor from the row's place in it.
 */
import { TOP_FLOOR } from '../../../../content/rules/tower';
import { Component, type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { RewardEntry } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';

const TEXT = { floor: 1002871, seat: 1002884 };

/** What a floor brings, or the seat above the last one. */
export class mostrank_reward_unit extends Component {
  lbFloor!: Label;
  rewards!: item_row;

  initData(index: number, reward: readonly RewardEntry[]): void {
    // With ten floors, index 9 is floor 10, and index 10 gets the text of the seat.
    this.lbFloor.string = index < TOP_FLOOR ? i18n(TEXT.floor, index + 1) : i18n(TEXT.seat);
    this.rewards.setItems(reward);
  }
}

register(mostrank_reward_unit);
