/*
 * Shows an offer of a shop as a tile and passes a click on to choose. setData runs in a fixed
 * order: showGoods keeps the item's id, showLimit works out what is left, and showPrice and the
 * click rely on that. An entry can also ask to be clicked as soon as it is shown.
 */
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { price_button } from '../../../kit/offers/price_button';
import { PALE } from '../../../kit/offers/reward_row';
import { look, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import type { MallEntry } from './common_shop_base';
import { OfferRow } from './offer_row';
import { leftOf, limitOf } from './offers';

const TEXT = { limit: 1001100, dailyLimit: 1001101 };

/** Something that a shop sells, with its price. */
export class city_shop_unit extends OfferRow {
  spFrame!: Sprite;
  txtName!: Label;
  goods!: item_cell;
  txtLimit!: Label;
  price!: price_button;
  ndSoldOut!: Node;
  private itemId = 0;
  private left = 0;

  initData(_index: number, entry: MallEntry): void {
    this.setData(entry);
  }

  setData(entry: MallEntry): void {
    const { mallCfg, buyInfo, clickMall, shopWidth, showHeight } = entry;
    this.offer = mallCfg;
    if (shopWidth) this.node.width = shopWidth;
    if (showHeight) this.node.height = showHeight;
    // Only the first item of the reward is shown. If there is none, the tile is still drawn, with
    // an empty cell and the id 0.
    const [gain] = getRewardItemData(mallCfg.itemModelId ?? 0, false);
    if (!gain) console.log('没这个奖励吗', mallCfg.itemModelId);
    this.showGoods(gain);
    this.showLimit(buyInfo?.count ?? 0);
    this.showPrice(mallCfg);
    // Comes last, because the click passes on the itemId and left that were set above.
    if (clickMall !== mallCfg.id) return;
    // not again when the row comes back into sight
    entry.clickMall = 0;
    this.didClickBtn();
  }

  /**
   * A single item gets no number: a count of 1 becomes undefined, while 5 stays 5.
   */
  private showGoods({ id, count }: { id: number; count: number } = { id: 0, count: 0 }): void {
    this.itemId = id;
    this.goods.setItem(id ? { id, count: count > 1 ? count : undefined } : undefined);
    setTxtItemColor(this.txtName, { id });
  }

  /**
   * With 3 bought of 5 the line ends in 3/5; without a limit it is empty. Frame, stamp, colour and
   * opacity are set for both cases, since the row may have shown a sold-out offer before.
   */
  private showLimit(bought: number): void {
    const { offer } = this;
    const limit = limitOf(offer);
    this.left = leftOf(offer, bought);
    const isSoldOut = !this.left;
    const caption = i18n(offer.countlimit ? TEXT.limit : TEXT.dailyLimit);
    this.txtLimit.string = limit ? `${caption}${bought}/${limit}` : '';
    this.txtLimit.node.color = isSoldOut ? SHORT : look.note.color;
    this.spFrame.spriteFrame = frameByName(isSoldOut ? 'row-off' : 'row');
    this.ndSoldOut.active = isSoldOut;
    this.goods.node.opacity = this.txtName.node.opacity = isSoldOut ? PALE : OPAQUE;
  }

  /**
   * Needs left from showLimit. A sold-out offer still hands its cost over, as text.
   */
  private showPrice({ costtype = 0, cost = 0 }: MallRow): void {
    if (this.left) this.price.setPrice({ id: costtype, count: cost });
    else this.price.setSoldOut(String(cost));
  }

  didClickBtn(): void {
    this.choose(this.itemId, this.left);
  }
}

register(city_shop_unit);
