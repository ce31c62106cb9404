import { HERO } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';

const met = [
  HERO.lvBu,
  HERO.zhaoYun,
  HERO.guanYu,
  HERO.huangZhong,
  HERO.dianWei,
  HERO.xiahouDun,
  HERO.diaoChan,
  HERO.sunShangxiang,
  HERO.ganNing,
];
const heroes = met.slice(0, 6).map((id, place) => ({ id, isMet: place % 3 !== 1 }));

export const samples: Samples = {
  common_book_sys: { messages: { MsgUpdateBookletRsp: { list: met } } },
  common_book_unit: { rows: [{ quality: 7, heroes }] },
  common_book2_unit: { rows: heroes },
};
