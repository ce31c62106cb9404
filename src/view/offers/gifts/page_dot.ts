import { Component, frameByName, register, type Sprite } from '../../../engine';

/** Stands for one of several pages. */
export class page_dot extends Component {
  spDot!: Sprite;

  setChosen(on: boolean): void {
    this.spDot.spriteFrame = frameByName(on ? 'mark-on' : 'mark-off');
  }
}

register(page_dot);
