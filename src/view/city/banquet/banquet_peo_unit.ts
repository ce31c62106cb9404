/*
 * Switches a seat between its empty look and a guest's hero, whose picture is found through two
 * tables.
 */
import type { Banquet } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';

/** A seat at a banquet, and the hero whom a guest has sent. */
export class banquet_peo_unit extends BaseComponent {
  ndEmpty!: Node;
  ndAnim!: Node;
  spHead!: Sprite;

  /**
   * Called for free seats too, without a guest, which clears whoever was shown there before.
   */
  setData(guest?: Banquet.Guest): void {
    this.ndEmpty.active = !guest;
    this.ndAnim.active = !!guest;
    // The hero's `model` in `card` is a key into `image`, and the `model` found there names the
    // picture file. Without the first, the sprite is left alone.
    const image = Config('card')?.[guest?.id ?? 0]?.model;
    if (image) this.autoSetSprite(this.spHead, `art/guest/${Config('image')?.[image]?.model}`);
  }
}

register(banquet_peo_unit);
