/*
 * Runs askToJoin through its six answers, with the text and the request recorded instead of shown
 * and sent.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { tell } from '../tell';
import { askToJoin, JOINED } from './legions';

vi.mock('../tell');
const request = vi.fn();
/**
 * With 29 of 30 members one place is left; the full case has 30, as num >= limit refuses.
 */
const free = { isOpen: true, aid: 0, legion: { lv: 1, num: 29, isreq: false } };

beforeEach(() => {
  vi.clearAllMocks();
  fakeTables({ alliancelevelup: { 1: { limit: 30 } } });
  // askToJoin reads its message from Proto_MAP.Alliance, so the free case would throw without this
  // object.
  vi.stubGlobal('Proto_MAP', { Alliance: {} });
});

// Two cases carry a second obstacle to fix the order of the checks: a closed function wins over
// aid 3, and a full legion over a request already made.
it.each([
  ['free', free, 1006125, 1],
  ['closed', { ...free, isOpen: false, aid: 3 }, 1006131, 0],
  ['in a legion', { ...free, aid: 3 }, JOINED, 0],
  ['gone', { ...free, legion: false }, 1006126, 0],
  ['full', { ...free, legion: { lv: 1, num: 30, isreq: true } }, 1006130, 0],
  ['asked', { ...free, legion: { ...free.legion, isreq: true } }, 1006127, 0],
])('asks a legion once, or says why not: %s', (_case, { isOpen, aid, legion }, text, requests) => {
  const role = { getButtonOpenOrClose: () => isOpen, getRoleData: () => ({ aid }), getAliData: () => legion };
  fakeKivra({ DataMgr: { getDataInst: () => role }, Net: { request } });
  askToJoin(7);
  expect(vi.mocked(tell).mock.calls).toEqual([[text]]);
  expect(request).toHaveBeenCalledTimes(requests);
});
