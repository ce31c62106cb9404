import type { Common } from '../../content/made/messages';
import { BUTTON, CURRENCY, GEAR, ITEM } from '../../content/names';
import { GIANTS_FROM } from '../../content/rules/bosses';
import { DAILY_DUNGEONS, DAILY_TRIES, dungeonReward } from '../../content/rules/dungeons';
import { DEFEAT, VICTORY } from '../../content/rules/hegemony';
import { guardStage } from '../../content/rules/legions';
import { SAGES } from '../../content/rules/sages';
import { gearValue, itemValue } from '../../content/rules/values';
import { drillStage, pastureStage, trialStage } from '../../content/rules/walls';
import { readRewards, rewardsOf } from '../../server/game/goods/gains';
import { CHANCES } from '../../server/game/war/ore_mines';
import { table } from '../../server/world/tables';

type Thing = Common.Reward;

/** How far somebody has come. */
export interface Reached {
  day: number;
  stage: number;
  level: number;
  hall: number;
}

/** Something that is done every day, and what it brings to who has come so far. */
export interface Errand {
  button: number;
  brings: (reached: Reached) => Thing[];
}

/** A free player who misses no day stands there in every ranking. */
const RANK = 58;
const HOURS = 24;

export const times = (things: readonly Thing[], factor: number): Thing[] =>
  things.map(({ id, count }) => ({ id, count: count * factor }));

const rows = <Name extends Parameters<typeof table>[0]>(name: Name) => Object.values(table<Name>(name));

export const isRank = ([first, last]: readonly number[] = []) => first <= RANK && (last < 0 || RANK <= last);

/** What the hardest place brings that can be won, so many times. */
function best<T>(
  places: readonly T[],
  stageOf: (place: T) => number,
  { stage }: Reached,
  rewardOf: (place: T) => Thing[],
) {
  const place = places.findLast(each => stageOf(each) <= stage);
  return place ? rewardOf(place) : [];
}

/** `weaponlvrwd` counts from here. */
const WEAPON_TRIALS = 6000;
/** Five tries tame two purple horses. */
const [PURPLE, HORSES] = [4, 2];
/** A day's fights against outlaws, and against the giant. */
const BOSS_FIGHTS = 3;
/** In an evening of the legion war, and chests of the country war. */
const [POINTS, CHESTS] = [180, 3];
/** A day's gifts to the legion, visits to sages, and what is won in the arena, on the ladder and in the hegemony. */
const [GIFTS, SEARCHES, ARENA_WINS, LADDER_WINS, CONTEST_WINS] = [10, 8, 5, 3, 3];
/** As often somebody is beaten there. */
const CONTEST_LOSSES = 2;
/** What the city's raw materials are worth in an hour, by the level of its buildings. */
const RAW = 0.85;
/** Things are worth twice as much as what they are made of. */
const CRAFT = 2;
/** Of all that the workshops make. */
const BOOKS = 1 / 3;
const crafted = (hall: number) => CRAFT * RAW * hall * HOURS;

