import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../global';
import { guards, healthOf } from '../legion_works/guards';
import { legion_member_unit } from './legion_member_unit';
import { leaveLegion, orderedMembers } from './members';
import { withoutFaces } from './plain_words';

const NOW = 1_000_000;
const PATIENCE = 259_200;
let slices: Record<string, object>;
let role: object;
const request = vi.fn();

beforeEach(() => {
  request.mockReset();
  slices = {};
  role = {};
  vi.stubGlobal('Proto_MAP', { Alliance: { MsgQuitReq: 'quit', MsgAlliAccuseReq: 'impeach' } });
  fakeTables({
    alliprotect: Object.fromEntries([1, 2].map(lv => [lv, { type: 1, lv, name: '虎' }])),
    configvalue: { 10090: { content: String(PATIENCE) } },
  });
  fakeKivra({
    NewStore: { getData: (key: string) => slices[key] ?? {} },
    DataMgr: { getDataInst: () => ({ getRoleData: () => role, getMyAliData: () => ({ lv: 1 }) }) },
    Net: { request },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showAlert: ({ sureCallback }: { sureCallback(): void }) => sureCallback() },
  });
});

it('lists who is there first, then by office, gifts and power', () => {
  const members = [
    { name: 'leader', lastlogout: 5, pos: 1 },
    { name: 'weak', lastlogout: 0, pos: 4, contribution: 7, power: 1 },
    { name: 'strong', lastlogout: 0, pos: 4, contribution: 7, power: 2 },
    { name: 'generous', lastlogout: 0, pos: 4, contribution: 8, power: 1 },
    { name: 'elite', lastlogout: 0, pos: 3, contribution: 0, power: 0 },
  ];
  slices.allianceMemInfo = { list: members };
  expect(orderedMembers().map(({ name }) => name)).toEqual(['elite', 'generous', 'strong', 'weak', 'leader']);
});

it.each([
  ['a leader of others stays', 1, 2, 0],
  ['the last one dissolves the legion', 1, 1, 1],
  ['a member leaves', 4, 2, 1],
])('%s', (_what, allipos, count, requests) => {
  role = { allipos };
  slices.allianceMemInfo = { list: Array(count).fill({}) };
  leaveLegion();
  expect(request).toHaveBeenCalledTimes(requests);
});

it.each([
  [PATIENCE, 1],
  [PATIENCE - 1, 0],
])('a leader who has been away for %i seconds is impeached %i times', (away, times) => {
  const row = Object.assign(Object.create(legion_member_unit.prototype), { member: { lastlogout: NOW - away } });
  row.didClickTanhe();
  expect(request).toHaveBeenCalledTimes(times);
});

it.each([
  ['a stranger', {}, 1, 100],
  ['one who was beaten at his last level', { allipro: [{ id: 1, lv: 2 }] }, 2, 100],
  ['one with a scratch left', { allipro: [{ id: 1, lv: 1 }], proCache: [{ id: 1, lv: 2, chcheHp: 50 }] }, 2, 1],
])('meets %s', (_what, protectInfo, lv, health) => {
  slices.protectInfo = protectInfo;
  const [guard] = guards();
  expect([guard.lv, healthOf(guard)]).toEqual([lv, health]);
});

it('has stars for pictures in a declaration', () => {
  expect(withoutFaces('飞\u2708\ufe0f翔\u{1f600}\u200d，1\u20e3等')).toBe('飞*翔*，*等');
});
