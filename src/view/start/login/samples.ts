import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  login_reconnect_pop: { data: { type: 2 } },
};
