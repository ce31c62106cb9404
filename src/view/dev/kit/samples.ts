import { collect } from '../../../lib/collect';
import type { Sample } from './sample';

/** What views get to show, by their names. It stands in `samples.ts` beside the views. */
export const samples: Record<string, Sample<never>> = collect(
  import.meta.glob('../../*/*/samples.ts', { eager: true, import: 'samples' }),
);
