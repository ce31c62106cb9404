/*
 * Keeps the partners and their attributes in two slices, as arrays where the place tells the
 * partner. A full message numbers the partners, and later ones replace or change the one at their
 * index. Updates for a partner that is not there are dropped.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { merge } from '../shared/slices';

type Partners = Slices['partnerInfo'];

/** Messages count partners from 1, the slices from 0. */
export const Partner: Reducers<'Partner'> = {
  MsgPartnerDataRsp(partners: Partners, message) {
    // The place in the message becomes paridx, which other updates derive as index - 1.
    message.partner?.forEach((each, paridx) => {
      Object.assign(each, { paridx });
    });
    return merge(partners, message);
  },

  MsgPartnerUpdate({ partner }: Partners, { index, data }) {
    const paridx = index - 1;
    const changed = Object.assign(data, { paridx });
    if (partner) partner[paridx] = changed;
  },

  MsgPartnerExpUpdate({ partner }: Partners, { partnerIndex, exp, lv, attr }) {
    const one = partner?.[partnerIndex - 1];
    if (!one) return;
    // Both differences need the old values, so they come before the assignment. Each side is
    // rounded down first: from 10.9 to 12.1 counts as 2.
    const expChange = Math.floor(exp) - Math.floor(one.exp);
    const lvChange = Math.floor(lv) - Math.floor(one.lv);
    Object.assign(one, { expChange, lvChange, exp, lv, attr });
  },

  MsgPartnerEquipUpdate({ partner }: Partners, { partnerIndex, equip }) {
    const one = partner?.[partnerIndex - 1];
    if (one) one.equip = equip;
  },

  MsgPartnerAttrRsp: merge,

  MsgPartnerAttrUpdate(attributes: Slices['parAttrInfo'], { data = [] }) {
    attributes.data ??= [];
    // Partner 3 goes to place 2, whatever the order of the message.
    for (const each of data) attributes.data[each.partnerIndex - 1] = each;
    return attributes;
  },
};
