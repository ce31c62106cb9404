/*
 * Made-up books and a bag for opening the library and its parts without a server.
 */
import type { MainCity } from '../../../../content/made/messages';
import { ITEM } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';
import { entryOf } from './book_steps';

/**
 * The level comes before the rank: book(1, 2, 2, 3) is book 2 of kind 1 at level 2, rank 3.
 */
const book = (type: number, bookId: number, lv: number, rank: number): MainCity.CityBook => ({
  type,
  bookId,
  lv,
  rank,
});
/**
 * Books 2 and 1 are out of order on purpose of the sort; two books have level 0, and kind 2 has a
 * single one.
 */
const books = [book(1, 2, 2, 3), book(1, 1, 3, 5), book(1, 3, 5, 4), book(1, 4, 0, 1), book(2, 1, 0, 1)];

const reader = {
  ...ownRole,
  MsgBookBuildInfoRsp: { list: books },
  MsgBagDataRsp: { mapBag: stacks([ITEM.artOfWar, 16], [ITEM.mengdeBook, 1]) },
};

export const samples: Samples = {
  city_book_sys: { messages: reader },
  city_book_unit: {
    messages: reader,
    // only tables that are there know it
    get rows() {
      return books.slice(0, 2).map(entryOf);
    },
  },
  city_btn_unit: { rows: ['兵法', '经史'].map(name => ({ name, clickBack() {} })) },
};
