/*
 * Claims the gifts of opened functions as a tester's role: one that is refused, one that is paid,
 * and the same again. A second login then shows that the claim was kept.
 */
import { expect, test } from 'vitest';
import { BUTTON, ITEM } from '../../content/names';
import { refused } from '../../test/role';
import { useWorld } from '../../test/world';
import { proto } from './protocol';
import { ErrorId } from './refusal';

const stage = useWorld({ testers: ['子龙'] });

test('an open function brings its gift once', async () => {
  const role = await stage.startRole('子龙');
  await role.command('setpass 10');
  await role.command('roledata gold 100');
  const gift = (id: number) => role.ask(proto.OpenFunction.MsgGetRewardReq, { id });
  const refusal = refused(ErrorId.NoReward);
  expect(await gift(BUTTON.legion)).toEqual(refusal);
  // Compared as a whole, so any further message would fail it. The gift is 20 gold on top of the
  // 100 set above, and a pill.
  expect(await gift(BUTTON.dungeons)).toEqual({
    MsgRoleAttrUpdate: { data: [{ name: 'gold', value: '120' }] },
    MsgMapBagItemDataUpdate: {
      list: [expect.objectContaining({ item: expect.objectContaining({ id: ITEM.rankPill }) })],
    },
    MsgGetRewardRsp: { reward: BUTTON.dungeons },
    MsgRewardInfoRsp: { list: [BUTTON.dungeons] },
  });
  expect(await gift(BUTTON.dungeons)).toEqual(refusal);
  const { greeting } = await stage.startRole('子龙');
  // The greeting of a new login lists what was claimed.
  expect(greeting.MsgRewardInfoRsp).toEqual({ list: [BUTTON.dungeons] });
});
