import { byWeights } from '../../../helpers/things/sorting';
import { Config } from '../../../tables/config';

interface Thing {
  id: number;
}

const item = ({ id }: Thing) => Config('item')?.[id];
/** `isuse` of what can be used or composed. */
const USEFUL: unknown[] = [1, 3];

/** What can be used first, then the best; what no table knows comes last. */
export const bagOrder = byWeights<Thing>(
  thing => Number(!!item(thing)),
  thing => Number(USEFUL.includes(item(thing)?.isuse)),
  thing => item(thing)?.quality ?? 0,
  ({ id }) => -id,
);
