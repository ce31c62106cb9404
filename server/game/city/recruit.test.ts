/*
 * Checks what drawing heroes costs and how good the heroes are, by calling the handler on a fake
 * player. Each test starts with 5000 gold, no orders and seeded dice, so that its numbers come out
 * the same on every run.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Activity } from '../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../content/names';
import { DAY, SECOND } from '../../../content/rules/time';
import { fakePlayer } from '../../../test/fake_player';
import { Clock } from '../../world/clock';
import { dice } from '../../world/random';
import { table } from '../../world/tables';
import { handlerOf } from '../answers';
import { purse } from '../goods/purse';
import { owned, trade } from '../goods/trade';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './recruit';

const [ONCE, TEN_TIMES] = [1, 2];
const ORANGE = 5;

let player: Player;

beforeEach(() => {
  player = fakePlayer({ clock: new Clock(), random: dice(7) });
  const { role } = player;
  campaign(role).passLv = 2;
  // Takes away whatever orders a fresh player owns, so the counts below start at 0.
  trade(player, { take: [{ id: ITEM.recruitOrder, count: owned(player, ITEM.recruitOrder) }] });
  purse(role).gold = 5000;
});

/**
 * Reads the payload of the last message sent, so the draw's reply has to be the last thing the
 * handler sends.
 */
function draw(id: number): Activity.MsgDrawCardRsp {
  handlerOf(proto.Activity.MsgDrawCardReq.id)!(player, { id });
  return vi.mocked(player.send).mock.lastCall![1] as Activity.MsgDrawCardRsp;
}

const qualities = ({ list = [] }: Activity.MsgDrawCardRsp) => list.map(({ id }) => table('card')[id].quality!);

test('one a day is free, then orders pay before gold, each for a tenth of ten', () => {
  const left = () => [CURRENCY.gold, ITEM.recruitOrder, CURRENCY.drawPoint].map(id => owned(player, id));
  const { drawCD } = draw(ONCE);
  expect(left()).toEqual([5000, 0, 1]);
  // A paid draw leaves the time of the next free one as it was.
  expect(draw(ONCE).drawCD).toBe(drawCD);
  expect(left()).toEqual([4900, 0, 2]);

  trade(player, { give: [{ id: ITEM.recruitOrder, count: 14 }] });
  draw(ONCE);
  draw(TEN_TIMES);
  // Of 14 orders, one pays the single draw and ten the big one, which leaves 3; the points go from
  // 2 to 13.
  expect(left()).toEqual([4900, 3, 13]);
  draw(TEN_TIMES);
  // Three orders pay for three heroes, and the other seven cost 100 gold each: 4900 becomes 4200.
  expect(left()).toEqual([4200, 0, 23]);

  // One gold short of a single hero, so both draws are refused until a day later the free one is
  // back.
  purse(player.role).gold = 99;
  for (const id of [ONCE, TEN_TIMES]) expect(() => draw(id)).toThrow(Refusal);
  player.realm.clock.set(player.realm.clock.now() + DAY * SECOND);
  draw(ONCE);
  expect(left()).toEqual([99, 0, 24]);
});

test('ten thousand heroes come as often as the player is told, every tenth of them orange or red', () => {
  purse(player.role).gold = 2_000_000;
  // an orange hero before his time does not put off the next sure one
  const drawn = Array.from({ length: 5 }, () => qualities(draw(ONCE))).flat();
  // The five single draws before shift the count, so the sure hero falls in the middle of each
  // ten, at places 9, 19 and so on of `drawn`.
  for (let times = 0; times < 1000; times++) drawn.push(...qualities(draw(TEN_TIMES)));

  expect(drawn.filter((quality, place) => place % 10 === 9 && quality < ORANGE)).toEqual([]);
  // The sure places are left out, as their raised quality would distort the shares; 9005 of the
  // 10005 heroes remain.
  const free = drawn.filter((_quality, place) => place % 10 !== 9);
  for (const [quality, chance] of table('draw')[ONCE].chances!) {
    const share = (100 * free.filter(each => each === quality).length) / free.length;
    // four times what luck alone explains
    const margin = 4 * Math.sqrt((chance * (100 - chance)) / free.length);
    // With a chance of 50 percent and 9005 heroes, the margin is about 2.1 points.
    expect(Math.abs(share - chance), `quality ${quality}`).toBeLessThan(margin);
  }
});
