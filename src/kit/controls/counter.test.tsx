import { expect, it } from 'vitest';
import { Component, prefab, scene } from '../../engine';
import type { count_picker } from './count_picker';
import { Counter } from './counter';

class shop_pop extends Component {
  counter!: count_picker;
  counts: number[] = [];
  didCount(count: number) {
    this.counts.push(count);
  }
}

const shop = prefab(shop_pop, ui => <Counter bind={ui.counter} changed={ui.didCount} />);

it('counts within its limits, by buttons and by typing', () => {
  const node = shop.instantiate();
  scene.addChild(node);
  const { counter, counts } = node.getComponent(shop_pop)!;
  const { field, ndLeast, ndLess, ndMore, ndMost } = counter;
  counter.setCount(9, 10);
  for (const button of [ndMore, ndMore, ndLeast, ndLess, ndMost, ndLess]) button.emit('click');
  expect([counts.splice(0), field.string]).toEqual([[10, 10, 1, 1, 10, 9], '9']);
  for (const text of ['', '7', '70']) field.type(text);
  expect([counts, field.string]).toEqual([[1, 7, 10], '10']);
  counter.setCount(3, 0);
  expect(counter.count).toBe(1);
});
