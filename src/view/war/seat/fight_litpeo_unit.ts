import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register, type Sprite } from '../../../engine';
import type { Head } from './heads';

/** A head in its cell. */
export class fight_litpeo_unit extends BaseComponent {
  ndCell!: Node;
  spHead!: Sprite;

  /** Without one the place is empty. */
  show(head?: Head): void {
    this.ndCell.active = !!head?.head;
    if (head?.head) this.autoSetSprite(this.spHead, `art/head/${head.head}`);
  }
}

register(fight_litpeo_unit);
