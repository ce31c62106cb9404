/** One thing of a reward list or a price, as tables write it: see `Rewards`. */
export interface Definition {
  type?: string;
  value?: string | number;
  id?: number;
  count?: number;
}

/** Counters and tries come without an id, plain things without a level. */
export interface Thing {
  id?: number;
  count?: number;
  lv?: number;
}

/** Item row of experience that a reward gives. */
const EXPERIENCE = 3;

/** Reads a list of things, or its JSON text, which may name them and leave some empty. */
export function definitionsIn<One extends Definition>(
  rewards?: string | readonly One[] | Record<string, One | null> | null,
): One[] {
  const list = typeof rewards === 'string' && rewards ? JSON.parse(rewards) : rewards;
  return Object.values<One | null>(list || []).filter(one => one && Object.keys(one).length) as One[];
}

/** What a definition means. Currencies are also known by names, which `currencyOf` knows. */
export function thingOf({ type, value, id, count }: Definition, currencyOf: (name: string) => number): Thing {
  const fields = value === undefined ? [] : String(value).split(':');
  const [first, second, third] = fields.map(field => Math.floor(Number(field)));
  const isSplit = value !== undefined;
  switch (type?.toLowerCase()) {
    case 'currency':
      if (!isSplit) return { id: Math.floor(Number(id)), count: Math.floor(Number(count)) };
      return { id: first >= 0 ? first : currencyOf(fields[0]), count: second };
    case 'exp':
      return { id: EXPERIENCE, count: isSplit ? first : count };
    case 'item':
      return isSplit ? { id: first, count: second, ...(third !== undefined && { lv: third }) } : { id, count };
    case 'times':
    case 'count':
      return { count: isSplit ? first : count };
    default:
      return {};
  }
}
