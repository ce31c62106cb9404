/*
 * Plays the arena, the race and the passes through from request to reply: roles enter one shared
 * `stage`, send protocol messages, and the answers are checked against what the server tells when
 * asked again. Time drives much of it, so three of the tests first move the clock to an hour of
 * the next day, and two go on past ten in the evening, when the ladders pay. Strength is fixed by
 * name, which settles who wins a battle.
 */
import { expect, test } from 'vitest';
import { HERO } from '../../../content/names';
import { HOUR, SECOND } from '../../../content/rules/time';
import { MIGHT } from '../../../test/might';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { strengthen } from '../heroes/strength';
import { command } from '../obey';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['吕奉先', '典韦', '路人'] });

// Everybody but 路人 gets `MIGHT`, so that the tests can expect a certain winner wherever 路人 is the
// rival.
strengthen(({ name }) => (name === '路人' ? [] : MIGHT));

async function start(name: string): Promise<Role> {
  const role = await stage.startRole(name);
  await role.command('setpass 120');
  return role;
}

/** A time of the next day at which nothing is settled. */
function setHour(hour: number): void {
  // Counts from the midnight that follows the present day, so the clock moves forward whatever
  // hour a test before has left: `setHour(21)` on day 4 leads to 21:00 of day 5.
  const { clock } = stage.world;
  clock.set(clock.midnight(clock.day() + 1) + hour * HOUR * SECOND);
}

/** So they stand in the arena, from the first place on. */
const RANKING = ['路人', '典韦'];
command('rankall', ({ realm, serverId }) => {
  // Both roles must have been started on this server before the command is given; `find` yields
  // undefined for an absent one, and reading its `roleId` throws.
  const ids = RANKING.map(name => realm.roles.on(serverId).find(role => role.name === name)!.roleId);
  const race = realm.disk.open(`race/${serverId}`, () => ({ places: [] as number[] }));
  // The named roles are taken out of the old order before they are put in front, so nobody holds
  // two places: ids 1 and 2 before places 7, 1, 9, 2 make 1, 2, 7, 9.
  race.places = [...ids, ...race.places.filter(id => !ids.includes(id))];
});

test('the ladder: rivals are fought once, points move, the evening pays', async () => {
  setHour(12);
  const role = await start('吕奉先');
  const info = async () => (await role.ask(proto.Arena.MsgArenaInfoReq)).MsgArenaInfoRsp!;
  const [{ roleId }] = (await info()).arenaList!;
  const answer = await role.ask(proto.Arena.MsgArenaBattleReq, { roleId });
  expect(answer).toMatchObject({ MsgBattleRsp: { type: 18, result: 2 }, MsgCountUpdate: { data: { today: 4 } } });
  // The point in the battle's reply has to equal the one that a fresh request gives, so a change
  // that was told but not kept would fail here.
  expect([answer.MsgChangeListRsp!.list![0].attack, answer.MsgArenaBattleRsp!.ownPoint]).toEqual([
    2,
    (await info()).point,
  ]);
  expect(answer.MsgArenaBattleRsp!.ownPoint).toBeGreaterThanOrEqual(20);
  // The same rival again is refused as `Gone`, though the count above still leaves four battles
  // for today.
  expect(await role.ask(proto.Arena.MsgArenaBattleReq, { roleId })).toEqual(refused(ErrorId.Gone));

  const { clock } = stage.world;
  // One second past 22:00 of the same day. From then on a battle is refused as `Busy`, and the
  // daily letter must have come exactly once.
  clock.set(clock.midnight(clock.day()) + 22 * HOUR * SECOND + 1000);
  const { roleId: next } = (await info()).arenaList![1];
  expect(await role.ask(proto.Arena.MsgArenaBattleReq, { roleId: next })).toEqual(refused(ErrorId.Busy));
  const titles = (await role.letters()).map(({ titleStr }) => titleStr);
  expect(titles.filter(title => title === '擂台每日奖励')).toHaveLength(1);
});

