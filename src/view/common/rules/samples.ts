import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  common_rule_pop: { data: { i18Id: 1001011, titleId: 1001115, underId: '上阵名额随主公等级增加' } },
};
