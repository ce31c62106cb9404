/*
 * Keeps three slices up to date: the team, the line-up and the booklet. Whole messages replace or
 * merge, while single ones change one member or one place.
 */
import type { Slices } from '../../../content/made/messages';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { replaceOrAdd } from '../shared/lists';
import { merge } from '../shared/slices';

type LineUp = Slices['fightGroupData'];

/** The heroes of the team, their places in battle, and the heroes ever owned. */
export const Card: Reducers<'Card'> = {
  MsgUpdateCardDataRsp: merge,

  MsgUpdateOneCardDataRsp(team: Slices['groupData'], { list: member }) {
    team.list ??= [];
    replaceOrAdd(team.list, member, 'pos');
    return team;
  },

  MsgFightGroupRsp(lineUp: LineUp, { list }) {
    // The old list must be saved before the next line overwrites it; the first message has no
    // predecessor and serves as both.
    lineUp.oldList = lineUp.list ?? list;
    lineUp.list = list;
    return lineUp;
  },

  MsgUpdateFightGroupRsp({ list }: LineUp, slot) {
    const place = dataOf(list, 'pos', slot.pos);
    // A taken place gets the new uid and a free one is added. Without a line-up the slot is
    // dropped.
    if (place) place.uid = slot.uid;
    else list?.push(slot);
  },

  MsgChangeFightPosRsp: (lineUp: LineUp) => lineUp,

  MsgUpdateBookletRsp(book: Slices['cardBookInfo'], { list = [] }) {
    book.list ??= [];
    book.list.push(...list);
    return book;
  },
};
