import { isSyntax, nameOf, type Syntax, within } from './syntax';

/** With a count there can be tries as well. */
const THINGS = ['ITEM', 'GEAR', 'HERO', 'CURRENCY', 'COUNTER'];
/** The names of what these properties and attributes hold, and these functions take first. */
const TAKES: Record<string, readonly string[]> = {
  btnId: ['BUTTON'],
  button: ['BUTTON'],
  isBtnOpen: ['BUTTON'],
  openFunction: ['BUTTON'],
  openDesignatedUI: ['VIEW'],
  openView: ['VIEW'],
  getItemCount: THINGS,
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
  const found: [string, unknown][] = [];
  if (node.type === 'CallExpression') {
    const callee = node.callee as Syntax;
    found.push([nameOf(callee.property ?? callee), (node.arguments as Syntax[])[0]]);
  }
  if (node.type === 'JSXAttribute') found.push([nameOf(node.name), (node.value as Syntax | null)?.expression]);
  if (node.type === 'ObjectExpression') {
    const fields = (node.properties as Syntax[]).map(({ key, value }) => [nameOf(key), value] as const);
    const isThing = fields.some(([name]) => name === 'count');
    found.push(
      ...fields.map(([name, value]): [string, unknown] => [isThing && name === 'id' ? 'itemId' : name, value]),
    );
  }
  return found.flatMap(([name, value]) =>
    Object.hasOwn(TAKES, name) && isSyntax(value) ? [[TAKES[name], value]] : [],
  );
}
