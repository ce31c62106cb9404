/*
 * Supplies one sample, whose callback asks the opened alert a question with coloured markup.
 */
import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  common_alert6_pop: {
    opened: view =>
      view.ask({
        title: '加速建造',
        describe:
          '是否花费<color=#b92d24><b>200</b></color>元宝立即完成\n<color=#186a78><b>校场 31级</b></color>的升级？',
      }),
  },
};
