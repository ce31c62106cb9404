import { readdirSync } from 'node:fs';
import { basename } from 'node:path';

const ENDING = '.prefab.tsx';
const SHEET = '.sheet.tsx';
/** Where src/view/prefabs.ts looks for prefabs. */
const PLACES = /^(view\/[^/]+\/[^/]+|app|entities(\/[^/]+)?)\/[^/]+$/;

/** The text of a module with the script of every view, unit and row by its name. */
export function viewScripts(): string {
  const rows = [...readViews()].map(([name, path]) => `  ${name}: import('../${path}').${name};\n`);
  return `// Made from the prefabs of src by tools/content.ts.
/** The script of every prefab, by the name of both. */
export interface ViewScripts {\n${rows.join('')}}\n`;
}

const filesOf = (ending: string) =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map(file => file.replaceAll('\\', '/'))
    .filter(file => file.endsWith(ending));

/** The paths of all prefabs by their names. */
export const readViews = (): Map<string, string> => byName(filesOf(ENDING));

/** The names of the sheets that show the pieces of the kit. */
export const readSheets = (): string[] => filesOf(SHEET).map(file => basename(file, SHEET));

/** The paths of prefabs without their ending. The game finds prefabs by the names of their files alone. */
export function byName(paths: readonly string[]): Map<string, string> {
  const found = new Map<string, string>();
  for (const path of [...paths].sort()) {
    if (!PLACES.test(path)) throw new Error(`src/${path}: no prefab is looked for in this folder`);
    const name = basename(path, ENDING);
    const other = found.get(name);
    if (other) throw new Error(`two prefabs of one name: src/${other}${ENDING}, src/${path}`);
    found.set(name, path.slice(0, -ENDING.length));
  }
  return found;
}
