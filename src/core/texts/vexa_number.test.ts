/*
 * Checks which frames a text is drawn with, how wide the content becomes and what happens to nodes
 * that are already there. The tests start with a fresh component on a node in the scene and a
 * small atlas without real pixels. Its signs are twice as wide as its digits, so the width of the
 * content shows which frames were laid out.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type Atlas, engine, Node, Picture, Sprite, SpriteFrame, scene } from '../../engine';
import { lang } from '../../tables/lang_cn';
import { NumFrames } from './num_frames';
import { VexaNumber } from './vexa_number';

const WIDE = 20;

/** Frames of two sets, gold and red, 10 x 20 units each; the signs of gold are wider. */
function atlas(): Atlas {
  const picture = new Picture('', 100, 100);
  const names = [...'0123456789'].flatMap(digit => [`gold_${digit}`, `red_${digit}`]);
  const signs = ['xg', 'm', 'd', 'g', 'K', 'q', 'w', 'y'].map(sign => `gold_${sign}`);
  const frame = (name: string, width: number): [string, SpriteFrame] => [
    name,
    new SpriteFrame(picture, { x: 0, y: 0, width, height: 20 }, 1, null, name),
  ];
  return { picture, frames: new Map([...names.map(name => frame(name, 10)), ...signs.map(name => frame(name, WIDE))]) };
}

const digits = atlas();
let content: Node;
let number: VexaNumber;

/**
 * Cuts off the five characters of `gold_`, so that `gold_xg` reads `xg`.
 */
const shown = () =>
  content.children.filter(child => child.isValid).map(child => child.getComponent(Sprite)?.spriteFrame?.name.slice(5));

beforeEach(() => {
  Object.assign(lang, { Thousand: '千', Million: '万', Billion: '亿' });
  content = new Node();
  scene.addChild(content);
  number = Object.assign(content.addComponent(VexaNumber), {
    atlas: digits,
    frame: digits.frames.get('gold_0'),
    content,
  });
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it.each([
  [1234, '1234', 40],
  [56, '56', 20],
  ['-12', 'g12', 40],
  ['3/10', '3xg10', 50],
  ['1.5万', '1d5w', 60],
  ['7千:1亿K', '7qm1yK', 100],
  ['1%2 3', '123', 30],
  ['', '', 0],
  [undefined, '', 0],
])('draws %s', (value, frames, width) => {
  // Three nodes exist before the value comes: longer texts have to add some, shorter ones remove
  // some and empty ones remove all.
  number.number = 888;
  number.setNumber(value);
  expect([shown().join(''), content.width]).toEqual([frames, width]);
});

it('uses the nodes that its content brings', () => {
  const own = [1, 2, 3].map(() => new Node());
  const other = new Node();
  for (const node of own) other.addChild(node);
  // Two characters for three nodes: the third is left over and destroyed.
  Object.assign(new VexaNumber(), { atlas: digits, frame: 'gold_0', content: other, number: 12 });
  expect(own.map(node => [node.isValid, node.name])).toEqual([
    [true, 'gold_1'],
    [true, 'gold_2'],
    [false, ''],
  ]);
});

it('has all characters in one height, colour and distance', () => {
  // Height 40 doubles the frames to 20 + 40 + 20 units; two gaps of -2 leave 76.
  Object.assign(number, { number: '1.5', color: '#ff0000', spacing: -2, childSize: { width: 0, height: 40 } });
  expect([content.width, content.height]).toEqual([20 + 2 * WIDE + 20 - 4, 40]);
  // Two of these five nodes are new and must take on the colour and height set before.
  number.number = '12345';
  expect(new Set(content.children.map(({ color, height }) => `${color} ${height}`))).toEqual(new Set(['16711680 40']));
});

it.each([
  [4, 1],
  [-1, 2],
  [-5, 2],
  [Number.NaN, 0],
])('switches to set %i as its set %i', (index, place) => {
  const frames = ['gold_0', 'red_0', 'gold_0'];
  Object.assign(new NumFrames(), { vexaNumber: number, frames, index });
  expect(number.frame).toBe(frames[place]);
});
