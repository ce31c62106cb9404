/*
 * Holds sample data with which the rule and page views can be shown on their own.
 */
import type { Samples } from '../../dev/kit/sample';

const PAGE = `一、开局
先在关前挂机，铜钱与经验会自己攒下。武将等级不能超过主公，所以主公先升。
二、阵容
前排以盾与骑为先，后排放弓与谋士。同一阵营的武将越多，全队越强。
三、主城
升级主府，别的建筑才能跟着升。宗庙的祈愿对全队有效，不必吝惜福缘。
更多请看<a href='https://example.com'>攻略大全</a>`;

export const samples: Samples = {
  common_rule_pop: { data: { i18Id: 1001011, titleId: 1001115, underId: '上阵名额随主公等级增加' } },
  comon_rule_pop: { data: { content: '1. 每日可挑战三次\n2. 胜者得荣誉', tips: '点击空白处关闭' } },
  common_webview_pop: {
    data: { url: '', title: '攻略' },
    // Hands the page straight to setContent, the step that an answer from the web would also
    // reach.
    opened: view => view.setContent(PAGE),
  },
  common_webview_unit: { rows: ['武将升级需要经验。'] },
};
