import { SETTING } from '../../../content/names';
import { setting } from '../../tables/setting';

/** The word for an effect, or for a type of buff. */
export function flyWord(key: number | undefined): string | undefined {
  const pairs = setting(SETTING.flyingWords, []);
  return pairs.map(pair => pair.split(':')).find(([each]) => each === `${key}`)?.[1];
}
