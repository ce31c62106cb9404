import { frameByName, type Sprite } from '../../../engine';

/** Who has won, and who has lost. */
export function showMarks(marks: readonly Sprite[], hasLeftWon: boolean): void {
  for (const [side, mark] of marks.entries()) {
    mark.spriteFrame = frameByName(hasLeftWon === !side ? 'stamp-won' : 'stamp-lost');
  }
}
