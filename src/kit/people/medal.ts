import { frameByName, type Label, type Sprite } from '../../engine';
import { i18n } from '../../helpers/i18n';

const MEDALS = 3;
const PLACE = 1001571;

/** Shows a place, which counts from 1: the first three have a medal, all others a text. */
export function showRank(place: number, medal: Sprite, label?: Label, text = String(place)): void {
  const hasMedal = place > 0 && place <= MEDALS;
  medal.node.active = hasMedal;
  if (hasMedal) medal.spriteFrame = frameByName(`medal-${place}`);
  if (label) label.string = hasMedal ? '' : text;
}

/** Shows who gets a prize: a place, or some of them. */
export function showRanks([first, last]: readonly number[], medal: Sprite, label: Label): void {
  const isOne = first === last;
  showRank(isOne ? first : 0, medal, label, i18n(PLACE, isOne ? first : `${first}-${last}`));
}
