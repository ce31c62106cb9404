import { beforeAll, expect, test } from 'vitest';
import { ITEM } from '../../../../content/names';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { AllianceWar, Alliance } = proto;
strengthen(({ name }) => (name === '张辽' ? MIGHT : []));

const stage = useWorld({ testers: ['张辽', '甘宁'] });
const [FIRST, SECOND, LAST] = [1, 2, 3];
let [strong, weak]: Role[] = [];

beforeAll(async () => {
  [strong, weak] = [await stage.startRole('张辽'), await stage.startRole('甘宁')];
  for (const [place, role] of [strong, weak].entries()) {
    await role.command('setpass 60');
    await role.ask(Alliance.MsgJoinAllianceReq, { allianceId: place + 1 });
  }
  await strong.command('zerorefresh 20');
});

const pass = (seconds: number) => stage.world.clock.set(stage.world.clock.now() + seconds * 1000);
const enter = async (role: Role, sceneId = FIRST) =>
  (await role.ask(AllianceWar.MsgEnterSceneReq, { sceneId })).MsgEnterSceneRsp!;
const challenge = (role: Role, pos: number) => role.ask(AllianceWar.MsgAlliWarBattleReq, { sceneId: FIRST, pos });
const warFor = async (role: Role) => (await role.ask(AllianceWar.MsgAlliWarInfoReq)).AlliWarInfoUpdate!;

test('nobody fights before it begins; fields open as the world’s people come', async () => {
  await strong.command('settime 19:59');
  expect(await strong.ask(AllianceWar.MsgEnterSceneReq, { sceneId: FIRST })).toEqual(refused(ErrorId.Over));
  expect(await warFor(strong)).toMatchObject({ endGame: true });
  pass(61);
  expect(await warFor(strong)).toMatchObject({ endGame: false, activeList: [FIRST] });
  expect(await strong.ask(AllianceWar.MsgEnterSceneReq, { sceneId: LAST })).toEqual(refused(ErrorId.Closed));
  pass(300);
  const { activeList, sceneList, aidList } = await warFor(strong);
  expect(activeList).toEqual([FIRST, SECOND, LAST]);
  expect(sceneList!.map(({ count }) => count > 10)).toEqual([true, true, true]);
  expect(aidList![0].point).toBeGreaterThan(aidList!.at(-1)!.point);
});

test('members of two legions meet: fewer points for the weak, a streak, and a rest for both', async () => {
  await enter(weak);
  const { sceneData, point, status } = await enter(strong);
  const seat = sceneData!.findIndex(({ name }) => name === '甘宁') + 1;
  expect([sceneData![seat - 1], point, status]).toMatchObject([{ aid: 2, status: 0 }, 0, 0]);
  const own = sceneData!.findIndex(({ name }) => name === '张辽') + 1;
  for (const pos of [own, 0, 999]) expect((await challenge(strong, pos)).MsgBattleRsp).toBeUndefined();

  const heard = weak.next();
  const answer = await challenge(strong, seat);
  expect(answer).toMatchObject({ MsgBattleRsp: { type: 3, result: 2 } });
  // whoever still has to see the battle is not told how it ends
  expect(answer.AlliWarInfoUpdate).toBeUndefined();
  expect((await heard).AlliWarInfoUpdate!.roleList).toContainEqual(
    expect.objectContaining({ name: '甘宁', winCount: -1 }),
  );
  const field = weak.next();
  expect(await challenge(strong, 1)).toEqual(refused(ErrorId.Tired));
  // all who are there hear at once of all that has happened in a moment
  pass(1);
  await strong.ask(proto.System.MsgTickReq);
  const { BattleListUpdate } = await field;
  expect(BattleListUpdate!.list![own - 1]).toMatchObject({ name: '张辽', status: 1 });

  // the page closes the field to show the battle, and opens it again
  await strong.ask(AllianceWar.MsgLeaveSceneReq);
  await strong.ask(AllianceWar.MsgEndBattleReq);
  const rested = await enter(strong);
  expect(rested).toMatchObject({ point: 5, killCount: 1, winCount: 1, status: 2 });
  expect(rested.cd! - stage.world.clock.seconds()).toBeGreaterThan(18);
  expect(rested.cd! - stage.world.clock.seconds()).toBeLessThan(22);
  expect(rested.sceneData![seat - 1]).toMatchObject({ name: '甘宁', status: expect.any(Number) });
  pass(21);
  expect(await enter(strong)).toMatchObject({ status: 0 });
});

test('points bring rewards once, ranks a letter at the end; what was forgotten comes before the next war', async () => {
  for (let battle = 0; battle < 9; battle++) {
    const { sceneData } = await enter(strong);
    await challenge(strong, sceneData!.findIndex(({ aid, status }) => aid !== 1 && !status) + 1);
    await strong.ask(AllianceWar.MsgEndBattleReq);
    pass(21);
  }
  const claim = (pos: number) => strong.ask(AllianceWar.MsgGetWarPointRwdReq, { pos });
  expect(await claim(1)).toMatchObject({ MsgGetPointRwdInfoRsp: { list: [1] }, MsgRewardUpdate: {} });
  for (const pos of [1, 3, 9]) expect((await claim(pos)).MsgGetPointRwdInfoRsp).toBeUndefined();

  // nobody takes the points along into another legion
  await enter(strong);
  const join = (allianceId: number) => strong.ask(Alliance.MsgJoinAllianceReq, { allianceId });
  await strong.ask(Alliance.MsgQuitReq);
  expect((await enter(weak)).sceneData!.map(({ name }) => name)).not.toContain('张辽');
  await join(3);
  expect(await strong.ask(AllianceWar.MsgEnterSceneReq, { sceneId: FIRST })).toEqual(refused(ErrorId.OtherLegion));

  await strong.command('settime 20:31');
  const { MsgLastRankRsp } = await strong.ask(AllianceWar.MsgLastRankReq);
  const ranked = (MsgLastRankRsp as { roleList: { name: string; killCount: number }[] }).roleList;
  expect(ranked.find(({ name }) => name === '张辽')).toMatchObject({ point: 50, killCount: 10 });
  expect(await strong.letters('军团战排名奖励')).toHaveLength(1);
  expect(await strong.ask(AllianceWar.MsgEnterSceneReq, { sceneId: FIRST })).toEqual(refused(ErrorId.Over));

  await strong.command('zerorefresh 30');
  expect(await strong.letters('军团战排名奖励')).toHaveLength(1);
  const [forgotten, ...more] = await strong.letters('军团战积分奖励');
  expect([forgotten.attach, more]).toEqual([expect.arrayContaining([{ id: ITEM.flagCloth, count: 10 }]), []]);
  expect((await warFor(strong)).aidList!.length).toBeGreaterThan(6);
});
