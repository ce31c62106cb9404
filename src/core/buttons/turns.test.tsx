/*
 * Checks that the buttons of one screen take turns, with tapInTurn put in as what decides on a
 * tap. The screen's draw reports a request as the link would, and the tests then give the answer
 * themselves. Taps are handled in steps of zero seconds, so engine time moves only by the steps
 * that a test states.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Button, Component, engine, input, prefab, register, scene } from '../../engine';
import { refusalCame, replyCame, requestSent, tapInTurn } from './turns';

const [REPLY, HEARTBEAT] = [12, 104];

class two_draws extends Component {
  taken: string[] = [];
  back: number | undefined = REPLY;
  draw(_event: unknown, name: unknown): void {
    this.taken.push(String(name));
    requestSent({ id: 11, back: this.back });
  }
  look(): void {
    this.taken.push('look');
  }
}
register(two_draws);

const screen = prefab(two_draws, ui => (
  <node>
    <button x={-200} width={100} height={100} data="one" click={ui.draw} />
    <button x={0} width={100} height={100} data="ten" click={ui.draw} />
    <button x={200} width={100} height={100} quick click={ui.look} />
  </node>
));
const X = { one: -200, ten: 0, look: 200 };

let view: two_draws;

const tap = (button: keyof typeof X) => {
  for (const type of ['touch-start', 'touch-end'] as const) input.post(type, 1, { x: X[button], y: 0 });
  engine.step(0);
};

beforeEach(() => {
  const plain = Button.tapped;
  Button.tapped = tapInTurn;
  scene.setSize(1000, 1000);
  const node = screen.instantiate();
  view = node.getComponent(two_draws)!;
  scene.addChild(node);
  return () => {
    Button.tapped = plain;
  };
});

afterEach(() => {
  // The list of open requests outlives a test, so what is left in it is settled here.
  refusalCame();
  scene.destroyAllChildren();
  engine.step(0);
});

it.each([
  ['the reply has come', () => replyCame(REPLY)],
  ['the server has refused', refusalCame],
  ['a later heartbeat was answered', () => replyCame(HEARTBEAT)],
])('the buttons of a screen rest until %s and was seen', (_case, answer) => {
  tap('one');
  // Sent outside a tap: it queues up behind the draw but belongs to no button.
  requestSent({ id: 103, back: HEARTBEAT });
  engine.step(2);
  // The quick button sends no request and waits only for its own, so it passes twice while the
  // draw is still open.
  for (const button of ['one', 'ten', 'look', 'look'] as const) tap(button);
  expect(view.taken).toEqual(['one', 'look', 'look']);
  answer();
  // Answered, but the glance of 0.3 seconds is not over yet.
  tap('ten');
  expect(view.taken).toHaveLength(3);
  engine.step(0.4);
  tap('ten');
  expect(view.taken.slice(3)).toEqual(['ten']);
});

it('what has no reply keeps nobody waiting for long', () => {
  view.back = undefined;
  tap('one');
  tap('ten');
  // Without a reply the request ends after 0.5 seconds, and the glance adds 0.3: 0.8 in all.
  engine.step(0.9);
  tap('ten');
  expect(view.taken).toEqual(['one', 'ten']);
});
