import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';

const CLOTHS = 8;

/** The flag of a legion: its number chooses the cloth, its name the sign. */
export class legion_crest extends Component {
  spCloth!: Sprite;
  lbSign!: Label;

  setLegion(id: number, name: string): void {
    const cloth = id % CLOTHS;
    this.spCloth.spriteFrame = frameByName(cloth ? `legion-crest-${cloth}` : 'legion-crest');
    this.lbSign.string = name.charAt(0);
  }
}

register(legion_crest);
