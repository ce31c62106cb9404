import { Component, frameByName, type Label, register, type Sprite } from '../../engine';
import { i18n } from '../../helpers/i18n';
import type { price_tag } from './price_tag';

const COST = 1001105;

/** What a choice costs, in a field of its own. */
export class cost_plate extends Component {
  spPlate!: Sprite;
  lbCaption!: Label;
  price!: price_tag;

  /** In an item or a currency. */
  setCost(cost: { id: number; count: number }): void {
    this.lbCaption.string = i18n(COST, '');
    this.price.node.active = true;
    this.show(this.price.setPrice(cost));
  }

  /** In anything else, by its name. */
  setText(text: string, isEnough: boolean): void {
    this.lbCaption.string = i18n(COST, text);
    this.price.node.active = false;
    this.show(isEnough);
  }

  private show(isEnough: boolean): void {
    this.spPlate.spriteFrame = frameByName(isEnough ? 'cost' : 'cost-short');
  }
}

register(cost_plate);
