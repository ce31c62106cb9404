import { Component, frameByName, type Label, type RichText, register, type Sprite } from '../../../engine';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';

const MEDALS = 3;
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
    this.spMedal.node.active = index < MEDALS;
    if (index < MEDALS) this.spMedal.spriteFrame = frameByName(`medal-${index + 1}`);
    setRoleRichtext(roleId, this.rtName, name);
    this.txtDamage.string = String(formatNumToBig(totalAck));
    if (move) this.txtDamage.node.x = NEAR;
  }
}

register(copy_dzRank_unit);
