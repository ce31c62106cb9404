import { beforeAll, expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { MIGHT } from '../../../test/might';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { strengthen } from '../heroes/strength';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { DigOre } = proto;
const [IRON, BEST] = [1, 4];

/** Nobody robs who is so strong. */
strengthen(() => MIGHT);
const stage = useWorld({ testers: ['兴霸'] });
let role: Role;

beforeAll(async () => {
  role = await stage.startRole('兴霸');
  await role.command('setpass 24');
  await role.command('additem 1 1000');
});

test('an ore is drawn, dug, ended early and claimed once', async () => {
  expect(await role.ask(DigOre.MsgDigOreReq, { id: IRON })).toEqual(refused(ErrorId.NothingChosen));
  const draw = await role.ask(DigOre.MsgRefreshQualityReq);
  expect(draw).not.toHaveProperty('MsgRoleAttrUpdate');
  const { quality: id } = draw.MsgRefreshQualityRsp!;
  const begun = await role.ask(DigOre.MsgDigOreReq, { id });
  expect(begun).toMatchObject({
    MsgUpdateDigOreRsp: { list: [{ id, name: '兴霸' }] },
    MsgCountUpdate: { data: { type: 11, today: 2 } },
  });
  for (const request of [DigOre.MsgRefreshQualityReq, DigOre.MsgGetOreRewardReq]) {
    expect(await role.ask(request)).toHaveProperty('MsgError');
  }
  await role.ask(DigOre.MsgQuickDigReq);
  const claim = await role.ask(DigOre.MsgGetOreRewardReq);
  expect(claim).toMatchObject({
    MsgUpdateDigOreRsp: { type: 1 },
    MsgRewardUpdate: { list: [{ id: ITEM.darkIron }, {}] },
  });
  expect(await role.ask(DigOre.MsgGetOreRewardReq)).toEqual(refused(ErrorId.NoReward));
});

test('who is there hears when the ore has been dug out', async () => {
  await role.ask(DigOre.MsgCostDigOreReq, { id: IRON });
  expect(await role.command('zerorefresh 2')).toMatchObject({ MsgDigOreExpireRsp: { id: IRON } });
});

test('others are robbed once, and never of the best ore', async () => {
  const { list = [] } = (await role.ask(DigOre.MsgOnTimeRefreshReq)).MsgOnTimeRefreshRsp!;
  const pos = 1 + list.findIndex(({ id }) => id !== BEST);
  expect(pos).toBeGreaterThan(0);
  const fight = () => role.ask(DigOre.MsgOreBattleReq, { pos });
  expect(await fight()).toMatchObject({
    MsgBattleRsp: { type: 10, result: 2 },
    MsgCountUpdate: { data: { type: 12 } },
  });
  expect(await fight()).toEqual(refused(ErrorId.Gone));
  const { MsgOnTimeRefreshRsp } = await role.ask(DigOre.MsgOnTimeRefreshReq);
  expect(MsgOnTimeRefreshRsp!.list![pos - 1].robList).toMatchObject([{ name: '兴霸' }]);
});
