import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  plot_sys: { data: [19, 20, 21] },
};
