/*
 * Runs the troop requests against a fake player and reads the results from the gear bag, the purse
 * and the messages sent. The imports of troop_draws and troops are there for their side effect:
 * loading them registers the handlers that askFor reaches. The tests build up state step by step,
 * so the order of requests within a test matters, above all for the count of draws.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Activity as Messages } from '../../../content/made/messages';
import { CURRENCY, GEAR, ITEM } from '../../../content/names';
import { DAY, SECOND } from '../../../content/rules/time';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { Clock } from '../../world/clock';
import { dice } from '../../world/random';
import { table } from '../../world/tables';
import { gear } from '../goods/gear';
import { purse } from '../goods/purse';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { ownHero, power, setLevel } from './team';
import './troop_draws';
import './troops';

const { Corps, Activity } = proto;
/**
 * The ids are repeated here because troop_draws keeps its own to itself; both must name the same
 * rows of `treasure`.
 */
const [ONCE, TEN_TIMES] = [9, 10];
const ORANGE = 5;

let player: Player;

// A new player for each test: the first one counts on a bag that holds exactly the three troops it
// gives.
beforeEach(() => {
  player = fakePlayer({ clock: new Clock(), random: dice(7) });
  setLevel(ownHero(player.role), 82);
});

/**
 * Both helpers look up `player` when called, so they follow the one that beforeEach has just put
 * there.
 */
const give = (id: number, count: number) => trade(player, { give: [{ id, count }] });
const troops = () => gear(player.role).corpsBag;

test('four places are filled at once, by one troop of a kind', () => {
  give(GEAR.qingzhouTroops, 2);
  give(GEAR.danyangTroops, 1);
  const [one, same, other] = troops();
  const place = (...list: [{ uid: number }, number][]) =>
    askFor(player, Corps.MsgEquipCorpsReq, { list: list.map(([{ uid }, equipIndex]) => ({ uid, equipIndex })) });
  const places = () => troops().map(({ equipIndex }) => equipIndex);
  const before = power(player.role);
  place([one, 1], [other, 4]);
  expect(power(player.role)).toBeGreaterThan(before);
  // In turn: two of one kind, two troops in one place, a place beyond 4, and a uid that is not in
  // the bag.
  for (const wrong of [
    [
      [one, 1],
      [same, 2],
    ],
    [
      [one, 1],
      [other, 1],
    ],
    [[one, 5]],
    [[{ uid: 999 }, 1]],
  ] as Parameters<typeof place>[])
    expect(() => place(...wrong)).toThrow(Refusal);
  // The refused lists have moved nothing, since the handler checks a whole list before it clears a
  // place.
  expect(places()).toEqual([1, 0, 4]);
  // A list replaces the whole arrangement: the troops at 1 and 4 lose their places though the list
  // does not mention them.
  place([same, 4]);
  expect(places()).toEqual([0, 4, 0]);
  place();
  expect([...places(), power(player.role)]).toEqual([0, 0, 0, before]);
});

test('a placed troop gets a star by spare ones of its kind', () => {
  give(GEAR.qingzhouTroops, 2);
  give(ITEM.tigerTally, 2);
  const [{ uid }] = troops();
  const raise = () => askFor(player, Corps.MsgBingZhongUpLvReq, { uid });
  expect(raise).toThrow(Refusal);
  askFor(player, Corps.MsgEquipCorpsReq, { list: [{ uid, equipIndex: 1 }] });
  // One spare troop is too few; with the third copy below the same request succeeds, and both
  // spares are used up.
  expect(raise).toThrow(Refusal);
  give(GEAR.qingzhouTroops, 1);
  raise();
  expect(troops()).toMatchObject([{ uid, lv: 2, equipIndex: 1 }]);
  expect(owned(player, ITEM.tigerTally)).toBe(0);
});

test('troops come as often as the player is told, every tenth of them orange or better', () => {
  // Reads the last message sent, so the handler has to send the draw's answer after the state, and
  // nothing after it.
  const draw = (id: number) => {
    askFor(player, Activity.MsgCorpsDrawReq, { id });
    const { rewardList = [] } = vi.mocked(player.send).mock.lastCall![1] as Messages.MsgCorpsDrawRsp;
    return rewardList.map(({ id }) => table('item')[id].quality!);
  };
  // The first draw is free, the second costs the 80 gold, and each brings 10 points.
  purse(player.role).gold = 80;
  draw(ONCE);
  draw(ONCE);
  expect([owned(player, CURRENCY.gold), owned(player, ITEM.troopPoint)]).toEqual([0, 20]);
  give(ITEM.musterOrder, 1);
  draw(ONCE);
  expect(owned(player, ITEM.musterOrder)).toBe(0);
  // The free draw set freeCd to the start of the second day after it, which two full days surely
  // reach, so the next draw needs no gold.
  player.realm.clock.set(player.realm.clock.now() + 2 * DAY * SECOND);
  draw(ONCE);

  purse(player.role).gold = 700 * 800;
  const drawn = Array.from({ length: 700 }, () => draw(TEN_TIMES)).flat();
  // four were drawn before
  const isSure = (place: number) => place % 10 === 5;
  // The counter stands at 4, so place 0 makes it 5 and place 5 brings it to 10, which wraps to 0
  // and forces a good troop. Places 15, 25 and so on follow.
  expect(drawn.filter((quality, place) => isSure(place) && quality < ORANGE)).toEqual([]);
  // Sure draws would raise the share of orange, so just the other 6300 of 7000 are held against
  // the rates.
  const free = drawn.filter((_quality, place) => !isSure(place));
  for (const quality of [3, 4, 5, 6]) {
    const rows = Object.values(table('treasurepool')).filter(row => row.quality === quality);
    const chance = rows.reduce((sum, { rate = 0 }) => sum + rate, 0);
    const share = (100 * free.filter(each => each === quality).length) / free.length;
    // four times what luck alone explains
    expect(Math.abs(share - chance)).toBeLessThan(4 * Math.sqrt((chance * (100 - chance)) / free.length));
  }
  // The gold is spent at 800 for each ten, and the free draw was used on this same day.
  for (const id of [ONCE, TEN_TIMES]) expect(() => draw(id)).toThrow(Refusal);
});
