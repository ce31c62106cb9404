import { beforeEach, expect, test } from 'vitest';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './awakening';
import { type Hero, ownHero, setLevel, team } from './team';

/** Of 蜀 are 赵云 and 关羽, and 张飞 in orange; 甘宁 is blue, and of another camp. */
const [ZHAO_YUN, ZHANG_FEI, GAN_NING] = [10102, 10105, 10116];
const STONE = 1004;

let player: Player;
let hero: Hero;

const heroes = (id: number) => team(player.role).heroes.filter(each => each.id === id);
const awaken = (offered: readonly Hero[]) =>
  askFor(player, proto.Card.MsgCardAwakenReq, { uid: hero.uid, consumeUid: offered.map(({ uid }) => uid) });

beforeEach(() => {
  player = fakePlayer();
  const give = [
    { id: ZHAO_YUN, count: 3 },
    { id: ZHANG_FEI, count: 4 },
    { id: STONE, count: 100 },
  ];
  trade(player, { give });
  setLevel(ownHero(player.role), 60);
  [hero] = heroes(ZHAO_YUN);
  hero.star = 5;
});

test('an awakening takes another of the same hero, and four of his camp', () => {
  const [, same] = heroes(ZHAO_YUN);
  awaken([same, ...heroes(ZHANG_FEI)]);
  expect([hero.awaken, heroes(ZHAO_YUN).length, heroes(ZHANG_FEI).length, owned(player, STONE)]).toEqual([1, 2, 0, 70]);
});

test.each<[string, () => Hero[]]>([
  ['a place stays empty', () => [heroes(ZHAO_YUN)[1], ...heroes(ZHANG_FEI).slice(1)]],
  ['the hero is to go himself', () => [hero, ...heroes(ZHANG_FEI)]],
  [
    'somebody is named twice',
    () => [heroes(ZHAO_YUN)[1], heroes(ZHANG_FEI)[0], ...heroes(ZHANG_FEI).slice(1), heroes(ZHANG_FEI)[1]],
  ],
  ['one counts in two places', () => [heroes(ZHAO_YUN)[1], heroes(ZHAO_YUN)[1], ...heroes(ZHANG_FEI).slice(1)]],
  ['one is of another camp', () => [heroes(ZHAO_YUN)[1], ...heroes(ZHANG_FEI).slice(1), heroes(GAN_NING)[0]]],
  [
    'one has stars',
    () => {
      heroes(ZHANG_FEI)[0].star = 1;
      return [heroes(ZHAO_YUN)[1], ...heroes(ZHANG_FEI)];
    },
  ],
  [
    'his stars are too few',
    () => {
      hero.star = 4;
      return [heroes(ZHAO_YUN)[1], ...heroes(ZHANG_FEI)];
    },
  ],
])('nobody awakens when %s', (_what, offered) => {
  expect(() => awaken(offered())).toThrow(Refusal);
  expect([hero.awaken, heroes(ZHAO_YUN).length + heroes(ZHANG_FEI).length, owned(player, STONE)]).toEqual([0, 7, 100]);
});
