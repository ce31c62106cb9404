import { beforeAll, expect, test } from 'vitest';
import { HERO } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const [WON, LOST] = [2, 1];

const stage = useWorld({ seed: 1, testers: ['云长'] });
let role: Role;

beforeAll(async () => {
  role = await stage.startRole('云长');
});

const fight = async () => (await role.ask(proto.MainPass.MsgMainPassFightReq)).MsgBattleRsp;
const claim = (passLv: number) => role.ask(proto.MainPass.MsgWinMainPassReq, { passLv });

test('battles of any kind can be tried, and seen again', async () => {
  const { MsgBattleRsp: battle, MsgRewardUpdate: shown } = await role.command('battle 14 10101,10104*60 me 10001');
  expect(battle).toMatchObject({ type: 14, result: WON, robotInfo: [{ pass: 1 }] });
  expect(shown).toEqual({ type: 14 });
  const giant = await role.command('battle 12 me 10300');
  expect(giant).toMatchObject({ MsgUpdateDZBossDataPsp: { list: [{ roleList: [{ name: '云长' }] }] } });
  for (const wrong of ['battle 1 me', 'battle 1 me 5', 'battle 1 me 10101*0', 'battle 1 me 10101,7*5']) {
    expect(await role.command(wrong)).toMatchObject(refused(ErrorId.WrongArguments));
  }

  expect(await role.ask(proto.History.MsgCheckHistoryReq, { hisId: 114 })).toEqual({
    MsgCheckHistoryRsp: { history: { ...battle, isHistory: true } },
  });
  expect(await role.ask(proto.History.MsgBattleHisInfoReq, { hisId: 114 })).toEqual({
    MsgBattleHisInfoRsp: expect.objectContaining({ name: '吕布', otherName: '云长', result: WON }),
  });
  expect(await role.ask(proto.History.MsgCheckHistoryReq, { hisId: 3 })).toEqual(refused(ErrorId.Missing));
});

test('a stage counts once it has been won, and pays once however often a client tells', async () => {
  expect(await claim(1)).toEqual(refused(ErrorId.NoReward));
  const victory = await fight();
  expect(victory).toMatchObject({ type: 1, result: WON });
  // it waits to be claimed: a second battle must not take its place
  expect(await fight()).toEqual(victory);
  expect(await claim(2)).toEqual(refused(ErrorId.NoReward));
  const { MsgRoleAttrUpdate: purse, MsgTaskListRsp: _tasks, ...first } = await claim(1);
  expect(purse).toBeDefined();
  expect(first).toMatchObject({
    MsgMainPassLvUpdate: { passLv: 1 },
    MsgRewardUpdate: { type: 1, list: [{ id: 2 }, { id: 4 }] },
  });
  expect(await claim(1)).toEqual({ ...first, MsgTaskListRsp: expect.anything() });
  await fight();
  // too late to show anything, and it does not claim the stage that is being fought for
  expect(await claim(1)).toEqual({ MsgMainPassLvUpdate: { passLv: 1 } });
});

test('a stronger hero turns a lost stage into a won one', async () => {
  await role.command('setpass 13');
  expect(await fight()).toMatchObject({ result: LOST });
  expect(await claim(14)).toEqual(refused(ErrorId.NoReward));
  await role.command('setrolelv 100');
  expect(await fight()).toMatchObject({ result: WON });
  expect(await claim(14)).toMatchObject({ MsgMainPassLvUpdate: { passLv: 14 } });
});

test('milestones pay once, when they have been reached', async () => {
  const milestone = (pos: number) => role.ask(proto.MainPass.MsgMainPassGetRwdReq, { pos });
  await role.command('setpass 14');
  expect(await milestone(4)).toEqual(refused(ErrorId.NoReward));
  await role.command('setpass 15');
  expect(await milestone(4)).toMatchObject({
    MsgUpdateCardBagRsp: { list: [{ id: HERO.xiahouDun }] },
    MsgPassRwdUpdate: { pos: 4 },
    MsgRewardUpdate: { list: [{ id: HERO.xiahouDun }, { id: 1 }] },
  });
  expect(await milestone(4)).toEqual(refused(ErrorId.NoReward));
});
