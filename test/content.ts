import { readFileSync } from 'node:fs';
import { vi } from 'vitest';
import { tableFiles } from '../content/tables/files';
import { openKit } from '../src/core/pictures/kit';
import { useTables } from '../src/tables/config';
import { setLangArray } from '../src/tables/lang_cn';

/** Gives a test without a content server what views need of it: the game's own tables, texts and pieces of the UI. */
export function openContent(): void {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
  const files = tableFiles();
  useTables({ text: member => readFileSync(files.get(member.replace('.json', ''))!, 'utf8') });
  setLangArray();
}
