import { beforeAll, expect, test } from 'vitest';
import { ACTIVITY, ITEM } from '../../../../content/names';
import { Attribute } from '../../../../content/rules/attributes';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity, RankList } = proto;
const [DAILY, TOTAL] = [112, 113];

const stage = useWorld({ testers: ['子龙'] });
let role: Role;
let strength = 0;
strengthen(() => [Attribute.HitPoints, Attribute.Attack].map(id => [id, strength] as const));
/** A time of China. */
const setTime = (text: string) => stage.world.clock.set(Date.parse(`${text}+08:00`));

beforeAll(async () => {
  setTime('2030-01-05T22:00');
  role = await stage.startRole('子龙');
  await role.command('setpass 170');
  // what the buildings have ready makes heroes stronger
  setTime('2030-01-05T22:01');
  await look();
});

const look = async () => (await role.ask(Activity.MsgEndLessInfoReq)).MsgEndLessInfoRsp!;
const climb = () => role.ask(Activity.MsgEndLessBattleReq, {});
const sweep = () => role.ask(Activity.MsgEndLessSkipOffReq);

test('wounds stay, a floor after the other, until nobody is left; the next morning all are well', async () => {
  strength = 40_000;
  const before = await look();
  expect(before).toMatchObject({ passLv: 0, dailyStatus: 1, ownGroup: [{ name: '子龙' }, {}, {}] });
  const lefts: number[] = [];
  for (let left = 1; left; ) {
    const { MsgUpdataEndLessRsp, MsgBattleRsp } = await climb();
    expect(MsgBattleRsp).toMatchObject({ type: 28 });
    left = MsgUpdataEndLessRsp!.selfList!.reduce((sum, { info }) => sum + info![1], 0);
    lefts.push(left);
  }
  expect(lefts.length).toBeGreaterThan(2);
  const { passLv, totalPassLv, dailyStatus } = await look();
  expect([passLv, totalPassLv, dailyStatus]).toEqual([lefts.length - 1, lefts.length - 1, 0]);
  expect(await climb()).toEqual(refused(ErrorId.Unmet));

  setTime('2030-01-06T08:00');
  expect(await look()).toMatchObject({ passLv: 0, totalPassLv, dailyStatus: 1, selfList: before.selfList });
});

test('after ten floors more than half of all hit points allow a sweep, which counts like fights', async () => {
  strength = 100_000_000;
  expect(await sweep()).toEqual(refused(ErrorId.Unmet));
  for (let floor = 1; floor <= 20; floor++) await climb();
  expect((await sweep()).MsgUpdataEndLessRsp).toMatchObject({ passLv: 30, count: 0 });
  expect(await sweep()).toEqual(refused(ErrorId.Unmet));
  while ((await look()).passLv! < 150) if ((await sweep()).MsgError) await climb();
  for (const higher of [climb, sweep]) expect(await higher()).toEqual(refused(ErrorId.AtMost));
});

test('boxes go by all floors of the month, rewards by the highest; each is given once', async () => {
  const { statusList = [], totalPassLv } = await look();
  expect(statusList.slice(0, 4)).toMatchObject([50, 100, 200, 350].map(cond => ({ cond, status: Number(cond < 200) })));
  expect(totalPassLv).toBeGreaterThan(150);
  const open = () => role.ask(Activity.MsgGetEndLessRwdReq, { key: statusList[0].key });
  const { MsgRewardUpdate, MsgUpdataListRsp } = await open();
  expect(MsgRewardUpdate!.list).toContainEqual({ id: ITEM.bronzeGear, count: 4 });
  expect(MsgUpdataListRsp!.statusList![0].status).toBe(2);
  expect(await open()).toEqual(refused(ErrorId.NoReward));

  const claim = () => role.ask(Activity.MsgGetRankRewardReq, { actId: ACTIVITY.endlessTrial, key: 150 });
  expect((await claim()).MsgRewardUpdate!.list).toContainEqual({ id: ITEM.woodenGear, count: 10 });
  expect(await claim()).toEqual(refused(ErrorId.NoReward));
});

test('each day and the month have their ranking with the people of the world, which is paid once it is over', async () => {
  const places = async (type: number) => {
    const { list = [] } = (await role.ask(RankList.MsgGetRankListReq, { type })).MsgGetRankListRsp!;
    return list.map(({ name, rankValue }) => [name, rankValue![0]] as const);
  };
  const letters = async () => {
    return (await role.letters()).flatMap(({ titleStr, attach }) =>
      titleStr?.startsWith('无尽试炼') ? [[titleStr, attach![0].id]] : [],
    );
  };
  expect((await places(DAILY))[0]).toEqual(['子龙', 150]);
  const [[, most]] = await places(TOTAL);
  expect(most).toBeGreaterThan(150);

  setTime('2030-01-07T00:00');
  expect((await places(DAILY)).some(([name]) => name === '子龙')).toBe(false);
  // one for each day
  await expect.poll(letters).toEqual(Array(2).fill(['无尽试炼每日榜奖励', ITEM.woodenGear]));

  setTime('2030-01-29T00:00');
  const titles = async () => (await letters()).map(([title]) => title);
  await expect.poll(titles).toEqual(expect.arrayContaining(['无尽试炼总榜奖励', '无尽试炼', '无尽试炼宝箱']));
  expect(await climb()).toEqual(refused(ErrorId.Over));
});
