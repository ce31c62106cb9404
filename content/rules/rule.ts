/** A rule of an activity as it travels: `cond` tells its kind, then its values by their places. */
export interface Rule {
  cond: readonly (string | number)[];
  reward?: readonly (readonly [id: number, count: number])[];
}

/** The rest of the values, as a list. */
export const list = (values: readonly (string | number)[]): number[] => values.map(Number);
/** A place at which nothing stands. */
export const gap = (): undefined => undefined;

/** What each value is, by its name and in its place. */
type Forms = Record<string, typeof Number | typeof String | typeof list | typeof gap>;
type Values<F extends Forms> = { [Name in keyof F as F[Name] extends typeof gap ? never : Name]: ReturnType<F[Name]> };

/** Finds the rules of one kind. */
export interface RuleReader<Named extends object> {
  /** What a rule says; nothing for one of another kind. */
  read(rule: Pick<Rule, 'cond'>): Named | undefined;
  /** Those among all rules of an activity, each with its `key`: its place there, from 1. */
  in<Row extends Pick<Rule, 'cond'>>(rules: readonly Row[]): (Omit<Row, 'cond'> & Named & { key: number })[];
}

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
export function ruleKind<F extends Forms>(kind: number | '' | undefined, forms: F): RuleKind<Values<F>> {
  const marks = kind === undefined ? [] : [String(kind)];
  const make = (values: Record<string, unknown>, reward?: Rule['reward']): Rule => {
    const told = Object.keys(forms).flatMap(name => values[name] ?? '');
    return { cond: [...marks, ...told.map(String)], reward };
  };
  const { read, in: find } = reader(({ cond }) => {
    if (marks.length && String(cond[0]) !== marks[0]) return undefined;
    const values = Object.entries(forms).map(([name, form], place) => {
      const at = marks.length + place;
      return [name, form === list ? list(cond.slice(at)) : (form as typeof Number)(cond[at])];
    });
    return Object.fromEntries(values) as Values<F>;
  });
  return Object.assign(make, { read, in: find });
}
