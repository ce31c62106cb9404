/*
 * Decides from an item's row and the player's stored progress whether the item can be used now.
 * The answer is the number of a text, so the caller can show the reason directly, and `undefined`
 * lets the use go on.
 */
import { SETTING } from '../../../../content/names';
import type { ItemRow } from '../../../../content/tables/common/basis.rows';
import { dataOf } from '../../../helpers/data';
import { setting } from '../../../tables/setting';

const TEXT = { levelTooLow: 1001172, bookIsFull: 1001076, needsLegion: 1001242 };
/** What a red packet that goes to the own legion has as its first value. */
const LEGION_PACKET = 2;

/** The text that tells why an item cannot be used now; nothing when it can. */
export function refusalOf({ effecttype, effectcondition = 0, effectvalue = [] }: ItemRow): number | undefined {
  const { NewStore, DataMgr } = kivra;
  // Reaching the level is enough: 3 against a condition of 3 passes, 2 does not. A missing level
  // counts as 0, and so does a missing condition, which then refuses nobody.
  const needsLevel = (level = 0) => (level < effectcondition ? TEXT.levelTooLow : undefined);
  switch (effecttype) {
    case 'SWUSEPAPER':
    case 'SWPAPER':
      return needsLevel(NewStore.getData('StoveAllData').swLv);
    case 'STPAPER':
      return needsLevel(NewStore.getData('SchoolAllData').stLv);
    case 'STUSEPAPERPART':
    case 'STUSEPAPER':
    case 'DRILLLIMIT':
    case 'CARDSTART':
      return needsLevel(DataMgr.getDataInst('Card').getMyHeroCardData()?.level);
    case 'STUDTBOOK':
      return isBookFull(effectvalue) ? TEXT.bookIsFull : undefined;
    case 'REDBAG':
      return effectvalue[0] === LEGION_PACKET && !NewStore.getData('roleInfo').roleData?.aid
        ? TEXT.needsLegion
        : undefined;
    // Effects without a rule here are not held back.
    default:
      return undefined;
  }
}

function isBookFull([type, bookId]: number[]): boolean {
  // Both values must match, since a book is found by its type together with its id. A book that is
  // not in the list counts as not full.
  const book = dataOf(kivra.NewStore.getData('CityBookData').list, ['type', 'bookId'], [type, bookId]);
  // Without the setting the limit is infinite, so no book is full.
  return !!book && book.lv >= setting(SETTING.bookLevels, Number.POSITIVE_INFINITY);
}
