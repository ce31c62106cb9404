import { beforeEach, expect, test } from 'vitest';
import { ITEM, SETTING } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import { numbersIn } from '../../world/tables';
import { armyOf } from '../battle/armies';
import { buildingLevel } from '../city/buildings';
import { bag } from '../goods/stacks';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import '../social/item_use';
import './insights';
import { ownHero, power, setLevel } from './team';

const { Kaiwu } = proto;
const [SCHOOL, OTHER_SCHOOL] = [1, 2];
const HALL = 1;
const [, LOWEST_HALL] = numbersIn(SETTING.insights);

let player: Player;

const ask = asking(() => player);
const read = (scroll: number, count = 1) => {
  const { uid: id } = bag(player.role).stacks.find(stack => stack.id === scroll)!;
  ask(proto.Bag.MsgUseMapBagItemReq, { list: [{ id, count, args: [] }] });
};
const skills = () => armyOf(player.role).find(({ look }) => look.owner)!.skills;

function raiseHall(lv: number): void {
  buildingLevel(player.role, HALL);
  (player.role.parts.buildings as Record<number, { lv: number }>)[HALL].lv = lv;
}

beforeEach(() => {
  player = fakePlayer();
  setLevel(ownHero(player.role), 50);
  raiseHall(LOWEST_HALL);
  trade(player, { give: [ITEM.insightCoin, ITEM.militaryScroll, ITEM.confucianScroll].map(id => ({ id, count: 10 })) });
});

test('only what the own hero wears makes him stronger', () => {
  const [unarmed, plain] = [power(player.role), skills()];
  read(ITEM.militaryScroll);
  expect([power(player.role), skills()]).toEqual([unarmed, plain]);
  ask(Kaiwu.MsgKaiwuDressReq, { id: SCHOOL });
  const first = power(player.role);
  expect([first > unarmed, skills()]).toEqual([true, [1000111, 1000121]]);
  ask(Kaiwu.MsgKaiwuLvUpReq, { id: SCHOOL });
  expect([power(player.role) > first, owned(player, ITEM.insightCoin)]).toEqual([true, 9]);
  read(ITEM.confucianScroll, 2);
  ask(Kaiwu.MsgKaiwuDressReq, { id: OTHER_SCHOOL });
  expect(skills()).toEqual([1000112, 1000122]);
  ask(Kaiwu.MsgKaiwuDressReq, { id: OTHER_SCHOOL });
  expect([power(player.role), skills()]).toEqual([unarmed, plain]);
});

test.each([
  ['a school has no higher rank', () => read(ITEM.militaryScroll, 6)],
  ['it is not understood yet', () => ask(Kaiwu.MsgKaiwuLvUpReq, { id: SCHOOL })],
  [
    'the hall is too low',
    () => {
      raiseHall(LOWEST_HALL - 1);
      read(ITEM.militaryScroll);
    },
  ],
])('nothing is paid when %s', (_what, request) => {
  expect(request).toThrow(Refusal);
  expect([owned(player, ITEM.militaryScroll), owned(player, ITEM.insightCoin)]).toEqual([10, 10]);
});
