import { expect, test } from 'vitest';
import { ACTIVITY, CURRENCY } from '../../content/names';
import { roadAt } from '../../content/rules/road';
import { GOLD_PER_YUAN } from '../../content/rules/values';
import { loadFeatures } from '../../server/game/features';
import { rewardsOf } from '../../server/game/goods/gains';
import { allRulesOf, rewardsIn } from '../../server/world/calendar';
import { table } from '../../server/world/tables';
import { loadTables } from '../check/tables';
import { economyOf, sourcesIn } from '../sources/sources';
import { worthOf } from './materials';

/** Of yuan in a price, or of gold in what comes with it. */
const amountIn = (text = '') => Number(text.split(':').at(-1));

test('no offer for yuan is worth less than the gold that the same money buys', async () => {
  await loadFeatures();
  // a rule names the row that pays for its pack, or the row itself lists what it holds by turns
  const rules = Object.values(ACTIVITY)
    .flatMap(allRulesOf)
    .flatMap(rule => {
      const recharge = rule.cond.find(each => Number(each) >= 100 && table('recharge')[each]);
      return recharge && rule.reward ? [{ recharge, things: rewardsIn(rule) }] : [];
    });
  const turns = Object.entries(table('recharge')).flatMap(([recharge, { loopreward = [] }]) =>
    loopreward.map(row => ({ recharge, things: rewardsOf(row) })),
  );
  const bargains = [...rules, ...turns].map(({ recharge, things }) => {
    const { currency, diamonds } = table('recharge')[recharge];
    const worth = things.reduce((sum, { id, count }) => sum + count * worthOf(id), amountIn(diamonds));
    return { recharge, bargain: worth / amountIn(currency) / GOLD_PER_YUAN };
  });
  expect(bargains.length).toBeGreaterThan(40);
  expect(bargains.filter(({ bargain }) => bargain < 1)).toEqual([]);
});

/** The day on which a free player comes to a function: by its level, or by its stage. */
function dayOf(button = 0): number {
  const { openType = 1, key: [first = 0, day = 0] = [] } = table('buttonsort')[button] ?? {};
  const isOpen = (days: number) => roadAt(days)[openType === 1 ? 'level' : 'stage'] >= first && days >= day;
  return Array.from({ length: 365 }, (_, days) => days + 1).find(isOpen)!;
}

test('what players earn buys something from the first day on', async () => {
  const sources = sourcesIn(economyOf(await loadTables()));
  const first = (buttons: readonly (number | undefined)[]) => Math.min(...buttons.map(dayOf));
  const late = Object.entries(CURRENCY).filter(([, id]) => {
    const earned = sources.filter(({ price, gives }) => !price && gives.includes(id));
    const offers = Object.values(table('mall')).filter(({ costtype, activity }) => costtype === id && !activity);
    return offers.length && first(offers.map(({ button }) => button)) > first(earned.flatMap(({ buttons }) => buttons));
  });
  expect(late).toEqual([]);
});
