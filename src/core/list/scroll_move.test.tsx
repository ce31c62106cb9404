/*
 * Drags, presses and turns the wheel over a list inside another, to see which of the two moves and
 * whether the button in the inner one still works. `open` builds the nested lists with or without
 * a ScrollMove, and `drag` posts one touch from start to end.
 */
import { afterEach, expect, it } from 'vitest';
import { type Button, Component, engine, input, type Point, prefab, type Scroll, scene } from '../../engine';
import { ScrollMove } from './scroll_move';

class chest_sys extends Component {
  rows!: Scroll;
  rewards!: Scroll;
  button!: Button;
  clicks = 0;
  didClick() {
    this.clicks++;
  }
}

/** Rewards 400 wide, in a row of a list; both views are 200 wide and high. */
function open(coupled: boolean): chest_sys {
  const node = prefab(chest_sys, ui => (
    <node width={200} height={200}>
      <scroll bind={ui.rows} width={200} height={200}>
        <node width={200} height={800}>
          <scroll bind={ui.rewards} width={200} height={200} top={0} vertical={false} horizontal>
            {coupled && <ScrollMove />}
            <node width={400} height={200}>
              <button bind={ui.button} width={400} height={200} click={ui.didClick} />
            </node>
          </scroll>
        </node>
      </scroll>
    </node>
  )).instantiate();
  scene.addChild(node);
  return node.getComponent(chest_sys) as chest_sys;
}

function drag(...points: Point[]): void {
  points.forEach((point, i) => {
    input.post(i ? 'touch-move' : 'touch-start', 1, point);
  });
  input.post('touch-end', 1, points[points.length - 1]);
  engine.step(0);
}

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

// The drag ends 70 to the left and 50 up, so the inner list goes to 70 and, if coupled, the outer
// one to 50. Both can move 200 or more, so no limit cuts this off.
it.each([
  ['both lists', true, 50],
  ['the inner list alone, where they are not coupled', false, 0],
])('one drag moves %s', (_which, coupled, down) => {
  const { rows, rewards, button } = open(coupled);
  let cancels = 0;
  button.node.on('touch-cancel', () => cancels++);
  drag({ x: 0, y: 0 }, { x: -30, y: 20 }, { x: -60, y: 50 }, { x: -70, y: 50 });
  expect([rewards.offset, rows.offset]).toEqual([
    { x: 70, y: 0 },
    { x: 0, y: down },
  ]);
  // The button loses its touch once, even where two lists take up the drag.
  expect(cancels).toBe(1);
});

it('still lets a button in the inner list be pressed, and the wheel turn the outer one', () => {
  const view = open(true);
  // A touch that stays at one point is a press, not a drag.
  drag({ x: 0, y: 0 }, { x: 0, y: 0 });
  expect(view.clicks).toBe(1);
  input.post('mouse-wheel', 0, { x: 0, y: 0 }, -60);
  engine.step(0);
  expect([view.rewards.offset.x, view.rows.offset.y]).toEqual([0, 60]);
});
