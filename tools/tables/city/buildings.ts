import { CURRENCY, ITEM } from '../../../content/names';
import { tidy } from '../../../content/rules/economy';
import { HOUR } from '../../../content/rules/time';
import type { MaincityRow } from '../../../content/tables/city/city.rows';
import type { Rewards } from '../../../content/tables/forms';
import { ALL, gain, rated } from '../pieces';
import { amounts, span } from '../rows';

const LEVELS = 30;
const HALL = 1;
const LEVY_PRICE = 20;

/** The lord's titles, from level to level of his hall. */
const TITLES = [
  ...['里正', '亭长', '游徼', '县尉', '县丞', '县长', '县令', '督邮', '郡丞', '都尉'],
  ...['太守', '国相', '刺史', '州牧', '司隶', '少府', '廷尉', '太仆', '太常', '司空'],
  ...['司徒', '太尉', '太傅', '大司马', '丞相', '列侯', '郡公', '国公', '藩王', '天子'],
];
const BEST_QUALITY = 7;

interface Yield {
  type?: MaincityRow['type'];
  /** Hours until it comes again. */
  hours?: (level: number) => number;
  things: (level: number) => Rewards;
}

const collected = (things: Yield['things'], hours?: Yield['hours']): Yield => ({ type: 'CITYTRIPOD', things, hours });
const taxes = collected(level => amounts([CURRENCY.coin, tidy(500 * level ** 1.6)]));

/** What buildings bring, by their numbers. */
const YIELDS: Record<number, Yield> = {
  2: collected(level => amounts([CURRENCY.support, 80 + 30 * level])),
  3: taxes,
  4: taxes,
  5: collected(level => amounts([ITEM.mulberry, 2 * level], [ITEM.bamboo, 2 * level])),
  6: collected(level => amounts([ITEM.ironOre, level])),
  7: collected(level => amounts([ITEM.hide, level])),
  8: collected(
    level => amounts([ITEM.brocade, level]),
    () => 2,
  ),
  9: collected(
    () => amounts([ITEM.invitation, 1]),
    level => 48 / level,
  ),
  10: { things: level => amounts([CURRENCY.blessing, tidy(10 + 1.3 * level)]) },
  11: { type: 'CITYTONG', things: level => amounts([CURRENCY.terraceCoin, 10 + level]), hours: () => 8 },
  12: { type: 'CITYHERO', things: level => amounts([CURRENCY.armyPay, 10 + level]), hours: () => 8 },
};

/** What the next level asks for. The hall is never lower than any other building. */
const upgrade = (buildid: number, level: number) => ({
  lvcd: 15 * level ** 3,
  consume: tidy(8 * level ** 2.6),
  condition: buildid === HALL ? undefined : level + 1,
  rolelv: 5 * level,
});

const hall = (level: number) => ({
  buildid: HALL,
  lv: level,
  type: 'CITYMAIN',
  ...upgrade(HALL, level),
  titlename: TITLES[level - 1],
  quality: Math.ceil((BEST_QUALITY * level) / LEVELS),
  attr: rated(gain(0.08 * level, ALL)),
  effect: 1 + level / 100,
  levyconsume: LEVY_PRICE,
});

export const maincity = [
  ...span(1, LEVELS).map(hall),
  ...Object.entries(YIELDS).flatMap(([id, { type, things, hours = () => 1 }]) =>
    span(1, LEVELS).map(lv => ({
      buildid: Number(id),
      lv,
      type,
      ...upgrade(Number(id), lv),
      rwdcd: Math.round(HOUR * hours(lv)),
      loopreward: things(lv),
    })),
  ),
];
