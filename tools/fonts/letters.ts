import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What the screens say by themselves, and what stands before the game: needed at once. */
const FIRST = ['src', 'server/login', 'server/world/servers.json', 'content/tables/common/err.json'];
/** What comes with the tables and the world. */
const LATER = ['content/tables', 'content/schema', 'server'];
const TEXTS = /(?<!\.test|samples?)\.(tsx?|json)$/;
/** Lists what nobody may write. */
const UNSEEN = /stopword/;

const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));

/** The characters that the game shows: those of the first screens, and all others. */
export function lettersInUse(): string[][] {
  const first = new Set([...ASCII, ...lettersOf(FIRST)]);
  const later = lettersOf(LATER).filter(letter => !first.has(letter));
  return [[...first], later].map(letters => letters.sort());
}

function lettersOf(paths: string[]): string[] {
  const texts = paths.flatMap(path => (TEXTS.test(path) ? [path] : filesBelow(path))).map(file => readFileSync(file));
  return [...new Set(texts.join(''))].filter(letter => letter > '\u007f');
}

function filesBelow(folder: string): string[] {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => TEXTS.test(file) && !UNSEEN.test(file))
    .map(file => join(folder, file));
}
