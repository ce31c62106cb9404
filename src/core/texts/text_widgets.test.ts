/*
 * Checks the text, look and colour components on real engine nodes, with small made-up tables in
 * place of the game's. Each case sets a component's fields and reads back what the label, sprite
 * or node then shows.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { type Component, engine, Label, Node, Picture, RichText, Sprite, SpriteFrame, scene } from '../../engine';
import { SpriteList } from '../pictures/sprite_list';
import { ColorList } from './color_list';
import { i18nTxt } from './i18n_txt';

beforeEach(() => {
  const tables: Record<string, object> = {
    i18n: { 7: { value: '主公' } },
    err: { 7: { content: '登录' }, 37040: { content: '' } },
    color: { 5: { color: '#ff0000', outline: '' } },
  };
  fakeTables(tables);
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

function show<T extends Component>(type: new () => T, settings: Partial<T>, text: new () => Label | RichText) {
  const node = new Node();
  const label = Object.assign(node.addComponent(text), { string: '初始' });
  Object.assign(node.addComponent(type), settings);
  scene.addChild(node);
  // Switching off and on runs onEnable once more. Text added to what is already shown would come
  // out as "主公::", and rich text would be wrapped in two colour tags.
  node.active = false;
  node.active = true;
  return label;
}

it.each([
  [Label, { i18nId: 7, addTxt: ':' }, '主公:'],
  [Label, { i18nId: 7, config: 'err' as const }, '登录'],
  [Label, { i18nId: 8 }, '初始'],
  [RichText, { configvalueColor: 5 }, '<color=#ff0000>初始</color>'],
])('shows the text of its row once, however often it is shown: %s %o', (text, settings, shown) => {
  expect(show(i18nTxt, settings, text).string).toBe(shown);
});

it('switches looks, round and round', () => {
  const frames = Array.from({ length: 3 }, () => new SpriteFrame(new Picture('', 1, 1)));
  const node = new Node();
  const child = new Node();
  node.addChild(child);
  const sprites = [node.addComponent(Sprite), child.addComponent(Sprite)];
  const list = node.addComponent(SpriteList);
  list.spriteList = [{ sprite: frames }, { sprite: frames.slice(0, 2) }];
  // The longest list has 3 frames, so 4 becomes 4 % 3 = 1, -2 becomes the last look, 2, and NaN
  // becomes 0. The child has only two frames, so at look 2 it gets null, found at -1.
  const shown = [4, -2, Number.NaN].map(index => {
    list.index = index;
    return [list.index, ...sprites.map(({ spriteFrame }) => frames.indexOf(spriteFrame as SpriteFrame))];
  });
  expect(shown).toEqual([
    [1, 1, 1],
    [2, 2, -1],
    [0, 0, 0],
  ]);
});

it('tints by a whole number, and white beyond the list', () => {
  const list = new Node().addComponent(ColorList);
  // The node is not in the scene, so the test sets the target itself and does not lean on onLoad.
  list.target = list.node;
  list.colorList = [1, 2];
  // Place 1 holds colour 2, place 5 is beyond the list, and 1.5 counts as place 0.
  const tints = [1, 5, 1.5].map(index => {
    list.colorIndex = index;
    return list.node.color;
  });
  expect(tints).toEqual([2, 0xffffff, 1]);
});
