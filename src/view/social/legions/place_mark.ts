import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';

const MEDALS = 3;

/** The place of a legion among all: a medal, or a number. */
export class place_mark extends Component {
  spMedal!: Sprite;
  lbPlace!: Label;

  setPlace(place: number): void {
    const hasMedal = place <= MEDALS;
    this.spMedal.node.active = hasMedal;
    if (hasMedal) this.spMedal.spriteFrame = frameByName(`medal-${place}`);
    this.lbPlace.string = hasMedal ? '' : String(place);
  }
}

register(place_mark);
