/*
 * Plays through the patrol with two roles in one test world: timed tasks, overlords, robbing,
 * driving away and the drawing of charms. The tests share the roles, the clock and the stored
 * state, and the clock only moves forward. What one test uses up on a day is still used up in the
 * next, unless time has passed in between.
 */
import { beforeAll, expect, test } from 'vitest';
import { CURRENCY, ITEM } from '../../../../content/names';
import { DAY, HOUR } from '../../../../content/rules/time';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Cruise } = proto;
const [PAY_OF_FIRST, ABSENCE] = [40, 600];

const stage = useWorld({ testers: ['巡按', '游侠'] });
let role: Role;
let other: Role;
let strong = '';
// The function reads the variable whenever it is called, so assigning a name later is enough to
// decide who gets MIGHT.
strengthen(({ name }) => (name === strong ? MIGHT : []));

beforeAll(async () => {
  role = await stage.startRole('巡按');
  other = await stage.startRole('游侠');
  for (const each of [role, other]) {
    await each.command('setpass 160');
    await each.command('setrolelv 70');
  }
  // Set after both have got the same pass and level, so that MIGHT makes the difference between
  // them.
  strong = '巡按';
});

/**
 * The clock is set in milliseconds, while the tests count in seconds.
 */
const later = (seconds: number) => stage.world.clock.set(stage.world.clock.now() + 1000 * seconds);
const enter = async (who = role) => (await who.ask(Cruise.MsgEnterHomeReq)).MsgEnterHomeRsp!;
const accept = (id: number) => role.ask(Cruise.MsgCruiseAcceptTaskReq, { id });
const claim = () => role.ask(Cruise.MsgCruiseGetRwdReq);

test('a task that ended while its player was away pays once; each can be had once a day', async () => {
  expect(await accept(5)).toEqual(refused(ErrorId.LowLevel));
  const { MsgCruiseTaskInfoRsp } = await accept(1);
  expect(MsgCruiseTaskInfoRsp).toMatchObject({ list: [{ id: 1 }], dctask: [1] });
  // Task 1 is still running, and one role can't have two at a time.
  expect(await accept(2)).toEqual(refused(ErrorId.Busy));
  expect(await claim()).toEqual(refused(ErrorId.NoReward));

  role.leave();
  later(HOUR);
  role = await stage.startRole('巡按');
  const claimed = await claim();
  expect(claimed.MsgRewardUpdate!.list).toContainEqual({ id: CURRENCY.armyPay, count: PAY_OF_FIRST });
  // Nothing runs any more, and an empty list does not appear in the message. The task still counts
  // as begun today, which is why it is refused below.
  expect(claimed.MsgCruiseTaskInfoRsp).toEqual({ dctask: [1] });
  expect(await claim()).toEqual(refused(ErrorId.NoReward));
  expect(await accept(1)).toEqual(refused(ErrorId.UsedUp));

  await accept(4);
  // Task 4 goes on into the new day, but the list of tasks begun starts empty, so dctask is
  // missing from the answer. After the claim the same task can be had again.
  later(DAY);
  expect((await role.ask(Cruise.MsgCruiseTaskInfoReq)).MsgCruiseTaskInfoRsp).toEqual({
    list: [{ id: 4, expired: expect.any(Number) }],
  });
  expect(await claim()).toHaveProperty('MsgRewardUpdate');
  expect(await accept(4)).toHaveProperty('MsgCruiseTaskInfoRsp');
});

test('overlords fall one after the other, and each pays for the first victory', async () => {
  const fight = (lv: number) => role.ask(Cruise.MsgBossBattleReq, { lv });
  // With none beaten, only level 1 is open. Levels 2 and 41 lie beyond it; 0 does not, and is
  // refused because it has no row.
  for (const lv of [0, 2, 41]) expect(await fight(lv)).toHaveProperty('MsgError');
  const first = await fight(1);
  expect(first).toMatchObject({ MsgBossBattleRsp: { bossLv: 1 }, MsgBattleRsp: { result: 2 } });
  expect(first).toHaveProperty('MsgMapBagItemDataUpdate');
  // A second victory over the same overlord brings no goods, so nothing in the bag changes.
  expect(await fight(1)).not.toHaveProperty('MsgMapBagItemDataUpdate');
  expect(await fight(2)).toMatchObject({ MsgBossBattleRsp: { bossLv: 2 } });
  expect((await role.ask(Cruise.MsgCruiseInfoReq)).MsgCruiseInfoRsp!.bossLv).toBe(2);
});

