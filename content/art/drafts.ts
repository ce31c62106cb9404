import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import type { Bitmap } from './render';
import { encodeDraft, finish } from './webp';

/** Names the pictures that are larger than they have to be. */
const LIST = 'content/made/drafts.json';

const drafts = (): string[] => (existsSync(LIST) ? JSON.parse(readFileSync(LIST, 'utf8')) : []);
const keep = (files: readonly string[]) => writeFileSync(LIST, JSON.stringify(files));

/** Writes a picture soon: `finishDrafts` makes the file small once there is time. */
export async function writeDraft(file: string, picture: Bitmap): Promise<void> {
  await writeFile(file, await encodeDraft(picture));
  keep([...drafts().filter(other => other !== file), file]);
}

export async function finishDrafts(): Promise<void> {
  for (let [file] = drafts(); file; [file] = drafts()) {
    // another build may have taken it away
    if (existsSync(file)) {
      await writeFile(`${file}.new`, await finish(await readFile(file)));
      await rename(`${file}.new`, file);
    }
    keep(drafts().filter(other => other !== file));
  }
}
