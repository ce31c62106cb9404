import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { boolTourNowTimeState, booTourCheerTimeState } from '../../../helpers/day_windows';
import type { city_duel5_unit, Question } from './city_duel5_unit';
import row from './city_duel5_unit.prefab';

vi.mock('../../../helpers/day_windows', async importOriginal => ({
  ...(await importOriginal<object>()),
  boolTourNowTimeState: vi.fn(),
  booTourCheerTimeState: vi.fn(),
}));

const [request, showTips, showAlert] = [vi.fn(), vi.fn(), vi.fn()];
const TICKETS = [{ type: 'item', value: '1020:2' }];
const LENGTH: Question = {
  id: 1,
  guesstype: 1,
  consumes: TICKETS,
  winrwd: 9,
  opion: [
    [1, 2],
    [3, -1],
  ],
};
const WINNER: Question = { id: 4, guesstype: 2, consumes: TICKETS, winrwd: 9 };

function ask(question: Question, hours: { open: number; phase: number }): city_duel5_unit {
  vi.mocked(booTourCheerTimeState).mockReturnValue({ index: hours.open });
  vi.mocked(boolTourNowTimeState).mockReturnValue({ index: hours.phase });
  const unit = onStage(row);
  unit.initData(0, question);
  return unit;
}

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('Proto_MAP', { FightParty: { MsgPartyGuessReq: 'guess' } });
  vi.clearAllMocks();
  openKit();
  const texts = {
    1001501: '未始',
    1001502: '已毕',
    1002173: '先选',
    1001578: '之间',
    1001579: '以上',
    1002170: '得${str0}',
  };
  fakeTables({
    i18n: Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
    item: { 8: { name: '币' } },
    reward: { 9: { rewardDefs: [{ type: 'item', value: '8:35' }] } },
  });
  fakeKivra({
    Net: { request },
    NewStore: { getData: () => ({ list: [{ roleId: 7, name: '典韦' }] }) },
    ViewMgr: { showTips, showAlert },
    DataMgr: { getDataInst: () => ({ getItemCount: () => 2 }) },
  });
});

it.each([
  [LENGTH, { open: 0, phase: 0 }, '未始'],
  [LENGTH, { open: 0, phase: 2 }, '已毕'],
  [LENGTH, { open: 2, phase: 5 }, '未始'],
  [WINNER, { open: 1, phase: 1 }, '已毕'],
  [WINNER, { open: 2, phase: 5 }, '先选'],
])('nothing is staked out of hours, or without a choice (%#)', (question, hours, tip) => {
  ask(question, hours).didClickCheerBtn();
  expect([showTips.mock.lastCall?.[0], showAlert.mock.calls]).toEqual([tip, []]);
});

it('stakes on the chosen option, from 0, once the player agrees', () => {
  const unit = ask(LENGTH, { open: 1, phase: 1 });
  expect(unit.txtTwo.map(({ string }) => string)).toEqual(['1-2之间', '3以上']);
  unit.didClickChooseBtn(null, 0);
  unit.didClickCheerBtn();
  const [{ describe, sureCallback }] = showAlert.mock.lastCall!;
  expect([describe, request.mock.calls]).toEqual(['得币×35', []]);
  sureCallback();
  expect(request.mock.calls).toEqual([['guess', { id: 1, pos: 0 }]]);
});

it('shows what was placed, and how it came out when all is over', () => {
  const shown = ({ ndButton, ndGuessed, spResult }: city_duel5_unit) =>
    [ndButton, ndGuessed, spResult.node].map(({ active }) => active);
  const unit = ask({ ...WINNER, pos: 7, result: 1 }, { open: 0, phase: 3 });
  expect([unit.txtChooseName.string, ...shown(unit)]).toEqual(['典韦', false, true, false]);
  expect(shown(ask({ ...LENGTH, pos: 0, result: 0 }, { open: 0, phase: 4 }))).toEqual([false, false, true]);
  expect(shown(ask(LENGTH, { open: 0, phase: 4 }))).toEqual([true, false, false]);
});
