/*
 * Follows a role through a rush and past its end, by requests, test commands and a clock that is
 * moved by hand. The first test covers goals, packs and the letters for what was left; the second
 * asks for the list of ranks during and after a rush. The steps build on each other, since gold,
 * stage and time carry over from one to the next.
 */
import { expect, test } from 'vitest';
import { ACTIVITY, ITEM } from '../../../content/names';
import { DAY, SECOND } from '../../../content/rules/time';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity } = proto;
const actId = ACTIVITY.stageRush;
const stage = useWorld({ testers: ['夏侯渊', '夏侯霸'] });

test('a rush rewards goals once, sells its packs while it runs, and sends at its end what is left', async () => {
  const role = await stage.startRole('夏侯渊');
  const claim = (key: number) => role.ask(Activity.MsgGetRankRewardReq, { actId, key });
  const buy = (key: number) => role.ask(Activity.MsgLimiBuyReq, { actId, key });
  const states = async () => {
    const { MsgRankRewardRsp } = await role.ask(Activity.MsgRankRewardReq, { actId });
    return MsgRankRewardRsp!.list!.map(({ key, state }) => [key, state]);
  };
  // this server is older
  expect(await claim(40)).toMatchObject(refused(ErrorId.Over));
  for (const line of [`activity ${actId} 2`, 'setpass 85', 'roledata gold 200']) await role.command(line);

  expect(await claim(60)).toMatchObject({ MsgGetRankRewardRsp: { actId, key: 60 } });
  // The first was claimed just now, the second lies above the 85 reached.
  for (const key of [60, 95]) expect(await claim(key)).toMatchObject(refused(ErrorId.NoReward));
  // 0 is not reached, 1 can be claimed, 2 is claimed.
  expect(await states()).toEqual([
    [40, 1],
    [60, 2],
    [80, 1],
    [95, 0],
    [110, 0],
    [125, 0],
  ]);

  // Key 0 buys nothing and only brings the list. A pack's key has to be taken from there, because
  // packs don't count from 1.
  const [first] = (await buy(0)).MsgLimiBuyRsp!.list!;
  await buy(first.key!);
  expect((await buy(first.key!)).MsgLimiBuyRsp!.list![0]).toEqual({ key: first.key, count: 2 });
  // Two packs cost 100 of the 200 gold, so it is the limit that refuses the third, not the price.
  expect(await buy(first.key!)).toMatchObject(refused(ErrorId.SoldOut));
  expect(await buy(1)).toMatchObject(refused(ErrorId.SoldOut));

  expect(await buy(first.key! + 1), 'on sale from tomorrow on').toMatchObject(refused(ErrorId.SoldOut));

  // after the last request
  await role.command('setpass 96');
  const { clock } = stage.world;
  clock.set(clock.now() + 2 * DAY * SECOND);
  // The rush is over, but its goals can be claimed for one more day.
  expect(await buy(first.key! + 1)).toMatchObject(refused(ErrorId.Over));
  expect(await claim(40)).toHaveProperty('MsgGetRankRewardRsp');
  await role.command('setpass 111');
  expect(await claim(110), 'reached too late').toMatchObject(refused(ErrorId.NoReward));
  // Now the day for claims has passed too. The letter holds the goals of 80 and 95: 40 and 60 were
  // claimed, 95 was reached by stage 96 while the rush still ran, and 110 came too late.
  clock.set(clock.now() + DAY * SECOND);
  const letters = (await role.letters()).map(({ titleStr, attach }) => [titleStr, attach]);
  expect(letters).toContainEqual([
    '关卡冲榜',
    [
      { id: ITEM.refiningStone, count: 80 },
      { id: ITEM.recruitOrder, count: 1 },
    ],
  ]);
  // Id 1 is gold, which the first places get on top of their prize.
  expect(letters).toContainEqual(['关卡冲榜奖励', expect.arrayContaining([expect.objectContaining({ id: 1 })])]);
});

test('who is far behind hears of the own rank at the end of the list, also after the rush', async () => {
  const role = await stage.startRole('夏侯霸');
  await role.command(`activity ${ACTIVITY.levelRush} 1`);
  const { clock } = stage.world;
  for (const days of [0, 1]) {
    clock.set(clock.now() + days * DAY * SECOND);
    const { MsgGetRankListRsp } = await role.ask(proto.RankList.MsgGetRankListReq, { type: 105 });
    const { name, rank, rankValue } = MsgGetRankListRsp!.list!.at(-1)!;
    expect({ name, rankValue }).toEqual({ name: '夏侯霸', rankValue: [1] });
    // The list stops before this rank, so the own entry at its end carries a number higher than
    // the list is long.
    expect(rank).toBeGreaterThan(MsgGetRankListRsp!.list!.length);
  }
});
