/*
 * Plays legions through real requests: three roles in one shared world join, found, lead, write,
 * give, fight and leave, and the replies are compared. The roles and the clock carry over from
 * test to test, so levels, gold and elapsed days add up, and only memberships are given up in
 * between. Time passes only as the tests set the clock, which counts milliseconds. The last test
 * restarts the server on damaged files, and therefore starts its roles anew.
 */
import { rmSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { DAY, SECOND } from '../../../../content/rules/time';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { Post } from './membership';

const { Alliance } = proto;
const NAMES = ['孙策', '周瑜', '太史慈'];
/**
 * Has to equal the daily limit of gifts, since the test expects the very next one to be refused.
 */
const DONATIONS = 10;
const stage = useWorld({ testers: NAMES });

let [leader, friend, third]: Role[] = [];
const ids = new Map<Role, number>();

beforeAll(async () => {
  [leader, friend, third] = await Promise.all(NAMES.map(name => stage.startRole(name)));
  for (const role of [leader, friend, third]) {
    await role.command('setpass 60');
    await role.command('roledata gold 5000');
    // Requests name others by id, while the tests hold role objects; this map leads from one to
    // the other.
    ids.set(role, (await recordOf(role)).roleId!);
  }
});

const recordOf = async (role: Role) => (await role.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!;
const postOf = async (role: Role) => (await recordOf(role)).allipos;
const listFor = async (role: Role) => (await role.ask(Alliance.MsgAllianceListReq)).MsgAllianceListRsp!.list!;
const legionOf = async (role: Role) => {
  const { aid } = await recordOf(role);
  return (await listFor(role)).find(({ id }) => id === aid);
};
const found = (role: Role, name: string) => role.ask(Alliance.MsgNewAllianceReq, { name });
const join = (role: Role, allianceId: number) => role.ask(Alliance.MsgJoinAllianceReq, { allianceId });
const decide = (role: Role, who: Role, opt: boolean) =>
  role.ask(Alliance.MsgReqListOptReq, { roleId: ids.get(who), opt });

// The usual founder goes last, because a leader cannot quit while others are still members. The
// replies are not checked, as some roles may have no legion to leave.
beforeEach(async () => {
  for (const role of [third, friend, leader]) await role.ask(Alliance.MsgQuitReq);
});

test('a legion of the world takes a player at once, and gives more room for bonuses than one alone can', async () => {
  const legions = await listFor(friend);
  expect(new Set(legions.map(({ name }) => name)).size).toBe(12);
  // The list is sorted by id and the world's legions start at 1, so index 2 is legion 3.
  const { num } = legions[2];
  expect(await join(friend, 3)).toMatchObject({ MsgJoinAllianceRsp: { result: true } });
  expect(await legionOf(friend)).toMatchObject({ id: 3, num: num + 1 });
  // The entries are evaluated in order: the post is read first, then the second join is tried and
  // refused.
  expect([await postOf(friend), await join(friend, 4)]).toEqual([Post.Member, refused(ErrorId.InLegion)]);

  const { MsgAllianceMemberListRsp: members } = await friend.ask(Alliance.MsgAllianceMemberListReq, { allianceId: 3 });
  const [first] = members!.list!;
  expect(await friend.ask(Alliance.MsgKickMemberReq, { roleId: first.roleId })).toEqual(refused(ErrorId.NoOffice));
  expect(await friend.ask(Alliance.MsgAlliAccuseReq)).toEqual(refused(ErrorId.InOffice));
});

test('who stays over midnight hears how the legions have grown', async () => {
  const { clock } = stage.world;
  // `DAY` is in seconds, and `SECOND` turns it into the clock's milliseconds.
  clock.set(clock.now() + DAY * SECOND);
  // The friend has already left the legion before this test, so the request merely gives the
  // server an occasion to send the new morning's list.
  const { MsgAllianceListRsp: legions } = await friend.ask(Alliance.MsgQuitReq);
  expect(legions?.list).toEqual(await listFor(friend));
});

test('a founder accepts, appoints and removes others', async () => {
  // This name belongs to one of the world's legions, which count as taken along with those of
  // players.
  expect(await found(leader, '龙骧军')).toEqual(refused(ErrorId.NameTaken));
  expect(await found(leader, '江东子弟')).toMatchObject({ MsgNewAllianceRsp: {} });
  const { id, num } = (await legionOf(leader))!;
  expect([num, await postOf(leader)]).toEqual([1, Post.Leader]);

  await join(friend, id);
  await join(third, id);
  expect(await join(third, id)).toEqual(refused(ErrorId.Requested));
  const { clock } = stage.world;
  // A request holds for exactly one day and has lapsed once that moment is reached, so both can
  // ask again without being told that they already have.
  clock.set(clock.now() + DAY * SECOND);
  for (const role of [friend, third]) expect(await join(role, id)).not.toHaveProperty('MsgError');
  const { MsgRequestListRsp: requests } = await leader.ask(Alliance.MsgRequestListReq, { allianceId: id });
  // Requests are listed in the order in which they were made.
  expect(requests!.list!.map(({ name }) => name)).toEqual(['周瑜', '太史慈']);
  await decide(leader, friend, true);
  await decide(leader, third, false);
  expect([await postOf(friend), await postOf(third)]).toEqual([Post.Member, 0]);

  const appoint = (by: Role, who: Role, pos: Post) =>
    by.ask(Alliance.MsgUpgradeMemberReq, { roleId: ids.get(who), pos });
  expect(await appoint(friend, leader, Post.Member)).toEqual(refused(ErrorId.NoOffice));
  await appoint(leader, friend, Post.Deputy);
  // The earlier refusal removed the request, so a new one is possible at once.
  await join(third, id);
  // A deputy may decide on requests, but the next line shows that appointing another deputy is
  // beyond that office.
  await decide(friend, third, true);
  expect(await appoint(friend, third, Post.Deputy)).toEqual(refused(ErrorId.NoOffice));
  expect(await leader.ask(Alliance.MsgQuitReq)).toEqual(refused(ErrorId.NoOffice));
  await leader.ask(Alliance.MsgDemiseReq, { roleId: ids.get(friend) });
  // Handing over the lead leaves the old leader as deputy, not as a plain member.
  expect([await postOf(leader), await postOf(friend)]).toEqual([Post.Deputy, Post.Leader]);

  await friend.ask(Alliance.MsgKickMemberReq, { roleId: ids.get(leader) });
  // Founder, friend and third made 3; without the founder 2 remain.
  expect([await postOf(leader), (await legionOf(friend))!.num]).toEqual([0, 2]);
  expect(await leader.letters('军团除名')).toHaveLength(1);
  await third.ask(Alliance.MsgQuitReq);
  // The last one may quit even as leader, and the legion goes with them.
  expect(await friend.ask(Alliance.MsgQuitReq)).toMatchObject({ MsgQuitRsp: {} });
  expect((await listFor(third)).some(legion => legion.id === id)).toBe(false);
});

test("the world's people ask to join a player's legion, serve there and can be sent away", async () => {
  await found(leader, '江东子弟');
  const { id } = (await legionOf(leader))!;
  const requests = async () => (await leader.ask(Alliance.MsgRequestListReq)).MsgRequestListRsp!.list ?? [];
  const members = async () =>
    (await leader.ask(Alliance.MsgAllianceMemberListReq, { allianceId: id })).MsgAllianceMemberListRsp!.list!;
  const { clock } = stage.world;
  // One second is too short for anybody to have asked; two minutes more are enough.
  clock.set(clock.now() + 1000);
  expect(await requests()).toEqual([]);
  clock.set(clock.now() + 120_000);
  // Asking alone does not add a member: the founder is still the only one.
  expect(await legionOf(leader)).toMatchObject({ num: 1 });
  const [{ roleId }] = await requests();
  await leader.ask(Alliance.MsgReqListOptReq, { roleId, opt: true });
  await leader.ask(Alliance.MsgUpgradeMemberReq, { roleId, pos: Post.Elite });
  // What a recruit has given grows with the clock, so ten days without any request are enough to
  // see it.
  clock.set(clock.now() + 10 * DAY * SECOND);
  const [recruit] = (await members()).filter(member => member.roleId === roleId);
  expect(recruit).toMatchObject({ pos: Post.Elite, contribution: expect.any(Number) });
  expect(recruit.contribution).toBeGreaterThan(100);
  const seen = await leader.ask(proto.OtherPeople.MsgOtherPeopleDataReq, { roleId });
  expect(seen).toMatchObject({ MsgOtherPeopleDataRsp: { aname: '江东子弟', allipos: Post.Elite } });

  const { contribution } = (await legionOf(leader))!;
  await leader.ask(Alliance.MsgKickMemberReq, { roleId });
  // The level and contribution are summed from the recruits who are members now. An equal
  // contribution after the removal therefore shows that the share of the one who left is kept.
  expect(await legionOf(leader)).toMatchObject({ num: 1, contribution });
});

test('what a member writes is for the legion, and for who joins it later', async () => {
  const write = (role: Role) => role.ask(proto.Chat.MsgSendAMReq, { msg: '今晚何时开战？' });
  expect(await write(friend)).toEqual(refused(ErrorId.NoLegion));
  for (const role of [friend, third]) await join(role, 5);
  // Starts listening before the line is written, so that the update cannot slip past.
  const heard = third.next();
  const line = { list: [{ name: '周瑜', msg: '今晚何时开战？' }] };
  expect(await write(friend)).toMatchObject({ MsgAMUpdate: line });
  expect(await heard).toMatchObject({ MsgAMUpdate: line });
  await found(leader, '江东子弟');
  // A line in another legion, which must not turn up below: the match on `list` demands exactly
  // one entry, the friend's.
  await write(leader);
  await leader.ask(Alliance.MsgQuitReq);
  expect(await join(leader, 5)).toMatchObject({ MsgAMLogin: line });
});

test('gifts make a legion grow, and what they earn makes heroes stronger', async () => {
  await found(leader, '江东子弟');
  const { power } = await recordOf(leader);
  const give = () => leader.ask(Alliance.MsgContributeReq, { type: 3 });
  for (let times = 0; times < DONATIONS; times++) await give();
  expect(await give()).toEqual(refused(ErrorId.UsedUp));
  // Ten gifts of 200 make 2000. Level 2 costs 1000 of it, and the other 1000 are not enough for
  // level 3.
  expect(await legionOf(leader)).toMatchObject({ lv: 2, contribution: DONATIONS * 200 - 1000 });

  const raise = () => leader.ask(Alliance.MsgFrontLvUpReq, { id: 1 });
  expect(await raise()).toMatchObject({ MsgFrontLvUpRsp: { id: 1 } });
  const stronger = await recordOf(leader);
  expect(stronger.power).toBeGreaterThan(power!);
  await leader.ask(Alliance.MsgQuitReq);
  expect(await raise()).toEqual(refused(ErrorId.NoLegion));
  // The bonus is kept with the role, so leaving stops further raises but takes no strength away.
  expect((await recordOf(leader)).power).toBe(stronger.power);
});

test('who impeaches a leader that stays away leads a day later', async () => {
  await found(leader, '江东子弟');
  await join(friend, (await legionOf(leader))!.id);
  await decide(leader, friend, true);
  const impeach = () => friend.ask(Alliance.MsgAlliAccuseReq);
  // The leader is still playing, so there is no ground for an impeachment yet.
  expect(await impeach()).toEqual(refused(ErrorId.InOffice));
  leader.leave();
  const { clock } = stage.world;
  clock.set(clock.now() + 3 * DAY * SECOND + 1000);
  expect(await impeach()).toMatchObject({ MsgAlliAccuseRsp: {} });
  // The legion keeps both the end and the accuser, but players are sent only the end, hence a
  // length of 1.
  expect((await legionOf(friend))!.accuse).toHaveLength(1);
  // also when nobody comes for a month
  clock.set(clock.now() + 30 * DAY * SECOND);
  // The answer is not used: this request wakes the server, so that the verdict, due 29 days ago,
  // is carried out before the post is read.
  await legionOf(friend);
  expect(await postOf(friend)).toBe(Post.Leader);
  // The old connection has ended with `leave`, so the role is started again and put in place of
  // the old one for the tests that follow.
  leader = await stage.startRole(NAMES[0]);
  ids.set(leader, (await recordOf(leader)).roleId!);
  expect(await postOf(leader)).toBe(Post.Member);
});

test('a guard keeps its wounds, and who beats it rests', async () => {
  const fight = () => third.ask(Alliance.MsgProtectFightReq, { id: 2 });
  const standing = async () => (await third.ask(Alliance.MsgProtectCacheReq)).MsgProtectCacheRsp!;
  expect(await fight()).toEqual(refused(ErrorId.NoLegion));
  await join(third, 1);
  await third.command('setrolelv 40');
  // Meant to be lost at level 40: the guard keeps wounds and no rest begins, which is why the next
  // fight can follow directly.
  await fight();
  const [{ chcheHp }] = (await standing()).proCache!;
  expect(chcheHp).toBeGreaterThan(0);
  // Health is stored as a share of 10,000, so anything below that is a wound.
  expect(chcheHp).toBeLessThan(10_000);
  await third.command('setrolelv 200');
  // What remains beside the report are the messages about the reward.
  const { MsgBattleRsp: report, ...gains } = await fight();
  expect([report!.type, report!.result, Object.keys(gains)]).toEqual([
    2,
    2,
    expect.arrayContaining(['MsgRoleAttrUpdate']),
  ]);
  expect(await standing()).toMatchObject({ allipro: [{ id: 2, lv: 1 }], alliprocd: [{ id: 2 }], proWin: 1 });
  // An empty list may be left out of the message, so both forms count as no wounds.
  expect((await standing()).proCache ?? []).toEqual([]);
  // The clock has not moved since the victory, so the guard's rest of half an hour is still
  // running.
  expect(await fight()).toEqual(refused(ErrorId.Busy));
});

test('a legion outlives its leader and its record, and nobody gets the number of who is lost', async () => {
  // Keeps the expected complaint out of the test's output and lets it be counted at the end.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  await found(leader, '江东子弟');
  const { id } = (await legionOf(leader))!;
  for (const role of [third, friend]) {
    await join(role, id);
    await decide(leader, role, true);
  }
  // Gives the friend the highest office after the leader, which decides who inherits the legion.
  await leader.ask(Alliance.MsgUpgradeMemberReq, { roleId: ids.get(friend), pos: Post.Deputy });
  // The newest role holds the highest number. Its file is deleted too, so the highest one left on
  // disk no longer tells which numbers were given out.
  const { roleId: newest } = await recordOf(await stage.startRole('程普'));
  await stage.restart(async () => {
    for (const lost of [ids.get(leader), newest]) rmSync(resolve(stage.dataDir, `roles/${lost}.json`));
    // A lone brace is not valid JSON, so all that was kept of the legions cannot be read.
    writeFileSync(resolve(stage.dataDir, 'legions/1.json'), '{');
  });

  const heir = await stage.startRole('周瑜');
  // The id and name come back from what the members' own records say, and the 2 are the friend and
  // the third; the lost leader is no longer counted.
  expect(await legionOf(heir)).toMatchObject({ id, name: '江东子弟', num: 2 });
  // Nobody holds the leader's post after the loss, so listing the legions appoints the member with
  // the highest office.
  expect(await postOf(heir)).toBe(Post.Leader);
  // The role file of this name is gone, so a new role begins, and its number must lie above even
  // that of the deleted newest one.
  expect((await recordOf(await stage.startRole('孙策'))).roleId).toBeGreaterThan(newest!);
  // One complaint in all is expected, though three files were damaged or deleted.
  expect(log).toHaveBeenCalledOnce();
});
