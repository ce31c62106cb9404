import { BaseComponent } from '../../core/component/base_component';
import { getSmallItemPath } from '../../core/pictures/picture_paths';
import { frameByName, type Label, register, type Sprite } from '../../engine';
import { setTxtItemColor } from '../../helpers/texts/colors';
import { costText, formatNumToBig } from '../../helpers/texts/numbers';
import { openItemView } from '../../helpers/things/items';
import { ENOUGH, ENOUGH_ON_DARK, SHORT, SHORT_ON_DARK } from '../text';

export interface ItemPrice {
  /** Of an item or a currency. */
  id: number;
  count: number;
}

/** A price that stands alone is told exactly up to here. */
const LONG_PRICE = 100_000;
const FREE = '免费';

/** A price, whose colour tells whether the player can pay it, now and when that changes. */
export class price_tag extends BaseComponent {
  spIcon: Sprite | undefined;
  /** Names what is to be paid; a tap tells where it comes from. */
  lbName: Label | undefined;
  /** Stands after the name. */
  mark = '';
  lbCount!: Label;
  /** Turns red with the number. */
  spPlate: Sprite | undefined;
  /** Also tells how much the player has. */
  full = false;
  /** Stands over a landscape or lacquer. */
  onDark = false;
  price: ItemPrice | undefined;

  override onLoad(): void {
    this.followBag(() => this.show());
    if (this.lbName) this.node.on('click', () => this.price && openItemView(this.price.id), this);
  }

  setPrice(price: ItemPrice): void {
    this.price = price;
    if (this.lbName) {
      setTxtItemColor(this.lbName, { id: price.id });
      this.lbName.string += this.mark;
    }
    if (this.spIcon) this.autoSetSprite(this.spIcon, getSmallItemPath(price.id), undefined, false, true);
    this.show();
  }

  private show(): void {
    const { price, spPlate, lbCount, full, onDark } = this;
    if (!price) return;
    const { id, count } = price;
    // not by `itemEnough`, which also tells the player what is short
    const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(id);
    const isEnough = owned >= count;
    const alone = count ? String(formatNumToBig(count, undefined, LONG_PRICE)) : FREE;
    lbCount.string = full ? costText(count, owned) : alone;
    if (this.spIcon) this.spIcon.node.active = full || !!count;
    const [enough, short] = onDark ? [ENOUGH_ON_DARK, SHORT_ON_DARK] : [ENOUGH, SHORT];
    lbCount.node.color = isEnough ? enough : short;
    if (spPlate) spPlate.spriteFrame = frameByName(isEnough ? 'cost' : 'cost-short');
  }
}

register(price_tag);
