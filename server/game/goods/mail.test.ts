import { expect, test } from 'vitest';
import { CURRENCY } from '../../../content/names';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { Opt } from '../opt';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['徐庶'] });
const { MsgMailListReq, MsgMailDataReq, MsgGetAttachmentReq, MsgClearMailReq } = proto.Mail;

test('a letter is read, gifts are claimed once or all together, and what is done with can be cleared away', async () => {
  const player = await stage.startRole('徐庶');
  const noReward = refused(ErrorId.NoReward);
  const claimed = await player.ask(MsgGetAttachmentReq, { mailId: 1 });
  expect(claimed.MsgMailUpdate).toMatchObject({
    list: [{ opt: Opt.Replace, mail: { mailId: 1, status: 1, state: 2 } }],
  });
  expect(claimed.MsgRewardUpdate!.list).toContainEqual({ id: CURRENCY.gold, count: 200 });
  expect(claimed.MsgRoleAttrUpdate!.data).toContainEqual({ name: 'gold', value: '400' });
  expect(await player.ask(MsgGetAttachmentReq, { mailId: 1 })).toEqual(noReward);
  expect(await player.ask(MsgGetAttachmentReq, { mailId: 2 })).toEqual(noReward);

  await player.command('mail1 1001232 1001232 3');
  const { MsgRewardUpdate: gifts } = await player.ask(MsgGetAttachmentReq);
  expect(gifts).toMatchObject({ list: [{ id: CURRENCY.gold, count: 300 }] });
  expect(await player.ask(MsgGetAttachmentReq)).toEqual(noReward);

  await player.ask(MsgClearMailReq);
  await stage.restart();
  const again = await stage.startRole('徐庶');
  const { MsgMailListRsp: left } = await again.ask(MsgMailListReq);
  expect(left!.list).toMatchObject([{ mailId: 2, status: 0 }]);
  await again.ask(MsgMailDataReq, { mailId: 2 });
  await again.ask(MsgClearMailReq);
  expect((await again.ask(MsgMailListReq)).MsgMailListRsp!.list).toBeUndefined();
});
