/*
 * Builds the page twice in memory, the second time with a line added to one module, and compares
 * the file names of the chunks. What the page imports has to be made before either build.
 */
import { build, type Rolldown } from 'vite';
import { beforeAll, expect, it } from 'vitest';
import { buildParts } from './build';

/** Names of all scripts, with one changed line in a view or without. */
async function scripts(changed?: RegExp): Promise<string[]> {
  const edit = {
    name: 'edit',
    transform: (code: string, id: string) => (changed?.test(id) ? `${code}\nconsole.log('changed');` : undefined),
  };
  const result = await build({ logLevel: 'error', build: { write: false }, plugins: [edit] });
  const { output } = result as Rolldown.RolldownOutput;
  return output.filter(({ type }) => type === 'chunk').map(({ fileName }) => fileName);
}

beforeAll(buildParts);

it('gives a new name to the views of the changed system and to the entry only, so that players load little again', async () => {
  const [before, after] = [await scripts(), await scripts(/setting_sys\.ts$/)];
  // Strips the folder and all from the first hyphen on: 'assets/main-x1.js' becomes 'main'.
  const fresh = after.filter(name => !before.includes(name)).map(name => name.replace(/^.*\/|-.*$/g, ''));
  expect(fresh.sort()).toEqual(['index', 'main']);
});
