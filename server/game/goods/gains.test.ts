/*
 * Gives a made-up role a mixture of things and compares its purse, its bag and the messages sent
 * with what is expected, then does the same for a refusal. Both tests share one role and one
 * record of messages.
 */
import { expect, test, vi } from 'vitest';
import type { Role } from '../../world/roles';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { give } from './gains';
import { purse } from './purse';
import { bag } from './stacks';

const [COIN, HERO, SWORD, PILL, ORE] = [4, 10110, 34201, 1002, 1051];

const role = { sex: 1, job: 1, parts: {} } as Role;
const send = vi.fn();
const player = { role, send } as unknown as Player;
/**
 * Empties the record while reading it, so each call shows only what was sent since the last one.
 */
const told = () => send.mock.calls.splice(0).map(([, fields]) => fields);

test('things go where they belong, and the player hears what changed', () => {
  const before = { ...purse(role) };
  const pills = bag(role).stacks.find(({ id }) => id === PILL)!;
  const had = pills.count;
  // Counts follow the places: coins come as 1 and 5, which makes 6, and ore as 4 and 6, a new
  // stack first and then a change to it.
  const things = [COIN, PILL, HERO, ORE, COIN, ORE].map((id, place) => ({ id, count: place + 1 }));
  give(player, things);
  expect(purse(role)).toEqual({ ...before, coin: before.coin + 6 });
  expect(pills.count).toBe(had + 2);
  expect(told()).toMatchObject([
    { data: [{ name: 'coin', value: String(before.coin + 6) }] },
    { opt: 1, list: [{ id: HERO }, { id: HERO }, { id: HERO }] },
    { list: [HERO] },
    {
      list: [
        { opt: 2, item: { id: PILL, uid: pills.uid, count: 2 } },
        { opt: 1, item: { id: ORE, count: 4 } },
        { opt: 2, item: { id: ORE, count: 6 } },
      ],
    },
  ]);
});

test('gear has no place yet: nothing is given', () => {
  const coins = purse(role).coin;
  expect(() =>
    give(
      player,
      [COIN, SWORD].map(id => ({ id, count: 1 })),
    ),
  ).toThrow(Refusal);
  expect([purse(role).coin, told()]).toEqual([coins, []]);
});
