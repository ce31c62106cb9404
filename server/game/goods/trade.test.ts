/*
 * Takes and gives in single deals for a made-up role, and checks what it owns afterwards and what
 * the player hears. The tests build on each other and need their order: the second uses up spears
 * and a hero that came in the first, and the refusals at the end count on what is left.
 */
import { expect, test, vi } from 'vitest';
import { CURRENCY, GEAR, HERO, ITEM } from '../../../content/names';
import type { Role } from '../../world/roles';
import { team } from '../heroes/team';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { gear } from './gear';
import { purse } from './purse';
import { bag } from './stacks';
import { trade } from './trade';

const ADVISER = 41201;

const role = { sex: 1, job: 1, parts: {} } as Role;
const send = vi.fn();
/**
 * No realm is needed as long as no blessing is registered for the gear given here: the optional
 * call in addGear then never evaluates player.realm.random.
 */
const player = { role, send } as unknown as Player;
const told = () => send.mock.calls.splice(0).map(([, fields]) => fields);
const one = (id: number) => ({ id, count: 1 });

test('things go where they belong, and the player hears what changed', () => {
  const { coin } = purse(role);
  const pills = bag(role).stacks.find(({ id }) => id === ITEM.rankPill)!;
  const take = [
    { id: CURRENCY.coin, count: 10 },
    { id: ITEM.rankPill, count: pills.count },
  ];
  // Counts follow the places: 1 coin against a price of 10 leaves 9 less, and ore given as 2 and 6
  // is told once as 8.
  const give = [CURRENCY.coin, ITEM.ironOre, HERO.dianWei, GEAR.ironSpear, GEAR.woodenSpear, ITEM.ironOre, ADVISER].map(
    (id, place) => ({ id, count: place + 1 }),
  );
  trade(player, { take, give });
  expect(purse(role).coin).toBe(coin - 9);
  expect(bag(role).stacks).not.toContain(pills);
  // Gear is told in the order of the families in tellGear, not in that of the deal, so the wooden
  // spears come before the iron ones.
  expect(told()).toMatchObject([
    { data: [{ name: 'coin', value: String(coin - 9) }] },
    {
      list: [
        { opt: 1, item: { id: ITEM.ironOre, count: 8 } },
        { opt: 3, item: { id: ITEM.rankPill, uid: pills.uid } },
      ],
    },
    { opt: 1, list: [{ id: HERO.dianWei }, { id: HERO.dianWei }, { id: HERO.dianWei }] },
    { list: [HERO.dianWei] },
    { opt: 1, list: Array(5).fill({ id: GEAR.woodenSpear, lithosList: expect.anything() }) },
    { opt: 1, list: Array(4).fill({ id: GEAR.ironSpear, lv: 0 }) },
    { opt: 1, list: Array(7).fill({ id: ADVISER, lv: 1 }) },
  ]);
  const uids = [bag(role).stacks, team(role).heroes, ...Object.values(gear(role))].flatMap(all =>
    all.map(({ uid }) => uid),
  );
  expect(new Set(uids).size).toBe(uids.length);
});

test('what is worn, raised or in the team stays, unless a raised one is meant itself', () => {
  // Four iron spears came in the first test, so others holds one. The price of two can then be met
  // only by the third and the fourth.
  const [first, second, third, ...others] = gear(role).weaponBag;
  Object.assign(first, { cardPos: 1 });
  Object.assign(second, { star: 2 });
  trade(player, { take: [{ id: GEAR.ironSpear, count: others.length + 1 }] });
  trade(player, { take: [{ ...one(GEAR.ironSpear), uid: second.uid }] });
  expect(gear(role).weaponBag).toEqual([first]);
  expect(told().map(({ opt, list }) => [opt, list.map(({ uid }: { uid: number }) => uid)])).toEqual([
    [3, [third, ...others].map(({ uid }) => uid)],
    [3, [second.uid]],
  ]);
  const [own] = team(role).heroes;
  trade(player, { take: [one(HERO.dianWei)] });
  expect(told()).toMatchObject([{ opt: 3, list: [{ id: HERO.dianWei }] }]);
  // Naming the uid released the raised spear above, but it releases neither a worn one nor the
  // role's first hero.
  for (const price of [{ ...one(GEAR.ironSpear), uid: first.uid }, one(own.id), { ...one(own.id), uid: own.uid }]) {
    expect(() => trade(player, { take: [price] })).toThrow(Refusal);
  }
});

// Eight ores are left from the first test, so 5 could be paid but 5 and 5 cannot. Where something
// payable stands beside what must fail, a trade that went ahead piece by piece would leave a trace
// in the role or in the messages.
test.each([
  ['the price is too high', { take: [{ id: CURRENCY.coin, count: 1e9 }, one(ITEM.ironOre)] }],
  [
    'it is too high in two parts',
    {
      take: [
        { id: ITEM.ironOre, count: 5 },
        { id: ITEM.ironOre, count: 5 },
      ],
    },
  ],
  ['a hero is missing', { take: [one(CURRENCY.coin), { id: HERO.dianWei, count: 9 }] }],
  ['a count makes no sense', { take: [one(CURRENCY.coin), { id: ITEM.ironOre, count: -1 }] }],
  [
    'there would be more than can be told',
    { take: [one(ITEM.ironOre)], give: [{ id: CURRENCY.coin, count: Number.MAX_SAFE_INTEGER }] },
  ],
  ['a thing has no place', { take: [one(CURRENCY.coin)], give: [one(CURRENCY.coin), one(999_999)] }],
])('nothing happens when %s', (_, deal) => {
  const before = JSON.stringify(role);
  expect(() => trade(player, deal)).toThrow(Refusal);
  expect([JSON.stringify(role), told()]).toEqual([before, []]);
});
