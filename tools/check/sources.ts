import { functions } from '../functions';
import { COMING } from '../sources/coming';
import { allAsked, allHad, type Economy, sourcesIn } from '../sources/sources';

/** Prices in things that nobody can have, and things that are no longer to come. */
export function* sourceFaults(economy: Economy, coming = COMING): Generator<string> {
  const { tables } = economy;
  const sources = sourcesIn(economy);
  const had = allHad(sources, tables);
  const called = (id: number) => `${id} ${tables.get('item')?.[id]?.name}`;
  for (const [name, things] of Object.entries(coming)) {
    const place = `tools/sources/coming.ts: ${name}`;
    if (!Object.values(functions).some(button => button.name === name)) yield `${place} is the name of no function`;
    for (const id of things) if (had.has(id)) yield `${place} is not waited for any more: players get ${called(id)}`;
  }
  const later = Object.values(coming).map(gives => ({ buttons: [], gives }));
  const atLast = allHad([...sources, ...later], tables);
  for (const [id, place] of allAsked(economy)) {
    if (!atLast.has(id)) yield `${place} asks for ${called(id)}, which nobody gives`;
  }
}
