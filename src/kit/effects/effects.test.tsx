/*
 * Puts the effects on one page and checks places, scales and texts after steps of a set length.
 * Each test gets a new AnimMgr, which the effects reach through kivra, and step moves its clocks
 * before the engine so that effects in a group read the new time. An effect without a group counts
 * its phase from the seconds of the engine.
 */
import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { onStage } from '../../../test/stage';
import { addFrame, Component, engine, Picture, prefab, SpriteFrame, use } from '../../engine';
import { AnimMgr } from '../../mgrs/anim_mgr';
import type { Barrage } from './barrage';
import type { Circle } from './circle';
import { Comments } from './comments';
import type { common_circle_unit } from './common_circle_unit';
import { Joint, Nodes, Points } from './joint';
import { man_breathe } from './man_breathe';
import { RingedNumber } from './ring';
import { spread_out } from './spread_out';

class effects_page extends Component {
  first!: man_breathe;
  later!: man_breathe;
  still!: spread_out;
  wave!: spread_out;
  joint!: Joint;
  ring!: Circle;
  words!: Barrage<string>;
}

// Circle makes its ring only once it has a picture, so the frame is added before a page asks for
// it by name.
addFrame('arc', new SpriteFrame(new Picture('arc', 20, 20)));

const page = prefab(effects_page, ui => (
  <node>
    <node>{use(man_breathe, { bind: ui.first, group: 1, speed: 1 })}</node>
    <node>{use(man_breathe, { bind: ui.later, group: 1, speed: 3, timeOffset: 0.5 })}</node>
    <node>{use(spread_out, { bind: ui.still, group: 3, minScale: 1, maxScale: 1 })}</node>
    <node opacity={200}>{use(spread_out, { bind: ui.wave, minScale: 1, maxScale: 3 })}</node>
    <node x={40}>
      <node width={4}>{use(Joint, { bind: ui.joint })}</node>
    </node>
    <RingedNumber bind={ui.ring} ring="arc" />
    <Comments bind={ui.words} width={300} height={200} />
  </node>
));

let clocks: AnimMgr;
beforeEach(() => {
  clocks = new AnimMgr();
  fakeKivra({ AnimMgr: clocks });
});

const step = (seconds: number) => {
  clocks.update(seconds);
  engine.step(seconds);
};

it('has effects of one group follow the clock of the first', () => {
  const { first, later, still, wave } = onStage(page);
  step(0.5);
  // first is at phase 0.5 and fully swollen, 2 across and 1.5 up. later does not go by its speed
  // of 3: it stands at 0.5 + 0.5, a whole round, back at rest. still has no range to grow in, and
  // wave is halfway from 1 to 3.
  expect([first, later, still, wave].map(({ node }) => [node.scaleX, node.scaleY])).toEqual([
    [2, 1.5],
    [1, 1],
    [1, 1],
    [2, 2],
  ]);
  expect(wave.node.opacity).toBe(200);
  for (const { node } of [wave, first]) node.destroy();
  engine.step(0);
  // later still holds the clock of group 1, and still was switched off before it could start one
  // for group 3.
  expect([clocks.now(1), clocks.now(3)]).toEqual([0.5, 0]);
  later.node.destroy();
  engine.step(0);
  expect(clocks.now(1)).toBe(0);
});

it('stretches a joint between its ends, wherever they are moved', () => {
  const { joint, first, later } = onStage(page);
  const place = () => [joint.node.x, joint.node.y, joint.node.width, joint.node.height, joint.node.rotation];
  const points = new Points({ x: 0, y: 0 }, { x: 10, y: 0 });
  joint.points = points;
  expect(place()).toEqual([0, 0, 4, 10, 90]);
  points.point2 = { x: 0, y: 5 };
  expect(place()).toEqual([0, 0, 4, 5, 0]);
  later.node.y = 30;
  joint.setScaleMode(1);
  joint.nodes = new Nodes(first.node, later.node);
  // The joint's parent stands at x 40, so both ends lie at -40 in its space; 5 is the height left
  // over from the points.
  expect([joint.points, ...place()]).toEqual([undefined, -40, 0, 30, 5, -90]);
});

it.each([
  ['7', ['7', 1]],
  [2.25, ['3', 0.25]],
  ['seven', ['1', 1]],
  [-1, ['1', 1]],
])('shows %s in a ring', (number, shown) => {
  const { ring } = onStage(page);
  // A number that cannot be drawn leaves this 1 in place, as the rows for 'seven' and -1 expect.
  ring.number = 1;
  ring.number = number;
  const [unit, ...more] = ring.node.children;
  expect(more).toEqual([]);
  const { lbNumber, spRing } = unit.getComponent('common_circle_unit') as common_circle_unit;
  expect([lbNumber.string, spRing.fillRange]).toEqual(shown);
});

it('runs words across in lanes of their own, and uses their nodes again', () => {
  const { words } = onStage(page);
  words.showBarrageList(['a', 'b', 'c']);
  const seen = new Set<number>();
  for (let time = 0; time < 12; time += 0.2) {
    engine.step(0.2);
    seen.add(words.content.children.filter(({ active }) => active).length);
  }
  const lanes = words.content.children.map(({ y }) => y);
  // The set keeps the order of first sight: one word, two at a time, then none. The third word
  // takes the node of the first, so two nodes are enough.
  expect([...seen]).toEqual([1, 2, 0]);
  expect(lanes).toHaveLength(2);
  expect(Math.abs(lanes[0] - lanes[1])).toBeGreaterThanOrEqual(50);
});
