/*
 * Keeps the books that a role has opened and turns them into strength for its heroes. The list in
 * the role's `library` part is the shared state: using a book's item adds an entry, and the two
 * upgrade requests then raise its level or rank. The attributes of the rows reached feed
 * `strengthen`, so a change ends with `tellTeam`.
 */
import type { Common, MainCity as Messages } from '../../../content/made/messages';
import { BUTTON, CURRENCY } from '../../../content/names';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { effect } from '../goods/effects';
import { payFor, trade } from '../goods/trade';
import { strengthen } from '../heroes/strength';
import { tellTeam } from '../heroes/team';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';

const { MainCity } = proto;

type Book = Messages.CityBook;

const library = part('library', () => ({ books: [] as Book[] }));

const levelRow = rowsBy('booklevel', 'type', 'bookid', 'lv');
const rankRow = rowsBy('bookrank', 'type', 'bookid', 'rank');
/**
 * With `more` = 1 this looks up the next level; no row there means that the book is at its
 * highest.
 */
const levelOf = ({ type, bookId, lv }: Book, more = 0) => levelRow(type, bookId, lv + more);
const rankOf = ({ type, bookId, rank }: Book, more = 0) => rankRow(type, bookId, rank + more);

// Level and rank count side by side, and a step without a row or attributes adds nothing.
strengthen(role =>
  library(role).books.flatMap(book => [...(levelOf(book)?.attr ?? []), ...(rankOf(book)?.attr ?? [])]),
);

function tellBooks(player: Player): void {
  player.send(MainCity.MsgBookBuildInfoRsp, { list: library(player.role).books });
}
answer(MainCity.MsgBookBuildInfoReq, tellBooks);

/** The first copy of a book comes into the library; whoever wants to study it goes there. */
effect(
  'STUDTBOOK',
  whileOpen(BUTTON.library, (player, { id }: Common.Reward) => {
    const { books } = library(player.role);
    const [type, bookId] = table('item')[id].effectvalue!;
    // Checked before the trade, so that a further copy stays in the bag, where it can pay for
    // levels.
    if (find(player.role, type, bookId)) throw new Refusal(ErrorId.BookOpen);
    trade(player, { take: [{ id, count: 1 }] });
    books.push({ type, bookId, lv: 0, rank: 1 });
    tellBooks(player);
    tellTeam(player);
  }),
);

const find = (role: Role, type?: number, bookId?: number) =>
  library(role).books.find(book => book.type === type && book.bookId === bookId);

function bookOf(role: Role, type?: number, bookId?: number): Book {
  return existing(find(role, type, bookId));
}

answer(
  MainCity.MsgBookLvUpReq,
  whileOpen(BUTTON.library, (player, { type, bookId }) => {
    const book = bookOf(player.role, type, bookId);
    if (!levelOf(book, 1)) throw new Refusal(ErrorId.AtMost);
    // The price stands in the row of the present level, so it has to be read and paid before `lv`
    // goes up. Should the payment throw, the level stays as it was.
    payFor(player, levelOf(book)?.consumes);
    book.lv++;
    player.send(MainCity.MsgBookLvUpRsp, { type: book.type, bookId: book.bookId, lv: book.lv });
    tellTeam(player);
  }),
);

answer(
  MainCity.MsgBookRankUpReq,
  whileOpen(BUTTON.library, (player, { type, bookId }) => {
    const book = bookOf(player.role, type, bookId);
    if (!rankOf(book, 1)) throw new Refusal(ErrorId.AtMost);
    // Likewise the present rank's row names the price, here a plain amount of support.
    trade(player, { take: [{ id: CURRENCY.support, count: rankOf(book)!.consumes! }] });
    book.rank++;
    player.send(MainCity.MsgBookRankUpRsp, { type: book.type, bookId: book.bookId, rank: book.rank });
    tellTeam(player);
  }),
);
