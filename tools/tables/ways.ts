import { BUTTON, CURRENCY } from '../../content/names';
import type { Tables } from '../check/tables';
import { functions } from '../functions';
import { allHad, economyOf, sourcesIn } from '../sources/sources';

/** They come from everywhere. */
const NO_WAYS = [CURRENCY.gold, CURRENCY.experience, CURRENCY.coin];
/** Besides the shop, which has nearly everything. */
const MOST_WAYS = 2;

/** The rows of `item`, each with the functions that lead to it: those that have most to do with it first. */
export function withWays(tables: Tables): Record<string, object> {
  const sources = sourcesIn(economyOf(tables));
  const had = allHad(sources, tables);
  const ways = new Map<number, Set<number>>();
  for (const rare of [false, true]) {
    const known = new Set(ways.keys());
    for (const { buttons, gives, price, isRare = false } of sources) {
      if (rare !== isRare || (price && !had.has(price)) || !buttons.some(isWay)) continue;
      for (const id of gives) if (!known.has(id)) ways.set(id, new Set([...(ways.get(id) ?? []), ...buttons]));
    }
  }
  return Object.fromEntries(
    Object.entries(tables.get('item') ?? {}).map(([id, { waybutton: _, ...row }]) => {
      const found = ways.get(Number(id)) ?? new Set();
      const others = [...found]
        .filter(button => isWay(button) && button !== BUTTON.shop)
        .sort((one, other) => opening(one) - opening(other));
      const waybutton = [...others.slice(0, MOST_WAYS), ...(found.has(BUTTON.shop) ? [BUTTON.shop] : [])];
      if (!waybutton.length || row.type === 'CARD' || NO_WAYS.includes(Number(id))) return [id, row];
      const named = new Set([waybutton[0], waybutton.at(-1)!]);
      return [id, { ...row, getway: [...named].map(button => functions[button].name).join('、'), waybutton }];
    }),
  );
}

/** What runs for a time only, or is paid for, leads nowhere on most days; nor does a name without a row. */
const isWay = (button: number) => !!functions[button] && !functions[button].activityId && !functions[button].screen;

const opening = (button: number) => functions[button].key?.[0] ?? 0;
