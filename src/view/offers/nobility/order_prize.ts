import { countText } from '../../../../content/rules/terms';
import { Component, delay, fadeIn, type RichText, register, sequence } from '../../../engine';
import { setAlertName } from '../../../helpers/texts/markup';
import { openItemView } from '../../../helpers/things/items';
import type { RewardEntry } from '../../../helpers/things/rewards';

const FADE = 0.15;

/** One of the things that the paid rewards are praised with. */
export class order_prize extends Component {
  rtText!: RichText;
  private id = 0;

  override onLoad(): void {
    this.node.on('click', () => openItemView(this.id), this);
  }

  /** It appears after so many seconds. */
  setPrize({ id, count }: RewardEntry, wait: number): void {
    const { node } = this;
    this.id = id;
    this.rtText.string = setAlertName(id) + countText(count);
    node.opacity = 0;
    node.runAction(sequence(delay(wait), fadeIn(FADE)));
  }
}

register(order_prize);
