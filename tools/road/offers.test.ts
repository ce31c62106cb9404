import { expect, test } from 'vitest';
import { ACTIVITY } from '../../content/names';
import { GOLD_PER_YUAN } from '../../content/rules/values';
import { loadFeatures } from '../../server/game/features';
import { rewardsOf } from '../../server/game/goods/gains';
import { allRulesOf, rewardsIn } from '../../server/world/calendar';
import { table } from '../../server/world/tables';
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
