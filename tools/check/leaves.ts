/*
 * Walks a declared type and a value side by side and collects the values whose type is one of
 * `FORMS`. The type leads the way, and a name found in `types` leads on to its declaration. Absent
 * values and other kinds of type add nothing.
 */
import { nameOf, type Syntax } from './syntax';
import { membersOf, parametersOf } from './types';

/** A value whose type tells what it names. */
export interface Leaf {
  form: string;
  /** The table of an id. */
  of?: string;
  value: unknown;
  /** Of the whole row. */
  column?: string;
}

const FORMS = ['Id', 'Gift', 'ViewNumber', 'RewardName', 'Rewards', 'Price'];

/** What a value of a type names. */
export function leavesOf(type: Syntax, value: unknown, types: ReadonlyMap<string, Syntax>): Leaf[] {
  if (value === undefined || value === null) return [];
  const within = (part: unknown, item: unknown) => leavesOf(part as Syntax, item, types);
  const named = (name: string) => (types.has(name) ? within(types.get(name), value) : []);
  // An outer member overwrites the `column` of an inner one as the recursion returns: in `{ cost:
  // { a: 5 } }` the leaf 5 ends with `cost`.
  const members = () =>
    membersOf(type).flatMap(({ name: column, type: form }) =>
      within(form, (value as Record<string, unknown>)[column]).map(leaf => ({ ...leaf, column })),
    );

  switch (type.type) {
    case 'TSTypeReference': {
      const form = nameOf(type.typeName);
      const [first, second] = parametersOf(type);
      // Comes before the look into `types`, so a form is not opened up. `Id<'item'>` gives `of:
      // 'item'`.
      if (FORMS.includes(form)) return [{ form, of: (first?.literal as { value: string })?.value, value }];
      return form === 'Record' ? Object.values(value).flatMap(item => within(second, item)) : named(form);
    }
    case 'TSArrayType':
      // A single value passes for a list of one: 7 becomes [7], while [[1, 2], [3]] stays as it
      // is.
      return [value].flat().flatMap(item => within(type.elementType, item));
    case 'TSTupleType':
      return (type.elementTypes as Syntax[]).flatMap((part, place) => within(part, (value as unknown[])[place]));
    case 'TSNamedTupleMember':
      return within(type.elementType, value);
    case 'TSUnionType':
      return (type.types as Syntax[]).flatMap(part => within(part, value));
    case 'TSInterfaceDeclaration': {
      const bases = (type.extends as { expression: Syntax }[]).map(({ expression }) => nameOf(expression));
      return [...bases.flatMap(named), ...members()];
    }
    case 'TSTypeLiteral':
      return members();
    default:
      return [];
  }
}
