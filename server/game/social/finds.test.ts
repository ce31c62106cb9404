/*
 * Checks two announcements on channel 3 through a second role, which does nothing itself and only
 * listens.
 */
import { expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { useWorld } from '../../../test/world';
import { table } from '../../world/tables';
import { proto } from '../protocol';

const stage = useWorld({ testers: ['鲁肃'] });

test('everybody hears of a great find, and that maintenance is near', async () => {
  const [finder, other] = [await stage.startRole('鲁肃'), await stage.startRole('周瑜')];
  for (const line of ['setpass 60', `additem ${ITEM.recruitOrder} 10`]) await finder.command(line);
  // Waiting starts after the commands, so that nothing they send is taken for the news of the
  // find.
  const heard = other.next();
  await finder.ask(proto.Activity.MsgDrawCardReq, { id: 2 });
  const [{ channel, msg }] = (await heard).MsgWorldChatUpdate!.msgList!;
  expect([channel, msg.txtId, msg.player]).toEqual([3, 1036396, [{ name: '鲁肃' }]]);
  // The draw decides which item it is, so only a quality of 5 or more is asked for.
  expect(table('item')[msg.item![0].id].quality).toBeGreaterThan(4);

  const warned = other.next();
  await finder.command('endsoon');
  expect((await warned).MsgWorldChatUpdate!.msgList![0]).toMatchObject({ channel: 3, msg: { txtId: 1001634 } });
});
