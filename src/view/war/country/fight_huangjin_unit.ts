import type { VampireRow } from '../../../../content/tables/war/war.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';

/** Raiders who stand before the wall of a city. */
export class fight_huangjin_unit extends BaseComponent {
  spHeads!: Sprite[];
  /** What they leave to whoever beats them. */
  spSpoils!: Sprite;

  setData({ image, itemID }: VampireRow): void {
    this.autoSetItemSprite(this.spSpoils, itemID!);
    const head = Config('image')?.[image ?? 0]?.head;
    for (const sprite of this.spHeads) this.autoSetSprite(sprite, `art/cardhead/${head}`);
  }
}

register(fight_huangjin_unit);
