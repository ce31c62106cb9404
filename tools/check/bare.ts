import { isSyntax, nameOf, type Syntax, within } from './syntax';

/** With a count there can be tries as well. */
const THINGS = ['ITEM', 'GEAR', 'HERO', 'CURRENCY', 'COUNTER'];
/** The names of what these properties and attributes hold, and these functions take first. */
const TAKES: Record<string, readonly string[]> = {
  btnId: ['BUTTON'],
  button: ['BUTTON'],
  isBtnOpen: ['BUTTON'],
  openFunction: ['BUTTON'],
  whileOpen: ['BUTTON'],
  opensAt: ['BUTTON'],
  drawing: ['BUTTON'],
  gives: ['BUTTON'],
  openDesignatedUI: ['VIEW'],
  openView: ['VIEW'],
  setting: ['SETTING'],
  numbersIn: ['SETTING'],
  actId: ['ACTIVITY'],
  ActId: ['ACTIVITY'],
  rulesOf: ['ACTIVITY'],
  whileRuns: ['ACTIVITY'],
  countToEndOf: ['ACTIVITY'],
  getItemCount: THINGS,
  openItemView: THINGS,
  costtype: THINGS,
  itemId: THINGS,
};
/** Lower ones count other things, too. */
const FIRST_THING = 1000;

/**
 * Numbers in place of the name of a function, a view or a thing, also where a constant of the module holds them, and
 * names of another kind.
 */
export function* bareFaults(
  modules: ReadonlyMap<string, Syntax>,
  names: Readonly<Record<string, Readonly<Record<string, number>>>>,
): Generator<string> {
  for (const [file, module] of modules) {
    const nodes = within(module);
    const constants = new Map(nodes.flatMap(constantsOf));
    for (const [lists, value] of nodes.flatMap(places)) {
      const list = value.type === 'MemberExpression' ? nameOf(value.object) : '';
      if (Object.hasOwn(names, list) && !lists.includes(list)) {
        yield `${file}: ${list}.${nameOf(value.property)} stands where ${lists.join(', ')} belongs`;
      }
      const number = value.type === 'Identifier' ? constants.get(nameOf(value)) : value.value;
      if (typeof number !== 'number' || (lists === THINGS && number < FIRST_THING)) continue;
      const entries = lists.flatMap(list =>
        Object.entries(names[list]).map(([name, id]) => ({ name: `${list}.${name}`, id })),
      );
      const named = entries.find(({ id }) => id === number);
      if (named) yield `${file}: ${number} is written ${named.name}`;
    }
  }
}

/** `const TEA = 1019` and `const [TEA, POT] = [1019, 1020]`. */
function constantsOf({ type, id, init }: Syntax): [name: string, number: unknown][] {
  if (type !== 'VariableDeclarator' || !isSyntax(id) || !isSyntax(init)) return [];
  if (id.type === 'Identifier') return [[nameOf(id), init.value]];
  if (id.type !== 'ArrayPattern' || init.type !== 'ArrayExpression') return [];
  const values = init.elements as (Syntax | null)[];
  return (id.elements as unknown[]).map((element, place) => [nameOf(element), values[place]?.value]);
}

/** The nodes that stand where a number has a meaning. */
function places(node: Syntax): [lists: readonly string[], value: Syntax][] {
  return namedIn(node).flatMap(([name, value]) =>
    Object.hasOwn(TAKES, name) && isSyntax(value) ? [[TAKES[name], value]] : [],
  );
}

/** What stands in a node, by the names that `TAKES` knows. */
function namedIn(node: Syntax): [name: string, value: unknown][] {
  switch (node.type) {
    case 'CallExpression': {
      const callee = node.callee as Syntax;
      const name = nameOf(callee.property ?? callee);
      const [first] = node.arguments as Syntax[];
      const thing = name === 'setItem' ? fieldsOf(first).filter(([field]) => field === 'id') : [];
      return [[name, first], ...thing.map(([, id]): [string, unknown] => ['itemId', id])];
    }
    case 'JSXAttribute':
      return [[nameOf(node.name), (node.value as Syntax | null)?.expression]];
    case 'VariableDeclarator':
      return nameOf(node.id) === 'badges' ? propertiesOf(node.init).map(({ key }) => ['btnId', key]) : [];
    default: {
      const fields = fieldsOf(node);
      const isThing = fields.some(([name]) => name === 'count');
      return fields.map(([name, value]) => [isThing && name === 'id' ? 'itemId' : name, value]);
    }
  }
}

const fieldsOf = (node: unknown): [name: string, value: unknown][] =>
  propertiesOf(node).map(({ key, value }) => [nameOf(key), value]);

const propertiesOf = (node: unknown): Syntax[] =>
  isSyntax(node) && node.type === 'ObjectExpression' ? (node.properties as Syntax[]) : [];
