/*
 * Lets most of a day pass in steps with one player listening, then a day with nobody there. It
 * checks what is said, how often, and that no line comes twice.
 */
import { expect, test } from 'vitest';
import { DAY, MINUTE, SECOND } from '../../../../content/rules/time';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';

const stage = useWorld();

test("the world's people greet who is new and speak of the day, now and then, but only to somebody", async () => {
  const { clock } = stage.world;
  const role = await stage.startRole('鲁肃');
  const midnight = clock.midnight(clock.day() + 1);
  const said: string[] = [];
  const { list: legions = [] } = (await role.ask(proto.Alliance.MsgAllianceListReq)).MsgAllianceListRsp!;
  const invited: string[] = [];
  while (clock.now() < midnight) {
    clock.set(clock.now() + 5 * MINUTE * SECOND);
    const { MsgLoginWorldChat: heard } = await role.ask(proto.System.MsgTickReq);
    // Lines with a `txtId` are notices from a table, not talk.
    const lines = (heard?.msgList ?? []).flatMap(({ msg }) => (msg.txtId ? [] : msg));
    said.push(...lines.flatMap(({ str = [] }) => str));
    for (const { aid, str } of lines) if (aid) invited.push(`${str}: ${legions.find(({ id }) => id === aid)?.name}`);
  }
  expect(said[0]).toContain('鲁肃');
  expect(said.join()).toMatch(/军团战.*竞技场/);
  // `\1` wants the name between the brackets again after the colon, where the loop has put the
  // name of the legion behind `aid`.
  expect(invited[0]).toMatch(/「(.+)」.*: \1$/);
  expect(said.length).toBeLessThan(20);
  expect(new Set(said).size).toBe(said.length);

  role.leave();
  clock.set(midnight + DAY * SECOND);
  const { MsgLoginWorldChat: history } = (await stage.startRole('鲁肃')).greeting;
  // The history still equals what was heard, so nothing was said to an empty server.
  expect(history!.msgList!.flatMap(({ msg }) => (msg.txtId ? [] : msg.str))).toEqual(said);
});
