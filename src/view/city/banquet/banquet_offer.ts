/*
 * Shows what one kind of banquet costs, how long it lasts and the prestige it brings. `setBanquet`
 * stores the price and fills the fixed texts, while `showPrice` writes the parts that depend on
 * the bag and runs again when the bag changes. `banquet_hold_sys` reads `isAffordable` on a click,
 * so the button and the colour of the price follow the same test.
 */
import type { BanquetRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { costText } from '../../../helpers/texts/numbers';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getTimeDownStrAtSecond } from '../../../helpers/time';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';

const TEXT = { lasts: 1002360, prestige: 1002361, owned: 1002362 };

/** What a banquet of a kind costs and brings to its host. */
export class banquet_offer extends BaseComponent {
  cell!: item_cell;
  txtTime!: Label;
  txtGet!: Label;
  txtConsume!: Label;
  txtNum!: Label;
  spPlate!: Sprite;
  spIcon!: Sprite;
  /**
   * The first item of `consume`; further ones would be neither shown nor tested.
   */
  private price: { id: number; count: number } | undefined;

  /**
   * Follows the bag from loading on, while the price comes later with `setBanquet`. That is why
   * `owned` and `showPrice` have fallbacks for a price that is not set.
   */
  override onLoad(): void {
    this.followBag(() => this.showPrice());
  }

  setBanquet({ time = 0, rewards, consume }: BanquetRow): void {
    this.price = getItemDataAtStr(consume, false)[0];
    this.cell.setItem({ id: this.price.id });
    this.autoSetItemSprite(this.spIcon, this.price.id);
    this.txtTime.string = i18n(TEXT.lasts, getTimeDownStrAtSecond(time));
    this.txtGet.string = i18n(TEXT.prestige, getItemDataAtStr(rewards, false)[0].count);
    // Needed here as well, since a new price changes the texts without any change in the bag.
    this.showPrice();
  }

  private get owned(): number {
    return kivra.DataMgr.getDataInst('Bag').getItemCount(this.price?.id ?? 0);
  }

  /**
   * Worked out on each read, so a click is judged by what the bag holds at that moment.
   */
  get isAffordable(): boolean {
    return hasAll(this.price);
  }

  private showPrice(): void {
    const { owned, isAffordable, txtNum } = this;
    this.txtConsume.string = i18n(TEXT.owned, owned);
    txtNum.string = costText(this.price?.count ?? 1, owned);
    txtNum.node.color = isAffordable ? ENOUGH : SHORT;
    this.spPlate.spriteFrame = frameByName(isAffordable ? 'cost' : 'cost-short');
  }
}

register(banquet_offer);
