import { beforeAll, expect, test } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { HOUR, SECOND } from '../../../../content/rules/time';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { command } from '../../obey';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { placesIn, standingOf } from './standings';

const stage = useWorld({ testers: ['曹孟德', '刘玄德'] });
const NOON = 12 * HOUR * SECOND;
let isMighty = true;
strengthen(({ name }) => (name === '曹孟德' && isMighty ? MIGHT : []));

const { WangZhe, History } = proto;
/** As many points as the tenth has. */
command('tenth', player => {
  standingOf(player.role, player.realm.clock.day()).points = placesIn(player)[9].points;
});
let [strong, weak]: Role[] = [];

/** So many days on, to a time of the day. */
async function goTo(days: number, time: string): Promise<void> {
  if (days) await strong.command(`zerorefresh ${days}`);
  await strong.command(`settime ${time}`);
}

const standing = async (role: Role) => (await role.ask(WangZhe.MsgWangZheInfoReq)).MsgWangZheUpdateRankRsp!;
const listOf = async (index = 0) =>
  (await strong.ask(WangZhe.WangZheRankInfoReq, { index })).MsgGetWZRankListRsp!.list!;

beforeAll(async () => {
  // a Monday, when the server is four weeks old
  const { clock } = stage.world;
  clock.set(clock.midnight(clock.day() + 26) + NOON);
  strong = await stage.startRole('曹孟德');
  weak = await stage.startRole('刘玄德');
  for (const role of [strong, weak]) await role.command('setpass 200');
});

test('matches: five tries, then paid ones, in their hours only; points, medals and a record of each', async () => {
  expect(await standing(strong)).toMatchObject({ rank: 0, point: 0, name: '' });
  const first = await strong.ask(WangZhe.MsgPointBattleReq);
  expect(first).toMatchObject({ MsgBattleRsp: { type: 31, result: 2 }, MsgCountUpdate: { data: { today: 4 } } });
  expect(first.MsgWangZheUpdateRankRsp).toMatchObject({
    point: 40,
    myName: '曹孟德',
    name: expect.stringMatching(/./),
  });
  expect(first.MsgRoleAttrUpdate!.data).toContainEqual({ name: 'wangzhe', value: '40' });
  for (let match = 1; match < 5; match++) await strong.ask(WangZhe.MsgPointBattleReq);
  await strong.command('roledata gold 19');
  expect(await strong.ask(WangZhe.MsgPointBattleReq)).toEqual(refused(ErrorId.TooPoor));
  await strong.command('roledata gold 20');
  const bought = await strong.ask(WangZhe.MsgPointBattleReq);
  expect(bought).toMatchObject({ MsgCountUpdate: { data: { today: 0, buy: 1 } }, MsgBattleRsp: { type: 31 } });
  expect(await standing(strong)).toMatchObject({ point: 240 });

  const { list } = (await strong.ask(WangZhe.MsgRankBattleLogReq)).MsgRankBattleLogRsp!;
  expect(list).toHaveLength(6);
  expect(list![5]).toMatchObject({ tarName: '曹孟德', tarRank: 0, result: true });
  const { MsgCheckHistoryRsp } = await strong.ask(History.MsgCheckHistoryReq, { hisId: list![5].hisId });
  expect(MsgCheckHistoryRsp!.history).toMatchObject({ type: 31, isHistory: true });
  expect(await strong.ask(WangZhe.MsgRankBattleReq, { key: 1 })).toEqual(refused(ErrorId.Over));
});

test('a friendly fight counts once against each, and who was fought finds it in the own records', async () => {
  const { roleId } = (await weak.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!;
  const duel = () => strong.ask(WangZhe.MsgRankBattleDuelReq, { roleId });
  for (const answer of [await duel(), await duel()]) {
    expect(answer).toMatchObject({ MsgBattleRsp: { type: 32, result: 2 } });
    expect(answer.MsgCountUpdate).toBeUndefined();
  }
  expect((await listOf(4)).find(({ name }) => name === '曹孟德')).toMatchObject({ rankValue: [1] });
  const [{ hisId, ...record }] = (await weak.ask(WangZhe.MsgRankBattleLogReq)).MsgRankBattleLogRsp!.list!;
  expect(record).toMatchObject({ tarName: '刘玄德', otherName: '曹孟德', otherRank: 1, result: false });
  const { MsgCheckHistoryRsp } = await weak.ask(History.MsgCheckHistoryReq, { hisId });
  expect(MsgCheckHistoryRsp!.history).toMatchObject({ type: 32, exchange: true });
});

test('challenges: upwards only, for who is among the first twenty; who wins takes the place', async () => {
  await goTo(1, '12:00');
  await strong.ask(WangZhe.MsgPointBattleReq);
  await goTo(0, '21:30');
  expect(await strong.ask(WangZhe.MsgPointBattleReq)).toEqual(refused(ErrorId.Over));
  expect(await weak.ask(WangZhe.MsgRankBattleReq, { key: 1 })).toMatchObject(refused(ErrorId.Unmet));
  await strong.command('tenth');
  const { rank } = await standing(strong);
  expect(rank).toBeGreaterThan(1);
  expect(rank).toBeLessThanOrEqual(20);
  expect(await strong.ask(WangZhe.MsgRankBattleReq, { key: rank })).toEqual(refused(ErrorId.Gone));
  const before = await listOf();
  const answer = await strong.ask(WangZhe.MsgRankBattleReq, { key: 1 });
  expect(answer).toMatchObject({
    MsgBattleRsp: { type: 32, result: 2 },
    MsgWangZheUpdateRankRsp: { rank: 1, name: '' },
  });
  expect(answer.MsgGetWZRankListRsp!.list!.slice(0, 2).map(({ name }) => name)).toEqual(['曹孟德', before[0].name]);
});

test('the evenings of a week pay by places, and on Monday all begin anew', async () => {
  const letters = () => strong.letters('群雄争霸每日奖励');
  await goTo(0, '22:30');
  const { str, attach } = (await letters()).at(-1)!;
  expect(str).toEqual(['主公位列群雄争霸第1名，今日奖励请查收。']);
  expect(attach).toContainEqual(expect.objectContaining({ id: CURRENCY.contestPoint, count: 400 }));
  await stage.restart();
  strong = await stage.startRole('曹孟德');
  expect(await standing(strong)).toMatchObject({ rank: 1 });
  // until Sunday
  await goTo(5, '22:30');
  expect(await letters()).toHaveLength(7);
  await goTo(1, '22:30');
  expect(await standing(strong)).toMatchObject({ rank: 0, point: 0 });
  expect(await letters()).toHaveLength(7);
  isMighty = false;
  await goTo(1, '20:00');
  expect((await listOf()).length).toBeGreaterThan(20);
  expect((await strong.ask(WangZhe.MsgPointBattleReq)).MsgBattleRsp).toMatchObject({ type: 31 });
});
