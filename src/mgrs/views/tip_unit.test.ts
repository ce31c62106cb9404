/*
 * Checks that TipUnit recovers from a failed load, using a fake loader whose callbacks the test
 * fires by hand.
 */
import { expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Node } from '../../engine';
import { TipUnit } from './tip_unit';

it('asks for its unit again after one that could not be loaded', () => {
  const loads: [made: (unit: object, node: Node) => void, failed: () => void][] = [];
  const createUnitEntity = (_name: string, ...load: (typeof loads)[0]) => loads.push(load);
  fakeKivra({ EntityMgr: { createUnitEntity } });
  const shown: string[] = [];
  const tips = new TipUnit('main_tips_unit', () => new Node(), 0);
  tips.show('一');
  loads[0][1]();
  tips.show('二');
  tips.show('三');
  const node = new Node();
  // The second load succeeds and delivers both texts that waited for it; the one from the failed
  // load is gone.
  loads[1][0]({ node, setString: (text: string) => shown.push(text) }, node);
  tips.show('四');
  expect([loads.length, shown]).toEqual([2, ['二', '三', '四']]);
});
