/*
 * Keeps the list of mails up to date in place, matching them by `mailId`.
 */
import type { Slices } from '../../../content/made/messages';
import { copyObj, dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';

export const Mail: Reducers<'Mail'> = {
  /** A changed mail comes with its changed fields only. */
  MsgMailUpdate(mails: Slices['mailInfo'], { list = [] }) {
    mails.list ??= [];
    for (const { opt, mail } of list) {
      const isChange = opt === Opt.REPLACE;
      const known = isChange && dataOf(mails.list, 'mailId', mail.mailId);
      // Copying into the known mail keeps the fields that were not sent. A change to an unknown
      // mail is filed as an addition instead.
      if (known) copyObj(mail, known);
      else changeList(mails.list, isChange ? Opt.ADD : opt, mail, 'mailId');
    }
    return mails;
  },
};
