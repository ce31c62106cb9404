/*
 * Checks the reward row, the chest track and stepsReached. A small prefab binds one row and one
 * track to gift_pop, whose claims array gathers what the click handlers report. It is put on stage
 * afresh before each test, so claims starts empty.
 */
import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { onStage } from '../../../test/stage';
import { addFrame, Component, Picture, prefab, SpriteFrame } from '../../engine';
import { type milestone_track, stepsReached } from './milestone_track';
import { Milestones } from './milestones';
import { RewardRow } from './reward';
import type { reward_row } from './reward_row';

class gift_pop extends Component {
  reward!: reward_row;
  track!: milestone_track;
  claims: unknown[] = [];
  didClaim() {
    this.claims.push('row');
  }
  didChoose(index: number) {
    this.claims.push(index);
  }
}

const gifts = prefab(gift_pop, ui => (
  <node>
    <RewardRow bind={ui.reward} click={ui.didClaim} />
    <Milestones bind={ui.track} width={600} choose={ui.didChoose} />
  </node>
));

/**
 * The names that the rows, chests and marks under test put together: a ready chest of gold asks
 * for chest-ready-gold, a waiting one without a material for plain chest.
 */
const names = ['row', 'row-on', 'row-off', 'chest', 'chest-ready-gold', 'mark-on', 'mark-off'];
for (const name of names) addFrame(name, new SpriteFrame(new Picture(name, 10, 10), undefined, 1, null, name));

let view: gift_pop;

beforeEach(() => {
  fakeKivra();
  view = onStage(gifts);
});

it.each([
  ['waiting', 'row', '还差1天', false, false],
  ['ready', 'row-on', '', true, false],
  ['got', 'row-off', '', false, true],
] as const)('a reward that is %s', (state, frame, note, canClaim, isStamped) => {
  const { reward } = view;
  reward.setReward({ title: '登录', items: [], state, note: '还差1天' });
  const { spFrame, lbNote, ndClaim, ndStamp } = reward;
  expect([spFrame.spriteFrame?.name, lbNote.string, ndClaim.active, ndStamp.active]).toEqual([
    frame,
    note,
    canClaim,
    isStamped,
  ]);
});

it('fills its track evenly between two chests, and tells which was tapped', () => {
  const { track, claims } = view;
  const steps = [
    { text: '6元', state: 'ready', chest: 'gold' },
    { text: '30元', state: 'waiting' },
  ] as const;
  // The first child is the chest that is copied, so it is skipped. Adding half the width of 600
  // turns a place counted from the middle into one counted from the left end.
  const places = () => track.ndStep.parent!.children.slice(1).map(({ x }) => x + 300);
  track.setSteps(steps, 1.5);
  const [first, second] = places();
  // With two steps the pitch is 300: the chests stand at 186 and 486, and 1.5 reaches 336, half
  // way. The 8 gives back the rim that setSteps takes off.
  expect(track.ndFill.width + 8).toBeCloseTo((first + second) / 2);
  track.ndStep.parent!.children[2].emit('click');
  expect(claims).toEqual([1]);
  track.setSteps(steps, 0);
  expect(track.ndFill.active).toBe(false);
});

// A goal that is just met counts as reached, so 10 gives 1. For 35 the next goal is 40: 2 + (35 −
// 20) / (40 − 20) = 2.75. Past the last goal it stays at 3.
it.each([
  [0, 0],
  [5, 0.5],
  [10, 1],
  [35, 2.75],
  [90, 3],
])('%i has reached %d steps', (value, steps) => {
  expect(stepsReached([10, 20, 40], value)).toBe(steps);
});
