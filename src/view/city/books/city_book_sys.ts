/*
 * Shows the books of one kind and the sum of their gains. A tab hands its kind to _clickTopBtn,
 * which keeps it and redraws; messages about books redraw with the kind kept so far. The books
 * come from the store on each redraw, so the view holds nothing but the chosen kind.
 */
import { CURRENCY, SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { attributeTexts } from '../../../helpers/things/attributes';
import type { row_grid } from '../../../kit/row_grid';
import { ENOUGH } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { type TabData, type TabRow, tabsIn } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import { type BookEntry, entryOf, gainsOf } from './book_steps';
import type { city_book_unit } from './city_book_unit';
import type { city_btn_unit } from './city_btn_unit';

const TEXT = { hint: 1001119, total: 1001118, empty: 1001120 };

/** The library: books of a kind, and what they give together. */
export class city_book_sys extends view_base {
  txtItemName!: Label;
  txtItemNum!: Label;
  txtAddAttr!: RichText;
  txtBotTips!: Label;
  ndEmpty!: Node;
  txtEmpty!: Label;
  books!: row_grid<city_book_unit>;
  vwTopBtn!: ScrollView<city_btn_unit>;
  /**
   * The kind shown first; its tab is the one that gets clickNow.
   */
  private kind = 1;

  override initWidget(): void {
    this.txtBotTips.string = i18n(TEXT.hint);
    this.txtItemName.string = `${Config('item')?.[CURRENCY.support]?.name ?? ''}:`;
    const clickBack = (tab: TabRow) => this._clickTopBtn(tab);
    this.vwTopBtn.showItem(
      tabsIn(SETTING.bookKinds).map(tab => ({ ...tab, clickNow: tab.type === this.kind, clickBack })),
    );
    this.followState(() => this._loadRoleData(), 'MsgRoleAttrUpdate', 'MsgRoleDataRsp');
    this.followState(() => this._showBooks(), 'MsgBookBuildInfoRsp', 'MsgBookRankUpRsp', 'MsgBookLvUpRsp');
    // Fills in the amount at once, without waiting for a message about the role.
    this._loadRoleData();
  }

  private _loadRoleData(): void {
    this.txtItemNum.string = String(formatNumToBig(kivra.NewStore.getData('roleInfo').roleData?.support ?? 0, 1));
  }

  _clickTopBtn(tab: TabRow): void {
    // Must be the number that books carry as type, since _showBooks compares the two strictly.
    this.kind = (tab.btnData as TabData & { type: number }).type;
    this._showBooks();
  }

  _showBooks(): void {
    const { list = [] } = kivra.NewStore.getData('CityBookData');
    // The filter makes a new array, so the sort below leaves the list in the store as it was.
    const books = list.filter(({ type }) => type === this.kind).map(entryOf);
    // This order also decides in which order the gains appear in the total, because gainsOf keeps
    // the order in which it meets them.
    books.sort((one, other) => one.bookInfo.bookId - other.bookInfo.bookId);
    this.books.showItem(books);
    this.txtAddAttr.string = i18n(TEXT.total) + totalOf(books);
    this.ndEmpty.active = !books.length;
    this.txtEmpty.string = i18n(TEXT.empty);
  }
}

/**
 * With no gains the joined text is empty, and the words of lang.NotHave take its place.
 */
function totalOf(books: readonly BookEntry[]): string {
  const gains = gainsOf(books).map(gain => {
    const { name, value } = attributeTexts(gain);
    return name + value;
  });
  return `<color=${ENOUGH}><b>${gains.join(' ') || lang.NotHave}</b></color>`;
}

register(city_book_sys);
