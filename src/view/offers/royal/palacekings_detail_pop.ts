import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { view_base } from '../../view_base';

interface Detail {
  pic: string;
  name: string;
  des: string;
  /** Names what it is good for, as `condtion` tells. */
  effect: string;
  condtion: string;
}

/** Tells of a royal treasure, or of an official rank. */
export class palacekings_detail_pop extends view_base {
  lbName!: Label;
  spItem!: Sprite;
  lbText!: Label;
  lbEffect!: Label;
  lbCondition!: Label;

  setData({ pic, name, des, effect, condtion }: Detail): void {
    this.lbName.string = name;
    // seals are pieces of an atlas, treasures pictures of their own
    if (pic.includes('/')) this.autoSetSprite(this.spItem, `art/${pic}`);
    else this.spItem.spriteFrame = frameByName(pic);
    this.lbText.string = des;
    this.lbEffect.string = effect;
    this.lbCondition.string = condtion;
  }

  /** Seals are smaller than treasures. */
  setSpItemScale(): void {
    this.spItem.node.scale = 1;
  }
}

register(palacekings_detail_pop);
