import { execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { namedByImport } from './imports';
import { isTeaHouseBuilt, namedByReadme } from './recipes';
import type { Syntax } from './syntax';

const TSC = 'node_modules/typescript/bin/tsc';
/** All that there is, and the recipes besides. */
const [PROJECT, WITH_RECIPES] = ['.', 'tools/check'];
/** Holds all tables as constants of their types. */
const TABLES = 'content/made/tableCheck.ts';

/** What the compiler says; lines that tell more of a fault are indented. */
export async function compileFaults(modules: ReadonlyMap<string, Syntax>): Promise<string[]> {
  const said = await new Promise<string>(told => {
    execFile(
      process.execPath,
      [TSC, '--noEmit', '-p', isTeaHouseBuilt() ? PROJECT : WITH_RECIPES],
      (error, stdout, stderr) => told(error ? stdout + stderr : ''),
    );
  });
  const faults = namedByReadme(namedByRow(said, readFileSync(TABLES, 'utf8'))).split(/\n(?! )/);
  return namedByImport(faults.filter(Boolean), modules);
}

/** Names the table and the row of each fault in the module that is made of the tables. */
export function namedByRow(said: string, module: string): string {
  const lines = module.split('\n');
  return said.replace(/^content\/made\/tableCheck\.ts\((\d+),\d+\): error \w+: /gm, (_place, line) => {
    const above = lines.slice(0, Number(line));
    const table = above.findLast(text => text.startsWith('export const '))?.split(/[ :]/)[2];
    const row = /^\s*"(.+?)"/.exec(lines[Number(line) - 1])?.[1];
    return `${table}.json${row ? `, row ${row}` : ''}: `;
  });
}
