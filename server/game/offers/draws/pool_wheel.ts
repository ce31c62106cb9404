/*
 * Runs a weekly wheel paid in gold, where two of the slots win a share of a jackpot instead of a
 * thing. A turn takes the price, feeds the jackpot, draws places and turns them into rewards, with
 * an extra prize for a player's first turn of the season. Characters of the world play by the same
 * chances each hour of the season, so the jackpot moves without players too.
 */
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../../content/names';
import { poolWheel as rules } from '../../../../content/rules/activities/pool_wheel';
import { outcome } from '../../../../content/rules/draws';
import { HOUR } from '../../../../content/rules/time';
import { partOfSeason, season, seasonOf } from '../../../world/calendar';
import { oneOf } from '../../../world/random';
import { answer } from '../../answers';
import { happens } from '../../diary';
import { totals, trade } from '../../goods/trade';
import { opensAt, whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { existing } from '../../refusal';
import { feed, jackpot, win } from './jackpot';
import { type Grade, luck } from './luck';
import { around, each } from './rings';

const { Activity } = proto;

const PRICES: Record<number, number> = { 1: 60, 10: 600 };
const FIRST_PRIZE = { id: ITEM.recruitOrder, count: 1 };

/** What the wheel holds, by grade: two shares of the jackpot, in 1/10000, stand for a prize. */
const SHARES = [2000, 500];
/**
 * Percent by grade, in the order of the lists below, adding up to 100. A new grade needs an entry
 * in both.
 */
const CHANCES = [0.2, 1, 1, 9, 88.8];
/**
 * The last list gives places to the seven prizes of the first four grades, in order: the share of
 * 2000 lands at index 3 and that of 500 at index 9. The rest fill the gaps.
 */
const slots = around(
  [
    ...SHARES.map(share => [[CURRENCY.gold, share] as const]),
    [[ITEM.liuBeiToken, 20]],
    [
      [ITEM.eliteOrder, 1],
      [ITEM.scholarCard, 1],
      [ITEM.darkIron, 15],
      [ITEM.diviningSticks, 15],
    ],
    each(35, ITEM.rankPill, ITEM.refiningStone, ITEM.swordStone, ITEM.halter, ITEM.soulEssence),
  ],
  [3, 9, 0, 6, 2, 5, 10],
);
const isShare = (grade: number) => grade < SHARES.length;
/**
 * The draw yields places rather than things, because the client has to be told where the wheel
 * stops.
 */
const grades: Grade<number>[] = CHANCES.map((chance, grade) => ({
  chance,
  prizes: [...slots.keys()].filter(place => slots[place].grade === grade),
}));

// A share's slot is announced without a reward, since its gold is known only when it is won. A
// rule of its own tells its size.
season({
  actId: ACTIVITY.weekend,
  every: 'week',
  from: 5,
  rules: [
    rules.one({ gold: PRICES[1] }),
    rules.ten({ gold: PRICES[10] }),
    ...slots.map(({ prize, grade }) =>
      isShare(grade) ? rules.slot({ isShare: 1 }) : rules.slot({ isShare: 0 }, [prize]),
    ),
    rules.first({}, [[FIRST_PRIZE.id, FIRST_PRIZE.count]]),
    ...slots.flatMap(({ prize: [, share], grade }, place) =>
      isShare(grade) ? rules.share({ slot: place + 1, share }) : [],
    ),
  ],
});

const { draw } = luck('PoolWheel');
/**
 * Belongs to the season, so the extra prize can be had again in the next one.
 */
const weekend = partOfSeason('poolWheel', ACTIVITY.weekend, () => ({ hasDrawn: false }));

function tell(player: Player, drawn?: { reward: Common.Reward[]; rewardList: number[] }): void {
  const { gold, log } = jackpot(player);
  const first = !weekend(player).hasDrawn;
  player.send(Activity.MsgLuckWeekendRsp, { first, jackpot: Math.floor(gold), logData: log, ...drawn });
}
answer(Activity.MsgWeekendRwdInfoReq, player => tell(player));

answer(
  Activity.MsgLuckWeekendRwdReq,
  whileRuns(ACTIVITY.weekend, BUTTON.poolWheel, (player, { times = 0 }) => {
    // Only 1 and 10 have a price, so any other number of turns is refused before something is
    // taken.
    const price = existing(PRICES[times]);
    trade(player, { take: [{ id: CURRENCY.gold, count: price }] });
    // Follows the payment, so a refused one feeds nothing, and precedes the draws, so a win
    // already includes the player's own gold.
    feed(player, price);
    const places = Array.from({ length: times }, () => draw(player, grades));
    const reward = places.map(place => prizeOf(player, place));
    const own = weekend(player);
    // Added to the rewards but not to the places: a first request for ten has ten slot numbers and
    // one reward more.
    if (!own.hasDrawn) reward.push(FIRST_PRIZE);
    own.hasDrawn = true;
    trade(player, { give: totals(reward) });
    tell(player, { reward, rewardList: places.map(place => place + 1) });
  }),
);

/**
 * For a share, `count` is a part of 10000 and not an amount: 2000 stands for a fifth of the
 * jackpot. `win` turns it into gold and is called once for each share drawn.
 */
function prizeOf(player: Player, place: number): Common.Reward {
  const { prize, grade } = slots[place];
  const [id, count] = prize;
  return { id, count: isShare(grade) ? win(player, player.role.name, count) : count };
}

// ---- the world's people turn it as well

/** So many of them an hour, ten times each. */
const GUESTS = 4;

happens({
  at: Array.from({ length: 24 }, (_, hour) => hour * HOUR),
  latest: 72,
  act(server) {
    const { people, random } = server.realm;
    if (!seasonOf(server.realm, ACTIVITY.weekend)) return;
    const guests = people.ofWorld(server.serverId).filter(({ passLv }) => passLv >= opensAt(BUTTON.poolWheel));
    // The check on length stops the loop when nobody is far enough, as there would be nobody to
    // pick. The same guest may be picked twice in an hour.
    for (let guest = 0; guest < GUESTS && guests.length; guest++) {
      const { name } = oneOf(guests, random);
      feed(server, PRICES[10]);
      for (let turn = 0; turn < 10; turn++) {
        // Guests need only the grade. A share is taken from the jackpot under their name, and
        // other prizes are dropped.
        const grade = outcome([...CHANCES.entries()], random());
        if (isShare(grade)) win(server, name, SHARES[grade]);
      }
    }
  },
});
