/*
 * Plays on a whole server to follow letters from their arrival until they are cleared away or
 * replaced. The first test works on the two letters that a new role finds, of which only one
 * carries gifts, and goes through a restart. The second moves the clock past the two hours at
 * which the news registered here are posted.
 */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../../content/names';
import { HOUR, SECOND } from '../../../content/rules/time';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { happens } from '../diary';
import { Opt } from '../opt';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';
import { postNews } from './mail';

const stage = useWorld({ testers: ['徐庶'] });
const { MsgMailListReq, MsgMailDataReq, MsgGetAttachmentReq, MsgClearMailReq } = proto.Mail;

const NEWS = '军情';
happens({
  at: [8 * HOUR, 9 * HOUR],
  act({ game, realm, serverId }) {
    for (const role of realm.roles.on(serverId)) postNews(game, role, { titleStr: NEWS });
  },
});

test('a letter is read, gifts are claimed once or all together, and what is done with can be cleared away', async () => {
  const player = await stage.startRole('徐庶');
  const noReward = refused(ErrorId.NoReward);
  const claimed = await player.ask(MsgGetAttachmentReq, { mailId: 1 });
  expect(claimed.MsgMailUpdate).toMatchObject({
    list: [{ opt: Opt.Replace, mail: { mailId: 1, status: 1, state: 2 } }],
  });
  expect(claimed.MsgRewardUpdate!.list).toContainEqual({ id: CURRENCY.gold, count: 200 });
  // A new purse holds 200 gold, and the letter adds 200.
  expect(claimed.MsgRoleAttrUpdate!.data).toContainEqual({ name: 'gold', value: '400' });
  expect(await player.ask(MsgGetAttachmentReq, { mailId: 1 })).toEqual(noReward);
  expect(await player.ask(MsgGetAttachmentReq, { mailId: 2 })).toEqual(noReward);

  await player.command('mail1 1001232 1001232 3');
  // Without a mailId all letters with open gifts are claimed together, and what they bring comes
  // as one sum.
  const { MsgRewardUpdate: gifts } = await player.ask(MsgGetAttachmentReq);
  expect(gifts).toMatchObject({ list: [{ id: CURRENCY.gold, count: 300 }] });
  expect(await player.ask(MsgGetAttachmentReq)).toEqual(noReward);

  await player.ask(MsgClearMailReq);
  await stage.restart();
  const again = await stage.startRole('徐庶');
  const { MsgMailListRsp: left } = await again.ask(MsgMailListReq);
  // The second letter has no gifts, so only reading makes it done with; still unread, it outlives
  // the clearing.
  expect(left!.list).toMatchObject([{ mailId: 2, status: 0 }]);
  await again.ask(MsgMailDataReq, { mailId: 2 });
  await again.ask(MsgClearMailReq);
  expect((await again.ask(MsgMailListReq)).MsgMailListRsp!.list).toBeUndefined();
});

test('news take the place of those of earlier days', async () => {
  const player = await stage.startRole('徐庶');
  const { clock } = stage.world;
  const tomorrow = clock.day() + 1;
  const seen: number[] = [];
  for (const [day, hour] of [
    [tomorrow, 8.5],
    [tomorrow, 9.5],
    [tomorrow + 1, 8.5],
  ]) {
    clock.set(clock.midnight(day) + hour * HOUR * SECOND);
    seen.push((await player.letters(NEWS)).length);
  }
  // At half past eight one letter is there, an hour later both, since they are of the same day.
  // The next morning's news first remove these two and then add their own, which leaves one.
  expect(seen).toEqual([1, 2, 1]);
});
