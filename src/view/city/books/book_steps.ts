import type { MainCity } from '../../../../content/made/messages';
import type { BooklevelRow, BookrankRow } from '../../../../content/tables/city/city.rows';
import type { Attributes } from '../../../../content/tables/forms';
import { merged } from '../../../helpers/things/attributes';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { rowWith } from '../../../tables/row_with';

/** A book that the player has, with what it has reached. */
export interface BookEntry {
  bookInfo: MainCity.CityBook;
  levelCfg?: BooklevelRow;
  /** None before the first rank. */
  rankCfg?: BookrankRow;
}

export const levelRow = ({ type, bookId, lv = 0 }: MainCity.CityBook, more = 0) =>
  rowWith('booklevel', { type, bookid: bookId, lv: lv + more });

export const rankRow = ({ type, bookId, rank = 0 }: MainCity.CityBook, more = 0) =>
  rowWith('bookrank', { type, bookid: bookId, rank: rank + more });

/** Copies that the next level takes; nothing after the last. */
export const copiesFor = (book: MainCity.CityBook) =>
  levelRow(book, 1) && getItemDataAtStr(levelRow(book)?.consumes, false)[0];

export const entryOf = (bookInfo: MainCity.CityBook): BookEntry => ({
  bookInfo,
  levelCfg: levelRow(bookInfo),
  rankCfg: bookInfo.rank ? rankRow(bookInfo) : undefined,
});

/** What books give together, in the order in which it is met. */
export const gainsOf = (books: readonly BookEntry[]): Attributes =>
  merged(books.flatMap(({ rankCfg, levelCfg }) => [...(rankCfg?.attr ?? []), ...(levelCfg?.attr ?? [])]));
