import { dirname, relative } from 'node:path';
import { type Export, exportsOf, namesIn, nearest } from './exports';
import { mayImport } from './layers';
import type { Syntax } from './syntax';

/** What the compiler says of a name that it does not know, or takes for something of another test runner. */
const UNKNOWN = /^([^(]+)\(\d+,\d+\): error TS(?:2304|2503|2552|2582|2593): Cannot find \w+ '(\w+)'/;
/** The browser has others of these names, so the compiler misses something else. */
const SHADOWED = ['Node', 'Window'];
const OF_TESTS = ['afterEach', 'beforeEach', 'describe', 'expect', 'it', 'test', 'vi'];

/**
 * Tells the imports that a module lacks, ready to be put into it, in place of all that the compiler says of it: the rest
 * mostly follows from that.
 */
export function namedByImport(faults: readonly string[], modules: ReadonlyMap<string, Syntax>): string[] {
  const unknown = faults.flatMap(fault => {
    const [, file, name] = UNKNOWN.exec(fault) ?? [];
    return file ? [{ file, name }] : [];
  });
  if (!unknown.length) return [...faults];
  const exports = exportsOf(modules);
  const lacking = new Map<string, Set<string>>();
  for (const { file, name } of unknown) {
    const module = modules.get(file);
    const shadowed = module ? namesIn(module).filter(used => SHADOWED.includes(used)) : [];
    const lines = [name, ...shadowed].flatMap(lost => importFor(lost, file, exports) ?? []);
    if (lines.length) lacking.set(file, new Set([...(lacking.get(file) ?? []), ...lines]));
  }
  const others = faults.filter(fault => !lacking.has(fault.split('(')[0]));
  return [...[...lacking].map(([file, lines]) => [`${file} lacks`, ...lines].join('\n')), ...others];
}

function importFor(name: string, module: string, exports: ReadonlyMap<string, Export[]>): string | undefined {
  if (OF_TESTS.includes(name)) return `import { ${name} } from 'vitest';`;
  const folder = dirname(module);
  const source = nearest(
    exports.get(name)?.filter(({ file }) => mayImport(module, file)),
    folder,
  );
  return source && importOf(name, source, folder);
}

/** The line that brings a name into a module of a folder. */
export const importOf = (name: string, { file, isType }: Export, folder: string): string =>
  `import ${isType ? 'type ' : ''}{ ${name} } from '${pathTo(file, folder)}';`;

/** How a module of a folder names another one. */
export function pathTo(file: string, folder: string): string {
  const path = relative(folder, file).replace(/(\/index)?\.tsx?$/, '');
  return path.startsWith('.') ? path : `./${path}`;
}
