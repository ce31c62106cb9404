import { BaseComponent } from '../../core/component/base_component';
import { type Label, register, type Sprite } from '../../engine';
import { formatNumToBig } from '../../helpers/texts/numbers';
import { ENOUGH, SHORT } from '../text';

/** A price, whose colour tells whether the player can pay it. */
export class price_tag extends BaseComponent {
  spIcon!: Sprite;
  lbCount!: Label;

  /** The id is that of an item or a currency. */
  setPrice({ id, count }: { id: number; count: number }): void {
    this.autoSetItemSprite(this.spIcon, id, 1, null, false, true);
    this.lbCount.string = String(formatNumToBig(count));
    // not by `itemEnough`, which also tells the player what is short
    const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(id);
    this.lbCount.node.color = owned >= count ? ENOUGH : SHORT;
  }
}

register(price_tag);