test('players meet each other among the people of the world; who is robbed learns of it and loses nothing', async () => {
  await enter(other);
  const { homeId, list = [] } = await enter();
  // Place 0 is the player himself. Players come before the world's people among those he meets, so
  // the other role is at place 1.
  const { roleId: tarRoleId } = list[1];
  expect(list.slice(0, 2).map(({ name }) => name)).toEqual(['巡按', '游侠']);
  expect(list).toHaveLength(21);
  const rob = () => role.ask(Cruise.MsgCruiseRobReq, { homeId, tarRoleId });
  // His own id is in the list he is sent but not among those he has met, so he can't rob himself.
  expect(await role.ask(Cruise.MsgCruiseRobReq, { homeId, tarRoleId: list[0].roleId })).toEqual(refused(ErrorId.Gone));

  // The waiting begins before the robbery, so that the message it causes is not missed.
  const heard = other.next();
  expect(await rob()).toMatchObject({ MsgBattleRsp: { result: 2 }, MsgCountUpdate: { data: { today: 2 } } });
  expect(Object.keys(await heard)).toEqual(['MsgMailUpdate']);
  const { MsgCruiseCheckLogRsp } = await other.ask(Cruise.MsgCruiseCheckLogReq);
  expect(MsgCruiseCheckLogRsp!.list).toMatchObject([{ type: 2, name: '巡按', tarName: '游侠' }]);
  // These make three robberies with the one above; the fourth is refused and leaves robCount at 3.
  for (const _ of [2, 3]) await rob();
  expect(await rob()).toEqual(refused(ErrorId.UsedUp));
  expect((await role.ask(Cruise.MsgCruiseAllInfoReq, { homeId })).MsgEnterHomeRsp!.list![1].robCount).toBe(3);
});

test('who is strong for his level meets others than who is weak', async () => {
  const met = async (who: Role) => (await enter(who)).list!.map(({ name }) => name);
  const strong = await met(role);
  // The two meet each other as players but share nobody else. Each list begins with the one who
  // entered, so the other role's own name comes first.
  expect((await met(other)).filter(name => strong.includes(name))).toEqual(['游侠', '巡按']);
});

test('who is driven away comes back after a while', async () => {
  const { homeId, list = [] } = await enter();
  const expel = (place: number) => role.ask(Cruise.MsgCruiseExpelReq, { homeId, tarRoleId: list[place].roleId });
  expect(await expel(1)).toMatchObject({ MsgBattleRsp: { result: 2 } });
  expect(await other.ask(Cruise.MsgEnterHomeReq)).toMatchObject(refused(ErrorId.Resting));
  // He is away now, and that is checked before the number of times he has been driven off.
  expect(await expel(1)).toEqual(refused(ErrorId.Gone));
  // With the first, these use up the three expulsions of a day. The refused try in between did not
  // count, because rivalOf throws before the count goes up.
  for (const place of [2, 3]) await expel(place);
  expect(await expel(4)).toEqual(refused(ErrorId.UsedUp));
  // Exactly this long is enough: somebody is away only while the end of his absence is later than
  // now.
  later(ABSENCE);
  expect((await enter(other)).list).toHaveLength(21);
});

test('charms find treasures, one of the rarest in thirty at the latest', async () => {
  const draw = async (id: number) => (await role.ask(proto.Activity.MsgDrawCardReq, { id })).MsgDrawCardRsp;
  expect(await draw(4)).toBeUndefined();
  await role.command(`additem ${ITEM.treasureCharm} 60`);
  let [since, rare] = [0, 0];
  for (let times = 0; times < 6; times++) {
    const { list = [], cLowTimes } = (await draw(4))!;
    for (const { id } of list) {
      // An id between 20000 and 30000 starts the count again at 0, and anything else adds one. The
      // next line counts a rare find whenever since is 0.
      since = id > 20_000 && id < 30_000 ? 0 : since + 1;
      rare += since ? 0 : 1;
      // At most 29 other finds may come in a row, so the thirtieth has to be a rare one.
      expect(since).toBeLessThan(30);
    }
    // The server's own count must agree after each request, also when a run goes on from one
    // request to the next.
    expect(cLowTimes).toBe(since);
  }
  expect(rare).toBeGreaterThan(1);
});
