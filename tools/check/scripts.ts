/*
 * Compares component classes with their bases and with the modules that put them onto nodes. The
 * facts of all classes are read once, and both loops draw on them. A prefab is matched with its
 * script by file name, while other components are found through calls of `use`; both ways end in
 * `unbound`, which compares the open members with the names that were bound.
 */
import { basename, dirname, join } from 'node:path';
import { type ClassFacts, lineOf, readClasses } from './classes';
import { memberOf, nameOf, type Syntax, within } from './syntax';

/** Steps of a component's life that its base may need too. */
const STEPS = ['onLoad', 'onEnable', 'update', 'onDisable', 'onDestroy'];
const PREFAB = '.prefab.tsx';

type Modules = ReadonlyMap<string, Syntax>;
type Classes = ReadonlyMap<string, ClassFacts>;

/** Faults of components that compile, and fail as soon as they run. */
export function* scriptFaults(modules: Modules): Generator<string> {
  const classes = readClasses(modules);
  for (const facts of classes.values()) {
    const { file, name, unwritten } = facts;
    for (const method of unwritten) yield `${file}: ${name}.${method} is declared, but nobody wrote it`;
    for (const step of forgotten(facts, classes)) yield `${file}: ${name}.${step} does not call super.${step}`;
  }
  for (const [file, module] of modules) {
    // `src/view/tea_pop.prefab.tsx` looks for the class `tea_pop`; a prefab without such a class
    // is passed over.
    const script = file.endsWith(PREFAB) && classes.get(basename(file, PREFAB));
    if (script) yield* unbound(file, script, new Set(boundBy(module, file, modules)), classes);
    for (const [part, settings] of partsOf(module, classes)) yield* unbound(file, part, settings, classes);
  }
}

function forgotten(facts: ClassFacts, classes: Classes): string[] {
  const [, ...bases] = lineOf(facts, classes);
  // Strictly false: undefined means that the class does not write the step itself, so there is no
  // call to ask for.
  return STEPS.filter(step => facts.methods.get(step) === false && bases.some(({ methods }) => methods.has(step)));
}

function unbound(file: string, script: ClassFacts, bound: ReadonlySet<string>, classes: Classes): string[] {
  const line = lineOf(script, classes);
  // A member that any class of the line sets counts as bound, even if another class of the line
  // left it open.
  const isSet = (member: string) => bound.has(member) || line.some(({ set }) => set.has(member));
  const left = line.flatMap(({ open }) => open).filter(member => !isSet(member));
  return left.map(member => `${file}: nothing is bound to ${script.name}.${member}`);
}

/**
 * The members that a prefab mentions. One that hands all of them on (`view={ui}`) also binds those that the pieces
 * which it imports mention.
 */
function* boundBy(module: Syntax, file: string, modules: Modules): Generator<string> {
  yield* mentionedIn(module);
  for (const { type, source } of module.body as Syntax[]) {
    // Modules are keyed by path with extension, so `./row` in `src/view/tea.prefab.tsx` becomes
    // `src/view/row.tsx`. Packages come out as paths that the map does not have.
    const path = type === 'ImportDeclaration' && `${join(dirname(file), (source as { value: string }).value)}.tsx`;
    const piece = path && !path.endsWith(PREFAB) && modules.get(path);
    if (piece) yield* mentionedIn(piece);
  }
}

function* mentionedIn(module: Syntax): Generator<string> {
  for (const node of within(module)) {
    // Nodes of other kinds yield an empty name, which does no harm in the set of bound names.
    yield memberOf(node, ({ type }) => type === 'Identifier');
    if (node.type === 'ObjectPattern') yield* keysOf(node);
  }
}

const keysOf = ({ properties }: Syntax) => (properties as Syntax[]).map(({ key }) => nameOf(key));

/** Components that a module puts onto nodes, `use(server_mark, { spMark })`, with what it sets on them. */
function* partsOf(module: Syntax, classes: Classes): Generator<[ClassFacts, ReadonlySet<string>]> {
  for (const { type, callee, arguments: given } of within(module)) {
    if (type !== 'CallExpression' || nameOf(callee) !== 'use') continue;
    const [script, settings] = given as Syntax[];
    const facts = classes.get(nameOf(script));
    // A spread has no key and comes out of `keysOf` as an empty name. What it sets cannot be told
    // here, so such a call is skipped instead of reported; a call without settings counts as one
    // that sets nothing.
    const isWhole = !settings || (settings.type === 'ObjectExpression' && !keysOf(settings).includes(''));
    if (facts && isWhole) yield [facts, new Set(settings ? keysOf(settings) : [])];
  }
}
