/*
 * Checks who hears a chat line, in what form, and when the writer is refused, with several roles
 * on one world.
 */
import { expect, test } from 'vitest';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['曹丕'] });

test('everybody on the server hears what is written, without stop words, and whoever comes later as well', async () => {
  const [writer, hearer] = [await stage.startRole('曹植'), await stage.startRole('甄宓')];
  // Waiting begins before the line is written, so that its push is not missed.
  const heard = hearer.next();
  await writer.ask(proto.Chat.MsgSendWorldChatReq, { channel: 1, msg: '代充找我' });
  const line = { channel: 1, msg: expect.objectContaining({ name: '曹植', str: ['**找我'] }) };
  expect(await heard).toMatchObject({ MsgWorldChatUpdate: { msgList: [line] } });
  const late = await stage.startRole('杨修');
  expect(late.greeting.MsgLoginWorldChat?.msgList).toMatchObject([line]);
  // Twice 60 makes 120 characters, above the limit of 100. The length is checked before the pace,
  // so this try doesn't count as speaking.
  const tooLong = { channel: 1, msg: '七步'.repeat(60) };
  expect(await writer.ask(proto.Chat.MsgSendWorldChatReq, tooLong)).toEqual(refused(ErrorId.WrongLength));
  // Five lines are allowed in ten seconds. Even if the ten tries fall into two such spans, the
  // line written above has used one of the ten places, so one try is left over.
  const answers = [];
  // a new ten seconds may begin in between
  for (let line = 0; line < 10; line++) {
    answers.push(await writer.ask(proto.Chat.MsgSendWorldChatReq, { channel: 1, msg: '相煎何太急' }));
  }
  expect(answers).toContainEqual(refused(ErrorId.TooFast));
});

test('who has come far is heard on all servers', async () => {
  const writer = await stage.startRole('曹丕');
  const speak = () => writer.ask(proto.Chat.MsgSendWorldChatReq, { channel: 4, msg: '天下英雄何在' });
  expect(await speak()).toEqual(refused(ErrorId.Unmet));
  await writer.command('setpass 350');
  // The writer hears the line on channel 4; players of other servers would get it on 12.
  expect(await speak()).toMatchObject({ MsgWorldChatUpdate: { msgList: [{ channel: 4 }] } });
});
