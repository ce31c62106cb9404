/*
 * Keeps the slices of the city, such as buildings, books, paintings and finds, in step with the
 * server's answers. Most reducers here look up an entry by its key, change it in place and return
 * the same slice. Those of the stove and the school are spread in from their own module.
 */
import type { MainCity as Messages, Slices } from '../../../content/made/messages';
import { batchChangeValue, dataOf } from '../../helpers/data';
import { getServTime } from '../../helpers/time';
import type { Reducers } from '../../newReducer';
import { rowWith } from '../../tables/row_with';
import { changeList, changeRecord, Opt } from '../shared/lists';
import { change } from '../shared/slices';
import { school, stove } from './main_city/workshops';

type City = Slices['CityBuildInfo'];
type Books = Slices['CityBookData'];
type Hall = Slices['TongData'];

const PLACE = 1;

function changeBuilding(city: City, changes: Partial<Messages.Building>) {
  changeRecord(city.list, changes, 'id');
  return city;
}

/** Books of different types share their numbers. */
function changeBook(books: Books, message: Partial<Messages.CityBook>) {
  books.list ??= [];
  // Both keys have to match. A book that is not found is added with the message as its entry.
  const book = dataOf(books.list, ['type', 'bookId'], [message.type, message.bookId]);
  if (book) Object.assign(book, message);
  else books.list.push(message as Messages.CityBook);
  return books;
}

export const MainCity: Reducers<'MainCity'> = {
  ...stove,
  ...school,

  /** The table knows how long it takes. */
  MsgBuildLvUpRsp(city: City, { buildId: id }) {
    const { lv } = dataOf(city.list, 'id', id) ?? {};
    // The row is that of the level before the upgrade. With lvcd 60 at server time 1000 the
    // building is done at 1060; without a row the city stays as it is.
    const { lvcd } = rowWith('maincity', { buildid: id, lv }) ?? {};
    return lvcd === undefined ? city : changeBuilding(city, { id, lvExpire: getServTime() + lvcd });
  },

  MsgBuildLvUpSuccRsp: (city: City, { buildId: id, buildLv: lv }) => changeBuilding(city, { id, lv }),
  MsgQuickBuildLvUpRsp: (city: City, { buildId: id, time }) => changeBuilding(city, { id, lvExpire: time }),

  MsgBuildRwdUpdate(city: City, { list = [] }) {
    for (const { buildId: id, itemList } of list) changeBuilding(city, { id, itemList });
    return city;
  },

  MsgBlessRsp(temple: Slices['TempleData'], message) {
    changeRecord(temple.list, message, 'type');
    return temple;
  },

  MsgBookLvUpRsp: changeBook,
  MsgBookRankUpRsp: changeBook,

  MsgChangeMagicPosRsp(camp: Slices['MagicData'], message) {
    camp.list ??= [];
    // Any type other than PLACE takes the entry away.
    changeList(camp.list, message.type === PLACE ? Opt.ADD : Opt.REMOVE, message, 'pos');
    return camp;
  },

  MsgActivePaintRsp(hall: Hall, { id }) {
    hall.paint ??= [];
    hall.paint.push({ id, lv: 1, use: false });
    return hall;
  },

  MsgPaintLvUpRsp(hall: Hall, { id }) {
    const painting = dataOf(hall.paint, 'id', id);
    if (painting) painting.lv++;
    return hall;
  },

  MsgSelectPaintRsp(hall: Hall, { id }) {
    // All are cleared first; the other way round the chosen painting would lose its mark too.
    batchChangeValue(hall.paint, 'use', false);
    changeRecord(hall.paint, { id, use: true }, 'id');
    return hall;
  },

  /** What was found is taken in, each thing once with its whole count. */
  MsgSageUnderstandRsp(sage: Slices['SageInfo']) {
    // Starts empty, so the former storeRwd is replaced, not added to. Finds of 2 and 3 with the
    // same id become one entry of 5; the sum is written into the first find itself, which is fine
    // because sageRwd is emptied below.
    const storeRwd: typeof sage.storeRwd = [];
    for (const found of sage.sageRwd ?? []) {
      const same = dataOf(storeRwd, 'id', found.id);
      if (same) same.count += found.count;
      else storeRwd.push(found);
    }
    return change(sage, { storeRwd, sageRwd: [] });
  },
};
