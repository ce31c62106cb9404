/*
 * Checks how a player's teams in the country war are unlocked, filled, healed and paid. Most tests
 * send requests as one role whose boxes, teams and wounds carry over from test to test, so their
 * order matters. The last stands apart, with a fake player and handlers called directly.
 */
import { beforeAll, expect, test } from 'vitest';
import { CURRENCY, HERO } from '../../../../content/names';
import { askFor, fakePlayer } from '../../../../test/fake_player';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { keepSpoils } from './spoils';
import type { Turn } from './war';

const { CountryFight } = proto;
const stage = useWorld({ testers: ['费祎'] });
const FULL = 10_000;
/** 赵云, 黄忠, 马超. */
const CARDS = [HERO.zhaoYun, HERO.guanYu, HERO.zhangFei];
let role: Role;
let heroes: number[];

beforeAll(async () => {
  role = await stage.startRole('费祎');
  await role.command('setpass 150');
  await role.command('zerorefresh 15');
  await role.command('settime 10:00');
  await role.ask(CountryFight.MsgEnterReq);
  // Holds the uid that each added card was given, in the order of CARDS, so that the tests can
  // speak of hero 0, 1 and 2.
  heroes = [];
  for (const card of CARDS) {
    const { MsgUpdateCardBagRsp } = await role.command(`addcard ${card}`);
    heroes.push(MsgUpdateCardBagRsp!.list![0].uid);
  }
});

const modify = (uid: number, changes: { puton?: number[]; military?: number }) =>
  role.ask(CountryFight.MsgSelfTeamModifyReq, { uid, ...changes });
const cure = (uid: number) => role.ask(CountryFight.MsgCureSelfTeamReq, { uid });
const look = async () => (await role.ask(CountryFight.MsgEnterReq)).MsgFightInfoRsp!;
/**
 * Shows each team as places in heroes and drops empty places. A card that was not added above
 * becomes -1, which is why the first team is matched with anything.
 */
const placed = async () =>
  (await look()).ownteamlist!.map(({ list }) => list!.flatMap(({ uid }) => (uid ? [heroes.indexOf(uid)] : [])));

test('exploits fill boxes, and boxes unlock teams', async () => {
  // The second team is closed until boxes have been opened.
  expect(await modify(2, { puton: [heroes[0]] })).toEqual(refused(ErrorId.Closed));
  expect(await role.ask(CountryFight.MsgGetExploitBoxReq, { id: 1 })).toEqual(refused(ErrorId.NoReward));
  await role.command('warexploits 60');
  // Sixty exploits fill two boxes. The one taken now shows 2, the one still waiting 1.
  expect(await role.ask(CountryFight.MsgGetExploitBoxReq, { id: 1 })).toMatchObject({
    MsgExploitInfoUpdate: { exploitbox: [2, 1, 0, 0, 0], totalbox: 1 },
    MsgGetExploitBoxRsp: { id: 1 },
  });
  expect(await role.ask(CountryFight.MsgGetExploitBoxReq, { id: 1 })).toEqual(refused(ErrorId.NoReward));

  await role.command('warexploits 10');
  await role.command('zerorefresh 3');
  // The box left waiting comes by letter after the refresh and still counts, so the total below is
  // 2 although just one was fetched by hand.
  expect(await role.letters('功勋宝箱')).not.toEqual([]);
  await role.command('settime 10:00');
  expect(await look()).toMatchObject({ totalbox: 2, exploitbox: [0, 0, 0, 0, 0] });
});

