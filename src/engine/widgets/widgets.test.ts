import { afterEach, expect, it } from 'vitest';
import { Picture, SpriteFrame } from '../assets/picture';
import { Component } from '../component';
import { engine } from '../engine';
import { Node } from '../node';
import { input, scene } from '../scene';
import { Label } from './label';
import { RichText } from './rich_text';
import { Sprite } from './sprite';

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('gives a text node its new size in the call that sets the text, and tells it before the next drawing', () => {
  const node = new Node();
  const label = node.addComponent(Label);
  const sizes: number[] = [];
  node.on('size-changed', () => sizes.push(node.width));
  label.fontSize = 20;
  label.string = '三国';
  expect(node.width).toBe(40);
  label.string = '丹青三国';
  engine.step(0);
  expect(sizes).toEqual([40, 80]);

  const rich = new Node();
  Object.assign(rich.addComponent(RichText), { fontSize: 20, lineHeight: 30, maxWidth: 60, string: '<b>丹青</b>三国' });
  expect([rich.width, rich.height]).toEqual([60, 60]);
});

it('lets the height of a wrapped label follow its width', () => {
  const node = new Node();
  node.setSize(40, 0);
  Object.assign(node.addComponent(Label), { fontSize: 20, lineHeight: 20, overflow: 'resize', string: '丹青三国' });
  expect(node.height).toBe(40);
  node.width = 80;
  expect(node.height).toBe(20);
});

it('sizes a sprite by its frame as long as nobody gives it another size', () => {
  const frame = (size: number) => new SpriteFrame(new Picture('', size, size), undefined, 2);
  const node = new Node();
  const sprite = node.addComponent(Sprite);
  sprite.spriteFrame = frame(100);
  expect(node.width).toBe(50);
  sprite.spriteFrame = frame(200);
  expect(node.width).toBe(100);
  node.setSize(70, 70);
  sprite.spriteFrame = frame(100);
  expect(node.width).toBe(70);
  sprite.sizeMode = 'raw';
  expect(node.width).toBe(50);
});

it('calls only declared link handlers, and leaves other touches to what lies beneath', () => {
  const log: string[] = [];
  class Links extends Component {
    static override readonly links = ['open'];
    open(_event: unknown, argument: string) {
      log.push(`open ${argument}`);
    }
    secret() {
      log.push('secret');
    }
  }
  const below = new Node();
  below.setSize(1000, 1000);
  below.on('touch-end', () => log.push('below'));
  const node = new Node();
  node.addComponent(Links);
  const rich = node.addComponent(RichText);
  Object.assign(rich, {
    fontSize: 20,
    string: "一<on click='open|7|8'>二</on><on click='secret|'>三</on><on click='constructor'>四</on>",
  });
  scene.setSize(1000, 1000);
  scene.addChild(below);
  scene.addChild(node);
  expect(rich.hitLink({ x: -10, y: 0 })).toBe('open|7|8');
  for (const x of [-30, -10, 10, 30]) {
    input.post('touch-start', 0, { x, y: 0 });
    input.post('touch-end', 0, { x, y: 0 });
  }
  engine.step(0);
  expect(log).toEqual(['below', 'open 7|8']);
});
