import { expect, test } from 'vitest';
import { ACTIVITY } from '../../content/names';
import '../../server/game/offers/first_recharge';
import { allRulesOf, rewardsIn } from '../../server/world/calendar';
import { table } from '../../server/world/tables';
import { BAND, COLOURS, LEADS, ofColour, share } from './places';

/** Who seems strange after a few battles fights many. */
const [FEW, MANY] = [200, 1000];
const OWN_BAND = 5;

test.each([[LEADS, OWN_BAND] as const, ...COLOURS.map(quality => [ofColour(quality), BAND] as const)])(
  'heroes %j are worth as much as each other: `npm run road -- heroes` names the rates for it',
  (peers, band) => {
    const strange = peers.filter(id => [FEW, MANY].every(battles => Math.abs(share([id], peers, battles) - 50) > band));
    expect(strange.map(id => table('card')[id].name)).toEqual([]);
  },
);

test('each colour beats the one below', () => {
  for (const quality of COLOURS.slice(0, -1))
    expect(share(ofColour(quality), ofColour(quality - 1), FEW), `colour ${quality}`).toBeGreaterThan(55);
});

/** The hero himself, or the one whom his tokens make. */
const heroOf = (id: number) => (table('card')[id] ? id : Number(table('item')[id]?.effectvalue?.[1]));

test('who comes with a first purchase wins against most others of his colour', () => {
  const sold = allRulesOf(ACTIVITY.firstRecharge).flatMap(rewardsIn);
  const heroes = sold.map(({ id }) => heroOf(id)).filter(id => table('card')[id]);
  expect(heroes).toHaveLength(2);
  for (const id of heroes)
    expect(share([id], ofColour(table('card')[id].quality!), MANY), table('card')[id].name).toBeGreaterThan(50);
});

test('who attacks has no advantage', () => {
  expect(Math.abs(share(LEADS, LEADS, 10 * FEW) - 50)).toBeLessThan(3);
});
