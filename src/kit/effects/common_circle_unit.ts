import { Component, type Label, register, type Sprite, type SpriteFrame } from '../../engine';

const ROUND = 360;
/** Where an arc that begins above starts, as `fillStart` counts. */
const ABOVE = 0.25;

/** A ring around a number: of one that runs down it shows how much of the present unit is left. */
export class common_circle_unit extends Component {
  spRing!: Sprite;
  lbNumber!: Label;

  setNumAndFrame(number: number | undefined, frame: SpriteFrame, startRotation = 0): void {
    this.spRing.spriteFrame = frame;
    this.spRing.fillStart = (((ABOVE - startRotation / ROUND) % 1) + 1) % 1;
    this.spRing.fillRange = number ? number % 1 || 1 : 0;
    this.lbNumber.string = number === undefined ? '' : String(Math.ceil(number));
  }
}

register(common_circle_unit);
