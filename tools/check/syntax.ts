import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseSync } from 'vite';

/** A node of a syntax tree, as far as the checks read it. */
export interface Syntax {
  type: string;
  [key: string]: unknown;
}

export const isSyntax = (value: unknown): value is Syntax => typeof (value as Syntax | null)?.type === 'string';

/** All tables as constants: only the compiler has a use for them. */
const TABLES = 'tableCheck.ts';

/** The client's modules by their paths, without their tests. */
export function readModules(folder = 'src'): Map<string, Syntax> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file));
  const sources = files.filter(file => /(?<!\.d|\.test)\.tsx?$/.test(file) && !file.endsWith(TABLES)).sort();
  return new Map(sources.map(file => [file, parse(file, readFileSync(file, 'utf8'))]));
}

export function parse(file: string, text: string): Syntax {
  return parseSync(file, text).program as unknown as Syntax;
}

/** Every check goes through the modules anew. */
const known = new WeakMap<Syntax, readonly Syntax[]>();

/** The node itself and all below it. */
export function within(node: Syntax): readonly Syntax[] {
  if (node.type !== 'Program') return gather(node, []);
  const found = known.get(node) ?? gather(node, []);
  known.set(node, found);
  return found;
}

/** Goes through millions of nodes, so it makes no lists on its way. */
function gather(node: Syntax, found: Syntax[]): Syntax[] {
  found.push(node);
  for (const part in node) {
    const value = node[part];
    if (Array.isArray(value)) {
      for (const child of value) if (isSyntax(child)) gather(child, found);
    } else if (isSyntax(value)) gather(value, found);
  }
  return found;
}

export const childrenOf = (node: Syntax): Syntax[] => Object.values(node).flat().filter(isSyntax);

export const nameOf = (node: unknown): string => (node as { name?: string } | null)?.name ?? '';

/** `holder.NAME`, for a holder of that type: the name. */
export function memberOf(node: Syntax, holder: (object: Syntax) => boolean): string {
  return node.type === 'MemberExpression' && !node.computed && holder(node.object as Syntax)
    ? nameOf(node.property)
    : '';
}
