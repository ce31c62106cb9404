/** A rule of an activity as it travels: `cond` tells its kind, then its values by their places. */
export interface Rule {
  cond: readonly (string | number)[];
  reward?: readonly (readonly [id: number, count: number])[];
}

type Values = readonly (string | number)[];

/** Takes all values from its place on. */
interface Rest<Value> {
  read(values: Values): Value;
  write(value: Value): Values;
}

/** What a value is. */
type Form = typeof Number | typeof String | typeof gap;
/** What each value is, by its name and in its place. */
type Forms = Record<string, Form | Rest<unknown>>;
type ValueOf<F> = F extends Rest<infer Value> ? Value : F extends Form ? ReturnType<F> : never;
type Named<F extends Forms> = { [Name in keyof F as F[Name] extends typeof gap ? never : Name]: ValueOf<F[Name]> };

/** A place at which nothing stands. */
export const gap = (): undefined => undefined;
/** The rest of the values, as numbers. */
export const list: Rest<number[]> = { read: values => values.map(Number), write: numbers => numbers };
/** The rest of them, so many for each of several things. */
export const several = <F extends Record<string, Form>>(forms: F): Rest<Named<F>[]> => ({
  read(values) {
    const size = Object.keys(forms).length;
    const starts = Array.from({ length: Math.floor(values.length / size) }, (_, place) => place * size);
    return starts.map(start => readValues(forms, values.slice(start, start + size)));
  },
  write: things => things.flatMap(thing => writeValues(forms, thing)),
});

const readValues = <F extends Forms>(forms: F, values: Values) =>
  Object.fromEntries(
    Object.entries(forms).map(([name, form], place) => [
      name,
      typeof form === 'function' ? form(values[place]) : form.read(values.slice(place)),
    ]),
  ) as Named<F>;

const writeValues = <F extends Forms>(forms: F, named: Named<F>): string[] =>
  Object.entries(forms).flatMap(([name, form]) => {
    const value = named[name as keyof Named<F>] ?? '';
    return (typeof form === 'function' ? [value] : form.write(value)).map(String);
  });

/** Finds the rules of one kind. */
export interface RuleReader<Named extends object> {
  /** What a rule says, the same for all who ask; nothing for one of another kind. */
  read(rule: Pick<Rule, 'cond'>): Named | undefined;
  /** Those among all rules of an activity, each with its `key`: its place there, from 1. */
  in<Row extends Pick<Rule, 'cond'>>(rules: readonly Row[]): (Omit<Row, 'cond'> & Named & { key: number })[];
}

/** What the rules of a kind say. */
export type RuleOf<Kind> = Kind extends RuleReader<infer Named> ? Named : never;

/** The same, and a call makes one. */
export interface RuleKind<Named extends object> extends RuleReader<Named> {
  (values: Named, reward?: Rule['reward']): Rule;
}

function reader<Named extends object>(read: RuleReader<Named>['read']): RuleReader<Named> {
  return {
    read,
    in: rules =>
      rules.flatMap((rule, place) => {
        const values = read(rule);
        const { cond, ...rest } = rule;
        return values ? [{ key: place + 1, ...rest, ...values }] : [];
      }),
  };
}

/** Finds the rules of two kinds. */
export const either = <One extends object, Other extends object>(one: RuleReader<One>, other: RuleReader<Other>) =>
  reader<One | Other>(rule => one.read(rule) ?? other.read(rule));

/**
 * Says what the rules of a kind hold, `ruleKind(5, { draws: Number })`. The kind stands first; activities with only one
 * may have none.
 */
export function ruleKind<F extends Forms>(kind: number | '' | undefined, forms: F): RuleKind<Named<F>> {
  const marks = kind === undefined ? [] : [String(kind)];
  const make = (values: Named<F>, reward?: Rule['reward']): Rule => ({
    cond: [...marks, ...writeValues(forms, values)],
    reward,
  });
  // each is asked over and over
  const known = new WeakMap<Values, Named<F> | undefined>();
  const { read, in: find } = reader(({ cond }) => {
    if (!known.has(cond)) {
      const isMeant = marks.every(mark => String(cond[0]) === mark);
      known.set(cond, isMeant ? readValues(forms, cond.slice(marks.length)) : undefined);
    }
    return known.get(cond);
  });
  return Object.assign(make, { read, in: find });
}
