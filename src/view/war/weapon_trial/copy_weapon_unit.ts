import type { Common } from '../../../../content/made/messages';
import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getTimeDownStrAtSecond } from '../../../helpers/time';
import type { place_mark } from '../../../kit/people/place_mark';
import { lang } from '../../../tables/lang_cn';

interface Place extends Pick<Common.RankEntry, 'name' | 'rankValue'> {
  /** From 1: of the player's own, which stands alone. */
  place?: number;
}

const FLOOR = 1001322;

/** A place in the ranking of a level. */
export class copy_weapon_unit extends Component {
  spRow!: Sprite;
  mark!: place_mark;
  txtName!: Label;
  txtFloor!: Label;
  txtTime!: Label;

  initData(index: number, { name, rankValue = [], place }: Place): void {
    const rank = place ?? index + 1;
    const [floor = 0, , seconds = 0] = rankValue;
    this.spRow.spriteFrame = frameByName(place ? 'row-on' : 'row');
    this.mark.setPlace(rank);
    this.txtName.string = place ? lang.Me : name;
    this.txtFloor.string = i18n(FLOOR, floor);
    this.txtTime.string = getTimeDownStrAtSecond(seconds);
  }
}

register(copy_weapon_unit);
