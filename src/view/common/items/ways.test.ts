/*
 * Tests the order of the ways to an item and what following one does, with small fake tables and
 * one function that is closed. Navigation is mocked, so the test sees which view would open and
 * with what data.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { fakeKivra } from '../../../../test/fake_kivra';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { useTables } from '../../../tables/config';
import { follow, waysTo } from './ways';

vi.mock('../../../helpers/ways/navigation');

const [CLOSED, OPEN] = [
  { id: 1031, type: 45, openType: 2, key: [10] },
  { id: 1037, type: 25 },
] as ButtonsortRow[];
/**
 * Item 7 names the closed function first, so only sorting can put the open one ahead. Item 8 names
 * none and yields an empty list.
 */
const TABLES: Record<string, object> = {
  'item.json': { 7: { waybutton: [CLOSED.id, OPEN.id] }, 8: {} },
  'buttonsort.json': { [CLOSED.id]: CLOSED, [OPEN.id]: OPEN },
  'configvalue.json': { 10026: { content: '1:杂货:充值:|3:荣誉:竞技场:' } },
  'mall.json': { 1: { id: 1, type: 1, itemModelId: 8 }, 2: { id: 2, type: 3, itemModelId: 7 } },
  'reward.json': Object.fromEntries([7, 8].map(id => [id, { rewardDefs: [{ type: 'item', value: `${id}:1` }] }])),
  'i18n.json': { 1001156: { value: '通关第${str0}关开启' } },
};
const showTips = vi.fn();

beforeEach(() => {
  useTables({ text: name => JSON.stringify(TABLES[name] ?? {}) });
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getButtonOpenOrClose: (id: number) => id !== CLOSED.id }) },
    NewStore: { getData: () => ({}) },
    ViewMgr: { showTips },
  });
});

it('leads to where an item comes from, the open function first, and tells why the other is closed', () => {
  expect([waysTo(7), waysTo(8)]).toEqual([[OPEN, CLOSED], []]);
  const popup = { close: vi.fn() };
  // A closed way leaves the popup open; its key 10 fills `${str0}` in the tip.
  follow(CLOSED, popup, 7);
  expect([popup.close.mock.calls.length, showTips.mock.calls[0][0]]).toEqual([0, '通关第10关开启']);
  // Item 7 is sold under type 3, the second shop entry, hence `chooseNum` 1.
  follow(OPEN, popup, 7);
  expect([popup.close.mock.calls.length, vi.mocked(openDesignatedUI).mock.calls]).toEqual([
    1,
    [[OPEN.type, { chooseNum: 1 }]],
  ]);
});
