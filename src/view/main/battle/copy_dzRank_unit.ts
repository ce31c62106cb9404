import { Component, type Label, type RichText, register, type Sprite } from '../../../engine';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { showRank } from '../../../kit/people/medal';

/** Where the damage stands in the battle view, which has less room. */
const NEAR = 190;

interface Attacker {
  roleId: number;
  name: string;
  totalAck: number;
  move?: boolean;
}

/** Somebody who has hurt a boss, by rank. */
export class copy_dzRank_unit extends Component {
  spMedal!: Sprite;
  rtName!: RichText;
  txtDamage!: Label;

  initData(index: number, { roleData }: { roleData: Attacker }): void {
    const { roleId, name, totalAck, move } = roleData;
    showRank(index + 1, this.spMedal);
    setRoleRichtext(roleId, this.rtName, name);
    this.txtDamage.string = String(formatNumToBig(totalAck, 1));
    if (move) this.txtDamage.node.x = NEAR;
  }
}

register(copy_dzRank_unit);
