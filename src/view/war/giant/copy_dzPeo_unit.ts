/*
 * Fills one line of the ranking with medal or number, name and damage, from the hitter that the
 * giant's window passes in.
 */
import type { Common } from '../../../../content/made/messages';
import { Component, type Label, type RichText, register, type Sprite } from '../../../engine';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { showRank } from '../../../kit/people/medal';

/**
 * Only what the line shows is asked of a hitter.
 */
interface Place {
  roleData: Pick<Common.Hitter, 'roleId' | 'name' | 'totalAck'>;
}

/** Somebody who has hurt the giant, by rank. */
export class copy_dzPeo_unit extends Component {
  spMedal!: Sprite;
  txtRank!: Label;
  rtName!: RichText;
  txtDamage!: Label;

  /**
   * The list counts places from 0, while ranks begin at 1.
   */
  initData(place: number, { roleData }: Place): void {
    showRank(place + 1, this.spMedal, this.txtRank);
    setRoleRichtext(roleData.roleId, this.rtName, roleData.name);
    this.txtDamage.string = String(formatNumToBig(roleData.totalAck, 1));
  }
}

register(copy_dzPeo_unit);
