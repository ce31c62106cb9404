/*
 * Tests the weapon trial through its messages: a defeat, a full clear, a sweep and the ranking.
 * Both tests share one role, and the second needs the victory that the first has stored.
 * `isStrong` decides between defeat and victory.
 */
import { beforeAll, expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { MIGHT } from '../../../test/might';
import type { Role } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { strengthen } from '../heroes/strength';
import { proto } from '../protocol';

const { WeaponFight, RankList } = proto;
/**
 * Neighbouring levels: the second opens only when all five floors of the first are cleared.
 */
const [SPEAR, SABER] = [6001, 6002];
const BATTLE = 14;

const stage = useWorld({ testers: ['孟起'] });
let role: Role;
let isStrong = false;
// The callback reads the flag when it is called, so setting it later is enough to strengthen the
// heroes.
strengthen(() => (isStrong ? MIGHT : []));

beforeAll(async () => {
  role = await stage.startRole('孟起');
  await role.command('setpass 68');
  await role.command('additem 1 1000');
});

/**
 * The end has to be asked for after the battle, as only that answer shows the gains, and it
 * empties them. A refusal comes back as the error itself, without `gains` or `list`.
 */
const fight = async (id: number) => {
  const { MsgBattleRsp, MsgError } = await role.ask(WeaponFight.MsgWeaponFightReq, { id });
  if (MsgError) return MsgError;
  const { MsgRewardUpdate } = await role.ask(WeaponFight.MsgWeaponEndFightReq);
  const { MsgWeaponFightInfoRsp } = await role.ask(WeaponFight.MsgWeaponFightInfoReq);
  return { result: MsgBattleRsp?.result, gains: MsgRewardUpdate, list: MsgWeaponFightInfoRsp?.list ?? [] };
};

test('who falls on the first floor gets nothing; all five open the next level, and can be swept', async () => {
  // With no floor beaten no best is stored, so the level is missing from the list instead of
  // standing there with 0.
  expect(await fight(SPEAR)).toEqual({ result: 1, gains: { type: BATTLE }, list: [] });
  isStrong = true;
  // Strength does not help here: no floor of the level before is cleared yet. The refusal comes
  // before a try is spent.
  expect(await fight(SABER)).toHaveProperty('errorId');
  const clear = await fight(SPEAR);
  expect(clear).toMatchObject({ result: 2, gains: { type: BATTLE }, list: [{ id: SPEAR, lv: 5 }] });
  const sweep = await role.ask(WeaponFight.MsgWeaponFightMopUpReq, { id: SPEAR });
  expect(sweep).toMatchObject({ MsgRewardUpdate: { type: BATTLE }, MsgCountUpdate: { data: { today: 0 } } });
  const pieces = (gains: { list?: { id: number; count: number }[] } = {}) =>
    gains.list?.find(({ id }) => id === ITEM.swordStone)?.count;
  // the first victory has brought more
  expect('gains' in clear && pieces(clear.gains)).toBeGreaterThan(pieces(sweep.MsgRewardUpdate)!);
});

test('each level has its ranking, with who is played among the others', async () => {
  // Rankings are numbered 200 above their level, so this one is 6201.
  const { MsgGetRankListRsp } = await role.ask(RankList.MsgGetRankListReq, { type: SPEAR + 200 });
  const list = MsgGetRankListRsp!.list!;
  expect(list.length).toBeGreaterThan(10);
  // Five floors, a fixed 0, and the seconds of the fight, which depend on how it went.
  expect(list.find(({ name }) => name === '孟起')?.rankValue).toEqual([5, 0, expect.any(Number)]);
  const floors = list.map(({ rankValue = [] }) => rankValue[0]);
  // Sorts a copy, because `sort` works in place and would otherwise compare the list with itself.
  expect(floors).toEqual([...floors].sort((one, other) => other - one));
});
