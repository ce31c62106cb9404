import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseSync } from 'vite';

/** A node of a syntax tree, as far as the checks read it. */
export interface Syntax {
  type: string;
  [key: string]: unknown;
}

export const isSyntax = (value: unknown): value is Syntax => typeof (value as Syntax | null)?.type === 'string';

/** The client's modules by their paths, without their tests. */
export function readModules(folder = 'src'): Map<string, Syntax> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file));
  const sources = files.filter(file => /(?<!\.d|\.test)\.tsx?$/.test(file)).sort();
  return new Map(sources.map(file => [file, parse(file, readFileSync(file, 'utf8'))]));
}

export function parse(file: string, text: string): Syntax {
  return parseSync(file, text).program as unknown as Syntax;
}

/** The node itself and all below it. */
export function within(node: Syntax, found: Syntax[] = []): Syntax[] {
  found.push(node);
  for (const child of childrenOf(node)) within(child, found);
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
