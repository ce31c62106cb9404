import { afterEach, expect, it } from 'vitest';
import { engine } from '../engine';
import { Node } from '../node';
import { input, scene } from '../scene';
import { Button } from './button';

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('keeps a press from the button around it, whether it can be used or not', () => {
  const log: string[] = [];
  const add = (name: string, parent: Node, size: number) => {
    const node = new Node(name);
    node.setSize(size, size);
    const button = node.addComponent(Button);
    button.click = () => log.push(name);
    parent.addChild(node);
    return button;
  };
  const tap = (x: number) => {
    input.post('touch-start', 1, { x, y: 0 });
    input.post('touch-end', 1, { x, y: 0 });
    engine.step(0);
  };
  scene.setSize(1000, 1000);
  const row = add('row', scene, 200);
  const inner = add('buy', row.node, 50);
  tap(0);
  tap(80);
  inner.interactable = false;
  tap(0);
  expect(log).toEqual(['buy', 'row']);
});
