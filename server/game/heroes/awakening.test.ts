/*
 * Tests the awakening request on a hero who meets every condition, then with one condition broken
 * at a time. `beforeEach` gives exactly what one awakening needs and a little over, and each
 * refusal must leave heroes and stones as they were.
 */
import { beforeEach, expect, test } from 'vitest';
import { HERO, ITEM } from '../../../content/names';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './awakening';
import { type Hero, ownHero, setLevel, team } from './team';

let player: Player;
let hero: Hero;

const heroes = (id: number) => team(player.role).heroes.filter(each => each.id === id);
const awaken = (offered: readonly Hero[]) =>
  askFor(player, proto.Card.MsgCardAwakenReq, { uid: hero.uid, consumeUid: offered.map(({ uid }) => uid) });

beforeEach(() => {
  player = fakePlayer();
  const give = [
    { id: HERO.zhaoYun, count: 3 },
    { id: HERO.zhangFei, count: 4 },
    { id: ITEM.awakeningStone, count: 100 },
  ];
  trade(player, { give });
  setLevel(ownHero(player.role), 60);
  [hero] = heroes(HERO.zhaoYun);
  // Five stars and the level of 60 above are enough for the first awakening, so a refusal below
  // comes from what the case itself changes.
  hero.star = 5;
});

/** Of 蜀 are 赵云 and 关羽, and 张飞 in orange; 甘宁 is blue, and of another camp. */
test('an awakening takes another of the same hero, and four of his camp', () => {
  const [, same] = heroes(HERO.zhaoYun);
  // The order matters: the same hero fills the first place, the four others the rest. Of 100
  // stones 30 are paid.
  awaken([same, ...heroes(HERO.zhangFei)]);
  expect([
    hero.awaken,
    heroes(HERO.zhaoYun).length,
    heroes(HERO.zhangFei).length,
    owned(player, ITEM.awakeningStone),
  ]).toEqual([1, 2, 0, 70]);
});

// The lists are functions because the heroes exist only after `beforeEach`; some also change a
// hero just before the request.
test.each<[string, () => Hero[]]>([
  ['a place stays empty', () => [heroes(HERO.zhaoYun)[1], ...heroes(HERO.zhangFei).slice(1)]],
  ['the hero is to go himself', () => [hero, ...heroes(HERO.zhangFei)]],
  [
    'somebody is named twice',
    () => [
      heroes(HERO.zhaoYun)[1],
      heroes(HERO.zhangFei)[0],
      ...heroes(HERO.zhangFei).slice(1),
      heroes(HERO.zhangFei)[1],
    ],
  ],
  [
    'one counts in two places',
    () => [heroes(HERO.zhaoYun)[1], heroes(HERO.zhaoYun)[1], ...heroes(HERO.zhangFei).slice(1)],
  ],
  [
    'one is of another camp',
    () => [heroes(HERO.zhaoYun)[1], ...heroes(HERO.zhangFei).slice(1), heroes(HERO.ganNing)[0]],
  ],
  [
    'one has stars',
    () => {
      // A hero with a star has been raised and may not be used up, though his camp is right.
      heroes(HERO.zhangFei)[0].star = 1;
      return [heroes(HERO.zhaoYun)[1], ...heroes(HERO.zhangFei)];
    },
  ],
  [
    'his stars are too few',
    () => {
      hero.star = 4;
      return [heroes(HERO.zhaoYun)[1], ...heroes(HERO.zhangFei)];
    },
  ],
])('nobody awakens when %s', (_what, offered) => {
  expect(() => awaken(offered())).toThrow(Refusal);
  // All 3 + 4 heroes and all 100 stones are still there.
  expect([
    hero.awaken,
    heroes(HERO.zhaoYun).length + heroes(HERO.zhangFei).length,
    owned(player, ITEM.awakeningStone),
  ]).toEqual([0, 7, 100]);
});
