/*
 * Builds the official ranks with their rewards, and the royal treasures twice: as they are shown
 * and as they work at each level. Ranks follow OFFICES, whose order gives each its id, seal and
 * text row. Treasures come from one list, where `amount` feeds the shown figures and `skill` the
 * working ones. Both tables are computed on import, and madeTables writes them out under the names
 * of the exports.
 */
import { CURRENCY, ITEM } from '../../../content/names';
import { MATERIALS } from '../../../content/rules/materials';
import { GROUP_BONUS, groupOf, OFFICE, OFFICES } from '../../../content/rules/offices';
import { countFor, GOLD_PER_YUAN, itemValue } from '../../../content/rules/values';
import type { Rewards } from '../../../content/tables/forms';
import { amounts, span, type Thing } from '../rows';

const HUNDREDTHS = 100;

// ---- official ranks

/** Rows of `i18n`: what each kind of rank raises, the bonus of each group, what the ranks were. */
const RAISED = {
  [OFFICE.city]: 2200101,
  [OFFICE.hoursAway]: 2200102,
  [OFFICE.monthCard]: 2200103,
  [OFFICE.foreverCard]: 2200104,
  [OFFICE.gallery]: 2200105,
};
/**
 * Groups count from 1 and have the rows up to FIRST_TALE: a sixth would run into the tales.
 */
const FIRST_GROUP = 2200106;
/**
 * One row for each rank, by its place; a twenty-first would take 2200131, where the rows of the
 * treasures begin.
 */
const FIRST_TALE = 2200111;
/** Seals of one metal after the other. */
const SEALS_A_METAL = 4;

/** What comes back of the price. */
const SHARE = 1 / 5;

/**
 * The reward counts only what a rank costs beyond the one before, so prices of 10 and 30 give the
 * second a fifth of 20 yuan in gold. Place 5 gets the picture rank-seal-2-2.
 */
export const officialrank = OFFICES.map(({ name, kind, value, price }, place) => {
  const [id, type] = [place + 1, groupOf(place + 1)];
  const [metal, knob] = [Math.floor(place / SEALS_A_METAL), place % SEALS_A_METAL];
  return {
    id,
    type,
    price,
    attrshow: HUNDREDTHS * value,
    des: RAISED[kind],
    reward: rewardFor((price - (OFFICES[place - 1]?.price ?? 0)) * GOLD_PER_YUAN * SHARE),
    pic: `rank-seal-${metal + 1}-${knob + 1}`,
    name,
    itemdes: FIRST_TALE + place,
    describe: FIRST_GROUP + type - 1,
    extraattr: HUNDREDTHS * GROUP_BONUS[type - 1],
  };
});

/** A third of it in each of two tickets, as far as that buys any, and the rest for heroes. */
function rewardFor(gold: number): Rewards {
  // With 300 gold, a ticket worth 80 comes once, as 100 / 80 rounds to 1; one worth over 200
  // rounds to 0 and is dropped.
  const tickets = [ITEM.royalOrder, ITEM.recruitOrder]
    .map((id): Thing => [id, Math.round(gold / 3 / itemValue(id))])
    .filter(([, count]) => count);
  // Takes off what the rounded tickets are really worth, not two thirds flat.
  const rest = tickets.reduce((left, [id, count]) => left - count * itemValue(id), gold);
  return amounts(...tickets, ...[ITEM.rankPill, ITEM.starJade].map((id): Thing => [id, countFor(rest / 2, id)]));
}

// ---- royal treasures

const LEVELS = 5;

interface Treasure {
  id: number;
  pic: string;
  name: string;
  /** Where it is from. */
  skilldes: string;
  describe: string;
  /** Row of `i18n`: what a use brings, with what it has in it at each level. */
  brings: number;
  amount(level: number): number;
  skill(level: number): { skillattr?: number; getitem?: number; reward?: Rewards };
}

/**
 * Level 1 works for 300 minutes and is shown as 5, in hours.
 */
const march = (getitem: number): Pick<Treasure, 'amount' | 'skill'> => {
  const minutes = (level: number) => 240 + 60 * level;
  return { amount: level => minutes(level) / 60, skill: level => ({ skillattr: minutes(level), getitem }) };
};
/**
 * Each id is counted for the full worth of the level, 125 gold at level 1, not for a share of it.
 */
