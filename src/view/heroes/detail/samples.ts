import { HERO } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  card_detail_pop: { data: { item: { id: HERO.zhaoYun, pos: 2, level: 96, rank: 6, star: 4, awaken: 1 } } },
};
