import { Component, frameByName, type Label, register, type Sprite } from '../../engine';
import type { item_cell } from '../things/item_cell';

interface Side {
  /** The hero whose head it is. */
  head: number;
  name: string;
  note?: string;
}

/** Who has fought whom, and how it went. */
export class duel_row extends Component {
  // of the left side and the right one
  cells!: item_cell[];
  lbNames!: Label[];
  lbNotes!: Label[];
  spMarks!: Sprite[];

  /** Tells a battle as the left side saw it. */
  setDuel(left: Side, right: Side, isWon: boolean): void {
    [left, right].forEach(({ head, name, note = '' }, side) => {
      this.cells[side].setItem({ id: head });
      this.lbNames[side].string = name;
      this.lbNotes[side].string = note;
      this.spMarks[side].spriteFrame = frameByName(isWon === !side ? 'mark-won' : 'mark-lost');
    });
  }
}

register(duel_row);
