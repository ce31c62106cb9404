import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  login_story_sys: {},
  plot_sys: { data: [19, 20, 21] },
};
