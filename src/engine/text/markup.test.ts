/*
 * Checks that markup becomes runs with the right marks, that broken markup neither throws nor
 * takes long, and that escaping and cutting keep what a reader sees.
 */
import { expect, it } from 'vitest';
import { cutMarkup, escapeMarkup, IMAGE_CHAR, parseMarkup, plainText, type Run } from './markup';

const GREEN = 0x00ff00;

// Tags may close out of order. A cut-off tag ends at the next "<" or with the text, and values
// that cannot be read leave no mark, while unknown tags stay text.
it.each<[string, Run[]]>([
  ['获得<color=#00FF00>刀</color>!', [{ text: '获得' }, { text: '刀', color: GREEN }, { text: '!' }]],
  [
    '<color = 00ff00>a</color><color="red">b',
    [
      { text: 'a', color: GREEN },
      { text: 'b', color: 0xff0000 },
    ],
  ],
  [
    '<outline width=2 color=192041><color=#00FF00>甲</color>乙</outline>',
    [
      { text: '甲', color: GREEN, outline: { width: 2, color: 0x192041 } },
      { text: '乙', outline: { width: 2, color: 0x192041 } },
    ],
  ],
  [`<on click = 'show|a&gt;"b"'> 看</on>`, [{ text: ' 看', link: 'show|a>"b"' }]],
  [
    '<b><i>x</b>y</i><u>z</u>',
    [
      { text: 'x', bold: true, italic: true },
      { text: 'y', italic: true },
      { text: 'z', underline: true },
    ],
  ],
  ["一<br/>二<img src='coin'/>", [{ text: '一' }, { text: '\n' }, { text: '二' }, { text: IMAGE_CHAR, image: 'coin' }]],
  ['1 &lt; 2 &amp;&quot;&apos; &nbsp;', [{ text: `1 < 2 &"' &nbsp;` }]],
  ['a<b c < d <unknown>x</unknown> <3', [{ text: 'a<b c < d <unknown>x</unknown> <3' }]],
  ['好<color=#00', [{ text: '好' }]],
  ['<color=#00<size=30>大</color></size></on>', [{ text: '大', size: 30 }]],
  ["<on click='x|1>去</on>", [{ text: '去' }]],
  ['<color=constructor><size=-4><size=1e9>甲', [{ text: '甲' }]],
])('reads %j', (markup, runs) => expect(parseMarkup(markup)).toEqual(runs));

// The last markup is one tag far beyond the longest allowed, turned down before its values are
// searched.
it('reads long nonsense quickly', () => {
  const start = performance.now();
  for (const piece of ['<', '<color=', `<on click='`, '<b ', '<on a']) parseMarkup(piece.repeat(20_000));
  parseMarkup(`<on ${'a '.repeat(50_000)}>`);
  expect(performance.now() - start).toBeLessThan(1000);
});

// The text holds an entity of its own: its "&" must be escaped too, or "&lt;" would come back as
// "<".
it('keeps escaped text as it is', () => {
  const text = `<color=red>&lt;"a"'</color>`;
  expect(plainText(`<b>${escapeMarkup(text)}</b>`)).toBe(text);
});

// An entity counts as one character and a line break as none, so 3 reaches 乙. Tags stay even at 0.
it.each([
  [0, '<color=red></color>'],
  [1, '<color=red>甲</color>'],
  [3, '<color=red>甲&amp;</color>\n乙'],
  [9, '<color=red>甲&amp;</color>\n乙丙'],
])('cuts after %i characters', (count, cut) => {
  expect(cutMarkup('<color=red>甲&amp;</color>\n乙丙', count)).toBe(cut);
});
