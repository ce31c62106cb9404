import type { Common } from '../../../../content/made/messages';
import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { place_mark } from '../../../kit/people/place_mark';

/** Somebody who has hurt a boss: the place, how much, and what part of it all that was. */
export class damage_row extends Component {
  spRow!: Sprite;
  place!: place_mark;
  txtName!: Label;
  txtDamage!: Label;
  txtShare!: Label;

  setHitter({ roleId, name, totalAck, rank }: Common.Hitter, hp: number): void {
    this.spRow.spriteFrame = frameByName(roleId === RoleId ? 'row-on' : 'row');
    this.place.setPlace(rank);
    this.txtName.string = name;
    this.txtDamage.string = String(formatNumToBig(totalAck, 1));
    this.txtShare.string = `${((totalAck / hp) * 100).toFixed(1)}%`;
  }
}

register(damage_row);
