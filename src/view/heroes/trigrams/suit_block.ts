/*
 * Holds the title and gains of one set row; `setSuit` fills both, so the two fields have to be
 * bound before it is called.
 */
import { Component, type Label, register } from '../../../engine';
import type { Entry } from '../../../helpers/things/attributes';
import type { attribute_list } from '../../../kit/values/attribute_list';

/** What some trigrams of one set give together. */
export class suit_block extends Component {
  lbTitle!: Label;
  gains!: attribute_list;

  setSuit(title: string, gains: readonly Entry[]): void {
    this.lbTitle.string = title;
    this.gains.setGains(gains);
  }
}

register(suit_block);
