/*
 * Tries `packs` on a made-up weekly activity whose packs cost gold: one sold once a day, one twice
 * a week. A fake player with a fresh clock and 1000 gold buys until both are sold out, then the
 * clock moves on to see which limit is lifted when.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CURRENCY, ITEM } from '../../../content/names';
import { ruleKind } from '../../../content/rules/rule';
import { DAY, SECOND } from '../../../content/rules/time';
import { fakePlayer } from '../../../test/fake_player';
import { season } from '../../world/calendar';
import { Clock } from '../../world/clock';
import type { Disk } from '../../world/disk/disk';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { ErrorId } from '../refusal';
import { packs } from './packs';

const TEA_WEEK = 99_001;

const pack = ruleKind(1, { gold: Number, limit: Number });
const other = ruleKind(2, {});

// A rule of another kind stands between the packs, so their numbers are 1 and 3, not 1 and 2.
season({
  actId: TEA_WEEK,
  every: 'week',
  rules: [
    pack({ gold: 20, limit: 1 }, [[ITEM.refiningStone, 5]]),
    other({}, [[ITEM.martialNotes, 99]]),
    pack({ gold: 30, limit: 2 }),
  ],
});
const tell = vi.fn();
const { states, sell } = packs({
  actId: TEA_WEEK,
  letter: '茶会',
  // one a day of the first, two a week of the other
  rule: pack,
  packOf: ({ gold, limit }) => ({
    price: [{ id: CURRENCY.gold, count: gold }],
    limit,
    every: limit === 1 ? 'day' : undefined,
  }),
  contentsOf: (_player, number, choice) => [{ id: number === 1 ? ITEM.refiningStone : choice, count: 5 }],
  tell,
});

let player: Player;
beforeEach(() => {
  const clock = new Clock();
  // Moves on by 1 to 7 days: from day 100, (100 - 5) % 7 is 4, which leads to 103, or 5 + 14 * 7.
  // From a Tuesday, one day more stays within the week.
  const today = clock.day();
  // a Tuesday: day 5 was one
  clock.set(clock.midnight(today + 7 - ((today - 5) % 7)));
  const disk = { open: (_file: string, make: () => object) => make() } as unknown as Disk;
  player = fakePlayer({ clock, disk });
  trade(player, { give: [{ id: CURRENCY.gold, count: 1000 }] });
});

const refusing = (errorId: ErrorId) => expect.objectContaining({ errorId });
const counts = () => states(player).map(({ number, count, status }) => [number, count, status]);

test('packs for gold are given at once, so many a day or a season, with what was chosen', () => {
  const [gold, pills] = [CURRENCY.gold, ITEM.rankPill].map(id => owned(player, id));
  for (const number of [1, 3, 3]) sell(player, number, ITEM.rankPill);
  // The prices are 20 + 30 + 30. Pack 1 ignores the choice, so the ten pills come from pack 3
  // alone.
  expect([gold - owned(player, CURRENCY.gold), owned(player, ITEM.rankPill) - pills]).toEqual([80, 10]);
  expect(counts()).toEqual([
    [1, 1, 2],
    [3, 2, 2],
  ]);
  // Number 2 is a rule but no pack, and is refused in the same way. Refused sales are not told,
  // hence three calls.
  for (const number of [1, 2, 3]) expect(() => sell(player, number)).toThrow(refusing(ErrorId.SoldOut));
  expect(tell).toHaveBeenCalledTimes(3);

  const { clock } = player.realm;
  clock.set(clock.now() + DAY * SECOND);
  expect(counts()).toEqual([
    [1, 0, 0],
    [3, 2, 2],
  ]);
  clock.set(clock.now() + 7 * DAY * SECOND);
  // Eight days after the purchases the week is another one, and the second pack is for sale again.
  expect(counts()[1]).toEqual([3, 0, 0]);
});
