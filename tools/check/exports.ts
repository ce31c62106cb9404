import { relative } from 'node:path';
import { childrenOf, isSyntax, nameOf, type Syntax } from './syntax';

const TYPES = /^TS(Interface|Type|Module)/;

export interface Export {
  file: string;
  isType: boolean;
}

/** What modules export, by its name. */
export function exportsOf(modules: ReadonlyMap<string, Syntax>): Map<string, Export[]> {
  const found = new Map<string, Export[]>();
  for (const [file, { body }] of modules) {
    for (const statement of body as Syntax[]) {
      if (statement.type !== 'ExportNamedDeclaration') continue;
      const declaration = (statement.declaration ?? statement) as Syntax;
      const isHandedOn = declaration === statement;
      const isType = isHandedOn ? statement.exportKind === 'type' : TYPES.test(declaration.type);
      for (const name of declared(declaration)) found.set(name, [...(found.get(name) ?? []), { file, isType }]);
    }
  }
  return found;
}

/** The export that lies nearest to a folder. */
export function nearest(sources: readonly Export[] = [], folder: string): Export | undefined {
  // an index stands for its folder
  const steps = ({ file }: Export) => relative(folder, file.replace('/index.ts', '')).split('/').length;
  return [...sources].sort((one, other) => steps(one) - steps(other))[0];
}

/** Names that a module may have to import: all that it uses and does not declare at its top. */
export function namesIn(module: Syntax): string[] {
  const used = new Set<string>();
  const visit = (node: Syntax): void => {
    if (/^(JSX)?Identifier$/.test(node.type)) used.add(nameOf(node));
    const isNamed = ['key', 'property'].find(part => node[part] && !node.computed && !node.shorthand);
    for (const child of childrenOf(node)) if (child !== node[isNamed ?? '']) visit(child);
  };
  visit(module);
  for (const statement of module.body as Syntax[]) {
    for (const name of declared((statement.declaration ?? statement) as Syntax)) used.delete(name);
  }
  return [...used];
}

/** What a statement declares, imports or hands on. */
function declared({ id, declarations = [], specifiers = [] }: Syntax): string[] {
  const patterns = [id, ...(declarations as Syntax[]).map(one => one.id)];
  const others = (specifiers as Syntax[]).map(({ exported, local }) => exported ?? local);
  return [...patterns, ...others].flatMap(boundIn);
}

/** The names that a pattern gives. */
function boundIn(pattern: unknown): string[] {
  if (!isSyntax(pattern)) return [];
  if (pattern.type === 'Identifier') return [nameOf(pattern)];
  return childrenOf(pattern)
    .filter(child => ![pattern.key, pattern.right, pattern.typeAnnotation].includes(child))
    .flatMap(boundIn);
}
