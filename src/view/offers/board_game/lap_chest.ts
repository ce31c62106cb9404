import {
  Component,
  forever,
  frameByName,
  type Label,
  type Node,
  register,
  rotateTo,
  type Sprite,
  sequence,
} from '../../../engine';

/** Degrees and seconds. */
const ROCKING = { angle: 15, time: 0.3 };

/** The chest with the rewards for laps: it rocks while there is something to be claimed. */
export class lap_chest extends Component {
  ndBox!: Node;
  spBox!: Sprite;
  lbText!: Label;

  setChest(text: string, isReady: boolean): void {
    this.lbText.string = text;
    this.spBox.spriteFrame = frameByName(isReady ? 'chest-ready-gold' : 'chest-gold');
    this.ndBox.stopAllActions();
    this.ndBox.rotation = 0;
    const { angle, time } = ROCKING;
    if (isReady) this.ndBox.runAction(forever(sequence(rotateTo(time, angle), rotateTo(time, -angle))));
  }
}

register(lap_chest);
