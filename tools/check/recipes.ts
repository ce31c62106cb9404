import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { exportsOf, namesIn, nearest } from './exports';
import { importOf, pathTo } from './imports';
import { parse, type Syntax } from './syntax';

/** The texts with recipes, and where their code would stand: a name means what lies nearest to that. */
const HOMES: Record<string, string> = {
  'src/view/README.md': 'src/view/city/tea',
  'src/kit/README.md': 'src/view/city/tea',
  'server/game/README.md': 'server/game/city',
  'content/README.md': 'tools/tables/city',
};
/** What the recipes take for granted. */
const TEA_HOUSE = 'tools/check/tea_house.ts';
const MADE = '.cache/recipes';
const INDENT = '    ';
/** Commands, messages, rows and lists of files stand there, too. */
const NO_CODE = /^(npm|syntax|\{|"\d+":|\w+\/) /;
const FILE_NAME = /^\/\/ ([\w/]+(\.prefab)?\.tsx?)/;

/** Whoever builds it for real has its names, and has read the recipes. */
export const isTeaHouseBuilt = (): boolean =>
  readdirSync('content/schema', { recursive: true, encoding: 'utf8' }).some(file => basename(file) === 'Tea.proto');

/** Writes the code in the READMEs as modules, each with the imports that it needs, for the compiler to read. */
export function writeRecipes(modules: ReadonlyMap<string, Syntax>): void {
  rmSync(MADE, { recursive: true, force: true });
  const known = exportsOf(new Map([[TEA_HOUSE, parse(TEA_HOUSE, readFileSync(TEA_HOUSE, 'utf8'))]]));
  const others = exportsOf(modules);
  const recipes = Object.keys(HOMES).flatMap(readme => [...recipesIn(readme)]);
  const parsed = new Map(recipes.map(([file, lines]) => [file, parse(file, lines.join('\n'))]));
  const own = exportsOf(parsed);
  for (const [file, lines] of recipes) {
    const folder = dirname(file);
    const home = Object.entries(HOMES).find(([readme]) => folder.startsWith(join(MADE, dirname(readme))))![1];
    const imports = namesIn(parsed.get(file)!).flatMap(name => {
      const source = nearest(own.get(name), folder) ?? known.get(name)?.[0] ?? nearest(others.get(name), home);
      return source ? importOf(name, source, folder) : [];
    });
    const text = lines.join('\n').replace(/(?<=(?:from|module) ')\.[^']+/g, path => {
      const recipe = recipes.find(([other]) => basename(other).startsWith(`${basename(path)}.ts`));
      return pathTo(recipe?.[0] ?? join(home, path), folder);
    });
    mkdirSync(folder, { recursive: true });
    // the first line of a README is its title
    writeFileSync(file, imports.join(' ') + text);
  }
}

/** Names the README and the line of each fault in its code. What a recipe only shows, nobody uses. */
export const namedByReadme = (said: string): string =>
  said
    .replace(/^\.cache\/recipes\/.*error TS6(133|192|196):.*\n/gm, '')
    .replace(/^\.cache\/recipes\/(\D+)\/(?:\d+\/)?[\w.]+\((\d+),\d+\): error \w+/gm, '$1/README.md:$2');

/** The lines of each module, where they stand in the README. What has no name of its own is one module. */
function recipesIn(readme: string): Map<string, string[]> {
  const recipes = new Map<string, string[]>();
  const folder = join(MADE, dirname(readme));
  const lines = readFileSync(readme, 'utf8').split('\n');
  let [file, isCode] = ['', false];
  for (const [place, line] of lines.entries()) {
    const code = line.startsWith(INDENT) ? line.slice(INDENT.length) : '';
    if (line && !code) isCode = false;
    if (!code) continue;
    if (!isCode) file = NO_CODE.test(code) ? '' : join(folder, 'recipes.tsx');
    const [, name] = FILE_NAME.exec(code) ?? [];
    if (name) file = join(folder, isCode ? basename(dirname(file)) : String(place + 1), basename(name));
    isCode = true;
    if (!file) continue;
    if (!recipes.has(file)) recipes.set(file, []);
    recipes.get(file)![place] = code;
  }
  return recipes;
}
