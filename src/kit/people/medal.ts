import { frameByName, type Label, type Sprite } from '../../engine';

const MEDALS = 3;

/** Shows a place, which counts from 1: the first three have a medal, all others a text. */
export function showRank(place: number, medal: Sprite, label?: Label, text = String(place)): void {
  const hasMedal = place > 0 && place <= MEDALS;
  medal.node.active = hasMedal;
  if (hasMedal) medal.spriteFrame = frameByName(`medal-${place}`);
  if (label) label.string = hasMedal ? '' : text;
}
