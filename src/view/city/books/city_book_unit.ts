/*
 * Shows one book and sends the requests that raise it. initData takes the entry and paints
 * everything; a change of the bag repaints the copies alone. Both requests name the book by type
 * and bookId together, as the same bookId can occur in more than one kind.
 */
import { CURRENCY } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { setAlertName } from '../../../helpers/texts/markup';
import { costText } from '../../../helpers/texts/numbers';
import { hasAll } from '../../../helpers/things/prices';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { lang } from '../../../tables/lang_cn';
import { type BookEntry, copiesFor, gainsOf, rankRow } from './book_steps';

const TEXT = { highest: 1001114, tooPoor: 1001104, study: 1001513 };

/** A book with its rank and its level. Copies of it raise the one, support the other. */
export class city_book_unit extends BaseComponent {
  txtName!: Label;
  attributes!: attribute_list;
  /** Copies that the next level takes. */
  txtCopies!: Label;
  ndUpLv!: Node;
  ndConsume!: Node;
  price!: price_tag;
  private entry!: BookEntry;

  override onLoad(): void {
    this.followBag(() => this.showCopies());
  }

  initData(_index: number, entry: BookEntry): void {
    // Stored first, because bookId and showCopies below read it.
    this.entry = entry;
    const { bookInfo, rankCfg } = entry;
    const { lv = 0, rank = 0 } = bookInfo;
    setTxtItemColor(this.txtName, { id: this.bookId });
    // Appends to the string the label already has, so it must follow setTxtItemColor. Rank 3 and
    // level 2 add 3 with the word for grade, then (+2).
    this.txtName.string += `(${rank}${lang.Grade})(+${lv})`;
    this.attributes.setGains(gainsOf([entry]));
    // Without a row for the next rank the book is at its highest, and price and button go.
    this.ndConsume.active = !!rankRow(bookInfo, 1);
    // The price stands in the row of the present rank, not of the next; a book of rank 0 has no
    // such row and costs 0.
    this.price.setPrice({ id: CURRENCY.support, count: rankCfg?.consumes ?? 0 });
    this.showCopies();
  }

  private get bookId(): number {
    const { rankCfg, levelCfg } = this.entry;
    // Rank row first, then level row; 0 if neither is there.
    return rankCfg?.book ?? levelCfg?.book ?? 0;
  }

  private showCopies(): void {
    const copies = copiesFor(this.entry.bookInfo);
    const owned = copies ? kivra.DataMgr.getDataInst('Bag').getItemCount(copies.id) : 0;
    this.txtCopies.string = copies ? `典籍${costText(copies.count, owned)}` : '';
    // After the last level copiesFor gives nothing, so the button hides; it also hides with 2
    // copies owned where 3 are needed.
    this.ndUpLv.active = !!copies && owned >= copies.count;
  }

  didClickUpLv(): void {
    const { bookInfo } = this.entry;
    const { type, bookId } = bookInfo;
    const copies = copiesFor(bookInfo);
    // Nothing is sent until the player confirms the alert.
    if (!copies) return;
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.study, setAlertName(copies.id) + countText(copies.count)),
      sureCallback: () => kivra.Net.request(Proto_MAP.MainCity.MsgBookLvUpReq, { type, bookId }),
    });
  }

  didClickUpRank(): void {
    const { bookInfo, rankCfg } = this.entry;
    const { type, bookId } = bookInfo;
    // The highest rank is tested first, so that a finished book is not reported as a lack of
    // support.
    if (!rankRow(bookInfo, 1)) tell(TEXT.highest);
    else if (!hasAll({ id: CURRENCY.support, count: rankCfg?.consumes ?? 0 })) tell(TEXT.tooPoor);
    else kivra.Net.request(Proto_MAP.MainCity.MsgBookRankUpReq, { type, bookId });
  }
}

register(city_book_unit);
