import { expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { engine, Node, OPAQUE, scene } from '../../engine';
import { BattleEffects } from './effects';

type Arrival = (unit: object, node: Node) => void;

it.each([
  ['for a moment over whoever it is about', false],
  ['not at all when the fight is over before it has loaded', true],
])('shows a number %s', (_when, isOver) => {
  let arrive!: Arrival;
  const createUnitEntity = (_name: string, arrived: Arrival) => {
    arrive = arrived;
  };
  fakeKivra({ EntityMgr: { createUnitEntity } });
  fakeTables({ configvalue: {} });
  const effects = new BattleEffects();
  effects.begin(scene);
  effects.showNumber(-7, 'damage', undefined, { x: 10, y: 20 });
  if (isOver) effects.end();
  const [node, setLaySp] = [new Node(), vi.fn()];
  arrive({ node, setLaySp }, node);
  expect([node.isValid, node.x, setLaySp.mock.calls.length]).toEqual(isOver ? [false, 0, 0] : [true, 10, 1]);
  engine.step(0.6);
  engine.step(0.2);
  expect(node.parent).toBeNull();
  if (isOver) return;
  // the next one takes its place
  effects.showNumber(-8, 'damage', undefined, { x: 30, y: 20 });
  expect([node.x, node.opacity, setLaySp.mock.lastCall?.[0]]).toEqual([30, OPAQUE, -8]);
});
