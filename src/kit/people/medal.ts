import { frameByName, type Label, type Sprite } from '../../engine';
import { lang } from '../../tables/lang_cn';

const MEDALS = 3;

/** Shows a place, from 1, or 0 for none: the first three have a medal, all others a text. */
export function showRank(place: number, medal: Sprite, label?: Label, text = String(place || lang.NotOnTheList)): void {
  const hasMedal = place > 0 && place <= MEDALS;
  medal.node.active = hasMedal;
  if (hasMedal) medal.spriteFrame = frameByName(`medal-${place}`);
  if (label) label.string = hasMedal ? '' : text;
}
