/*
 * Checks line breaking, overflow and alignment by laying out short markup in a bare style. Each
 * case overrides only what it needs of the style and room, and reads back the pieces or the total
 * size. The numbers rest on Chinese characters being as wide as the font size.
 */
import { describe, expect, it } from 'vitest';
import { layOut, type Room, type TextStyle } from './layout';
import { parseMarkup } from './markup';

const STYLE: TextStyle = {
  role: 'body',
  weight: 500,
  italic: false,
  size: 10,
  lineHeight: 12,
  outline: null,
  spacing: 0,
};
const ROOM: Room = { width: 0, height: 0, align: 'left', valign: 'top', overflow: 'none' };

function lay(markup: string, room: Partial<Room> = {}, style: Partial<TextStyle> = {}) {
  return layOut(parseMarkup(markup), { ...STYLE, ...style }, { ...ROOM, ...room });
}

/**
 * Joins pieces by their y, since a line with several looks has several pieces. An empty line has
 * no piece, so it is missing from the result.
 */
function lines(markup: string, width: number): string[] {
  const found = new Map<number, string>();
  for (const { y, text } of lay(markup, { width }).pieces) found.set(y, (found.get(y) ?? '') + text);
  return [...found.values()];
}

// A comma may not begin a line, so 三 moves down with it; an opening bracket may not end one. The
// rule holds across a change of look, as with the bold 。.
it.each([
  ['一二三四五', 30, ['一二三', '四五']],
  ['一二三,四五', 30, ['一二', '三,四', '五']],
  ['一二三<b>。</b>四', 30, ['一二', '三。四']],
  ['一二（三四）', 30, ['一二', '（三', '四）']],
  ['to be or not', 30, ['to be', 'or not']],
  ['一incredible', 30, ['一', 'incred', 'ible']],
  ['一\n\n二', 30, ['一', '二']],
])('breaks %j at %i into %j', (text, width, expected) => expect(lines(text, width)).toEqual(expected));

describe('overflow', () => {
  it.each<[string, Partial<Room>, [width: number, height: number]]>([
    ['一二三', {}, [30, 12]],
    ['一二三\n四', {}, [30, 24]],
    ['', {}, [0, 12]],
    ['一二三四', { width: 20, height: 5, overflow: 'resize' }, [20, 24]],
    ['一二三四', { width: 20, height: 12, overflow: 'clamp' }, [20, 12]],
    ['一二三四', { width: 20, height: 12, overflow: 'shrink' }, [20, 12]],
  ])('of %j in %j makes it %j', (text, room, size) => {
    const { width, height } = lay(text, room);
    expect([width, height]).toEqual(size);
  });

  // The height gains 48 - 40 = 8 for the empty part of a line: 50 becomes 58, too little for two
  // lines of 48, so nothing wraps; 100 becomes 108 and wraps. Below 20 only numbers shrink on.
  it.each<[string, number, number, [text: string, size: number][]]>([
    ['一', 300, 50, [['一', 40]]],
    ['一二三四', 100, 50, [['一二三四', 25]]],
    ['一二三四五六七八', 100, 50, [['一二三四…', 20]]],
    ['123456789', 90, 50, [['123456789', 17]]],
    [
      '一\n\n二\n三',
      100,
      40,
      [
        ['一', 20],
        ['…', 20],
      ],
    ],
    [
      '一二三四五六七八',
      80,
      100,
      [
        ['一二三', 26],
        ['四五六', 26],
        ['七八', 26],
      ],
    ],
    [
      '一二三四五六七八九十一二三四五',
      80,
      100,
      [
        ['一二三四', 20],
        ['五六七八', 20],
        ['九十一二', 20],
        ['三四五', 20],
      ],
    ],
  ])('shrinks %j in %i × %i until it fits or would be too small to read', (text, width, height, expected) => {
    const { pieces } = lay(text, { width, height, overflow: 'shrink' }, { size: 40, lineHeight: 48 });
    expect(pieces.map(piece => [piece.text, piece.size])).toEqual(expected);
  });

  // Seven letters at size 20 are 140 wide; 105 / 140 = 0.75 is still above the narrowest allowed,
  // 0.7.
  it('sets a name narrower rather than cut it', () => {
    const room = { width: 105, height: 30, overflow: 'shrink', align: 'center' } as const;
    const [name] = lay('司马长歌无双剑', room, { size: 24, lineHeight: 28 }).pieces;
    expect(name).toMatchObject({ text: '司马长歌无双剑', size: 20, x: 0, width: 105, narrow: 0.75 });
  });
});

it('aligns lines in their room and grows a line with its largest letters', () => {
  const room = { width: 100, height: 100, overflow: 'clamp' } as const;
  // The second line doubles to 24, so both take 36 and begin at 100 - 36 = 64.
  const [first, second] = lay('一二\n<size=20>三</size>', { ...room, align: 'right', valign: 'bottom' }).pieces;
  expect([first.x, first.y, first.height]).toEqual([80, 64, 12]);
  expect([second.x, second.y, second.height]).toEqual([80, 76, 24]);
  expect(lay('一二', { ...room, align: 'center', valign: 'center' }).pieces[0]).toMatchObject({ x: 40, y: 44 });
});
