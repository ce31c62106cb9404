import { BaseComponent } from '../../../core/component/base_component';
import {
  type Button,
  frameByName,
  type Label,
  type Node,
  register,
  type Sprite,
  scaleTo,
  sequence,
} from '../../../engine';

const BEAT = { scale: 1.2, seconds: 0.2 };
/** Against the one whom the player visits. */
const RESTING = { scale: 0.83, color: '#d9e2e0' };
const PLATES = { on: { frame: 'plate', width: 168, height: 52 }, off: { frame: 'city-plate', width: 124, height: 40 } };

/** Where a sage lives. */
export class sage_place extends BaseComponent {
  btnSage!: Button;
  ndFigure!: Node;
  spFigure!: Sprite;
  ndLight!: Node;
  spPlate!: Sprite;
  lbName!: Label;

  setCurrent(isCurrent: boolean): void {
    const { frame, width, height } = PLATES[isCurrent ? 'on' : 'off'];
    this.btnSage.interactable = this.ndLight.active = isCurrent;
    this.ndFigure.stopAllActions();
    this.ndFigure.scale = isCurrent ? 1 : RESTING.scale;
    this.spFigure.node.color = isCurrent ? '#ffffff' : RESTING.color;
    this.spPlate.spriteFrame = frameByName(frame);
    this.spPlate.node.setSize(width, height);
    this.lbName.fontSize = isCurrent ? 27 : 23;
  }

  /** He has given something. */
  beat(): void {
    this.ndFigure.runAction(sequence(scaleTo(BEAT.seconds, BEAT.scale), scaleTo(BEAT.seconds, 1)));
  }
}

register(sage_place);
