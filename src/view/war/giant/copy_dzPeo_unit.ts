import type { Common } from '../../../../content/made/messages';
import { Component, frameByName, type Label, type RichText, register, type Sprite } from '../../../engine';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';

interface Place {
  roleData: Pick<Common.Hitter, 'roleId' | 'name' | 'totalAck'>;
  /** From 0, where it is not that in the list. */
  place?: number;
}

const MEDALS = 3;

/** Somebody who has hurt the giant, by rank. */
export class copy_dzPeo_unit extends Component {
  spMedal!: Sprite;
  txtRank!: Label;
  rtName!: RichText;
  txtDamage!: Label;

  initData(index: number, { roleData, place = index }: Place): void {
    const hasMedal = place < MEDALS;
    this.spMedal.node.active = hasMedal;
    if (hasMedal) this.spMedal.spriteFrame = frameByName(`medal-${place + 1}`);
    this.txtRank.string = hasMedal ? '' : String(place + 1);
    setRoleRichtext(roleData.roleId, this.rtName, roleData.name);
    this.txtDamage.string = String(formatNumToBig(roleData.totalAck));
  }
}

register(copy_dzPeo_unit);
