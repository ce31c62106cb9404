const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value);

/**
 * What was stored, as today's code expects it. Fields that were added since are taken from `fresh`, and so is what
 * holds another kind of value than there: `name` tells the log where that was.
 */
export function mended<T>(stored: unknown, fresh: T, name: string): T {
  if (stored === undefined || fresh === undefined || fresh === null) return (stored ?? fresh) as T;
  if (kindOf(stored) !== kindOf(fresh)) {
    console.error(`${name} holds ${JSON.stringify(stored).slice(0, 50)}: it begins anew`);
    return fresh;
  }
  if (kindOf(fresh) === 'object') {
    const record = stored as Record<string, unknown>;
    for (const [key, value] of Object.entries(fresh as object))
      record[key] = mended(record[key], value, `${name}.${key}`);
  }
  return stored as T;
}
