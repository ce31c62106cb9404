/*
 * Holds what the features say they give against what the tables and the code really give, in both
 * directions. The sayings are gathered once and serve the checks of columns, buttons and modules.
 * After that the whole economy is compared: what is asked for with what can be had, and items with
 * their uses.
 */
import { giftsByColumn } from '../sources/features';
import { FEATURES, isGiving, sayingsIn, tradedBy } from '../sources/sayings';
import { allAsked, allHad, type Economy, sourcesIn, useless } from '../sources/sources';

/**
 * Gifts that no feature speaks of, and sayings about what is no gift; prices in things that nobody can have, and things
 * that are good for nothing.
 */
export function* sourceFaults(economy: Economy): Generator<string> {
  const { tables, references, modules } = economy;
  const nameOf = (id: number) => `${id} ${tables.get('item')?.[id]?.name}`;
  const sayings = sayingsIn(modules);
  const gifts = giftsByColumn(references, tables);
  const said = new Set(sayings.flatMap(({ columns }) => columns));
  for (const column of gifts.keys()) {
    if (!said.has(column)) yield `no feature says gives(BUTTON.…, '${column}')`;
  }
  for (const { file, buttons, columns } of sayings) {
    for (const id of buttons) {
      // An id without a row also ends up here without a type, and is reported with the name
      // undefined.
      const { name, type } = tables.get('buttonsort')?.[id] ?? {};
      if (!type) yield `${file}: ${id} ${name} opens no view, and is no way to what it gives`;
    }
    for (const column of columns) if (!gifts.has(column)) yield `${file}: ${column} holds no rewards`;
  }
  for (const [file, module] of modules) {
    if (!FEATURES.test(file)) continue;
    const own = sayings.filter(saying => saying.file === file);
    const things = own.flatMap(saying => saying.things);
    const unsaid = tradedBy(file, modules).given.filter(id => !things.includes(id));
    // A module that gives but has no saying at all is reported without ids. Otherwise the ids that
    // its sayings leave out are listed, and an empty list means no fault.
    const what = !own.length && isGiving(module) ? 'something' : unsaid.map(nameOf).join(', ');
    if (what) yield `${file} gives ${what}, and does not say so by gives(BUTTON.…, …)`;
  }
  const had = allHad(sourcesIn(economy), tables);
  for (const [id, place] of allAsked(economy)) {
    if (!had.has(id)) yield `${place} asks for ${nameOf(id)}, which nobody gives`;
  }
  for (const id of useless(economy)) yield `item.json: nobody has a use for ${nameOf(Number(id))}`;
}
