/*
 * Sample data for the windows that show gains; the share window gets none, as it reads the
 * player's state itself.
 */
import { CURRENCY, HERO, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';

/**
 * Seven things need two rows of four, so the scroll has to grow; the preview takes the first three
 * and stays at one row.
 */
const rewards = [
  { id: CURRENCY.gold, count: 200 },
  { id: ITEM.recruitOrder, count: 2 },
  { id: ITEM.darkIron, count: 6 },
  { id: ITEM.rankPill, count: 12 },
  { id: ITEM.refiningStone, count: 20 },
  { id: CURRENCY.experience, count: 24_000 },
  { id: CURRENCY.coin, count: 50_000 },
];

/**
 * Ten heroes make two rows of five cards, and two of them come twice, so duplicates are covered
 * too.
 */
export const samples: Samples = {
  common_get_sys: { data: { itemList: rewards } },
  common_gettank_sys: {
    data: {
      list: [
        HERO.sunShangxiang,
        HERO.ganNing,
        HERO.zhangLiao,
        HERO.pangTong,
        HERO.maChao,
        HERO.diaoChan,
        HERO.pangTong,
        HERO.sunShangxiang,
        HERO.xiahouDun,
        HERO.dianWei,
      ],
    },
  },
  common_share_sys: {},
  weapon_pass_sys: { data: { reward: rewards.slice(0, 3), txtNameId: 1001330 } },
};
