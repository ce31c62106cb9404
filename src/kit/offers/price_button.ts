import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../engine';
import { formatNumToBig } from '../../helpers/texts/numbers';
import type { ItemPrice, price_tag } from '../things/price_tag';

/** A button that shows what it costs. */
export class price_button extends Component {
  spFrame!: Sprite;
  tag!: price_tag;
  lbMoney!: Label;
  ndFormer!: Node;
  lbFormer!: Label;

  /** In items or a currency of the game; `former` is what it cost before. */
  setPrice(price: ItemPrice, former?: number): void {
    this.show('btn-price-silk', former && formatNumToBig(former));
    this.tag.setPrice(price);
    this.tag.node.active = true;
  }

  /** In real money. */
  setMoney(yuan: number | string, former?: number | string): void {
    this.show('btn-price', former && `¥${former}`);
    this.lbMoney.string = `¥${yuan}`;
  }

  /** The same in words. */
  setMoneyText(text: string): void {
    this.show('btn-price');
    this.lbMoney.string = text;
  }

  setSoldOut(text = '已售罄'): void {
    this.show('btn-price-off');
    this.lbMoney.string = text;
  }

  private show(frame: string, former?: number | string): void {
    this.spFrame.spriteFrame = frameByName(frame);
    this.tag.node.active = false;
    this.lbMoney.string = '';
    this.ndFormer.active = !!former;
    this.lbFormer.string = String(former ?? '');
  }
}

register(price_button);
