import { allAsked, allHad, type Economy, sourcesIn } from '../sources/sources';

/** Prices in things that nobody can have. */
export function* sourceFaults(economy: Economy): Generator<string> {
  const { tables } = economy;
  const had = allHad(sourcesIn(economy), tables);
  for (const [id, place] of allAsked(economy)) {
    if (!had.has(id)) yield `${place} asks for ${id} ${tables.get('item')?.[id]?.name}, which nobody gives`;
  }
}
