import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { engine, Label, Node, scene } from '../engine';
import { combat_str } from './combat_str';

beforeEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  fakeKivra({ SkillMgr: { pace: 1 } });
});

it('lets texts rise, each one pushed on by the next, and the oldest make room', () => {
  const pool = new Node().addComponent(combat_str);
  scene.addChild(pool.node);
  const template = new Node();
  template.addComponent(Label);
  pool.init(template, ({ content }, text) => {
    content.getComponent(Label)!.string = text;
  });
  const pass = (seconds: number) => {
    for (let left = Math.round(seconds * 50); left > 0; left--) engine.step(0.02);
  };
  const showing = () =>
    pool.node.children
      .filter(({ active }) => active)
      .map(({ y, children: [content] }) => [content.getComponent(Label)!.string, Math.round(y)] as const)
      .sort((one, other) => other[1] - one[1]);

  pool.show('一');
  pass(0.3);
  pool.show('二');
  pass(0.3);
  const [[first, high], [second, low]] = showing();
  expect([first, second]).toEqual(['一', '二']);
  expect(high).toBeGreaterThan(140);
  expect(low).toBeLessThan(140);
  for (const text of ['三', '四', '五', '六']) pool.show(text);
  expect(
    showing()
      .map(([text]) => text)
      .sort(),
  ).toEqual(['三', '二', '五', '六', '四'].sort());
  pass(5);
  expect(showing()).toEqual([]);
});
