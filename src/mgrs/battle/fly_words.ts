import { setting } from '../../tables/setting';

/** Row of `configvalue`: which word floats up for which effect. */
const FLY_WORDS = 10120;

/** The word for an effect, or for a type of buff. */
export function flyWord(key: number | undefined): string | undefined {
  const pairs = setting(FLY_WORDS, []);
  return pairs.map(pair => pair.split(':')).find(([each]) => each === `${key}`)?.[1];
}
