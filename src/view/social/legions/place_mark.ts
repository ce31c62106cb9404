import { Component, type Label, register, type Sprite } from '../../../engine';
import { showRank } from '../../../kit/people/medal';

/** The place of a legion among all: a medal, or a number. */
export class place_mark extends Component {
  spMedal!: Sprite;
  lbPlace!: Label;

  setPlace(place: number): void {
    showRank(place, this.spMedal, this.lbPlace);
  }
}

register(place_mark);
