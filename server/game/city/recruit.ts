/*
 * Draws heroes, one or ten at a time, for nothing, for orders or for gold. The draw first settles
 * its price, then picks each hero by chance, and one `trade` takes the price and gives heroes and
 * points. The waiting time and the count towards the sure hero are kept in `draws(role)`, and
 * single and tenfold draws share that count.
 */
import { BUTTON, CURRENCY } from '../../../content/names';
import { outcome } from '../../../content/rules/draws';
import { oneOf } from '../../world/random';
import { table } from '../../world/tables';
import { deed } from '../deeds';
import { drawing, draws, found } from '../goods/draws';
import { readRewards } from '../goods/gains';
import { owned, type Price, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import type { Player } from '../player';

gives(BUTTON.recruitment, CURRENCY.drawPoint, 'drawshow.card');

/** Rows of `draw`. */
const [ONCE, TEN_TIMES] = [1, 2];
/** Every tenth hero is orange or better, whoever came before. */
const SURE = 10;
const ORANGE = 5;

drawing(BUTTON.recruitment, { [ONCE]: 1, [TEN_TIMES]: 10 }, (player, id, count) => {
  const take = isFree(player, id) ? startWaiting(player) : priceOf(player, id, count);
  const list = Array.from({ length: count }, () => ({ id: recruit(player), count: 1 }));
  trade(player, { take, give: [...list, { id: CURRENCY.drawPoint, count: table('draw')[id].point! }] });
  deed(player, 'recruitment', count);
  found(player, 'hero', list);
  return list;
});

function isFree({ role, realm }: Player, id: number): boolean {
  // The tenfold draw is never free, even when the waiting time is over.
  return id === ONCE && draws(role).drawCD <= realm.clock.seconds();
}

/** The next free one comes with the next day. */
function startWaiting({ role, realm }: Player): Price[] {
  const { clock } = realm;
  draws(role).drawCD = clock.startOf(clock.day() + 1);
  return [];
}

/** Orders pay for one hero each, gold for the others. */
function priceOf(player: Player, id: number, heroes: number): Price[] {
  const [{ id: currency, count: price }] = readRewards(table('draw')[id].consume!);
  // The order is read from the single draw's row for both sizes.
  const order = table('draw')[ONCE].superitem!;
  const orders = Math.min(heroes, owned(player, order));
  // Ten heroes for 1000 gold with 3 orders in hand take the 3 orders and 1000 - 100 * 3 = 700
  // gold.
  return [
    { id: order, count: orders },
    { id: currency, count: price - (price / heroes) * orders },
  ];
}

function recruit({ role, realm }: Player): number {
  const counted = draws(role);
  // Runs from 0 to 9 and round again: after 9 comes 0, which marks the sure hero.
  counted.lowTimes = (counted.lowTimes + 1) % SURE;
  const drawn = outcome(table('draw')[ONCE].chances!, realm.random());
  // Only at 0 is the quality lifted to at least orange; anything better that was drawn stays.
  const quality = counted.lowTimes ? drawn : Math.max(ORANGE, drawn);
  return oneOf(heroesOf(quality), realm.random);
}

/**
 * Rows without a card count as card 0, and cards missing from the `card` table drop out.
 */
const heroesOf = (quality: number): number[] =>
  Object.values(table('drawshow'))
    .map(({ card = 0 }) => card)
    .filter(card => table('card')[card]?.quality === quality);
