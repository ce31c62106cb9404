import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  gm_sys: {},
  setting_sys: {},
};
