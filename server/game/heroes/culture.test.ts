import { beforeEach, expect, test } from 'vitest';
import type { Sent } from '../../../content/made/messages';
import { asking, fakePlayer } from '../../../test/fake_player';
import type { Role } from '../../world/roles';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './culture';
import { type Hero, ownHero, team } from './team';

const { Card } = proto;
const [NOTES, PILL, RETURN_PILL, STAR_JADE, RANK_STAND_IN, STAR_STAND_IN] = [1001, 1002, 1018, 1144, 1174, 1184];
const [ZHANG_FEI, OTHER_ORANGE, BLUE] = [10105, 10106, 10115];

let role: Role;
let player: Player;
let hero: Hero;

beforeEach(() => {
  player = fakePlayer();
  role = player.role;
  const heroes = [ZHANG_FEI, ZHANG_FEI, OTHER_ORANGE].map(id => ({ id, count: 1 }));
  const goods = [NOTES, PILL, STAR_JADE].map(id => ({ id, count: 10_000 }));
  trade(player, { give: [...heroes, ...goods, { id: RANK_STAND_IN, count: 1 }, { id: STAR_STAND_IN, count: 1 }] });
  hero = heroNamed(ZHANG_FEI);
});

const heroNamed = (id: number, place = 0) => team(role).heroes.filter(each => each.id === id)[place];
const ask = asking(() => player);
const rankUp = (fields: Sent<{ consumeUid: number; superConsume: { id: number; count: number } }> = {}) =>
  ask(Card.MsgStrengCardRankReq, { uid: hero.uid, ...fields });
const starUp = (fields: Sent<{ consumeUid: number; superConsume: { id: number; count: number } }> = {}) =>
  ask(Card.MsgStrengCardStarReq, { uid: hero.uid, ...fields });

test('every third step takes a hero who was never raised, or an item in his place', () => {
  const pills = owned(player, PILL);
  rankUp();
  expect([hero.rank, pills - owned(player, PILL)]).toEqual([1, 8]);
  hero.rank = 5;
  const other = heroNamed(OTHER_ORANGE);
  rankUp({ consumeUid: other.uid });
  expect([hero.rank, team(role).heroes.includes(other)]).toEqual([6, false]);
  hero.rank = 8;
  rankUp({ superConsume: { id: RANK_STAND_IN, count: 1 } });
  hero.star = 2;
  starUp({ consumeUid: heroNamed(ZHANG_FEI, 1).uid });
  hero.star = 5;
  starUp({ superConsume: { id: STAR_STAND_IN, count: 1 } });
  expect([hero.rank, hero.star, owned(player, RANK_STAND_IN), owned(player, STAR_STAND_IN)]).toEqual([9, 6, 0, 0]);
  expect(team(role).heroes).toHaveLength(4);
});

test.each([
  ['nobody is given', () => rankUp()],
  ['the hero is to eat himself', () => rankUp({ consumeUid: hero.uid })],
  ['the other one has another quality', () => rankUp({ consumeUid: heroNamed(BLUE).uid })],
  [
    'the other one has studied',
    () => {
      heroNamed(OTHER_ORANGE).study = 1;
      rankUp({ consumeUid: heroNamed(OTHER_ORANGE).uid });
    },
  ],
  [
    'the other one is in the team',
    () => {
      heroNamed(OTHER_ORANGE).pos = 4;
      rankUp({ consumeUid: heroNamed(OTHER_ORANGE).uid });
    },
  ],
  ['the item is for stars', () => rankUp({ superConsume: { id: STAR_STAND_IN, count: 1 } })],
  ['the other one has another name', () => starUp({ consumeUid: heroNamed(OTHER_ORANGE).uid })],
  [
    'the pills are too few',
    () => {
      trade(player, { take: [{ id: PILL, count: owned(player, PILL) }] });
      rankUp({ consumeUid: heroNamed(OTHER_ORANGE).uid });
    },
  ],
  [
    'there is no higher rank',
    () => {
      hero.rank = 15;
      rankUp();
    },
  ],
])('no step is made when %s', (_, request) => {
  Object.assign(hero, { rank: 5, star: 2 });
  expect(request).toThrow(Refusal);
  expect([hero.star, team(role).heroes.length, owned(player, RANK_STAND_IN)]).toEqual([2, 6, 1]);
});

test('the own hero needs nobody else', () => {
  hero = ownHero(role);
  Object.assign(hero, { rank: 5, star: 2 });
  rankUp();
  starUp();
  expect([hero.rank, hero.star]).toEqual([6, 3]);
});

test('studies cost notes, which come back when they begin anew', () => {
  trade(player, { give: [{ id: RETURN_PILL, count: 1 }] });
  const notes = owned(player, NOTES);
  const study = ({ uid }: Hero) => ask(Card.MsgCardStudyReq, { uid });
  const reset = () => ask(Card.MsgResetCardStudyReq, { uid: hero.uid });
  expect(reset).toThrow(Refusal);
  for (let step = 1; step <= 7; step++) study(hero);
  expect([hero.study, notes - owned(player, NOTES)]).toEqual([7, 4 + 9 + 15 + 21 + 28 + 34 + 41]);
  reset();
  expect([hero.study, notes - owned(player, NOTES), owned(player, RETURN_PILL)]).toEqual([0, 0, 0]);
  hero.study = 50;
  for (const pupil of [hero, heroNamed(BLUE)]) expect(() => study(pupil)).toThrow(Refusal);
});
