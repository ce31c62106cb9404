import { expect, test } from 'vitest';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { DZBoss } = proto;

const stage = useWorld({ testers: ['子敬'] });

test('the giant is there at its hours, for so many tries; its end brings letters by rank', async () => {
  const role = await stage.startRole('子敬');
  await role.command('setpass 60');
  await role.command('additem 1 1000');
  const fight = () => role.ask(DZBoss.MsgDZBossBattleReq);
  await role.command('settime 09:00');
  expect(await fight()).toEqual(refused(ErrorId.Gone));

  await role.command('settime 12:01');
  const { bossInfo } = (await role.ask(DZBoss.MsgDZBossInfoReq)).MsgDZBossInfoRsp!;
  expect(await role.ask(DZBoss.MsgDZBossInspireReq)).toMatchObject({ MsgDZBossInspireRsp: { count: 1 } });
  const { MsgBattleRsp, MsgDZBossBattleRsp, MsgUpdateDZBossDataPsp } = await fight();
  expect([MsgBattleRsp?.type, MsgBattleRsp?.result, MsgDZBossBattleRsp]).toEqual([12, 2, { bossCount: 2 }]);
  const [{ hp, roleList }] = MsgUpdateDZBossDataPsp!.list!;
  expect(bossInfo![0].hp - hp).toBe(roleList!.find(({ name }) => name === '子敬')!.totalAck);

  for (const left of [1, 0]) expect(await fight()).toMatchObject({ MsgDZBossBattleRsp: { bossCount: left } });
  expect(await fight()).toEqual(refused(ErrorId.UsedUp));
  expect(await role.ask(DZBoss.MsgDZBuyCountReq, { count: 5 })).toMatchObject({
    MsgDZBuyCountRsp: { count: 5, total: 5 },
  });
  expect(await role.ask(DZBoss.MsgDZBuyCountReq, { count: 1 })).toHaveProperty('MsgError');

  const { MsgMailUpdate } = await role.command('settime 21:30');
  expect(MsgMailUpdate?.list).toHaveLength(1);
  expect(MsgMailUpdate?.list?.[0].mail).toMatchObject({ titleStr: '南蛮巨象讨伐战报', attach: [{}] });

  // what was bought is still there
  await role.command('zerorefresh 1');
  expect(await role.ask(DZBoss.MsgDZBossInfoReq)).toMatchObject({ MsgDZBossInfoRsp: { count: 5, buyCount: 0 } });
});
