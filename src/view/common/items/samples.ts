import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  common_info_pop: { data: { id: 4507 } },
  common_iteminfo_pop: { data: 1019 },
  common_itemadd_pop: { data: { id: 2006, num: 30, min: 1, max: 30 } },
  common_itemTips_pop: {
    opened(view) {
      view.setData({ itemData: { id: 1001 } });
      view.showWayBotton();
    },
  },
};
