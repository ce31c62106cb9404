import { beforeAll, expect, test } from 'vitest';
import type { TrainHorses as Messages } from '../../../content/made/messages';
import { ITEM } from '../../../content/names';
import { MIGHT } from '../../../test/might';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { table } from '../../world/tables';
import { strengthen } from '../heroes/strength';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { TrainHorses } = proto;
const BEST = 5;

const stage = useWorld({ testers: ['伯乐'] });
let role: Role;
let isStrong = false;
strengthen(() => (isStrong ? MIGHT : []));

beforeAll(async () => {
  role = await stage.startRole('伯乐');
  await role.command('setpass 60');
  await role.command('additem 1 1000');
});

const look = async () => (await role.ask(TrainHorses.MsgHorsesInfoReq)).MsgHorsesInfoRsp!;
const train = (pos: number, point: number) => role.ask(TrainHorses.MsgTrainReq, { pos, point });
const limitOf = ({ horseId }: Messages.Horse) => table('horse')[horseId].limit!;

test('points that a bar can give tame a horse, which pays once; they raise the level, whose reward is claimed once', async () => {
  const { horseList = [], ...state } = await look();
  expect(horseList).toHaveLength(5);
  expect(state).toMatchObject({ horselv: 1, curhorselv: 1, horseexp: 0, trainWin: false });
  expect(state.maxHorseRole.lv).toBeGreaterThan(1);
  for (const point of [0, 6, -1]) expect(await train(1, point)).toEqual(refused(ErrorId.Unmet));

  const easiest = horseList.reduce((one, other) => (limitOf(other) < limitOf(one) ? other : one));
  const tries = Math.ceil(limitOf(easiest) / BEST);
  for (let count = 1; count < tries; count++) await train(easiest.pos, BEST);
  const { MsgTrainRsp, MsgMapBagItemDataUpdate } = await train(easiest.pos, BEST);
  expect(MsgTrainRsp).toMatchObject({ point: limitOf(easiest), get: true, curhorselv: 1 });
  expect(MsgTrainRsp!.horselv).toBeGreaterThan(1);
  expect(MsgMapBagItemDataUpdate!.list![0]).toMatchObject({ item: { id: ITEM.halter } });
  expect(await train(easiest.pos, BEST)).toEqual(refused(ErrorId.Missing));

  const claimed = await role.ask(TrainHorses.MsgTrainOneKeyRwdReq);
  expect(claimed.MsgTrainRwdInfoRsp).toEqual({ curhorselv: MsgTrainRsp!.horselv, multiple: 1 });
  expect(Object.keys(await role.ask(TrainHorses.MsgTrainOneKeyRwdReq))).toEqual(['MsgTrainRwdInfoRsp']);
});

test('a defeat by the lord of a level costs no try, and once he has fallen he can be swept', async () => {
  expect(await role.ask(TrainHorses.MsgTrainMopUpReq)).toEqual(refused(ErrorId.Unmet));
  expect(await role.ask(TrainHorses.MsgTrainBattleReq)).not.toHaveProperty('MsgCountUpdate');
  isStrong = true;
  expect(await role.ask(TrainHorses.MsgTrainBattleReq)).toMatchObject({ MsgBattleRsp: { result: 2 } });
  const { horselv, trainWin } = await look();
  expect(trainWin).toBe(true);
  const swept = await role.ask(TrainHorses.MsgTrainMopUpReq);
  expect(swept.MsgRewardUpdate!.list).toContainEqual({ id: ITEM.halter, count: expect.any(Number) });
  const { MsgTrainLogRsp } = await role.ask(TrainHorses.MsgTrainLogReq);
  expect(MsgTrainLogRsp!.ownLog).toMatchObject([{ horselv }, { horselv }]);
  expect(MsgTrainLogRsp!.serLog).toContainEqual({ ...MsgTrainLogRsp!.ownLog![1], name: '伯乐' });
});

test('new horses come for gold, and at their hours: nothing is trained that has gone by then', async () => {
  const { MsgTrainListRsp, MsgRoleAttrUpdate } = await role.ask(TrainHorses.MsgTrainListReq);
  expect(MsgTrainListRsp!.list!.every(({ point, get }) => !point && !get)).toBe(true);
  expect(MsgRoleAttrUpdate!.data).toContainEqual({ name: 'gold', value: expect.any(String) });
  await role.command('settime 18:00');
  expect(await train(1, BEST)).toEqual(refused(ErrorId.Missing));
  await look();
  expect(await train(1, BEST)).toHaveProperty('MsgTrainRsp');
});