const choice = (...ids: number[]): Pick<Treasure, 'amount' | 'skill'> => {
  const gold = (level: number) => 100 + 25 * level;
  return {
    amount: gold,
    skill: level => ({ reward: amounts(...ids.map((id): Thing => [id, countFor(gold(level), id)])) }),
  };
};

const TREASURES: Treasure[] = [
  {
    id: ITEM.redSkySword,
    pic: 'royal-sword',
    name: '赤霄剑',
    skilldes: '施展可得挂机铜钱',
    brings: 2200131,
    describe: '七采珠、九华玉饰其身，刃上常若霜雪。剑气所至，四方贡赋不绝。',
    ...march(CURRENCY.coin),
  },
  {
    id: ITEM.palaceLamp,
    pic: 'royal-lamp',
    name: '长信宫灯',
    skilldes: '施展可得挂机经验',
    brings: 2200132,
    describe: '宫人执灯，烟入袖中，满室长明。灯下夜读，事半功倍。',
    ...march(CURRENCY.experience),
  },
  {
    id: ITEM.bronzeHorse,
    pic: 'royal-horse',
    name: '踏燕铜马',
    skilldes: '施展可得民心',
    brings: 2200133,
    describe: '三足腾空，一足踏燕。铜马过处，百姓争相传看，民心归附。',
    // The same formula stands in `skill` below; change both, or the shown figure is wrong.
    amount: level => 1000 + 500 * level,
    skill: level => ({ reward: amounts([CURRENCY.support, 1000 + 500 * level]) }),
  },
  {
    id: ITEM.mountainCenser,
    pic: 'royal-censer',
    name: '博山炉',
    skilldes: '施展可选武将材料',
    brings: 2200134,
    describe: '炉盖如海上仙山，香起则云绕峰峦。闻香静坐，武艺日进。',
    ...choice(...MATERIALS.heroes),
  },
  {
    id: ITEM.seismoscope,
    pic: 'royal-quake',
    name: '候风地动仪',
    skilldes: '施展可选装备材料',
    brings: 2200135,
    describe: '八龙衔珠，八蟾仰口，千里之外地动先知。巧匠观之，技艺大进。',
    ...choice(...MATERIALS.gear),
  },
  {
    id: ITEM.phoenixCup,
    pic: 'royal-bird',
    name: '朱雀衔环杯',
    skilldes: '施展可选兵马材料',
    brings: 2200136,
    describe: '朱雀衔玉环，双杯盛琼浆。饮者得祥瑞，神兵良马不期而至。',
    ...choice(...MATERIALS.mounts),
  },
  {
    id: ITEM.goldenBells,
    pic: 'royal-bells',
    name: '金钮编钟',
    skilldes: '施展可选魂阵材料',
    brings: 2200137,
    describe: '十四钟以金为钮，一钟双音。乐声一起，战魂共鸣，卦象自明。',
    ...choice(...MATERIALS.souls),
  },
  {
    id: ITEM.jadeBeast,
    pic: 'royal-beast',
    name: '玉辟邪',
    skilldes: '施展可选军械材料',
    brings: 2200138,
    describe: '羊脂白玉雕成，昂首挺胸，生有双翼。置于帐中，百邪不侵，军械常新。',
    ...choice(...MATERIALS.troops),
  },
];

/**
 * Shown from level 1 on; `lvdes` repeats one text row so that it stays as long as `lvattr`.
 */
export const royaltyshow = Object.fromEntries(
  TREASURES.map(({ id, pic, name, describe, skilldes, brings, amount }) => {
    const lvattr = span(1, LEVELS).map(amount);
    return [
      id,
      { pic: `scene/${pic}`, title: name, name, describe, skilldes, lvdes: lvattr.map(() => brings), lvattr },
    ];
  }),
);

/**
 * Six rows for each treasure, from level 0. `lvcost` is the price of the next level: 1 order at
 * level 0, 5 at level 4, and none at level 5, where the undefined member is left out of the
 * written table.
 */
export const royalty = TREASURES.flatMap(({ id, skill }) =>
  span(0, LEVELS).map(lv => ({
    type: id,
    lv,
    authority_max: 100 + 20 * lv,
    authority_skill: 100,
    reducechance: 500 * lv,
    ...skill(lv),
    lvcost: lv < LEVELS ? amounts([ITEM.royalOrder, lv + 1]) : undefined,
  })),
);
