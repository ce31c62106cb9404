/*
 * Checks rank lists and looks at people on the level of raw messages, each test entering the world
 * through a socket. An answer is a list of pairs of message name and content, which the
 * destructuring below picks apart.
 */
import { expect, test } from 'vitest';
import type { OtherPeople, RankList } from '../../../content/made/messages';
import { ask, enter } from '../../../test/link';
import { useWorld } from '../../../test/world';
import { pack, proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld();

test.each([10, 11, 104])('list %i ranks the people of the server, and each can be looked at', async type => {
  const { socket } = await enter(stage.world, 'machao');
  // The account needs a role before it can ask for lists.
  await ask(socket, pack(proto.Login.MsgCreateRoleReq, { name: '孟起', job: 1, sex: 1 }));
  const [[, answer]] = await ask(socket, pack(proto.RankList.MsgGetRankListReq, { type }));
  const { list = [] } = answer as RankList.MsgGetRankListRsp;
  expect(list.map(({ rank }) => rank)).toEqual(list.map((_, index) => index + 1));
  const values = list.map(({ rankValue = [] }) => rankValue[0]);
  // Equal values are allowed; the order just must never rise.
  expect(values).toEqual(values.toSorted((one, other) => other - one));

  const { roleId, name, lv, head } = list[0];
  const [[, seen]] = await ask(socket, pack(proto.OtherPeople.MsgOtherPeopleDataReq, { roleId }));
  expect(seen).toMatchObject({ roleId, name, lv });
  const { group = [], fightGroup = [] } = seen as OtherPeople.MsgOtherPeopleDataRsp;
  // The head in the list is the first hero of the group.
  expect([group[0].id, group.length, fightGroup.length]).toEqual([head, 6, 6]);
});

test('nobody can be looked at who does not exist', async () => {
  const { socket } = await enter(stage.world, 'machao');
  const nobody = pack(proto.OtherPeople.MsgOtherPeopleDataReq, { roleId: 5 });
  expect(await ask(socket, nobody)).toEqual([['MsgError', { errorId: ErrorId.Unavailable }]]);
});
