import { dirname, join } from 'node:path';
import { CURRENCY, GEAR, HERO, ITEM } from '../../content/names';
import { childrenOf, isSyntax, nameOf, type Syntax, within } from '../check/syntax';

type Modules = ReadonlyMap<string, Syntax>;

const THINGS: Record<string, Record<string, number>> = { CURRENCY, GEAR, HERO, ITEM };
const FUNCTIONS = /Function/;

/** What a module means by its names: a constant, or the file that it is imported from. */
type Names = Map<string, Syntax | string>;
const known = new WeakMap<Syntax, Names>();

/** The ids of all things that a part of a module names, itself or by constants. */
export function thingsNamed(part: unknown, file: string, modules: Modules, seen = new Set<unknown>()): number[] {
  if (Array.isArray(part)) return part.flatMap(each => thingsNamed(each, file, modules, seen));
  if (!isSyntax(part) || seen.has(part)) return [];
  seen.add(part);
  if (part.type === 'MemberExpression' && !part.computed) {
    const thing = THINGS[nameOf(part.object)]?.[nameOf(part.property)];
    return thing ? [thing] : thingsNamed(part.object, file, modules, seen);
  }
  if (part.type === 'Identifier') return thingsOf(nameOf(part), file, modules, seen);
  // names of members and functions mean no things
  const others = [!part.computed && part.key, part.callee].filter(node => isSyntax(node) && node.type === 'Identifier');
  const parts = childrenOf(part).filter(child => !others.includes(child));
  return thingsNamed(parts, file, modules, seen);
}

function thingsOf(name: string, file: string, modules: Modules, seen: Set<unknown>): number[] {
  const module = modules.get(file);
  if (!module) return [];
  if (!known.has(module)) known.set(module, readNames(file, module));
  const meant = known.get(module)!.get(name);
  return typeof meant === 'string' ? thingsOf(name, meant, modules, seen) : thingsNamed(meant, file, modules, seen);
}

function readNames(file: string, module: Syntax): Names {
  const names: Names = new Map();
  for (const node of within(module)) {
    if (node.type === 'ImportDeclaration') {
      const source = `${join(dirname(file), String((node.source as Syntax).value))}.ts`;
      for (const { local } of node.specifiers as Syntax[]) names.set(nameOf(local), source);
    }
    const value = node.type === 'VariableDeclarator' && (node.init as Syntax | null);
    if (!value || FUNCTIONS.test(value.type)) continue;
    for (const { type, name } of within(node.id as Syntax)) if (type === 'Identifier') names.set(String(name), value);
  }
  return names;
}
