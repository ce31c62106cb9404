import { tidy } from '../../../content/rules/economy';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { FOUR, gain, itemRows } from '../pieces';
import { amounts, span } from '../rows';

const track = tracks.booklevel;
const KINDS = 3;

const books = Object.entries(itemRows)
  .filter(([, { effecttype }]) => effecttype === 'STUDTBOOK')
  .map(([book, { effectvalue = [] }]) => ({ type: effectvalue[0], bookid: effectvalue[1], book: Number(book) }));

/** Levels and ranks share what books give; the four of a kind give all of a measure together. */
const gainAt = (step: number, bookid: number) =>
  step ? gain(track.flat!(step, 1) / 2 / KINDS, FOUR[bookid]) : undefined;

/** Support that leads to a rank. */
const rankPrice = (rank: number) => tidy(1500 * rank ** 3);

export const booklevel = books.flatMap(({ type, bookid, book }) =>
  span(0, track.cap).map(lv => ({
    type,
    lv,
    bookid,
    book,
    attr: gainAt(lv, bookid),
    consumes: lv < track.cap ? amounts([book, stepPrice(track, lv + 1)]) : undefined,
  })),
);

/** An opened book has the first rank. */
export const bookrank = books.flatMap(({ type, bookid, book }) =>
  span(1, track.cap).map(rank => ({
    type,
    rank,
    bookid,
    book,
    attr: gainAt(rank, bookid),
    consumes: rank < track.cap ? rankPrice(rank + 1) : undefined,
  })),
);
