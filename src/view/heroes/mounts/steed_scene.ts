import { sublimation } from '../../../../content/rules/gear';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setQualityColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';
import type { Piece } from '../gear/piece_after';
import type { Kind } from './kinds';

/** "8阶 精炼3 3星 升华6" */
const GROWTH = 1001039;
/** Widths on the plate with the name. */
const [CHARACTER, MARGINS] = [48, 24];

/** A mount on its meadow, or a divine weapon in the evening light. */
export class steed_scene extends BaseComponent {
  /** Of mounts, and of divine weapons. */
  ndPlaces!: Node[];
  spPiece!: Sprite;
  ndGlow!: Node;
  lbName!: Label;
  ndName!: Node;
  lbGrowth!: Label;
  /** Gone while there is no piece. */
  ndPiece!: Node[];

  show({ isWeapon }: Kind, piece?: Piece): void {
    showPlace(this.ndPlaces, isWeapon);
    for (const part of this.ndPiece) part.active = !!piece;
    if (!piece) return;
    const { id, rank = 0, refine = 0, star = 0 } = piece;
    const { icon, quality } = Config('item')?.[id] ?? {};
    this.ndGlow.active = isWeapon;
    this.autoSetSprite(this.spPiece, `art/large/${icon}`);
    setTxtItemColor(this.lbName, { id });
    const characters = [...this.lbName.string];
    this.lbName.string = characters.join('\n');
    this.ndName.height = characters.length * CHARACTER + MARGINS;
    this.lbGrowth.string = i18n(GROWTH, rank, refine, star, sublimation(piece));
    setQualityColor(this.lbGrowth, quality);
  }
}

export function showPlace([pasture, armoury]: Node[], isWeapon: boolean): void {
  pasture.active = !isWeapon;
  armoury.active = isWeapon;
}

register(steed_scene);
