import { memberOf, nameOf, type Syntax, within } from './syntax';

/** What the checks want to know of a class. */
export interface ClassFacts {
  readonly name: string;
  readonly file: string;
  readonly base: string;
  /** Public members that somebody has to set: `lbTea!: Label`. */
  readonly open: readonly string[];
  /** Members that the class itself sets. */
  readonly set: ReadonlySet<string>;
  /** Methods that are only said to be there: `declare drink: () => void`. */
  readonly unwritten: readonly string[];
  /** Its methods; true for those that call the one of the same name in the base. */
  readonly methods: ReadonlyMap<string, boolean>;
}

const ROOT = 'Component';
const isThis = ({ type }: Syntax) => type === 'ThisExpression';
const isSuper = ({ type }: Syntax) => type === 'Super';

/** Every class of some modules, by its name. */
export function readClasses(modules: ReadonlyMap<string, Syntax>): Map<string, ClassFacts> {
  const classes = new Map<string, ClassFacts>();
  for (const [file, module] of modules) {
    for (const node of within(module)) {
      if (node.type === 'ClassDeclaration') classes.set(nameOf(node.id), factsOf(node, file));
    }
  }
  return classes;
}

function factsOf(node: Syntax, file: string): ClassFacts {
  const members = (node.body as { body: Syntax[] }).body;
  const fields = members.filter(({ type }) => type === 'PropertyDefinition');
  const methods = members.filter(({ type, kind }) => type === 'MethodDefinition' && kind === 'method');
  const isPublic = ({ accessibility }: Syntax) => !accessibility || accessibility === 'public';
  return {
    name: nameOf(node.id),
    file,
    base: nameOf(node.superClass),
    open: fields.filter(field => field.definite && isPublic(field)).map(({ key }) => nameOf(key)),
    set: new Set(assigned(node)),
    unwritten: fields.filter(field => field.declare && isFunction(field)).map(({ key }) => nameOf(key)),
    methods: new Map(methods.map(method => [nameOf(method.key), callsBase(method)])),
  };
}

function isFunction({ typeAnnotation }: Syntax): boolean {
  return (typeAnnotation as { typeAnnotation: Syntax } | null)?.typeAnnotation.type === 'TSFunctionType';
}

function callsBase(method: Syntax): boolean {
  return within(method).some(node => memberOf(node, isSuper) === nameOf(method.key));
}

/** `this.NAME = …`, also in patterns. */
function* assigned(node: Syntax): Generator<string> {
  for (const { type, left } of within(node)) {
    if (type !== 'AssignmentExpression') continue;
    for (const target of within(left as Syntax)) yield memberOf(target, isThis);
  }
}

/** A component's class and those that it extends, itself first. The root of all does nothing, and needs nothing. */
export function lineOf(facts: ClassFacts, classes: ReadonlyMap<string, ClassFacts>): ClassFacts[] {
  const base = facts.base === ROOT ? undefined : classes.get(facts.base);
  return [facts, ...(base ? lineOf(base, classes) : [])];
}
