import { allAsked, allHad, type Economy, sourcesIn, useless } from '../sources/sources';

/** Prices in things that nobody can have, and things that are good for nothing. */
export function* sourceFaults(economy: Economy): Generator<string> {
  const { tables } = economy;
  const had = allHad(sourcesIn(economy), tables);
  for (const [id, place] of allAsked(economy)) {
    if (!had.has(id)) yield `${place} asks for ${id} ${tables.get('item')?.[id]?.name}, which nobody gives`;
  }
  for (const id of useless(economy)) yield `item.json: nobody has a use for ${id} ${tables.get('item')![id].name}`;
}
