const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value);

/**
 * What was stored, as today's code expects it. Fields that were added since are taken from `fresh`, and so is what holds
 * another kind of value than there: `name` tells the log where that was, and `keep` puts by what is lost. What is in a
 * list has to be like the first one of `fresh`, and gets only the fields that all in `fresh` have: it may be another one
 * than stood in its place at first.
 */
export function mended<T>(stored: unknown, fresh: T, name: string, keep?: () => void): T {
  if (stored === undefined || fresh === undefined || fresh === null) return (stored ?? fresh) as T;
  if (kindOf(stored) !== kindOf(fresh)) {
    tellDamage(stored, `${name} begins anew`, keep);
    return fresh;
  }
  if (Array.isArray(fresh)) mendList(stored as unknown[], fresh, name, keep);
  else if (typeof fresh === 'object') {
    const record = stored as Record<string, unknown>;
    for (const [key, value] of Object.entries(fresh)) record[key] = mended(record[key], value, `${name}.${key}`, keep);
  }
  return stored as T;
}

function mendList(stored: unknown[], fresh: readonly unknown[], name: string, keep?: () => void): void {
  for (let place = stored.length - 1; place >= 0; place--) {
    const where = `${name}.${place}`;
    if (place < fresh.length) stored[place] = mended(stored[place], modelAt(fresh, place), where, keep);
    else if (!isLike(stored[place], fresh[0])) {
      tellDamage(stored[place], `${where} is left out`, keep);
      stored.splice(place, 1);
    }
  }
}

function modelAt(fresh: readonly unknown[], place: number): unknown {
  if (kindOf(fresh[place]) !== 'object') return fresh[place];
  const records = fresh.filter(each => kindOf(each) === 'object') as object[];
  const shared = Object.entries(fresh[place] as object).filter(([key]) =>
    records.every(each => Object.hasOwn(each, key)),
  );
  return Object.fromEntries(shared);
}

/** Whether it holds the same kinds of values, as far as it has them. */
function isLike(value: unknown, model: unknown): boolean {
  if (model === undefined) return value !== null;
  if (model === null) return true;
  if (kindOf(value) !== kindOf(model)) return false;
  if (kindOf(model) !== 'object') return true;
  const record = value as Record<string, unknown>;
  return Object.entries(model as object).every(([key, each]) => record[key] === undefined || isLike(record[key], each));
}

function tellDamage(value: unknown, outcome: string, keep?: () => void): void {
  console.error(`${outcome}: it held ${JSON.stringify(value).slice(0, 50)}`);
  keep?.();
}
