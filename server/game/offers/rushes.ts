/*
 * Sets up three contests that follow one another in the first twelve days of a server: by level,
 * by stage and by ladder points. For each one `open` registers a season with all its rules and
 * hands them to three helpers: the ranking, the goals and a shop of packs. The shops are kept by
 * activity, so that the morning message and the buying request find the right one.
 */
import { ACTIVITY, CURRENCY, ITEM } from '../../../content/names';
import { rush as rules } from '../../../content/rules/activities/rushes';
import { apart, ranked, rankPrizes } from '../../../content/rules/rankings';
import type { Rule } from '../../../content/rules/rule';
import { dayOfSeason, rulesOf, season, seasonOf } from '../../world/calendar';
import type { Person } from '../../world/people/person';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import type { Player } from '../player';
import { proto } from '../protocol';
import { existing } from '../refusal';
import { goals } from './goals';
import { packs } from './packs';
import { rankSeason } from './season_ranking';

/** What each place of the list brings on top. */
const GOLD_BY_PLACE = [300, 200, 200, 100, 60, 40, 30, 20];
/**
 * Paired with a rush's goals by place, so each rush needs as many goals as there are rewards here.
 */
const REWARDS: Rule['reward'][] = [
  [[ITEM.martialNotes, 40]],
  [[ITEM.rankPill, 60]],
  [[ITEM.refiningStone, 80]],
  [[ITEM.recruitOrder, 1]],
  [[ITEM.starJade, 40]],
  [[ITEM.recruitOrder, 2]],
];
/** Each is on sale from its day on. */
const OFFERS: Rule['reward'][] = [
  [[ITEM.trainingPack, 1]],
  [[ITEM.refiningPack, 1]],
  [
    [ITEM.weaponPack, 1],
    [ITEM.mountPack, 1],
  ],
  [[ITEM.recruitOrder, 1]],
];
/**
 * Each pack can be bought twice. Only `PRICE` is charged; `FULL_PRICE` goes into the rule as the
 * price before.
 */
const [LIMIT, FULL_PRICE, PRICE] = [2, 100, 50];

interface Rush {
  actId: number;
  /** Of its list of ranks. */
  type: number;
  name: string;
  /** Days of the server. */
  from: number;
  to: number;
  /**
   * Serves both the ranking and the goals, so goals are written on the same scale.
   */
  value(person: Person): number;
  goals: readonly number[];
}

/** Each begins when the one before ends, which can then still be claimed for a day. */
const RUSHES: Rush[] = [
  {
    actId: ACTIVITY.levelRush,
    type: 105,
    name: '等级冲榜',
    from: 1,
    to: 4,
    value: ({ lv }) => lv,
    goals: [20, 30, 40, 45, 50, 52],
  },
  {
    actId: ACTIVITY.stageRush,
    type: 106,
    name: '关卡冲榜',
    from: 5,
    to: 8,
    value: ({ passLv }) => passLv,
    goals: [40, 60, 80, 95, 110, 125],
  },
  {
    actId: ACTIVITY.arenaRush,
    type: 107,
    name: '竞技冲榜',
    from: 9,
    to: 12,
    value: ({ ladderPoints }) => ladderPoints,
    goals: [200, 400, 600, 800, 1000, 1300],
  },
];

/**
 * Runs while the module loads, which registers the seasons. `open` reads the constants above, so
 * this line has to stay below them.
 */
const shops = new Map(RUSHES.map(rush => [rush.actId, open(rush)]));

function open({ actId, type, name, from, to, value, goals: steps }: Rush) {
  season({
    actId,
    every: 'opening',
    from,
    to,
    claimDays: 1,
    // Order matters: the ranking pairs the first extra with the first band of ranks, the second
    // with the second, and so on. The eight sums of gold thus go to the first eight bands, and
    // asking for 0 points gives them to whoever holds the rank.
    rules: firstDay => [
      ...ranked.prize
        .in(rankPrizes(firstDay))
        .flatMap(({ first, last, reward }) => apart(first, last).map(band => ranked.prize(band, reward))),
      ...GOLD_BY_PLACE.map(gold => ranked.extra({ points: 0 }, [[CURRENCY.gold, gold]])),
      ...steps.map((goal, place) => rules.goal({ goal }, REWARDS[place])),
      ...OFFERS.map((reward, place) =>
        rules.offer({ limit: LIMIT, before: FULL_PRICE, price: PRICE, day: place + 1 }, reward),
      ),
    ],
  });
  rankSeason({ actId, type, name, value });
  goals({ actId, rule: rules.goal, value, letter: name });
  const shop = packs({
    actId,
    rule: rules.offer,
    packOf: ({ price, limit }) => ({ price: [{ id: CURRENCY.gold, count: price }], limit }),
    isOffered({ realm, role }, number) {
      // Offers are found by their key among the season's rules. The third one has day 3: it is
      // held back on day 2 and stays on sale from day 3 to the end. A key that belongs to no offer
      // counts as day 1 here.
      const { day = 1 } = rulesOf(actId, rules.offer).find(({ key }) => key === number) ?? {};
      return day <= dayOfSeason(realm, actId, role).day;
    },
    letter: name,
    tell,
  });
  // Handed to `packs` before `shop` has its value, so it may only be called once `packs` has
  // returned.
  function tell(player: Player): void {
    const list = shop.states(player).map(({ number, count }) => ({ key: number, count }));
    player.send(proto.Activity.MsgLimiBuyRsp, { actId, list });
  }
  return { ...shop, tell };
}

eachMorning(player => {
  // Asks with the player's role, because these seasons count from the opening of a server and may
  // run on one but not on another.
  for (const [actId, shop] of shops) if (seasonOf(player.realm, actId, false, player.role)) shop.tell(player);
});

/** Without a key the client only asks how many were bought. */
answer(proto.Activity.MsgLimiBuyReq, (player, { actId = 0, key = 0 }) => {
  const shop = existing(shops.get(actId));
  if (key) shop.sell(player, key);
  else shop.tell(player);
});
