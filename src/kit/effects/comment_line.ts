import { Component, type Label, register } from '../../engine';

/** A few words that cross an area. */
export class comment_line extends Component {
  lbText!: Label;

  setBarrageInfo(text: string): void {
    this.lbText.string = text;
  }
}

register(comment_line);
