/*
 * Runs each kind of action on a real node and compares what it looks like at fixed moments. The
 * table reads one property before any time has passed and again after each tick, so a row is a
 * timeline in quarters of a second. The last case puts two actions on one node to tell apart what
 * stops one and what pauses both.
 */
import { afterEach, expect, it } from 'vitest';
import { type Children, Component, engine, type Node, prefab, register, scene } from '../../engine';
import { Fade, FadeType } from './fade';
import { Direction, Move } from './move';
import { Reverse, ReverseMode } from './reverse';
import { Rotate, RotateType } from './rotate';
import { Scale, ScaleMode, ScaleType } from './scale';
import { Shine } from './shine';

const TICK = 0.25;

/**
 * Only gives the prefab a class to belong to.
 */
class Sign extends Component {}
register(Sign);

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

/** Shows a node 10 right of the middle, 1.5 wide, with these actions in it. */
function show(...actions: Children[]): Node {
  // The uneven scale shows which axis changed, and 350 degrees lies just short of a full turn.
  const node = prefab(Sign, () => (
    <node x={10} scale={[1.5, 1]} rotation={350}>
      {actions}
    </node>
  )).instantiate();
  scene.addChild(node);
  engine.step(0);
  return node;
}

/**
 * Hides the small errors of floating point, so that looks can be compared exactly.
 */
const round = (value: number) => Math.round(value * 100) / 100;
const opacity = (node: Node) => round(node.opacity);
const place = ({ x, y }: Node) => `${round(x)},${round(y)}`;
/**
 * A turn may leave the node at -10, which is the same as 350.
 */
const angle = (node: Node) => round((node.rotation + 360) % 360);
const scale = (node: Node) => `${round(node.scaleX)},${round(node.scaleY)}`;

const square = [
  { x: 0, y: 0 },
  { x: 0, y: 8 },
  { x: 4, y: 8 },
];

// The start value returns in the same step in which the last one ends: a fade out from 80 shows
// 80, 40, 80 and never 0. The first delay stands outside the repeated round, so it is waited for
// only once.
it.each([
  ['fades on', <Fade fade={[200, 100]} time={0.5} />, opacity, [0, 100, 200, 150, 100, 100]],
  ['fades out', <Fade fadeType={FadeType.OUT} origFade={80} time={0.5} endToOrig />, opacity, [80, 40, 80, 80]],
  [
    'waits once, then between the rounds',
    <Fade fade={[200]} time={0.5} delay={0.5} nextDelay={0.25} endToOrig forever />,
    opacity,
    [0, 0, 0, 100, 0, 0, 100, 0],
  ],
  ['goes and comes', <Move length={20} direction={Direction.LEFT} time={1} />, place, ['10,0', '0,0', '-10,0', '0,0']],
  ['goes round', <Move points={square} time={0.5} />, place, ['10,0', '0,0', '0,8', '4,8', '4,8']],
  ['stays without a time', <Move length={20} />, place, ['10,0', '10,0']],
  ['turns the shorter way', <Rotate rotate={[10]} time={0.5} />, angle, [350, 0, 10]],
  [
    'turns by an angle',
    <Rotate rotateMode={RotateType.BY} rotate={[-90]} time={0.25} forever />,
    angle,
    [350, 260, 170],
  ],
  [
    'grows upwards',
    <Scale scaleMode={ScaleMode.VERTICAL} scale={[2]} time={0.5} nextDelay={1} endToOrig />,
    scale,
    ['1.5,1', '1.25,1.5', '1,1'],
  ],
  ['grows by a factor', <Scale scaleType={ScaleType.BY} scale={[2]} time={0.25} />, scale, ['1.5,1', '3,2']],
  [
    'flips',
    <Reverse reverseMode={ReverseMode.HORIZONTAL} delay={0.5} />,
    scale,
    ['1.5,1', '1.5,1', '-1.5,1', '-1.5,1'],
  ],
  ['blinks', <Shine />, opacity, [255, 127.5, 0, 127.5, 255, 127.5]],
])('%s', (_, action, look, expected) => {
  const node = show(action);
  const looks = expected.map((_, i) => {
    if (i) engine.step(TICK);
    return look(node);
  });
  expect(looks).toEqual(expected);
});

it('can be stopped, and rests with whatever else moves the node', () => {
  const node = show(<Rotate rotate={[90]} time={1} />, <Move length={20} time={1} />);
  const turn = node.getComponent(Rotate) as Rotate;
  engine.step(TICK);
  turn.pause();
  engine.step(TICK);
  expect(place(node)).toBe('10,10');
  turn.resume();
  turn.stop();
  engine.step(TICK);
  // Stopping the turn puts back its 350 degrees, while the move goes on from 10 to 20.
  expect([angle(node), place(node)]).toEqual([350, '10,20']);
});
