import type { Badges } from '../../../mgrs/redpoint/keys';
import { copiesFor } from './book_steps';

/** The player has enough copies for the next level of a book. */
function canStudy(): boolean {
  const bag = kivra.DataMgr.getDataInst('Bag');
  const books = kivra.NewStore.getData('CityBookData').list ?? [];
  return books.some(book => {
    const price = copiesFor(book);
    return !!price && bag.getItemCount(price.id) >= price.count;
  });
}

export const badges: Badges = {
  1028: { value: canStudy, events: ['MsgBookBuildInfoRsp', 'MsgBookLvUpRsp', 'MsgMapBagItemDataUpdate'] },
};
