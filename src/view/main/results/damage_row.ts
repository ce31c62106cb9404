import type { Common } from '../../../../content/made/messages';
import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { place_mark } from '../../../kit/people/place_mark';

const MOST = 99;

/** Somebody who has hurt a boss: the place, how much, and what part of it all that was. */
export class damage_row extends Component {
  spRow!: Sprite;
  place!: place_mark;
  txtName!: Label;
  txtDamage!: Label;
  txtShare!: Label;

  setHitter({ roleId, name, totalAck }: Common.Hitter, place: number, hp: number): void {
    this.spRow.spriteFrame = frameByName(roleId === RoleId ? 'row-on' : 'row');
    this.place.setPlace(place);
    this.txtName.string = name;
    this.txtDamage.string = String(formatNumToBig(totalAck, 1));
    this.txtShare.string = `${Math.min(MOST, Math.ceil((totalAck / hp) * 100))}%`;
  }
}

register(damage_row);