test('the race: who wins takes the place, and the loser sees the battle from the own side', async () => {
  setHour(12);
  // The order matters: 路人 enters first and 典韦 right behind, which is why the strong one is
  // expected at `last + 1`.
  const [weak, strong] = [await start('路人'), await start('典韦')];
  const enter = async (role: Role) => (await role.ask(proto.Race.MsgBattleListInfoReq)).MsgBattleListInfoRsp!;
  const last = (await enter(weak)).rank;
  const first = await enter(strong);
  expect([first.rank, first.list!.length]).toEqual([last + 1, 5]);
  // `findIndex` counts from 0 and the request from 1. If 路人 were not in the list, `row` would be 0
  // and the next check would fail on an undefined entry.
  const row = first.list!.findIndex(({ name }) => name === '路人') + 1;
  expect(first.list![row - 1]).toMatchObject({ power: expect.any(Number), head: HERO.ownSpear, outfit: 0 });
  // The request names the row in the list just shown, while the reply gives the place on the whole
  // ladder, `last`. The two numbers need not be equal.
  const answer = await strong.ask(proto.Race.MsgRaceBattleReq, { rank: row });
  expect(answer).toMatchObject({ MsgBattleRsp: { type: 16, result: 2 }, MsgRaceUpdateRankRsp: { rank: last } });
  // Winner and loser have swapped places: the strong one now has `last`, the weak one `last + 1`.
  expect((await enter(weak)).rank).toBe(last + 1);
  // The loser's letter carries the id of the recorded battle as text in its third string, so it is
  // made a number before the replay is asked for. `exchange` is expected to be true in the loser's
  // copy.
  const letter = (await weak.letters()).find(({ titleStr }) => titleStr === '竞技场战报')!;
  const { MsgCheckHistoryRsp: replay } = await weak.ask(proto.History.MsgCheckHistoryReq, {
    hisId: Number(letter.str![2]),
  });
  expect(replay!.history).toMatchObject({ exchange: true, isHistory: true, type: 16 });
});

test('the evening pays by the places of that hour, however late somebody comes back', async () => {
  setHour(21);
  const [first, second] = [await start('路人'), await start('典韦')];
  for (const role of [first, second]) await role.ask(proto.Race.MsgBattleListInfoReq);
  await first.command('rankall');
  // Leaves before 22:00, so the evening's prize falls due while this role is away.
  first.leave();
  await second.command('settime 22:30');
  await second.ask(proto.Race.MsgBattleListInfoReq);
  // The battle is fought at 22:30, after the hour that counts: it changes the places but must not
  // change the prizes checked below.
  expect(await second.ask(proto.Race.MsgRaceBattleReq, { rank: 1 })).toMatchObject({
    MsgRaceUpdateRankRsp: { rank: 1 },
  });

  // before others move up
  await second.command('settime 07:00');
  const lastPrize = async (role: Role) => {
    const letter = (await role.letters()).findLast(({ titleStr }) => titleStr === '竞技场每日奖励')!;
    // Keeps the words before the first comma, which name the place, and the seconds past the full
    // hour. 0 shows that the letter bears the hour of the prize; one dated 22:30 would give 1800.
    return [letter.str![0].split('，')[0], letter.time! % HOUR];
  };
  const back = await stage.startRole('路人');
  // On coming back the role is told its present place, 2, yet the letter still pays for place 1,
  // which it held at 22:00.
  expect(back.greeting.MsgRaceUpdateRankRsp).toEqual({ rank: 2 });
  expect(await lastPrize(back)).toEqual(['主公位列竞技场第1名', 0]);
  expect(await lastPrize(second)).toEqual(['主公位列竞技场第2名', 0]);
});

test('passes are taken one by one, and their posts held against others', async () => {
  const role = await start('吕奉先');
  // Each victory must raise `riseLv` by exactly one, so the tenth answer says 10.
  for (let pass = 1; pass <= 10; pass++) {
    const answer = await role.ask(proto.RisePass.MsgRisePassLvReq);
    expect(answer).toMatchObject({ MsgBattleRsp: { type: 15, result: 2 }, MsgRisePassBattleRsp: { riseLv: pass } });
  }
  const { MsgRoleDataRsp: data } = await role.ask(proto.Role.MsgRoleDataReq);
  // Asks for the posts around a level and keeps the levels of those held by this role. Without a
  // list in the answer the result is undefined, not an empty array.
  const hold = async (lv: number) => {
    const { MsgOwnPassListRsp: posts } = await role.ask(proto.RisePass.MsgOwnPassBattleReq, { lv });
    return posts?.list?.filter(({ roleId }) => roleId === data!.roleId).map(post => post.lv);
  };
  // After ten passes the posts at 5 and 10 are the role's own, while asking for 15, which it has
  // not reached, brings no list.
  expect([data!.riselv, await hold(5), await hold(10), await hold(15)]).toEqual([10, [5], [10], undefined]);
});
