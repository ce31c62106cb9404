import { attributesOf, type Gains } from '../../../content/rules/attributes';
import type { Role } from '../../world/roles';
import { table } from '../../world/tables';
import type { Hero } from './team';

/** What a feature gives to a hero of a role: by the gear that it wears, say, or to all alike. */
type Source = (role: Role, hero: Hero) => Gains;

const sources: Source[] = [];

/** Makes heroes stronger. The team's page, its power and every battle go by it. */
export function strengthen(source: Source): void {
  sources.push(source);
}

/** All attributes of a hero. */
export const strengthOf = (role: Role, hero: Hero): Record<number, number> => strengthAt(role, hero, hero.lv)[0];

/** The same at some levels. */
export function strengthAt(role: Role, hero: Hero, ...levels: number[]): Record<number, number>[] {
  const gains = sources.flatMap(source => source(role, hero));
  return levels.map(lv => attributesOf(table('card')[hero.id], { ...hero, lv }, gains));
}
