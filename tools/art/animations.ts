import { effects } from '../../content/art/effects';
import { heroes } from '../../content/art/figures/heroes';
import { animation } from '../../content/art/recipes/animation';
import { FIGURE_CLIPS } from '../../content/schema/figures';

/** What tells how to play the pictures of figures and effects, by address: in one file, pages need not ask for each. */
export function animations(): Record<string, unknown> {
  const figures = Object.keys(heroes).flatMap(hero =>
    Object.values(FIGURE_CLIPS).map(clip => `art/role/${hero}/${clip}`),
  );
  const paths = [...figures, ...Object.keys(effects).map(effect => `art/effect/${effect}`)];
  return Object.fromEntries(paths.map(path => [`${path}.json`, animation(path)]));
}
