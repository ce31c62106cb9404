import { Component, forever, frameByName, register, rotateTo, Sprite, sequence } from '../../../engine';

/** Degrees and seconds. */
const ROCKING = { angle: 15, time: 0.3 };

/** A golden chest that rocks while something in it can be claimed. */
export class rocking_chest extends Component {
  setReady(on: boolean): void {
    const { node } = this;
    const { angle, time } = ROCKING;
    (node.getComponent(Sprite) as Sprite).spriteFrame = frameByName(on ? 'chest-ready-gold' : 'chest-gold');
    node.stopAllActions();
    node.rotation = 0;
    if (on) node.runAction(forever(sequence(rotateTo(time, angle), rotateTo(time, -angle))));
  }
}

register(rocking_chest);
