/*
 * Presses a VexaButton through the engine's input and looks at what comes of it: a fired click, a
 * tip, an opened view or another frame. The gates and the navigation are mocked, and fake tables
 * and a fake role supply the rest. Three ids stand for the cases that matter: closed until a
 * level, closed for another reason, and open. The button and the list of fired events are made
 * anew before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { engine, input, Node, Picture, Sprite, SpriteFrame, scene, type TouchEvent } from '../../engine';
import { isBtnOpen, showBtnOpenTips } from '../../helpers/ways/gates';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { VexaButton } from './vexa_button';

vi.mock('../../helpers/ways/gates');
vi.mock('../../helpers/ways/navigation');

const CLOSED = 1001;
const BY_STAGE = 1008;
const OPEN = 1015;
const FRAME = 0.1;

let button: VexaButton;
let fired: string[];
const showTips = vi.fn();

const step = (seconds: number) => {
  for (let frame = 0; frame < Math.round(seconds / FRAME); frame++) engine.step(FRAME);
};
const touch = (type: 'touch-start' | 'touch-end', x = 0) => {
  input.post(type, 1, { x, y: 0 });
  // Zero seconds: the event is handled, but neither the click delay nor the repeats move on.
  engine.step(0);
};
const tap = () => {
  touch('touch-start');
  touch('touch-end');
};

beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(isBtnOpen).mockImplementation(id => id === OPEN);
  const tables: Record<string, object> = {
    i18n: { 1006018: { value: '${str0}后开放' } },
    cardlevel: { 30: { name: '什长·十' } },
    buttonsort: { [OPEN]: { id: OPEN, type: 26 } },
  };
  fakeTables(tables);
  const role = {
    getButtonOpenOrClose: (id: number) => id === OPEN,
    // False means that no level opens it; the button then leaves the reason to showBtnOpenTips.
    getButtonOpenLevel: (id: number) => id === CLOSED && 30,
  };
  fakeKivra({
    DataMgr: { getDataInst: () => role },
    ViewMgr: { showTips },
  });
  scene.setSize(1000, 1000);
  const node = new Node('btn');
  node.setSize(100, 100);
  fired = [];
  button = node.addComponent(VexaButton);
  // Cuts off "touch-", so that the list reads start, end or cancel.
  button.click = ({ type }: TouchEvent) => fired.push(type.slice(6));
  scene.addChild(node);
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('rests after a click, until it is shown anew', () => {
  tap();
  step(0.3);
  // Only 0.3 of the 0.5 seconds have passed, so this brings the tip. It does not prolong the rest:
  // the next tap comes at 0.6 and counts.
  tap();
  expect([fired.length, showTips.mock.calls]).toEqual([1, [['点击过快', '#FF0000']]]);
  step(0.3);
  tap();
  expect(fired).toHaveLength(2);

  touch('touch-start');
  // Hidden in the middle of a press and 0.2 seconds after a click: onEnable has to clear both the
  // zoom and the delay.
  step(0.2);
  button.node.active = false;
  button.node.active = true;
  expect([button.isCanClick(), button.node.scaleX]).toEqual([true, 1]);
});

// The last case also has a view to lead to, but the gate is asked first, so nothing opens.
it.each([
  ['a function that a level opens', { btnId: CLOSED, openTips: true }, [['什长·十后开放', '#FF0000']], 0],
  ['a function that something else opens', { btnId: BY_STAGE, openTips: true }, [], 1],
  ['one that keeps silent', { btnId: CLOSED, openUi: 7 }, [], 0],
])('refuses %s', (_case, settings, tips, others) => {
  Object.assign(button, settings);
  tap();
  expect([fired, showTips.mock.calls, vi.mocked(showBtnOpenTips).mock.calls.length]).toEqual([[], tips, others]);
  expect(openDesignatedUI).not.toHaveBeenCalled();
});

// The jump comes before the click delay is looked at, so the second tap opens the view again
// without a tip.
it.each([
  ['a view', { openUi: 7, initData: '{"a":1}' }, [7, { a: 1 }]],
  ['the view of its function', { btnId: OPEN, goToBtnIdView: true }, [26, {}]],
])('leads to %s, as often as it is pressed', (_case, settings, call) => {
  Object.assign(button, settings);
  tap();
  tap();
  expect([fired, vi.mocked(openDesignatedUI).mock.calls]).toEqual([[], [call, call]]);
});

it('opens its view without data when they cannot be read', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  Object.assign(button, { openUi: 7, initData: '{a' });
  tap();
  expect(vi.mocked(openDesignatedUI).mock.calls).toEqual([[7, undefined]]);
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

it('repeats while it is held down', () => {
  button.loginTouch = true;
  tap();
  expect(fired).toEqual(['start', 'end']);
  fired = [];
  touch('touch-start');
  // Repeats fall at 0.5, 0.7 and 0.9 seconds, which makes four with the press itself.
  step(1);
  expect(fired).toHaveLength(4);
  touch('touch-end');
  step(1);
  expect(fired).toHaveLength(5);
});

it('goes on repeating when a list takes the press away, until the finger lifts', () => {
  button.loginTouch = true;
  let start: TouchEvent | undefined;
  button.node.on('touch-start', (event: TouchEvent) => {
    start = event;
  });
  touch('touch-start');
  // No repeat has come yet, so the cancel fires too, and the wait for the first repeat starts
  // over.
  input.cancel(start as TouchEvent);
  expect(fired).toEqual(['start', 'cancel']);
  // Counted from the cancel, repeats fall at 0.5 and 0.7 seconds: two more.
  step(0.8);
  expect(fired).toHaveLength(4);
  // The button reaches 50 to each side, so 400 is far outside; the release still fires once and
  // ends the repeats.
  touch('touch-end', 400);
  step(1);
  expect(fired).toHaveLength(5);
});

it('shows the frames of a status on itself and its children', () => {
  const frames = ['a0', 'a1', 'b0', 'b1'].map(
    name => new SpriteFrame(new Picture(name, 1, 1), undefined, 1, null, name),
  );
  const child = new Node();
  button.node.addChild(child);
  const sprites = [button.node, child].map(node => node.addComponent(Sprite));
  button.statusSprite = [{ sprite: frames.slice(0, 2) }, { sprite: frames.slice(2) }];
  // Status 5 has no frame, so the last look stays. The setter makes a number of '0' and 0 of NaN.
  const looks = [1, 5, '0', Number.NaN].map(status => {
    button.status = status as number;
    return sprites.map(({ spriteFrame }) => spriteFrame?.name).join();
  });
  expect(looks).toEqual(['a1,b1', 'a1,b1', 'a0,b0', 'a0,b0']);
});
