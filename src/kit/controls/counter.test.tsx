/*
 * Checks the counter and the countdowns through a small prefab, as a view would use them.
 * `shop_pop` gathers what the counter reports, and a faked server clock lets the test move time by
 * hand.
 */
import { expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Component, prefab, scene } from '../../engine';
import { lang } from '../../tables/lang_cn';
import type { count_picker } from './count_picker';
import type { countdown } from './countdown';
import { Counter } from './counter';
import { Countdown, TimeRibbon } from './time';

class shop_pop extends Component {
  counter!: count_picker;
  time!: countdown;
  ribbon!: countdown;
  counts: number[] = [];
  didCount(count: number) {
    this.counts.push(count);
  }
}

const shop = prefab(shop_pop, ui => (
  <node>
    <Counter bind={ui.counter} changed={ui.didCount} />
    <Countdown bind={ui.time} />
    <TimeRibbon bind={ui.ribbon} caption="倒计时" />
  </node>
));

it('counts within its limits, by buttons and by typing', () => {
  const node = shop.instantiate();
  scene.addChild(node);
  const { counter, counts } = node.getComponent(shop_pop)!;
  const { field, ndLeast, ndLess, ndMore, ndMost } = counter;
  counter.setCount(9, 10);
  // From 9, the second + is held at 10 and − at 1, yet both taps are still reported. `splice(0)`
  // then empties the list for the typing below.
  for (const button of [ndMore, ndMore, ndLeast, ndLess, ndMost, ndLess]) button.emit('click');
  expect([counts.splice(0), field.string]).toEqual([[10, 10, 1, 1, 10, 9], '9']);
  // An empty field counts as the minimum, 1; 70 is above the maximum, so the field itself is
  // rewritten to 10.
  for (const text of ['', '7', '70']) field.type(text);
  expect([counts, field.string]).toEqual([[1, 7, 10], '10']);
  // A maximum below the minimum is raised to it, so the 3 becomes 1.
  counter.setCount(3, 0);
  expect(counter.count).toBe(1);
});

it('counts down in seconds of the server, and tells its end once', () => {
  let now = 100;
  fakeKivra({ TimeMgr: { getServTimes: () => now } });
  const { time, ribbon } = shop.instantiate().getComponent(shop_pop)!;
  const ended = vi.fn();
  time.countTo(165, ended);
  expect(time.lbTime.string).toBe('01:05');
  now = 165;
  time.update();
  // The time left is still 0, so this second update returns early and `done` is not called again.
  time.update();
  expect([time.lbTime.string, ended.mock.calls.length]).toEqual(['00:00', 1]);

  Object.assign(lang, { DAY: '天', HOUR: '小时', MINUTE: '分', Second: '秒', ActEnd: '已结束' });
  // Zeros are dropped only in front: 65 seconds start at the minutes, while a day and 65 seconds
  // keep their 00 hours.
  const inWords = [0, 65, 86_465].map(left => {
    ribbon.countTo(now + left);
    return [ribbon.ndCaption?.active, ribbon.lbTime.string];
  });
  expect(inWords).toEqual([
    [false, '已结束'],
    [true, '01分05秒'],
    [true, '1天00小时01分05秒'],
  ]);
});
