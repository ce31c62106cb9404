import { beforeEach, expect, test, vi } from 'vitest';
import type { Gear as Messages } from '../../../content/made/messages';
import { GEAR, ITEM } from '../../../content/names';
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
const LINK = 1;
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
  const id = GEAR.repeatingCrossbow;
  expect(() => effectOf(id)!(player, { id, count: 1 }, [])).toThrow(Refusal);
  setUp(id);
  expect(() => setUp(id)).toThrow(Refusal);
  const raise = (lv: number) => askFor(player, Gear.MsgGearLvUpReq, { id, lv });
  expect(() => raise(1)).toThrow(Refusal);

  const before = power(player.role);
  give(ITEM.steelSpring, 1);
  give(ITEM.woodenGear, 15);
  raise(1);
  expect([owned(player, ITEM.woodenGear), owned(player, ITEM.steelSpring)]).toEqual([0, 0]);
  expect(state().list).toMatchObject([{ lv: 2, exp: 3500 }]);
  expect(power(player.role)).toBeGreaterThan(before);
  give(ITEM.steelSpring, 1000);
  raise(1e15);
  expect(state().list).toMatchObject([{ lv: TOP }]);
  expect(owned(player, ITEM.steelSpring)).toBeGreaterThan(0);
  expect(() => raise(1)).toThrow(Refusal);

  setUp(GEAR.bedCrossbow);
  const machine = () => armyOf(player.role)[0].machine;
  const dress = (id: number) => {
    askFor(player, Gear.MsgGearDressReq, { id });
    return machine();
  };
  expect([machine(), dress(id), dress(GEAR.bedCrossbow), dress(GEAR.bedCrossbow)]).toEqual([
    undefined,
    id,
    GEAR.bedCrossbow,
    undefined,
  ]);
});

test('two machines are linked, and the link rises only behind the stars of both', () => {
  const link = () => askFor(player, Gear.MsgGearFettersReq, { type: LINK });
  const star = (id: number) => askFor(player, Gear.MsgGearStarUpReq, { id });
  setUp(GEAR.repeatingCrossbow);
  expect(link).toThrow(Refusal);
  setUp(GEAR.bedCrossbow);
  link();
  give(ITEM.machinePlan, 10);
  star(GEAR.repeatingCrossbow);
  expect(link).toThrow(Refusal);
  star(GEAR.bedCrossbow);
  link();
  expect(state().fetters).toEqual([{ type: LINK, star: 1 }]);
  expect(link).toThrow(Refusal);
});
