/*
 * Sends a hero into the camp and back, and watches the power of the whole role. One test runs
 * through it in order: refused moves, a valid one, a stronger guest, a battle and the way out.
 * Power is compared at each stage, so the steps can't be swapped freely.
 */
import { beforeEach, expect, test } from 'vitest';
import { HERO } from '../../../content/names';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { dice } from '../../world/random';
import { armyOf } from '../battle/armies';
import { fight } from '../battle/fight';
import { trade } from '../goods/trade';
import { heroRecord, power, setLevel, team, tellHeroes } from '../heroes/team';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { pack, proto } from '../protocol';
import { Refusal } from '../refusal';
import './camp';

const [PLACE, REMOVE] = [1, 2];

let player: Player;
const move = (type: number, uid: number, pos = 1) =>
  askFor(player, proto.MainCity.MsgChangeMagicPosReq, { type, uid, pos });

beforeEach(() => {
  player = fakePlayer();
  campaign(player.role).passLv = 12;
});

test('whoever is in the camp strengthens all, and stays until he is called back', () => {
  trade(player, { give: [{ id: HERO.dianWei, count: 2 }] });
  const { heroes } = team(player.role);
  const [guest, other] = heroes.filter(({ id }) => id === HERO.dianWei);
  const before = power(player.role);
  // The first hero isn't free to go. The spare one is, but at this level there is a single tent,
  // and places are counted from 1, so 2 and 0 are both out of range.
  const refused: [uid: number, pos: number][] = [
    [heroes[0].uid, 1],
    [guest.uid, 2],
    [guest.uid, 0],
  ];
  for (const [uid, pos] of refused) expect(() => move(PLACE, uid, pos)).toThrow(Refusal);
  move(PLACE, guest.uid);
  expect(heroRecord(guest)).toMatchObject({ enter: true, etype: 2, cardPos: 0 });
  // Refused on two counts: the tent is taken, and the same card is already there.
  expect(() => move(PLACE, other.uid)).toThrow(Refusal);
  expect(() => trade(player, { take: [{ id: HERO.dianWei, uid: guest.uid, count: 1 }] })).toThrow(Refusal);

  // The guest's level feeds the share that the others get, so raising him must raise the role's
  // power too.
  const weak = power(player.role);
  setLevel(guest, 100);
  tellHeroes(player, [guest]);
  const army = armyOf(player.role);
  const { report } = fight(army, army, { type: 1, random: dice(1) });
  // parts of their energy must not keep the battle from being told
  expect(() => pack(proto.History.MsgBattleRsp, report)).not.toThrow();
  expect([weak > before, power(player.role) > weak]).toEqual([true, true]);
  expect(player.send).toHaveBeenLastCalledWith(proto.Role.MsgRoleAttrUpdate, {
    data: expect.arrayContaining([{ name: 'power', value: String(power(player.role)) }]),
  });

  move(REMOVE, guest.uid);
  // Equal to the first value although the guest is now at level 100: out of the camp he adds
  // nothing.
  expect([heroRecord(guest).enter, power(player.role)]).toEqual([false, before]);
});
