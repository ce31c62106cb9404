import { CURRENCY, ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { bounty, tidy } from '../../../content/rules/economy';
import { GUARD_LEVELS, guardStage } from '../../../content/rules/legions';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { countFor } from '../../../content/rules/values';
import { gain } from '../pieces';
import { amounts, span } from '../rows';

const LEVELS = 10;
/** The last one needs nothing more. */
export const alliancelevelup = span(1, LEVELS).map(lv => ({
  limit: 23 + 2 * lv,
  frontlimit: lv,
  consumeAllianceExp: lv < LEVELS ? 1000 * lv ** 2 : undefined,
}));

const GIFTS = [
  { price: amounts([CURRENCY.coin, 50_000]), worth: 20 },
  { price: amounts([CURRENCY.gold, 20]), worth: 50 },
  { price: amounts([CURRENCY.gold, 100]), worth: 200 },
];
export const alliancedonation = GIFTS.map(({ price, worth }, place) => ({
  type: place + 1,
  count: 1,
  consume: price,
  allianceExp: worth,
  contribution: worth,
}));

/** What each of the bonuses raises. */
const BONUSES = [Attribute.Attack, Attribute.HitPoints, Attribute.Defence, Attribute.MagicDefence];
const track = tracks.front;
export const front = BONUSES.flatMap((attribute, place) =>
  span(0, track.cap).map(lv => ({
    type: place + 1,
    lv,
    numattr: lv ? gain(track.flat!(lv, 1), [[attribute, 1]]) : [[attribute, 0]],
    frontconsume: lv ? amounts([CURRENCY.contribution, stepPrice(track, lv)]) : undefined,
  })),
);

/** Gold that the coins and the spoils of a victory are worth each, before the bounty. */
const VICTORY = 15;
/** Contribution that it brings, before the bounty: three a day are worth as much as ten gifts of coins. */
const MERIT = 60;
/** Drumsticks give 10 of the 100 points that flags are fed with in a day. */
const DRUMSTICK_WORTH = 3;
const GUARDS = [
  { name: '白额虎王', spoils: (worth: number) => [ITEM.flagCloth, countFor(worth, ITEM.flagCloth)] },
  { name: '黑山贼王', spoils: (worth: number) => [ITEM.drumstick, tidy(worth / DRUMSTICK_WORTH)] },
  { name: '鬼面魔将', spoils: (worth: number) => [ITEM.flagSoul, countFor(worth, ITEM.flagSoul)] },
] as const;
export const alliprotect = GUARDS.flatMap(({ name, spoils }, place) =>
  span(1, GUARD_LEVELS).map(lv => {
    const worth = VICTORY * bounty(guardStage(lv));
    const [thing, count] = spoils(worth);
    return {
      type: place + 1,
      lv,
      name,
      reward: amounts(
        [CURRENCY.legionCoin, countFor(worth, CURRENCY.legionCoin)],
        [CURRENCY.contribution, tidy(MERIT * bounty(guardStage(lv)))],
        [thing, count],
      ),
    };
  }),
);
