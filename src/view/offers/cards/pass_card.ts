import { Component, frameByName, type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import type { countdown } from '../../../kit/controls/countdown';
import type { price_button } from '../../../kit/offers/price_button';

/** A card that pays every day: it is bought, and then claimed from day to day. */
export class pass_card extends Component {
  spFrame!: Sprite;
  rtText!: RichText;
  lbBonus!: Label;
  lbNote!: Label;
  ndTime!: Node;
  time!: countdown;
  ndBuy!: Node;
  price!: price_button;
  ndGet!: Node;
  ndGot!: Node;

  setState(state: number, price: string, end = 0): void {
    this.spFrame.spriteFrame = frameByName(state === READY ? 'row-on' : 'row');
    this.price.setMoney(price);
    this.ndBuy.active = state === WAITING;
    this.ndGet.active = state === READY;
    this.ndGot.active = state === TAKEN;
    this.ndTime.active = !!end;
    this.lbNote.node.active = !end;
    if (end) this.time.countTo(end);
  }
}

register(pass_card);
