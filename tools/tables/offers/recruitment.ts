import { CURRENCY, ITEM } from '../../../content/names';
import { PAVILIONS, POOL } from '../../../content/rules/pavilions';
import { HERO_TOKENS, HERO_VALUES } from '../../../content/rules/values';
import { heroesOf, tokenOf } from '../goods';
import { piecesOf } from '../pieces';
import { amounts } from '../rows';

const PRICE = 100;
/** Where the player says which hero he hopes for. */
const HERO_PRICE = 150;

/** From green to red, in percent. */
const chances = [
  [6, 0.5],
  [5, 4.5],
  [4, 25],
  [3, 40],
  [2, 30],
];

export const draw = {
  1: { consume: amounts([CURRENCY.gold, PRICE]), point: 1, superitem: ITEM.recruitOrder, chances },
  2: { consume: amounts([CURRENCY.gold, 10 * PRICE]), point: 10 },
  3: { consume: amounts([ITEM.treasureCharm, 1]), limitid: 30 },
  4: { consume: amounts([ITEM.treasureCharm, 10]), limitid: 30 },
  7: { consume: amounts([ITEM.spiritJade, 1]), limitid: 50 },
  8: { consume: amounts([ITEM.spiritJade, 10]), limitid: 50 },
  13: { consume: amounts([CURRENCY.gold, HERO_PRICE]) },
  14: { consume: amounts([CURRENCY.gold, 10 * HERO_PRICE]) },
  15: { consume: amounts([ITEM.royalOrder, 1]), limitid: 100 },
  16: { consume: amounts([ITEM.royalOrder, 10]), limitid: 100 },
};

/** What lies in the treasury of the patrol, grade by grade: so often, in percent, one of these comes. */
const TREASURES: [chance: number, count: number, ids: number[]][] = [
  [2, 10, [ITEM.guanYuToken, ITEM.liuBeiToken, ITEM.caoCaoToken, ITEM.zhouYuToken]],
  [4.5, 1, [ITEM.recruitOrder]],
  [13.5, 10, [ITEM.darkIron, ITEM.diviningSticks, ITEM.awakeningStone]],
  [
    80,
    15,
    [
      ITEM.martialNotes,
      ITEM.rankPill,
      ITEM.refiningStone,
      ITEM.jadeSand,
      ITEM.goldThread,
      ITEM.halter,
      ITEM.soulEssence,
      ITEM.redGem,
    ],
  ],
];

/** The best come first. */
export const drawshow = [
  ...chances.flatMap(([quality]) => heroesOf(quality).map(card => ({ card }))),
  ...TREASURES.flatMap(([chance, count, ids]) =>
    ids.map(cruiseskill => ({ cruiseskill, count, rate: chance / ids.length })),
  ),
];

/** Each camp draws heroes and tokens of its own. */
const CAMPS = [1, 2, 3, 4];
const FIRST_CAMP_TOKEN = ITEM.weiToken;
/** In percent, from gold to purple; and for two tokens of an orange hero. */
const ELITE_CHANCES: Record<number, number> = { 7: 0.1, 6: 0.7, 5: 6, 4: 13 };
const TOKEN_CHANCES: Record<number, number> = { 5: 20 };

const round = (chance: number) => Math.round(100 * chance) / 100;

/**
 * The chance of each hero of a camp. Where it has nobody of a quality, better heroes come as much more often as that is
 * worth, or else those of the next one.
 */
function shares(camp: number, chances: Record<number, number>, worthOf: (quality: number) => number) {
  const sums = new Map<number, number>();
  const there = Object.keys(HERO_VALUES)
    .map(Number)
    .filter(quality => heroesOf(quality, camp).length);
  for (const [lacking, chance] of Object.entries(chances)) {
    const quality = Number(lacking);
    const heir = there.find(each => each >= quality) ?? there[there.length - 1];
    sums.set(heir, (sums.get(heir) ?? 0) + (chance * worthOf(quality)) / worthOf(heir));
  }
  return [...sums]
    .sort(([one], [other]) => other - one)
    .flatMap(([quality, chance]) => {
      const ids = heroesOf(quality, camp);
      return ids.map(id => ({ id, probability: round(chance / ids.length) }));
    });
}

export const recruitshow = CAMPS.flatMap(camp => {
  const heroes = shares(camp, ELITE_CHANCES, quality => HERO_VALUES[quality]);
  const tokens = shares(camp, TOKEN_CHANCES, quality => HERO_VALUES[quality] / HERO_TOKENS[quality]);
  const rest = 100 - [...heroes, ...tokens].reduce((sum, { probability }) => sum + probability, 0);
  return [
    ...heroes.map(({ id, probability }) => ({ prop: id, camp, type: 1, probability })),
    ...tokens.map(({ id, probability }) => ({ prop: tokenOf(id), count: 2, camp, type: 2, probability })),
    { prop: FIRST_CAMP_TOKEN + camp - 1, camp, type: 2, probability: round(rest) },
  ];
});

/** What troops come, in percent of all by their quality. */
const TROOPS = 5;
const TROOP_PRICE = 80;
const TROOP_CHANCES: Record<number, number> = { 6: 1, 5: 7, 4: 32, 3: 60 };

const PAVILION_PRICE = 150;
const FIRST_OF_PAVILIONS = 11;

export const treasure = {
  9: { id: 9, times: 1, consume: amounts([CURRENCY.gold, TROOP_PRICE]), point: 10 },
  10: { id: 10, times: 10, consume: amounts([CURRENCY.gold, 10 * TROOP_PRICE]), point: 100 },
  ...Object.fromEntries(
    Object.values(PAVILIONS).flatMap(({ actId, ticket }, place) =>
      [1, 10].map((times, index) => {
        const id = FIRST_OF_PAVILIONS + 2 * place + index;
        const consume = amounts([CURRENCY.gold, times * PAVILION_PRICE]);
        return [id, { id, activity: actId, times, superitem: ticket, limitid: 60, consume }];
      }),
    ),
  ),
};

/** The best come first. */
const troops = Object.entries(TROOP_CHANCES)
  .reverse()
  .flatMap(([quality, chance]) => {
    const troops = piecesOf(42).filter(troop => troop.quality === Number(quality));
    return troops.map(({ id }) => ({
      type: TROOPS,
      reward: amounts([id, 1]),
      quality: Number(quality),
      rate: round(chance / troops.length),
    }));
  });

/** Where the prizes of a pavilion lie, clockwise from the upper left: the rarest on top. */
const SLOTS = [1, 2, 3, 8, 7, 4, 5, 6];
const SPECIAL = 2;

/** What they are changes from time to time. */
const prizes = Object.values(PAVILIONS).flatMap(({ pool }) =>
  POOL.flatMap(({ kind, count, rate }) =>
    Array.from({ length: count }, () => ({ type: pool, quality: kind === 'red' ? SPECIAL : 1, rate })),
  ).map((prize, place) => ({ ...prize, show: SLOTS[place], order: place + 1 })),
);

export const treasurepool = [...troops, ...prizes];
