import { beforeEach, expect, test, vi } from 'vitest';
import type { Gear as Messages } from '../../../content/made/messages';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { armyOf } from '../battle/armies';
import { effectOf } from '../goods/effects';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { ownHero, power, setLevel } from './team';
import './machines';

const { Gear } = proto;
const [CROSSBOW, BALLISTA, LINK] = [70001, 70007, 1];
const [WOOD, STEEL, PLAN] = [1081, 1083, 1084];
const TOP = 6;

let player: Player;

beforeEach(() => {
  player = fakePlayer();
  setLevel(ownHero(player.role), 93);
});

const give = (id: number, count: number) => trade(player, { give: [{ id, count }] });
function setUp(id: number): void {
  give(id, 1);
  effectOf(id)!(player, { id, count: 1 }, []);
}
function state(): Messages.MsgGearInfoRsp {
  askFor(player, Gear.MsgGearInfoReq, {});
  return vi.mocked(player.send).mock.lastCall![1] as Messages.MsgGearInfoRsp;
}

test('a machine is set up once, grows by what it needs, and one goes into battle', () => {
  const id = CROSSBOW;
  expect(() => effectOf(id)!(player, { id, count: 1 }, [])).toThrow(Refusal);
  setUp(id);
  expect(() => setUp(id)).toThrow(Refusal);
  const raise = (lv: number) => askFor(player, Gear.MsgGearLvUpReq, { id, lv });
  expect(() => raise(1)).toThrow(Refusal);

  const before = power(player.role);
  give(STEEL, 1);
  give(WOOD, 15);
  raise(1);
  expect([owned(player, WOOD), owned(player, STEEL)]).toEqual([0, 0]);
  expect(state().list).toMatchObject([{ lv: 2, exp: 3500 }]);
  expect(power(player.role)).toBeGreaterThan(before);
  give(STEEL, 1000);
  raise(1e15);
  expect(state().list).toMatchObject([{ lv: TOP }]);
  expect(owned(player, STEEL)).toBeGreaterThan(0);
  expect(() => raise(1)).toThrow(Refusal);

  setUp(BALLISTA);
  const machine = () => armyOf(player.role)[0].machine;
  const dress = (id: number) => {
    askFor(player, Gear.MsgGearDressReq, { id });
    return machine();
  };
  expect([machine(), dress(id), dress(BALLISTA), dress(BALLISTA)]).toEqual([undefined, id, BALLISTA, undefined]);
});

test('two machines are linked, and the link rises only behind the stars of both', () => {
  const link = () => askFor(player, Gear.MsgGearFettersReq, { type: LINK });
  const star = (id: number) => askFor(player, Gear.MsgGearStarUpReq, { id });
  setUp(CROSSBOW);
  expect(link).toThrow(Refusal);
  setUp(BALLISTA);
  link();
  give(PLAN, 10);
  star(CROSSBOW);
  expect(link).toThrow(Refusal);
  star(BALLISTA);
  link();
  expect(state().fetters).toEqual([{ type: LINK, star: 1 }]);
  expect(link).toThrow(Refusal);
});