test('each hero stands in one team, and goes from one to the other', async () => {
  const [first, second, third] = heroes;
  await role.command('warteams');
  await modify(3, { puton: [] });
  await modify(2, { puton: [first, 0, second] });
  expect(await placed()).toEqual([expect.anything(), [0, 1], []]);
  // The second hero is named for team 3 while he stands in team 2. He leaves his old team without
  // a request of its own, and the first hero stays there.
  await modify(3, { puton: [0, second, third] });
  expect(await placed()).toEqual([expect.anything(), [0], [1, 2]]);
  const [leader] = (await look()).ownteamlist![0].list!;
  // Refused in turn: the leader of the first team in another one, a hero twice, a uid that the
  // player does not have, and a hero in a seventh place.
  for (const puton of [[leader.uid], [first, first], [999], [0, 0, 0, 0, 0, 0, first]]) {
    expect(await modify(2, { puton })).toHaveProperty('MsgError');
  }
  // The first team cannot do without its leader either.
  expect(await modify(1, { puton: [first] })).toHaveProperty('MsgError');
  expect(await modify(2, { military: 4 })).toEqual(refused(ErrorId.Missing));
  expect(await modify(2, { military: 3 })).toMatchObject({
    MsgSelfTeamInfoUpdate: { list: [{}, { military: 3 }, {}] },
  });
});

test('a wounded team is healed as far as the pay goes, and recovers by itself', async () => {
  const hp = async () => (await look()).ownteamlist![0].hp;
  expect(await cure(1)).toEqual(refused(ErrorId.AtMost));
  await role.command('warhp 1 0');
  await role.command('roledata armycoin 0');
  expect(await cure(1)).toEqual(refused(ErrorId.TooPoor));
  // A single unit of pay is too little for a full cure, but it is not refused: it heals what it
  // can.
  await role.command(`additem ${CURRENCY.armyPay} 1`);
  await cure(1);
  const little = await hp();
  expect(little).toBeGreaterThan(0);
  expect(little).toBeLessThan(FULL);
  // Two minutes bring 1000 of 10,000, so a team recovers a twentieth of its strength each minute.
  stage.world.clock.set(stage.world.clock.now() + 120_000);
  expect(await hp()).toBe(little + 1000);
  // Far more pay than needed must still stop at exactly full.
  await role.command(`additem ${CURRENCY.armyPay} 9999`);
  await cure(1);
  expect(await hp()).toBe(FULL);
});

test('nobody heals a strong team at the price of a weak one', async () => {
  const hp = async (uid: number) => (await look()).ownteamlist![uid - 1].hp!;
  await role.command(`additem ${CURRENCY.armyPay} 9999`);
  // Both teams are wounded while strong. Then the role drops to level 1 and the second team to one
  // hero, which makes the cure cheap.
  await role.command('setrolelv 100');
  await modify(2, { puton: heroes });
  for (const uid of [1, 2]) await role.command(`warhp ${uid} 0`);
  await role.command('setrolelv 1');
  await modify(2, { puton: [heroes[0]] });
  for (const uid of [1, 2]) await cure(uid);
  expect([await hp(1), await hp(2)]).toEqual([FULL, FULL]);
  // Health is a share of full strength. Were it simply kept, both teams would still be at 10,000
  // after growing; as what was healed is little for a strong team, even the better one must end
  // below half.
  await role.command('setrolelv 100');
  await modify(2, { puton: heroes });
  expect(Math.max(await hp(1), await hp(2))).toBeLessThan(FULL / 2);
});

test('what raiders have left waits until it is fetched', () => {
  const player = fakePlayer();
  const { role: owner, game, realm } = player;
  // Any id leads to the one fake role, so spoils kept by id land where the requests below look for
  // them.
  const server = { game, realm: { ...realm, roles: { byId: () => owner } } } as unknown as Turn['server'];
  const ask = (request: typeof CountryFight.MsgGetYellowRewardReq) => askFor(player, request, {});
  // 25 times 12 makes 300, which is expected as one entry and not as 25.
  for (let team = 0; team < 25; team++) keepSpoils(server, owner.roleId, 12);
  ask(CountryFight.MsgLookYellowRewardReq);
  expect(player.send).toHaveBeenLastCalledWith(CountryFight.MsgLookYellowRewardRsp, {
    list: [{ id: CURRENCY.armyPay, count: 300 }],
  });
  // Looking has taken nothing, so there is still something to fetch. Fetching ends with the list
  // again, now empty, and a second try is refused.
  ask(CountryFight.MsgGetYellowRewardReq);
  expect(player.send).toHaveBeenLastCalledWith(CountryFight.MsgLookYellowRewardRsp, { list: [] });
  expect(() => ask(CountryFight.MsgGetYellowRewardReq)).toThrow();
});
