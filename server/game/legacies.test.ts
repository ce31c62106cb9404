/*
 * Writes the files of two roles and a legion as an earlier world would have left them, then starts
 * a world on them and asks for what the player should still have. The files are written while the
 * module loads, before a test starts its first role. The first test follows rewards, letters and
 * standings; the second follows levels that are now counted in larger steps.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { BUTTON, GEAR, ITEM } from '../../content/names';
import { mondayOf } from '../../content/rules/days';
import { DAY, HOUR, SECOND } from '../../content/rules/time';
import { refused } from '../../test/role';
import { useWorld } from '../../test/world';
import { proto } from './protocol';
import { ErrorId } from './refusal';

const { Activity } = proto;
/**
 * The present moment in seconds, whatever the hour; times in the records are relative to it.
 */
const NOON = Date.now() / 1000;
/**
 * The number of the day in UTC+8, where a new day begins at 16:00 UTC.
 */
const TODAY = Math.floor((NOON + 8 * HOUR) / DAY);
const LEGION = 101;
const NO_REWARD = refused(ErrorId.NoReward);

const stage = useWorld();
const keep = (file: string, record: object) => writeFileSync(`${stage.dataDir}/${file}.json`, JSON.stringify(record));
// The folders have to exist before `keep` writes into them, as writeFileSync makes none.
for (const folder of ['roles', 'legions']) mkdirSync(`${stage.dataDir}/${folder}`);
// The legion holds a request from role 100001, who is no member; that is looked up again at the
// end of the first test.
keep('legions/1', { [LEGION]: { name: '校刀手', declar: '', gifts: 0, requests: [100_001], accuse: [] } });
const earlier = { job: 1, sex: 1, serverId: 1, created: NOON - 9 * DAY, lastlogin: NOON, lastlogout: NOON };
// The one member of the legion, so that its number of members comes out as 1.
keep('roles/100002', {
  ...earlier,
  roleId: 100_002,
  account: '关平',
  name: '关平',
  parts: { legion: { aid: LEGION, aname: '校刀手', allipos: 1, given: 0 } },
});
// The role that both tests sign in with. Its parts hold rewards in different states: waiting,
// taken, paid for or already claimed. The unusable `library` must not keep the role from starting.
keep('roles/100001', {
  ...earlier,
  roleId: 100_001,
  account: '关羽',
  name: '关羽',
  parts: {
    campaign: { passLv: 60, claimed: [] },
    ladder: { points: 100, fights: 1, rivals: [] },
    hegemony: { monday: mondayOf(TODAY), points: 45, wins: 2, row: 0, streak: 2, friendly: 0, beaten: [] },
    eveningPrizes: { until: NOON - 2 * DAY },
    gifts: { 1831: { day: TODAY - 1, count: 1, waiting: 2 }, 1881: { day: TODAY, count: 1, waiting: 0 } },
    adventures: {
      day: TODAY,
      offers: {
        1: { expire: NOON + DAY, state: 'open' },
        2: { expire: NOON + DAY, state: 'taken' },
        3: { expire: NOON + 9 * DAY, state: 'paid' },
      },
    },
    openings: [BUTTON.equipment, BUTTON.arena],
    supply: { day: TODAY, opened: [1], found: {}, hasGreat: false },
    claimed10042: { round: `10042-${TODAY}`, numbers: [], paid: [1] },
    claimed10077: { round: `10077-1 ${TODAY}`, numbers: [1], paid: [] },
    // of 200, 30, 20, 15 or 50 steps; and something that is no library
    gear: {
      equipBag: [
        { uid: 1, id: GEAR.dragonSword, streng: 101, refine: 12, pour: 20, lithosList: [{ type: 2, level: 1 }] },
      ],
      weaponBag: [{ uid: 2, id: GEAR.skyHalberd, lv: 8, refine: 13, attr: [17] }],
    },
    temple: { levels: { 1: 9 } },
    machines: { list: [{ id: GEAR.repeatingCrossbow, lv: 4, exp: 2100, star: 0, dressed: false }], fetters: [] },
    library: { books: 'lost' },
  },
});
test('a world goes on with a newer version, and nobody loses what was bought or earned', async () => {
  const role = await stage.startRole('关羽');
  // Of the two openings in the record, the arena alone is listed as a reward.
  expect(role.greeting.MsgRewardInfoRsp).toEqual({ list: [BUTTON.arena] });
  // Leaves out the first two letters, and asks anew at each call, so it can be used again after
  // the clock has moved.
  const letters = async () => (await role.letters()).slice(2).map(({ titleStr }) => titleStr);
  // The record's eveningPrizes end two days ago, and two letters make up for them.
  expect(await letters()).toEqual(['擂台每日奖励', '擂台每日奖励']);

  const { MsgDailyGiftRwdRsp } = await role.ask(Activity.MsgDailyGiftRwdReq, { key: 1 });
  expect(MsgDailyGiftRwdRsp!.rewardList).toContainEqual({ id: ITEM.recruitOrder, count: 2 });
  // Key 1 was paid just now, and a second request must not pay again.
  for (const key of [1, 2]) expect(await role.ask(Activity.MsgDailyGiftRwdReq, { key })).toEqual(NO_REWARD);
  const { MsgAdventrueUpdate } = await role.ask(Activity.MsgAdventrueInfoReq);
  // The open offer and the paid one are still there, with status 0 and 1; the one already taken is
  // gone.
  expect(MsgAdventrueUpdate!.list!.map(({ key, status }) => [key, status])).toEqual([
    [1, 0],
    [3, 1],
  ]);
  expect(await role.ask(Activity.MsgOnLineRwdReq, { pos: 1 })).toEqual(NO_REWARD);
  expect((await role.ask(Activity.MsgSpiritBoxInfoReq)).MsgSpiritBoxInfoRsp).toMatchObject({
    count: 1,
    awdStatus: [{ status: 2 }, { status: 1 }, { status: 0 }],
  });
  const { MsgAllianceListRsp } = await role.ask(proto.Alliance.MsgAllianceListReq);
  expect(MsgAllianceListRsp!.list!.find(({ id }) => id === LEGION)).toMatchObject({ num: 1, isreq: true });

  const { MsgWangZheUpdateRankRsp: standing } = await role.ask(proto.WangZhe.MsgWangZheInfoReq);
  // These are the 100 points of `ladder`, not the 45 of `hegemony`.
  expect(standing).toMatchObject({ point: 100 });

  // The clock takes milliseconds. One day later a letter arrives that was not among those checked
  // above.
  stage.world.clock.set(Date.now() + DAY * SECOND);
  expect(await letters()).toContain('每日首充');
});

test('small steps of former times have become great ones, and do so once', async () => {
  // The second round starts from what the first has saved. Were the levels converted again, 6
  // would shrink further, so the same numbers are expected both times.
  for (let start = 0; start < 2; start++) {
    const role = await stage.startRole('关羽');
    const { MsgBagDataRsp: bag } = await role.ask(proto.Bag.MsgBagDataReq);
    const { MsgTempleInfoRsp: temple } = await role.ask(proto.MainCity.MsgTempleInfoReq);
    const { MsgGearInfoRsp: machines } = await role.ask(proto.Gear.MsgGearInfoReq);
    // Strength 101 has become 6, while the stone at level 1, the lowest, stays as it is.
    expect(bag!.equipBag![0]).toMatchObject({ streng: 6, refine: 2, pour: 5, lithosList: [{ level: 1 }] });
    expect(bag!.weaponBag![0]).toMatchObject({ lv: 2, refine: 4, attr: [5] });
    expect(temple!.list![0]).toEqual({ type: 1, lv: 2 });
    expect(machines!.list).toMatchObject([{ lv: 2, exp: 3500 }]);
    // The role leaves before the restart, so that the next round signs in anew.
    role.leave();
    await stage.restart();
  }
});
