import { BaseComponent } from '../../core/component/base_component';
import { getCardHeadPath } from '../../core/pictures/picture_paths';
import { frameByName, type Label, register, type Sprite } from '../../engine';

interface Side {
  /** How somebody looked: a row of `image`. */
  image: number;
  name: string;
  note?: string;
}

/** Who has fought whom, and how it went. */
export class duel_row extends BaseComponent {
  // of the left side and the right one
  spHeads!: Sprite[];
  lbNames!: Label[];
  lbNotes!: Label[];
  spMarks!: Sprite[];

  /** Tells a battle as the left side saw it. */
  setDuel(left: Side, right: Side, isWon: boolean): void {
    [left, right].forEach(({ image, name, note = '' }, side) => {
      this.autoSetSprite(this.spHeads[side], getCardHeadPath(image, null, false, undefined, true));
      this.lbNames[side].string = name;
      this.lbNotes[side].string = note;
      this.spMarks[side].spriteFrame = frameByName(isWon === !side ? 'mark-won' : 'mark-lost');
    });
  }
}

register(duel_row);
