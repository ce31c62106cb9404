import { ITEM } from '../../../content/names';
import { bounty, tidy } from '../../../content/rules/economy';
import { BOSSES, pastureStage } from '../../../content/rules/walls';
import image from '../../../content/tables/common/image.json';
import robot from '../../../content/tables/main/robot.json';
import robotpool from '../../../content/tables/main/robotpool.json';
import { pieces } from '../pieces';
import { amounts, span, type Thing } from '../rows';

const LEVELS = 30;
/** `reward` rows of this file: one for each kind of horse, then two for each level. */
const FIRST_REWARD = 56_000;
const VICTORIES = FIRST_REWARD + 100;
const PROMOTIONS = FIRST_REWARD + 200;

// ---- horses

interface Kind {
  /** The points that tame it. */
  limit: number;
  /** Those of its bar. */
  color: number[];
  brings(horse: number): Thing[];
}

/** By quality. Blue ones come along, so that nobody waits for the country war on the horse of the first day. */
const KINDS: Record<number, Kind> = {
  2: {
    limit: 3,
    color: [1, 2, 3, 4, 5, 4, 3, 2],
    brings: () => [
      [ITEM.halter, 8],
      [ITEM.clover, 8],
    ],
  },
  3: {
    limit: 5,
    color: [1, 2, 1, 4, 5, 3, 1, 2],
    brings: horse => [
      [horse, 1],
      [ITEM.halter, 12],
      [ITEM.clover, 12],
    ],
  },
  4: {
    limit: 8,
    color: [1, 1, 3, 1, 5, 1, 3, 1],
    brings: () => [
      [ITEM.halter, 20],
      [ITEM.horseshoe, 10],
      [ITEM.clover, 20],
    ],
  },
  5: { limit: 16, color: [1, 1, 1, 2, 5, 1, 1, 1], brings: horse => [[horse, 1]] },
};
const LOWEST = 2;

const steeds = pieces('MOUNT').filter(({ quality }) => KINDS[quality]);

export const horse = steeds.map(({ id, name, quality, icon }, place) => ({
  name,
  quality,
  model: icon,
  limit: KINDS[quality].limit,
  colorid: quality - LOWEST + 1,
  reward: FIRST_REWARD + place + 1,
  show: id,
}));

export const horsecolor = Object.values(KINDS).map(({ color }) => ({ color }));

// ---- levels

/** What the bar has brought in all when a level begins, and when it ends. */
export const trainexp = span(1, LEVELS).map(level => ({
  lowexp: pointsTo(level),
  highexp: level < LEVELS ? pointsTo(level + 1) : 0,
}));

function pointsTo(level: number): number {
  return span(1, level - 1).reduce((sum, each) => sum + Math.round(2 + 0.45 * each ** 2), 0);
}

/** Stages of the campaign whose lords were famous for their riders: one of them waits on each level. */
const LORDS = [
  ...[48, 52, 72, 80, 88, 96, 100, 116, 124, 128],
  ...[132, 136, 144, 160, 180, 188, 192, 200, 232, 236],
  ...[240, 244, 256, 260, 264, 276, 280, 304, 308, 328],
];
/** Place of the lord among his riders. */
const LORD = 4;

const [robots, images]: [Record<number, Robot>, Record<number, { pic?: string }>] = [robot, image];

interface Robot {
  name: string;
  quality: number;
  image: number;
}

export const horsepass = LORDS.map((stage, place) => {
  const [level, robotid] = [place + 1, BOSSES + stage];
  const [, id] = (robotpool as Record<number, { robotid: number[][] }>)[robotid].robotid[LORD];
  const { name, quality, image: look } = robots[id];
  return {
    robotname: name,
    robotpic: images[look].pic,
    robotid,
    quality,
    winreward: VICTORIES + level,
    reward: level < LEVELS ? PROMOTIONS + level : undefined,
  };
});

/** Of a victory at stage 0; the last thing is of use to far levels only. */
const SPOILS: [item: number, count: number, fromLevel?: number][] = [
  [ITEM.halter, 8],
  [ITEM.horseshoe, 4],
  [ITEM.clover, 8],
  [ITEM.horseSpirit, 3, 13],
];

const spoilsOf = (level: number) =>
  SPOILS.filter(([, , fromLevel = 0]) => fromLevel <= level).map(
    ([id, count]): Thing => [id, tidy(count * bounty(pastureStage(level)))],
  );

const promotionOf = (level: number) =>
  [ITEM.halter, ITEM.clover].map((id): Thing => [id, tidy(10 * bounty(pastureStage(level)))]);

export const reward = Object.fromEntries([
  ...steeds.map(({ id, quality }, place) => [
    FIRST_REWARD + place + 1,
    { rewardDefs: amounts(...KINDS[quality].brings(id)) },
  ]),
  ...span(1, LEVELS).map(level => [VICTORIES + level, { rewardDefs: amounts(...spoilsOf(level)) }]),
  ...span(1, LEVELS - 1).map(level => [PROMOTIONS + level, { rewardDefs: amounts(...promotionOf(level)) }]),
]);