export const ERRANDS: readonly Errand[] = [
  {
    button: BUTTON.dailyDungeons,
    brings: reached =>
      DAILY_DUNGEONS.flatMap((_, place) =>
        best(
          rows('dailypass').filter(({ type }) => type === place + 1),
          ({ condition = 0 }) => condition,
          reached,
          ({ lv = 1, condition = 0 }) => times(dungeonReward(place + 1, lv, condition), DAILY_TRIES),
        ),
      ),
  },
  {
    button: BUTTON.weaponTrial,
    brings: reached =>
      best(
        rows('weaponlvrwd'),
        ({ type = 0, lv = 1 }) => trialStage(type - WEAPON_TRIALS) + 2 * (lv - 5),
        reached,
        ({ reward }) => times(rewardsOf(reward!), 3),
      ),
  },
  {
    button: BUTTON.horses,
    brings: reached => [
      ...times(rewardsOf(rows('horse').find(({ quality }) => quality === PURPLE)!.reward!), HORSES),
      ...best(
        Object.entries(table('horsepass')),
        ([level]) => pastureStage(Number(level)) - 10,
        reached,
        ([, { winreward }]) => times(rewardsOf(winreward!), 3),
      ),
    ],
  },
  {
    button: BUTTON.drill,
    brings: reached =>
      best(
        rows('drillmopup'),
        ({ id = 0 }) => drillStage(id),
        reached,
        ({ reward }) => rewardsOf(reward!),
      ),
  },
  {
    button: BUTTON.arrest,
    brings({ level }) {
      const outlaw = rows('worldboss').findLast(({ lvlimit }) => lvlimit![0] <= level)!;
      const { reward } = rows('bossrankrwd').findLast(({ bossid }) => bossid === outlaw.id)!;
      return [...times(rewardsOf(outlaw.reward!), BOSS_FIGHTS), ...rewardsOf(reward!)];
    },
  },
  {
    button: BUTTON.giant,
    brings({ day }) {
      const { reward } = rows('dzboss').findLast((_, giant) => GIANTS_FROM[giant] <= day)!;
      return [
        ...times(rewardsOf(reward!), BOSS_FIGHTS),
        ...rows('dzbossrankrwd').flatMap(({ rank, reward }) => (isRank(rank) ? rewardsOf(reward!) : [])),
      ];
    },
  },
  {
    button: BUTTON.ore,
    brings: () =>
      CHANCES.flatMap(([ore, chance]) => times(readRewards(table('digore')[ore].reward0!), (3 * chance) / 100)),
  },
  {
    button: BUTTON.patrol,
    brings: () => rows('cruise').flatMap(({ type, reward }) => (type === 1 ? readRewards(reward!) : [])),
  },
  {
    button: BUTTON.terrace,
    brings: () => rows('tongque').flatMap(({ costgold, reward }) => (costgold ? [] : readRewards(reward!))),
  },
  {
    button: BUTTON.countryWar,
    brings: () =>
      [...rows('warfarebox').slice(0, CHESTS), ...[1, 2].map(() => table('cityreward')[2])].flatMap(({ reward }) =>
        readRewards(reward!),
      ),
  },
  {
    button: BUTTON.legion,
    brings: reached => [
      { id: CURRENCY.contribution, count: GIFTS * rows('alliancedonation')[0].contribution! },
      ...[1, 2, 3].flatMap(type =>
        best(
          rows('alliprotect').filter(guard => guard.type === type),
          ({ lv = 1 }) => guardStage(lv),
          reached,
          ({ reward }) => readRewards(reward!),
        ),
      ),
      ...rows('warpointrwd').flatMap(({ condition = 0, reward }) => (condition <= POINTS ? rewardsOf(reward!) : [])),
      ...rows('warrolerwd').flatMap(({ rank, reward }) => (isRank(rank) ? rewardsOf(reward!) : [])),
    ],
  },
  {
    button: BUTTON.arena,
    brings: () => [
      ...rows('arearank').flatMap(({ rank, reward }) => (isRank(rank) ? rewardsOf(reward!) : [])),
      ...rows('rankpres').flatMap(({ ranklimit, winreward }) =>
        isRank(ranklimit) ? times(rewardsOf(winreward!), ARENA_WINS) : [],
      ),
    ],
  },
  {
    button: BUTTON.ladder,
    brings({ stage }) {
      const tier = Math.min(6, Math.floor(stage / 50));
      return [
        ...rewardsOf(rows('danrankrew')[tier].rewId!),
        ...times(rewardsOf(rows('dan')[tier].winRewId!), LADDER_WINS),
      ];
    },
  },
  {
    button: BUTTON.tournament,
    brings: () => [
      ...rows('firstrwd').flatMap(({ group, rank, reward }) => (group === 1 && isRank(rank) ? rewardsOf(reward!) : [])),
      { id: CURRENCY.ladderCoin, count: 15 },
    ],
  },
  {
    button: BUTTON.hegemony,
    brings: () => [
      ...rows('wzreward').flatMap(({ rank, reward }) => (isRank(rank) ? readRewards(reward!) : [])),
      ...times([VICTORY], CONTEST_WINS),
      ...times([DEFEAT], CONTEST_LOSSES),
    ],
  },
  {
    button: BUTTON.banquet,
    // of the own ones there are as many as the brewery has invitations for
    brings: ({ hall }) => [{ id: CURRENCY.prestige, count: 6 * 8 + (25 * hall) / 2 }],
  },
  {
    button: BUTTON.sages,
    brings: () => {
      // each sage is met half as often as the one before him
      const met = SAGES.map((_, place) => 2 ** -place);
      const all = met.reduce((sum, part) => sum + part);
      return SAGES.flatMap(({ finds }, place) =>
        finds.map(([[id, count], chance]) => ({ id, count: (count * SEARCHES * chance * met[place]) / all / 100 })),
      );
    },
  },
  {
    button: BUTTON.temple,
    brings: ({ hall }) => [{ id: CURRENCY.blessing, count: HOURS * (10 + 1.3 * hall) }],
  },
  {
    button: BUTTON.school,
    brings: ({ hall }) => [{ id: ITEM.artOfWar, count: (crafted(hall) / itemValue(ITEM.artOfWar)) * BOOKS }],
  },
  {
    button: BUTTON.forge,
    brings: ({ hall }) => [{ id: GEAR.refinedBlade, count: (crafted(hall) / gearValue(3)) * (1 - BOOKS) }],
  },
];
