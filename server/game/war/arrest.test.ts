/*
 * Plays two roles on one server through a whole boss fight, from the first blow to the fall. It
 * shows that both see the same hp, that the one who fought gets a letter, and that the news
 * reaches the other a moment later.
 */
import { expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { SECOND } from '../../../content/rules/time';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { command } from '../obey';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { WorldBoss } = proto;
const [BANDIT, SORCERER] = [1, 2];

command('weaken', ({ realm, serverId }) => {
  // The list given here would only be used if nothing were stored yet. With 1 hp left the next
  // fight is the last.
  realm.disk.open(`arrests/${serverId}`, () => ({ bosses: [{ hp: 0 }] })).bosses[BANDIT].hp = 1;
});

const stage = useWorld({ testers: ['公瑾', '伯符'] });

test('all fight the same boss; whoever hurt it gets a letter when it falls', async () => {
  const [one, other] = [await stage.startRole('公瑾'), await stage.startRole('伯符')];
  for (const role of [one, other]) await role.command('setpass 18');
  await one.command('settime 20:00');
  const seen = async (role = one) => {
    const { MsgWorldBossInfoRsp } = await role.ask(WorldBoss.MsgWorldBossInfoReq);
    return MsgWorldBossInfoRsp!.bossInfo!.find(({ id }) => id === BANDIT)!;
  };
  const fight = (role = one, id = BANDIT) => role.ask(WorldBoss.MsgBossBattleReq, { id });

  const before = await seen();
  expect(before.roleList!.length).toBeGreaterThan(0);
  // This boss is meant for other levels than 18.
  expect(await fight(one, SORCERER)).toHaveProperty('MsgError');
  expect(await fight()).toMatchObject({
    MsgBattleRsp: { type: 11, result: 2 },
    MsgRewardUpdate: { type: 11, list: [{ id: ITEM.starJade, count: 2 }] },
    MsgCountUpdate: { data: { type: 23, today: 2 } },
  });
  const { hp, roleList } = await seen(other);
  const mine = roleList!.find(({ name }) => name === '公瑾')!;
  // Seen by the other role, the boss has lost exactly what the first one dealt.
  expect(before.hp - hp).toBe(mine.totalAck);

  // Listening starts before the fights, so that the news cannot be missed.
  const heard = other.next();
  await fight();
  await one.command('weaken');
  const { MsgMailUpdate } = await fight();
  expect(MsgMailUpdate?.list?.[0].mail).toMatchObject({
    titleStr: '黑山贼王讨伐战报',
    attach: [{ id: ITEM.darkIron }],
  });
  const fallen = { hp: 0, expired: expect.any(Number) };
  expect(await seen()).toMatchObject(fallen);
  // of both fights at once
  stage.world.clock.set(stage.world.clock.now() + SECOND);
  // The news is due one second after a fight, hence the step of the clock.
  await one.ask(proto.System.MsgTickReq);
  expect((await heard).MsgUpdateOneBossDataPsp).toMatchObject({ bossInfo: fallen });
  expect(await fight(other)).toEqual(refused(ErrorId.Gone));
});
