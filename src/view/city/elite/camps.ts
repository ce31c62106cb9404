import { HERO, ITEM } from '../../../../content/names';

/** The four camps: who stands for each, its tokens, and the number of its draw. */
export const CAMPS = [
  { name: '魏', hero: HERO.caoCao, token: ITEM.weiToken, icon: 'token-wei', drawId: 9 },
  { name: '蜀', hero: HERO.guanYu, token: ITEM.shuToken, icon: 'token-shu', drawId: 10 },
  { name: '吴', hero: HERO.zhouYu, token: ITEM.wuToken, icon: 'token-wu', drawId: 11 },
  { name: '群', hero: HERO.lvBu, token: ITEM.qunToken, icon: 'token-qun', drawId: 12 },
] as const;
