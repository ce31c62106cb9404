/*
 * Draws one lamp in two steps: `setData` sets the picture, the texts and the colour of the rate,
 * `setChosen` the ring and the colour of the number. They change different things, so a new choice
 * needs no new data.
 */
import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { TAKEN } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { ENOUGH_ON_DARK, look } from '../../../kit/text';

export interface Lamp {
  /** From 1. */
  pos: number;
  /** 0 not yet, 1 can be lit, 2 is lit. */
  status: number;
  /** Gives back so many percent. */
  rate: number;
}

const TEXTS = { number: 1002590, rate: 1002591 };

/** One of the seven lamps. */
export class monthend_light_unit extends Component {
  spLamp!: Sprite;
  ndRing!: Node;
  lbNumber!: Label;
  lbRate!: Label;

  setData({ pos, status, rate }: Lamp): void {
    // A lamp that can be lit looks as dark as one that waits; only status 2 changes the picture.
    const isLit = status === TAKEN;
    this.spLamp.spriteFrame = frameByName(isLit ? 'lamp-on' : 'lamp-off');
    this.lbNumber.string = i18n(TEXTS.number, pos);
    this.lbRate.string = i18n(TEXTS.rate, rate);
    this.lbRate.node.color = isLit ? ENOUGH_ON_DARK : look.scene.color;
  }

  setChosen(on: boolean): void {
    this.ndRing.active = on;
    this.lbNumber.node.color = on ? look.accent.color : look.scene.color;
  }
}

register(monthend_light_unit);
