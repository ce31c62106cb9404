/*
 * Checks the draws for elite heroes and the exchange of spare ones. The player's random source
 * returns `luck`, so a test decides what a draw brings before asking for it. Outcomes are read
 * from the team and from the items owned.
 */
import { beforeEach, expect, test } from 'vitest';
import { HERO, ITEM } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import { table } from '../../world/tables';
import { owned, trade } from '../goods/trade';
import { team } from '../heroes/team';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './elite';

const { MsgEliteDrawCardReq, MsgCardExchangeReq } = proto.Activity;
const [WU, NOBODY] = [11, 13];

/**
 * Read afresh at each call, so a new value takes effect with the next draw.
 */
let luck: number;
let player: Player;

beforeEach(() => {
  player = fakePlayer({ random: () => luck });
  campaign(player.role).passLv = 141;
});

const ask = asking(() => player);
const has = (...ids: number[]) => ids.map(id => owned(player, id));

test('a draw brings somebody or something of the camp, and points, for one order', () => {
  trade(player, { give: [{ id: ITEM.eliteOrder, count: 2 }] });
  luck = 0;
  ask(MsgEliteDrawCardReq, { id: WU });
  expect(team(player.role).heroes.at(-1)!.id).toBe(HERO.zhouYu);
  luck = 0.99;
  ask(MsgEliteDrawCardReq, { id: WU });
  // Both orders are gone and the two draws brought 20 points together; the token is what the draw
  // at 0.99 gave, where the one at 0 gave a hero.
  expect(has(ITEM.eliteOrder, ITEM.elitePoint, ITEM.wuToken)).toEqual([0, 20, 1]);
  expect(() => ask(MsgEliteDrawCardReq, { id: WU })).toThrow(Refusal);
  expect(() => ask(MsgEliteDrawCardReq, { id: NOBODY })).toThrow(Refusal);
});

test('the chances of each camp make a whole', () => {
  const sums = [1, 2, 3, 4].map(camp =>
    Object.values(table('recruitshow')).reduce((sum, row) => sum + (row.camp === camp ? row.probability! : 0), 0),
  );
  // Compared loosely, because adding up fractions can miss 100 by a tiny amount.
  expect(sums).toEqual(sums.map(() => expect.closeTo(100)));
});

test('a spare hero is given for vouchers or goods, one who was raised or fights is not', () => {
  const { heroes } = team(player.role);
  trade(player, {
    give: [
      { id: HERO.sunShangxiang, count: 3 },
      { id: ITEM.wuToken, count: 10 },
    ],
  });
  // Heroes with a `pos` are left out, so that the copies picked here are not in the line-up.
  const spare = heroes.filter(({ id, pos }) => id === HERO.sunShangxiang && !pos);
  const give = (hero: { uid: number }, type: number) => ask(MsgCardExchangeReq, { uid: hero.uid, type });
  give(spare[0], 1);
  give(spare[1], 2);
  expect(has(ITEM.wuToken, ITEM.heroVoucher)).toEqual([5, 2]);
  expect(has(ITEM.breakthroughPill)[0]).toBeGreaterThanOrEqual(3);
  // This copy could be exchanged like the other two but for its rank, so the refusal is due to
  // that alone.
  spare[2].rank = 1;
  for (const hero of [spare[2], heroes[1]]) expect(() => give(hero, 1)).toThrow(Refusal);
});
