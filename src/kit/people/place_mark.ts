import { Component, type Label, register, type Sprite } from '../../engine';
import { showRank } from './medal';

/** A place in a ranking: a medal, or a number. */
export class place_mark extends Component {
  spMedal!: Sprite;
  lbPlace!: Label;

  setPlace(place: number): void {
    showRank(place, this.spMedal, this.lbPlace);
  }
}

register(place_mark);
