import { beforeAll, expect, test } from 'vitest';
import { HERO, ITEM } from '../../../../content/names';
import { Attribute } from '../../../../content/rules/attributes';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { table } from '../../../world/tables';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { JOBS } from './floors';

const { Activity, Card } = proto;
const [SPEARS, BOWS] = [1, 3];
const THIRD = 3;

const stage = useWorld({ testers: ['姜维', '邓艾'] });
let role: Role;
let other: Role;
const strength: Record<string, number> = {};
strengthen(({ name }) => [Attribute.HitPoints, Attribute.Attack].map(id => [id, strength[name] ?? 0] as const));

/** A time of China. */
const setTime = (text: string) => stage.world.clock.set(Date.parse(`${text}+08:00`));
const fight = (layer: number, job = SPEARS, who = role) => who.ask(Activity.MsgPassLvBattleReq, { job, layer });
const challenge = (who = role) => who.ask(Activity.MsgFirstGroupBattleReq, { job: SPEARS });
const look = async (who = role) => (await who.ask(Activity.MsgFirstGroupInfoReq)).MsgFirstGroupInfoRsp!;
const victorsOf = async (job = SPEARS) =>
  Object.fromEntries((await look()).firstPass![job - 1].data!.map(({ layer, name }) => [layer, name]));

/** Somebody whose heroes are all spearmen, and win whatever they fight for. */
async function startSpears(name: string): Promise<Role> {
  const spears = await stage.startRole(name);
  await spears.command('setpass 170');
  const { MsgUpdateCardBagRsp } = await spears.command(`addcard ${HERO.zhaoYun}`);
  await spears.ask(Card.MsgReplaceCardReq, { uid: MsgUpdateCardBagRsp!.list![0].uid, pos: THIRD });
  strength[name] = 100_000_000;
  return spears;
}

beforeAll(async () => {
  setTime('2030-01-05T10:00');
  role = await startSpears('姜维');
  other = await startSpears('邓艾');
});

test('there are enough heroes of each job for a whole team', () => {
  const companions = Object.values(table('card')).filter(({ lead }) => !lead);
  for (const job of JOBS) expect(companions.filter(({ type }) => type === job).length).toBeGreaterThanOrEqual(5);
});

test('floors are cleared one after the other by heroes of one job; each pays once and remembers its first victor', async () => {
  for (const [floor, job] of [
    [2, SPEARS],
    [0, SPEARS],
    [1, BOWS],
    [1, 5],
  ]) {
    expect(await fight(floor, job)).toEqual(refused(ErrorId.Unmet));
  }
  const told = other.next();
  const first = await fight(1);
  expect(await told).toHaveProperty('MsgUpdateFirstPassRsp');
  expect(first).toMatchObject({
    MsgBattleRsp: { type: 29, result: 2 },
    MsgUpdatePassRsp: { layer: [1, 0, 0, 0] },
    MsgUpdateFirstPassRsp: { job: SPEARS, data: { layer: 1, name: '姜维', info: [1, 1] } },
  });
  expect(first).toHaveProperty('MsgMapBagItemDataUpdate');
  expect(Object.keys(await fight(1)).sort()).toEqual(['MsgBattleRsp', 'MsgUpdatePassRsp']);
  expect(await fight(1, SPEARS, other)).not.toHaveProperty('MsgUpdateFirstPassRsp');
  expect(await victorsOf()).toEqual({ 1: '姜维' });
});

test('the seat is for who has cleared all floors; it pays once, and whoever loses it hears of it', async () => {
  expect(await challenge()).toEqual(refused(ErrorId.Unmet));
  for (let floor = 2; floor <= 10; floor++) await fight(floor);
  for (let floor = 2; floor <= 10; floor++) await fight(floor, SPEARS, other);

  const won = await challenge();
  expect(won.MsgBattleRsp).toMatchObject({ type: 30, result: 2 });
  expect(won).not.toHaveProperty('MsgUpdateFirstPassRsp');
  const end = await role.ask(Activity.MsgEndFirstBattleReq);
  expect(end.MsgUpdateFirstPassRsp!.data).toMatchObject({ layer: 11, name: '姜维' });
  expect(end.MsgRewardUpdate!.list).toContainEqual({ id: ITEM.royalOrder, count: 1 });
  expect(await role.ask(Activity.MsgEndFirstBattleReq)).not.toHaveProperty('MsgRewardUpdate');
  expect(await challenge()).toEqual(refused(ErrorId.Unmet));

  strength.邓艾 *= 10;
  await challenge(other);
  expect((await victorsOf())[11]).toBe('邓艾');
  expect(await role.letters('最强宝座战报')).not.toEqual([]);
  strength.姜维 *= 100;
  await challenge();
  expect(await role.ask(Activity.MsgEndFirstBattleReq)).not.toHaveProperty('MsgRewardUpdate');
});

test('all begins anew with the month; people of the world climb after the players, and fight for the seats', async () => {
  setTime('2030-07-29T21:00');
  expect(await fight(1)).toMatchObject(refused(ErrorId.Over));
  setTime('2030-08-01T19:00');
  expect(await look()).toEqual({ layer: [0, 0, 0, 0], firstPass: Array(4).fill({}) });
  for (let floor = 1; floor <= 10; floor++) await fight(floor);
  await challenge();
  expect((await victorsOf())[11]).toBe('姜维');

  strength.姜维 = 0;
  setTime('2030-08-01T23:00');
  const { 1: first, 11: strongest } = await victorsOf();
  expect(first).toBe('姜维');
  expect(strongest).not.toBe('姜维');
  expect(await victorsOf(BOWS)).toEqual({ 1: expect.any(String), 2: expect.any(String) });
});
