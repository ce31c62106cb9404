import { expect, test } from 'vitest';
import { refused } from '../../test/role';
import { useWorld } from '../../test/world';
import { proto } from './protocol';
import { ErrorId } from './refusal';

const [DUNGEONS, LEGION] = [1030, 1039];
const stage = useWorld({ testers: ['子龙'] });

test('an open function brings its gift once', async () => {
  const role = await stage.startRole('子龙');
  await role.command('setpass 10');
  await role.command('roledata gold 100');
  const gift = (id: number) => role.ask(proto.OpenFunction.MsgGetRewardReq, { id });
  const refusal = refused(ErrorId.NoReward);
  expect(await gift(LEGION)).toEqual(refusal);
  expect(await gift(DUNGEONS)).toEqual({
    MsgRoleAttrUpdate: { data: [{ name: 'gold', value: '120' }] },
    MsgMapBagItemDataUpdate: {
      list: [expect.objectContaining({ item: expect.objectContaining({ id: 1002 }) })],
    },
    MsgGetRewardRsp: { reward: DUNGEONS },
    MsgRewardInfoRsp: { list: [DUNGEONS] },
  });
  expect(await gift(DUNGEONS)).toEqual(refusal);
  const { greeting } = await stage.startRole('子龙');
  expect(greeting.MsgRewardInfoRsp).toEqual({ list: [DUNGEONS] });
});
