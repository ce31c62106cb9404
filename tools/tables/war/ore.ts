import { ITEM } from '../../../content/names';
import { bounty, tidy } from '../../../content/rules/economy';
import { roadAt } from '../../../content/rules/road';
import { HOUR } from '../../../content/rules/time';
import { countFor } from '../../../content/rules/values';
import { amounts, span } from '../rows';

/** What it is worth at stage 0, and which gems lie in it. */
const ORES = [
  { name: '铁矿石', quality: 2, hours: 1, value: 5, costgold: 0, gem: ITEM.redGem },
  { name: '翠玉矿', quality: 3, hours: 2, value: 10, costgold: 10, gem: ITEM.amberGem },
  { name: '紫晶矿', quality: 4, hours: 4, value: 20, costgold: 25, gem: ITEM.greenGem },
  { name: '赤金矿', quality: 5, hours: 8, value: 40, costgold: 60, gem: ITEM.blueGem },
];
/** All players dig the same: the middle of their road decides. */
const MIDDLE_DAY = 30;
const ROBBERIES = span(0, 3);
/** Each robbery takes a fifth, and brings half of that. */
const LOSS = 0.2;

export const digore = ORES.map(({ name, quality, hours, value, costgold, gem }, index) => {
  const worth = value * bounty(roadAt(MIDDLE_DAY).stage);
  const iron = Math.max(1, Math.floor((2 * worth) / 3 / 10));
  const gems = countFor(worth - 10 * iron, gem);
  const left = ROBBERIES.map(times => {
    const part = 1 - LOSS * times;
    return amounts([ITEM.darkIron, tidy(iron * part)], [gem, tidy(gems * part)]);
  });
  const isGuarded = index === ORES.length - 1;
  return {
    name,
    quality,
    ...Object.fromEntries(left.map((reward, times) => [`reward${times}`, reward])),
    ...(!isGuarded && { robreward: amounts([gem, tidy((LOSS / 2) * worth)]) }),
    expired: hours * HOUR,
    costgold,
  };
});
