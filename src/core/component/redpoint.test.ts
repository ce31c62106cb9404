/*
 * Checks which values light a badge and what its two numbers show, and that a changed key leaves
 * nothing of the old value behind.
 */
import { expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Label, Node } from '../../engine';
import { VexaNumber } from '../texts/vexa_number';
import { RedPoint } from './redpoint';

const KEY = 12;

// A 1 lights the badge but leaves `rpNumber` empty, which takes only counts above 1; `true` is no
// number, so it lights the badge without any text.
it.each([
  [5, false, true, '5', '5'],
  [1, false, true, '', '1'],
  [true, false, true, '', ''],
  [0, false, false, '', '0'],
  [0, true, true, '', '0'],
  [undefined, false, false, '', ''],
])('shows the value %s (always shown: %s)', (value, alwaysShowRed, isLit, count, everyCount) => {
  fakeKivra({ RPMgr: { addRPListener: () => 1, getRPData: () => value } });
  const rpNode = new Node();
  const labels = [new Node().addComponent(Label), new VexaNumber()];
  const shown = labels.map(rpNumber => {
    const rpVexaNumber = new VexaNumber();
    const point = Object.assign(new RedPoint(), { rpNode, rpNumber, rpVexaNumber, alwaysShowRed });
    point.setRPKey(KEY + 0.7);
    return [rpNumber instanceof Label ? rpNumber.string : rpNumber.number, rpVexaNumber.number, point.rpKey];
  });
  expect([rpNode.active, ...shown]).toEqual([isLit, [count, everyCount, KEY], [count, everyCount, KEY]]);
});

it('forgets the last value with its key: rows of a list are used again', () => {
  fakeKivra({ RPMgr: { getRPData: () => 5 } });
  const point = Object.assign(new RedPoint(), { rpNode: new Node(), rpVexaNumber: new VexaNumber() });
  // Key 0 listens to nothing and shows undefined. Going back to 12 reads the 5 again, as
  // `initRpKey` skips only the key it already listens to.
  const lit = [KEY, 0, KEY].map(key => {
    point.setRPKey(key);
    return [point.rpNode.active, point.rpVexaNumber.number];
  });
  expect(lit).toEqual([
    [true, '5'],
    [false, ''],
    [true, '5'],
  ]);
});
