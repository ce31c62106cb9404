import { BUTTON } from '../../../../content/names';
import { hasAll } from '../../../helpers/things/prices';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { copiesFor } from './book_steps';

/** The player has enough copies for the next level of a book. */
function canStudy(): boolean {
  const books = kivra.NewStore.getData('CityBookData').list ?? [];
  return books.some(book => hasAll(copiesFor(book)));
}

export const badges: Badges = {
  [BUTTON.library]: { value: canStudy, events: ['MsgBookBuildInfoRsp', 'MsgBookLvUpRsp', 'MsgMapBagItemDataUpdate'] },
};
