/*
 * Checks the rules of `siege.ts` on small queues by themselves, then opens the siege screen
 * against a fake `kivra` to see which tip the end of a siege brings. `team` and `soldiers` fill in
 * just the fields that the rules read.
 */
import { expect, test, vi } from 'vitest';
import type { CountryFight } from '../../../../content/made/messages';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import '../../../global';
import prefab from './fight_battle_sys.prefab';
import { edgeOf, forcesOf, outcomeOf, ownPart, STATE } from './siege';

const team = (roleId: number, country: number, win = 0) =>
  ({ uid: 1, military: 1, win, player: { info: [roleId, 1, 1, 1, country, 0], name: '' } }) as CountryFight.SiegeTeam;
const soldiers = { uid: 20_009, military: 1, win: 0 } as CountryFight.SiegeTeam;

test('the second formation beats the first, the first the third, the third the second', () => {
  // The digits are values of `Edge`. Attacker 1 against defender 2 gives (2 - 1 + 3) % 3 = 1, the
  // edge of the defender.
  const edges = [1, 2, 3].map(attacker => [1, 2, 3].map(defender => edgeOf(attacker, defender)).join(''));
  expect(edges).toEqual(['012', '201', '120']);
});

test('teams are counted by country, that of the side first', () => {
  expect(forcesOf([team(1, 3), team(2, 1), soldiers, team(3, 2)], 2)).toEqual([
    [2, 1],
    [1, 2],
    [3, 1],
  ]);
  // With no leader before them, soldiers count for the side itself.
  expect(forcesOf([soldiers, soldiers], 10)).toEqual([[10, 2]]);
});

test('a player hears what his teams do, and how often all of them have won', () => {
  const attack = [team(7, 1, 2), team(9, 1, 1), team(9, 1, 3)];
  // The teams of player 9 stand at places 1 and 2, so none of them fights yet, and 1 + 3 wins are
  // added up.
  expect(ownPart([attack, [soldiers]], 9)).toEqual({ state: STATE.waits, wins: 4 });
  expect(ownPart([attack, [soldiers]], 7)).toEqual({ state: STATE.fights, wins: 2 });
  expect(ownPart([attack, [soldiers]], 8)).toEqual({ state: STATE.stays, wins: 0 });
});

test('each country hears of the end what it means for it', () => {
  const taken = [1, 3, 2];
  // The first number is the side that has won, then come attacker and defender. Country 3 attacked
  // and lost here, which makes 2 + 2 = 4.
  const held = [2, 3, 2];
  expect([3, 2, 1].map(country => outcomeOf(taken, country))).toEqual([
    { win: 1, typeNum: 1 },
    { win: 2, typeNum: 3 },
    undefined,
  ]);
  expect([3, 2].map(country => outcomeOf(held, country)?.typeNum)).toEqual([4, 2]);
});

test.each([
  [[1, 3, 2], '吴国攻下武威'],
  [[2, 3, 2], '蜀国守住武威'],
])('who belongs to neither side hears how a siege has ended: %j', (win, news) => {
  openContent();
  const showTips = vi.fn();
  // Camp 1 is neither of the two countries in `win`, so the end is told as news instead of a
  // result.
  fakeKivra({ DataMgr: { getDataInst: () => ({ getMyCamp: () => 1 }) }, ViewMgr: { showTips } });
  const cityId = 1;
  onStage(prefab, { batInfo: { cityId, nextTime: 9 } });
  kivra.NewStore.triggerDesignListener('MsgBattleInfoRsp', { cityId, nextTime: 9, win });
  expect(showTips).toHaveBeenCalledWith(news);
});
