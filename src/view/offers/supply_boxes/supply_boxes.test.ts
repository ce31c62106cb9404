import { expect, it } from 'vitest';
import { BUTTON } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { badges } from './badges';

const NOON = 1_700_000_000;
const box = (status: number, time: number) => ({ status, time });

it.each([
  ['the box of noon has come since', [box(TAKEN, 0), box(WAITING, NOON)], WAITING, true],
  ['the next one is still to come', [box(TAKEN, 0), box(WAITING, NOON + 1)], WAITING, false],
  ['the great one can be claimed', [box(TAKEN, 0), box(TAKEN, NOON)], READY, true],
])('%s', (_what, awdStatus, status, isLit) => {
  fakeKivra({ NewStore: { getData: () => ({ awdStatus, status }) }, TimeMgr: { getServTimes: () => NOON } });
  const badge = badges[BUTTON.supplyBoxes];
  expect('value' in badge && badge.value(BUTTON.supplyBoxes)).toBe(isLit);
});
