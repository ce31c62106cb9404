/*
 * Tests how heroes rise in rank and stars and how they study, with what each step costs. The tests
 * set `rank`, `star` or `study` directly to get to the step they need, then send a single request.
 * `beforeEach` gives plenty of goods, so that a refusal comes from the hero or item offered unless
 * a case uses the goods up.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Sent } from '../../../content/made/messages';
import { HERO, ITEM } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import type { Role } from '../../world/roles';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './culture';
import { type Hero, ownHero, team } from './team';

const { Card } = proto;

let role: Role;
let player: Player;
let hero: Hero;

beforeEach(() => {
  player = fakePlayer();
  role = player.role;
  // One of the two 张飞 is raised and the other can be given for his stars, which take a hero of the
  // same name; 马超 serves for a rank.
  const heroes = [HERO.zhangFei, HERO.zhangFei, HERO.maChao].map(id => ({ id, count: 1 }));
  const goods = [ITEM.martialNotes, ITEM.rankPill, ITEM.starJade].map(id => ({ id, count: 10_000 }));
  trade(player, {
    give: [...heroes, ...goods, { id: ITEM.orangeForRank, count: 1 }, { id: ITEM.orangeForStar, count: 1 }],
  });
  hero = heroNamed(HERO.zhangFei);
});

/**
 * `place` tells heroes with the same id apart, in the order they have in the team.
 */
const heroNamed = (id: number, place = 0) => team(role).heroes.filter(each => each.id === id)[place];
const ask = asking(() => player);
const rankUp = (fields: Sent<{ consumeUid: number; superConsume: { id: number; count: number } }> = {}) =>
  ask(Card.MsgStrengCardRankReq, { uid: hero.uid, ...fields });
const starUp = (fields: Sent<{ consumeUid: number; superConsume: { id: number; count: number } }> = {}) =>
  ask(Card.MsgStrengCardStarReq, { uid: hero.uid, ...fields });

test('every third step takes a hero who was never raised, or an item in his place', () => {
  const pills = owned(player, ITEM.rankPill);
  // The first step needs pills alone, 8 of them.
  rankUp();
  expect([hero.rank, pills - owned(player, ITEM.rankPill)]).toEqual([1, 8]);
  // The steps to rank 6 and 9 and to star 3 and 6 are those that take somebody, so the test starts
  // just below each.
  hero.rank = 5;
  const other = heroNamed(HERO.maChao);
  rankUp({ consumeUid: other.uid });
  expect([hero.rank, team(role).heroes.includes(other)]).toEqual([6, false]);
  hero.rank = 8;
  rankUp({ superConsume: { id: ITEM.orangeForRank, count: 1 } });
  hero.star = 2;
  starUp({ consumeUid: heroNamed(HERO.zhangFei, 1).uid });
  hero.star = 5;
  starUp({ superConsume: { id: ITEM.orangeForStar, count: 1 } });
  expect([hero.rank, hero.star, owned(player, ITEM.orangeForRank), owned(player, ITEM.orangeForStar)]).toEqual([
    9, 6, 0, 0,
  ]);
  // Six heroes less the two given; the two items stood in for the others.
  expect(team(role).heroes).toHaveLength(4);
});

test.each([
  ['nobody is given', () => rankUp()],
  ['the hero is to eat himself', () => rankUp({ consumeUid: hero.uid })],
  ['the other one has another quality', () => rankUp({ consumeUid: heroNamed(HERO.sunShangxiang).uid })],
  [
    'the other one has studied',
    () => {
      // A single study is enough to count as raised.
      heroNamed(HERO.maChao).study = 1;
      rankUp({ consumeUid: heroNamed(HERO.maChao).uid });
    },
  ],
  [
    'the other one is in the team',
    () => {
      // He was not raised, but whoever has a place in the team cannot be given.
      heroNamed(HERO.maChao).pos = 4;
      rankUp({ consumeUid: heroNamed(HERO.maChao).uid });
    },
  ],
  ['the item is for stars', () => rankUp({ superConsume: { id: ITEM.orangeForStar, count: 1 } })],
  ['the other one has another name', () => starUp({ consumeUid: heroNamed(HERO.maChao).uid })],
  [
    'the pills are too few',
    () => {
      // 马超 would be accepted here, so the refusal comes from the missing pills.
      trade(player, { take: [{ id: ITEM.rankPill, count: owned(player, ITEM.rankPill) }] });
      rankUp({ consumeUid: heroNamed(HERO.maChao).uid });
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
  // This runs before the request, so each case starts just below a step that takes a hero, and
  // what the case sets itself, such as rank 15, stays.
  Object.assign(hero, { rank: 5, star: 2 });
  expect(request).toThrow(Refusal);
  // The rank is not compared, since one case sets it. Six heroes and the unused item show that
  // nothing was taken.
  expect([hero.star, team(role).heroes.length, owned(player, ITEM.orangeForRank)]).toEqual([2, 6, 1]);
});

test('the own hero needs nobody else', () => {
  hero = ownHero(role);
  Object.assign(hero, { rank: 5, star: 2 });
  // The same steps from 5 and 2 that were refused above without a hero succeed here.
  rankUp();
  starUp();
  expect([hero.rank, hero.star]).toEqual([6, 3]);
});

test('studies cost notes, which come back when they begin anew', () => {
  trade(player, { give: [{ id: ITEM.returnPill, count: 1 }] });
  const notes = owned(player, ITEM.martialNotes);
  const study = ({ uid }: Hero) => ask(Card.MsgCardStudyReq, { uid });
  const reset = () => ask(Card.MsgResetCardStudyReq, { uid: hero.uid });
  // The pill is there, so it is the missing studies that make this fail.
  expect(reset).toThrow(Refusal);
  for (let step = 1; step <= 7; step++) study(hero);
  // Each study costs more than the last; the seven together take 152 notes.
  expect([hero.study, notes - owned(player, ITEM.martialNotes)]).toEqual([7, 4 + 9 + 15 + 21 + 28 + 34 + 41]);
  reset();
  // All 152 notes are back, and the pill is gone.
  expect([hero.study, notes - owned(player, ITEM.martialNotes), owned(player, ITEM.returnPill)]).toEqual([0, 0, 0]);
  // At 50 the next study is refused although all the notes are back.
  hero.study = 50;
  for (const pupil of [hero, heroNamed(HERO.sunShangxiang)]) expect(() => study(pupil)).toThrow(Refusal);
});
