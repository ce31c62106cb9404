/*
 * Checks the game's tables against each other: what yuan buys, and when a free player can get and
 * use things. `dayOf` turns a button into a day on the road and `firstDay` takes the earliest of
 * several, so the later tests only compare days. They share one list of sources, loaded while the
 * suite is set up.
 */
import { describe, expect, test } from 'vitest';
import { ACTIVITY, BUTTON, CURRENCY } from '../../content/names';
import { roadAt } from '../../content/rules/road';
import { GOLD_PER_YUAN } from '../../content/rules/values';
import { loadFeatures } from '../../server/game/features';
import { rewardsOf } from '../../server/game/goods/gains';
import { allRulesOf, rewardsIn } from '../../server/world/calendar';
import { table } from '../../server/world/tables';
import { loadTables } from '../check/tables';
import { economyOf, sourcesIn } from '../sources/sources';
import { functionFor } from '../tables/uses';
import { wornValue, worthOf } from './materials';

const BLUE = 3;

/** Of yuan in a price, or of gold in what comes with it. */
const amountIn = (text = '') => Number(text.split(':').at(-1));

test('no offer for yuan is worth less than the gold that the same money buys', async () => {
  await loadFeatures();
  // a rule names the row that pays for its pack, or the row itself lists what it holds by turns
  const rules = Object.values(ACTIVITY)
    .flatMap(allRulesOf)
    .flatMap(rule => {
      // Only conditions from 100 up count as a row of `recharge`; a smaller number is passed over
      // even if such a row exists.
      const recharge = rule.cond.find(each => Number(each) >= 100 && table('recharge')[each]);
      return recharge && rule.reward ? [{ recharge, things: rewardsIn(rule) }] : [];
    });
  const turns = Object.entries(table('recharge')).flatMap(([recharge, { loopreward = [] }]) =>
    loopreward.map(row => ({ recharge, things: rewardsOf(row) })),
  );
  const bargains = [...rules, ...turns].map(({ recharge, things }) => {
    const { currency, diamonds } = table('recharge')[recharge];
    // The sum starts with the gold that comes along. Things worth 300 with 60 gold for 6 yuan make
    // 60 gold per yuan, which is then measured against `GOLD_PER_YUAN`; 1 is break-even.
    const worth = things.reduce((sum, { id, count }) => sum + count * worthOf(id), amountIn(diamonds));
    return { recharge, bargain: worth / amountIn(currency) / GOLD_PER_YUAN };
  });
  // An empty list would pass the next check, so enough packs must have been found.
  expect(bargains.length).toBeGreaterThan(40);
  expect(bargains.filter(({ bargain }) => bargain < 1)).toEqual([]);
});

/** The day on which a free player comes to a function: by its level, or by its stage. */
function dayOf(button = 0): number {
  // Without a row the defaults ask for level 0 and day 0, which holds from day 1.
  const { openType = 1, key: [first = 0, day = 0] = [] } = table('buttonsort')[button] ?? {};
  const isOpen = (days: number) => roadAt(days)[openType === 1 ? 'level' : 'stage'] >= first && days >= day;
  return Array.from({ length: 365 }, (_, days) => days + 1).find(isOpen)!;
}

/**
 * An empty list gives Infinity, which stands for never.
 */
const firstDay = (buttons: readonly (number | undefined)[]) => Math.min(...buttons.map(dayOf));

describe('what players come by', async () => {
  const sources = sourcesIn(economyOf(await loadTables()));
  // Sources with a price don't count here, only what comes for nothing.
  const givenOn = (thing: number) =>
    firstDay(sources.filter(({ price, gives }) => !price && gives.includes(thing)).flatMap(({ buttons }) => buttons));

  test('a currency buys something from its first day on', () => {
    const late = Object.entries(CURRENCY).filter(([, id]) => {
      const offers = Object.values(table('mall')).filter(({ costtype, activity }) => costtype === id && !activity);
      // A currency that buys nothing is skipped, and one that is never given for nothing can't be
      // late, as its day is Infinity.
      return offers.length && firstDay(offers.map(({ button }) => button)) > givenOn(id);
    });
    expect(late).toEqual([]);
  });

  test('blue gear of each kind can be had within days after that kind opens', () => {
    // A thing can be bought as soon as its currency is first given; what else it costs is not
    // looked at.
    const boughtOn = (thing: number) =>
      Math.min(...sources.flatMap(({ price, gives }) => (price && gives.includes(thing) ? givenOn(price) : [])));
    const waits = new Map<number, number>();
    for (const id of Object.keys(table('item')).map(Number)) {
      const button = functionFor(id);
      if (!button || table('item')[id].quality !== BLUE || !wornValue({ id, count: 1 })) continue;
      // If the function opens on day 10 and the piece is given on day 12 or bought from day 14,
      // the wait is 2. It is negative for what comes before the function.
      const wait = Math.min(givenOn(id), boughtOn(id)) - dayOf(button);
      // The shortest wait of a kind is kept, so one early blue piece is enough.
      waits.set(button, Math.min(wait, waits.get(button) ?? wait));
    }
    expect(waits.size).toBeGreaterThan(5);
    expect([...waits].filter(([, days]) => days > 3)).toEqual([]);
  });

  test('the first trigrams have a use for what raises them', () => {
    const gift = rewardsOf(table('buttonrwd')[BUTTON.trigrams].reward!);
    expect(gift.some(({ id }) => table('trigram')[id]?.starupid)).toBe(true);
  });

  test('whoever enters the temple for the first time can pray', () => {
    const gift = rewardsOf(table('buttonrwd')[BUTTON.temple].reward!);
    // A gift without blessing counts as 0 and is then held against the price of the first row.
    const { count = 0 } = gift.find(({ id }) => id === CURRENCY.blessing) ?? {};
    expect(count).toBeGreaterThanOrEqual(table('bless')[1].consume!);
  });
});
