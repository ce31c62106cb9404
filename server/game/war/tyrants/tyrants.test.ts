/*
 * Plays one month of tyrants through the server's messages, from a noon outside their hours to the
 * letters of the month after. The steps lean on each other: one role, one clock and the hit points
 * left by earlier blows carry through the whole test, so their order matters.
 */
import { expect, test } from 'vitest';
import { refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['陈宫'] });

test('all servers fight the tyrants of a month; whoever has fought is paid, there or not', async () => {
  const { clock } = stage.world;
  // The season opens on the 15th, so the tyrant exists already; only the hour makes the first
  // fight `Gone`.
  clock.set(Date.parse('2030-01-15T12:00+08:00'));
  const role = await stage.startRole('陈宫');
  await role.command('setpass 90');
  await role.command('additem 1 1000');
  const state = async () => (await role.ask(Activity.MsgCrossBossInfoReq)).MsgCrossBossInfoRsp!;
  const fight = (id = 1) => role.ask(Activity.MsgBattleCrossBossReq, { id });
  expect(await fight()).toEqual(refused(ErrorId.Gone));

  await role.command('settime 18:01');
  const before = await state();
  expect(await role.ask(Activity.MsgInspireCrossBossReq)).toMatchObject({ MsgUpdataBossCountRsp: { inspire: 1 } });
  const { MsgBattleRsp, MsgUpdataWorldBossRsp } = await fight();
  // One of the three tries of the day is used, which leaves a count of 2.
  expect([MsgBattleRsp!.type, MsgBattleRsp!.result, MsgUpdataWorldBossRsp!.count]).toEqual([27, 2, 2]);
  const { totalAck, bossInfo } = await state();
  // Holds only while nobody else strikes between the two readings: what the role dealt must be the
  // whole loss.
  expect([totalAck! > 0, bossInfo![0].hp]).toEqual([true, before.bossInfo![0].hp - totalAck!]);
  // The second tyrant's turn comes after the two days of the first.
  expect(await fight(2)).toEqual(refused(ErrorId.Gone));
  // `TRY_PRICES` has five entries, so six tries are refused as a whole and cost nothing.
  expect(await role.ask(Activity.MsgBuyCountCrossBossReq, { count: 6 })).toEqual(refused(ErrorId.UsedUp));
  // Two tries cost 20 + 30, the cheer before them 20: 1200 gold becomes 1130. The 2 tries left and
  // 2 bought make 4, and 3 of 5 can still be bought.
  expect(await role.ask(Activity.MsgBuyCountCrossBossReq, { count: 2 })).toMatchObject({
    MsgUpdataBossCountRsp: { count: 4, buyCount: 3 },
    MsgRoleAttrUpdate: { data: expect.arrayContaining([{ name: 'gold', value: '1130' }]) },
  });

  // the world's people go on
  await role.command('settime 22:00');
  // `key` is the tyrant's id and `cond` the percent of hit points at which the box opens.
  const box = { key: 1, cond: 80 };
  expect(await role.ask(Activity.MsgGetCrossBossRwdReq, box)).toMatchObject({
    MsgUpdataBossAwdRsp: { awdStatus: expect.arrayContaining([{ ...box, status: 2 }]), rewardList: [{}, {}, {}] },
  });
  expect(await role.ask(Activity.MsgGetCrossBossRwdReq, box)).toEqual(refused(ErrorId.NoReward));
  const { MsgGetRankListRsp } = await role.ask(proto.RankList.MsgGetRankListReq, { type: 110 });
  const servers = new Set(MsgGetRankListRsp!.list!.map(({ name }) => name.split(' ')[0]));
  const own = MsgGetRankListRsp!.list!.at(-1)!;
  expect([servers.size > 1, own]).toMatchObject([true, { name: 'S1 陈宫' }]);
  // The role's own entry comes last in this shorter list, with the rank it holds in the long one.
  expect((await state()).bossInfo![0].roleList).toHaveLength(11);
  expect((await state()).bossInfo![0].roleList!.at(-1)).toMatchObject({ name: '陈宫', rank: own.rank });

  // a month later the rest has come by mail
  role.leave();
  // The day before the next season, so payment cannot wait for `tyrants` to gather a new list.
  clock.set(Date.parse('2030-02-14T12:00+08:00'));
  const letters = (await (await stage.startRole('陈宫')).letters()).filter(({ titleStr }) => /讨/.test(titleStr));
  // One report, for the single tyrant the role fought, and one letter for the boxes it did not
  // fetch.
  expect(letters.map(({ titleStr }) => titleStr).sort()).toEqual(['华雄讨伐战报', '讨逆宝箱']);
  expect(letters.every(({ attach }) => attach!.length)).toBe(true);
}, 30_000);
