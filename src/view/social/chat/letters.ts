/*
 * Answers what the list and the single mail need to know about a letter: whether it is done, where
 * it stands, what it says and whether its gifts fit. A mail with gifts is judged by `state`, one
 * without by `status`. None of the functions changes a letter.
 */
import type { Mail } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { playerText } from '../../../../content/schema/player_text';
import { i18n } from '../../../helpers/i18n';
import { getMailTxt } from '../../../helpers/texts/text';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

type Letter = Mail.Mail;

const SYSTEM = '&&SYSTEM&&';
/** Rows of `i18n`. */
const [NONE, SYSTEM_NAME, GUESSED] = [1001693, 1002228, 1002155];
/**
 * The first belongs to `status`, the other two to `state`, so the two equal numbers never meet.
 */
const [READ, CLAIMABLE, CLAIMED] = [1, 1, 2];
const EQUIPMENT = { bag: 2, place: 1 };

export const hasGifts = ({ attach }: Letter) => !!attach?.length;
export const isClaimable = (letter: Letter) => hasGifts(letter) && letter.state === CLAIMABLE;
export const isDone = (letter: Letter) => (hasGifts(letter) ? letter.state === CLAIMED : letter.status === READ);

/** What is still to be done comes first, then the newest. */
export function inOrder(letters: readonly Letter[]): Letter[] {
  // Done counts as 1 and not done as 0; only when the difference is 0 does the time decide. The
  // given list keeps its order, as `toSorted` returns a new one.
  return letters.toSorted((one, other) => Number(isDone(one)) - Number(isDone(other)) || other.time - one.time);
}

export function titleOf({ titleId, titleStr = '' }: Letter): string {
  return titleId ? i18n(titleId, titleStr) || i18n(NONE) : titleStr;
}

/** As markup. */
export function textOf({ txtId, str = [] }: Letter): string {
  const [first = ''] = str;
  if (!txtId) return playerText(first);
  // Here the first string is the id of a row in `partyguess`: '3' puts the question of row 3 into
  // the text. An unknown id leaves the question empty.
  if (txtId === GUESSED) return i18n(txtId, Config('partyguess')?.[first]?.question ?? '');
  return getMailTxt(
    i18n(txtId) || i18n(NONE),
    str.map(text => playerText(text)),
  );
}

export const senderOf = ({ name }: Letter) => (name === SYSTEM ? i18n(SYSTEM_NAME) : name);

/** Whether nothing in these letters has a place in the bag. */
export function hasNoRoom(letters: readonly Letter[]): boolean {
  const gifts = letters.flatMap(({ attach = [] }) => attach);
  const { length } = kivra.DataMgr.getDataInst('Bag').getItemList(EQUIPMENT.bag);
  // Without such an entry `Number` gives NaN, the comparison fails and the bag counts as not full.
  const isFull = length >= Number(setting(SETTING.bagSize, [])[EQUIPMENT.place]);
  // One gift of another type is enough for the answer to be false. An item without a type in the
  // table counts as equipment.
  return isFull && gifts.every(({ id }) => (Config('item')?.[id]?.type ?? 'EQUIPMENT') === 'EQUIPMENT');
}
