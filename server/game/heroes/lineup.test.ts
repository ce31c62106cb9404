import { beforeEach, expect, test, vi } from 'vitest';
import type { Common } from '../../../content/made/messages';
import { asking, fakePlayer } from '../../../test/fake_player';
import { armyOf } from '../battle/armies';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { flags } from './flags';

let player: Player;

beforeEach(() => {
  player = fakePlayer();
});

const ask = asking(() => player);
const told = (message: { id: number }) =>
  vi.mocked(player.send).mock.calls.findLast(([{ id }]) => id === message.id)?.[1];

test('heroes fight where they were put: on a free place, or in place of another', () => {
  const move = (pos: number, tarPos: number) => ask(proto.Card.MsgChangeFightPosReq, { pos, tarPos });
  const places = () => Object.fromEntries(armyOf(player.role).map(({ pos, look }) => [pos, look.name]));
  const [own, second, third] = Object.values(places());
  move(1, 2);
  move(1, 6);
  expect(places()).toEqual({ 2: own, 3: third, 6: second });
  expect(told(proto.Card.MsgChangeFightPosRsp)).toEqual({ pos: 1, tarPos: 6 });
  expect(told(proto.Card.MsgFightGroupRsp)).toMatchObject({ list: [{ pos: 2 }, { pos: 6 }, { pos: 3 }] });
  for (const [from, to] of [
    [1, 4],
    [2, 2],
    [2, 0],
    [2, 7],
  ])
    expect(() => move(from, to)).toThrow(Refusal);
});

test('a flag changes over with the one on its new place, and can be put away', () => {
  const { list } = flags(player.role);
  list.push(
    ...([
      { id: 1, groupPos: 4 },
      { id: 2, groupPos: 0 },
    ] as Common.Flag[]),
  );
  const put = (id: number, groupPos: number) => {
    ask(proto.Flag.MsgEquipFlagReq, { id, groupPos });
    return list.map(flag => flag.groupPos);
  };
  expect([put(2, 4), put(2, 5), put(1, 5), put(1, 0)]).toEqual([
    [0, 4],
    [0, 5],
    [5, 0],
    [0, 0],
  ]);
  for (const [id, place] of [
    [3, 1],
    [1, 7],
  ])
    expect(() => put(id, place)).toThrow(Refusal);
});
