import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { setQualityColor } from '../../../helpers/texts/colors';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';

interface Marked {
  name?: string;
  /** Of an enemy. */
  quality?: number;
  /** image row. */
  image?: number;
}

const FALLEN = 140;

/** Marks on a map where somebody stands. */
export class drill_pin extends BaseComponent {
  ndPin!: Node;
  spHead!: Sprite;
  txtName!: Label;
  blood!: progress_bar;
  /** What a tap does: the pin covers other cells than its own. */
  tapped: (() => void) | undefined;

  override onLoad(): void {
    this.ndPin.on('click', () => this.tapped?.(), this);
  }

  setPin({ name = '', quality, image = 0 }: Marked, isBeaten = false): void {
    this.autoSetSprite(this.spHead, `art/itemicon/${Config('image')?.[image]?.head}`);
    this.spHead.setState(isBeaten ? 1 : 0);
    this.spHead.node.opacity = isBeaten ? FALLEN : OPAQUE;
    this.txtName.string = name;
    if (quality) setQualityColor(this.txtName, quality);
    this.blood.setProgress(isBeaten ? 0 : 1, isBeaten ? '0%' : '100%');
  }
}

register(drill_pin);
