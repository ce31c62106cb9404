/*
 * Gives popups about items the data for their samples.
 */
import { ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  common_info_pop: { data: { id: ITEM.qilinSwordPlan } },
  common_iteminfo_pop: { data: ITEM.recruitOrder },
  common_itemadd_pop: { data: { id: ITEM.coinBag, num: 30, min: 1, max: 30 } },
  common_itemTips_pop: {
    opened(view) {
      // Stores the id that the next call looks up, so it must come first.
      view.setData({ itemData: { id: ITEM.martialNotes } });
      view.showWayBotton();
    },
  },
};
