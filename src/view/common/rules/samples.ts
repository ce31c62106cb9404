import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  common_rule_pop: { data: { i18Id: 1001011, titleId: 1001115, underId: '上阵名额随主公等级增加' } },
  comon_rule_pop: { data: { content: '1. 每日可挑战三次\n2. 胜者得荣誉', tips: '点击空白处关闭' } },
  common_webview_pop: {
    data: { url: '', title: '攻略' },
    opened: view => view.setContent("第一章\n武将升级需要经验。\n更多请看<a href='https://example.com'>攻略大全</a>"),
  },
  common_webview_unit: { rows: ['武将升级需要经验。'] },
};
