/*
 * Runs the real cutting on the installed typefaces: first cutFont alone, then buildFonts with the
 * style sheets it leaves on disk. The second test looks characters up as a browser does, by the
 * unicode-range of each rule. Its paths are relative, so it must run from the project's folder.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { cutFont } from './cut';
import { buildFonts } from './fonts';

const XIAOWEI = {
  family: 'ZCOOL XiaoWei',
  weight: 400,
  package: '@fontsource/zcool-xiaowei',
  file: 'zcool-xiaowei-*-400-normal.woff2',
};

test('one font has the characters of many slices, and names those that the typeface lacks', async () => {
  const { font, letters } = await cutFont(XIAOWEI, [...'A囊罄赢\u{1f600}']);
  // The emoji is not in the typeface: it is left out of letters and raises no error.
  expect(String.fromCodePoint(...letters.sort((a, b) => a - b))).toBe('A囊罄赢');
  expect(font.toString('latin1', 0, 4)).toBe('wOF2');
  expect(font.length).toBeLessThan(5000);
});

test('each character of a face comes from one file, in which it can be drawn', async () => {
  await buildFonts();
  const rules = ['fonts', 'slices'].flatMap(name => readFileSync(`content/made/fonts/${name}.css`, 'utf8').split('\n'));
  // U+41-5a covers 65 to 90; in U+41 the end falls back to the start.
  const covers = (range: string, code: number) => {
    const [from, to = from] = range
      .slice(2)
      .split('-')
      .map(hex => Number.parseInt(hex, 16));
    return code >= from && code <= to;
  };
  const filesOf = (face: string, letter: string) =>
    rules
      .filter(rule => rule.includes(face))
      .filter(rule => {
        const ranges = rule.match(/(?<=range:).*(?=})/)![0].split(',');
        return ranges.some(range => covers(range, letter.codePointAt(0)!));
      })
      .map(rule => rule.match(/[^/]+(?=\.woff2)/)![0]);
  for (const letter of '确囊龘') expect(filesOf('"Noto Sans SC";font-weight:700', letter)).toHaveLength(1);
  // of what the title font lacks, only signs stand beside its letters
  expect(filesOf('XiaoWei', '›')).toEqual([expect.stringContaining('noto-sans-sc-700')]);
  // The bold font lends only characters below FIRST_WIDE, 0x2e80. This one lies above, so no rule
  // claims it.
  expect(filesOf('XiaoWei', '郿')).toEqual([]);
});
