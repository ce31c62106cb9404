import { afterEach, expect, it, vi } from 'vitest';
import { engine } from '../engine';
import { Node } from '../node';
import { input, scene } from '../scene';
import { Edit } from './edit';

afterEach(() => {
  Edit.keyboard = undefined;
  scene.destroyAllChildren();
  engine.step(0);
});

function box(settings: Partial<Edit> = {}): Edit {
  const node = new Node();
  node.setSize(200, 60);
  const edit = node.addComponent(Edit);
  Object.assign(edit, settings);
  scene.setSize(1000, 1000);
  scene.addChild(node);
  return edit;
}

it('shows the placeholder dimmer, and dots for a password', () => {
  const edit = box({ placeholder: '请输入密码', password: true });
  const shown = () => [edit.label?.string, edit.label?.node.opacity === 255];
  expect(shown()).toEqual(['请输入密码', false]);
  edit.string = 'abc';
  expect(shown()).toEqual(['•••', true]);
});

it('is opened by a tap and closed with its node, and tells only of what is typed', () => {
  const keyboard = { pressed: undefined, open: vi.fn(), close: vi.fn(), follow() {} };
  Edit.keyboard = keyboard;
  const edit = box();
  const changed = vi.fn();
  edit.node.on('text-changed', changed);
  input.post('touch-start', 0, { x: 0, y: 0 });
  engine.step(0);
  expect(keyboard.pressed).toBe(edit);
  input.post('touch-end', 0, { x: 0, y: 0 });
  engine.step(0);
  expect(keyboard.open).toHaveBeenCalledExactlyOnceWith(edit);
  edit.string = '曹操';
  edit.type('曹操');
  edit.type('曹丕');
  expect(changed).toHaveBeenCalledTimes(1);
  edit.node.active = false;
  expect(keyboard.close).toHaveBeenCalledExactlyOnceWith(edit);
});
