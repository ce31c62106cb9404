import { execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { namedByReadme } from './recipes';

const TSC = 'node_modules/typescript/bin/tsc';
/** Knows the recipes besides all else. */
const PROJECT = 'tools/check';
/** Holds all tables as constants of their types. */
const TABLES = 'content/made/tableCheck.ts';

/** What the compiler says, a fault a line; lines that tell more of it are indented. */
export async function compileFaults(): Promise<string[]> {
  const said = await new Promise<string>(told => {
    execFile(process.execPath, [TSC, '--noEmit', '-p', PROJECT], (error, stdout, stderr) =>
      told(error ? stdout + stderr : ''),
    );
  });
  return namedByReadme(namedByRow(said, readFileSync(TABLES, 'utf8')))
    .split('\n')
    .filter(Boolean);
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
