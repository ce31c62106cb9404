import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  main_fly_tips: { opened: view => view.setCoinArr([1, 4]) },
};
