/*
 * Sets up the pavilions that open in pairs from the 25th of a month, where tickets or gold buy
 * draws from a pool of prizes. A season's rules fix its prizes, milestones and ticket packs from
 * its first day, and a draw reads its chances back from those rules. The count of draws feeds the
 * milestones and the shop. Some pavilions sell ticket packs, the others rank who spends. A
 * scheduled job also mails a free ticket for each of the two that are open.
 */
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { pavilion as rules } from '../../../../content/rules/activities/pavilions';
import { dateOf, monthOf } from '../../../../content/rules/days';
import { PAVILIONS, type Pavilion, type PavilionName, POOL } from '../../../../content/rules/pavilions';
import { spenderPrizes } from '../../../../content/rules/rankings';
import type { Rule } from '../../../../content/rules/rule';
import { rewardsIn, rulesOf, season, seasonOf } from '../../../world/calendar';
import { seenOf } from '../../../world/people/seen';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { chore, rolesOn } from '../../chores';
import { happens } from '../../diary';
import { readRewards } from '../../goods/gains';
import { post } from '../../goods/mail';
import { owned, trade } from '../../goods/trade';
import { opensAt, whileOpen, whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { existing, Refusal } from '../../refusal';
import { opensWith } from '../../social/mall';
import { goals } from '../goals';
import { packs } from '../packs';
import { rankSeason } from '../season_ranking';
import { type Grade, luck } from './luck';
import { each } from './rings';
import { counter } from './tally';

const { Activity } = proto;

/** Two are open at a time, by the month divided by three: the first sells tickets, the second ranks who spends. */
const TURNS: (readonly [number, number])[] = [
  [ACTIVITY.heroPavilion, ACTIVITY.ornamentPavilion],
  [ACTIVITY.weaponPavilion, ACTIVITY.equipmentPavilion],
  [ACTIVITY.silkBagPavilion, ACTIVITY.mountPavilion],
];
/**
 * April gives 4 % 3 = 1, the weapon and equipment pavilions, and July gives the same pair again.
 */
const openOn = (day: number) => TURNS[monthOf(day) % TURNS.length];
const FIRST_DATE = 25;

/** Tickets that are sold for yuan: how often, by which row of `recharge`, and how many. */
const GIFTS = [
  [2, 1891, 10],
  [1, 1892, 22],
  [1, 1893, 42],
];
/** Gold that a handful of materials is worth. Heroes are worth more than anything else, so less lies beside them. */
const [HANDFUL, BESIDE_HEROES] = [110, 35];
/** Types of the lists that rank who spends. */
const RANKS: Record<number, number> = {
  [ACTIVITY.mountPavilion]: 111,
  [ACTIVITY.ornamentPavilion]: 114,
  [ACTIVITY.equipmentPavilion]: 116,
};

/** Some of the ids, and the next ones when it opens again. */
function inTurn(ids: readonly number[], count: number, firstDay: number): number[] {
  // Counts how often this turn has come before. Subtracting 1 lets months 1, 2 and 3 all start at
  // 0. For two of five ids, April has time 1 and takes places 2 and 3, and July has time 2 and
  // takes places 4 and 0.
  const time = Math.floor((monthOf(firstDay) - 1) / TURNS.length);
  return Array.from({ length: count }, (_, place) => ids[(time * count + place) % ids.length]);
}

/**
 * The order is a contract: reds, then oranges, then materials. rulesFrom pairs this list with the
 * rows of the pool by position, and takes the first entry as the prize for 200 draws.
 */
function prizesOf({ pool, red, orange, materials }: Pavilion, firstDay: number) {
  const [reds, oranges] = POOL.map(({ count }) => count);
  const one = (id: number) => [id, 1] as const;
  return [
    ...inTurn(red, reds, firstDay).map(one),
    ...inTurn(orange, oranges, firstDay).map(one),
    ...each(pool === PAVILIONS.Card.pool ? BESIDE_HEROES : HANDFUL, ...materials),
  ];
}

/** Rows of the pool that hold the prizes, whatever these are at the time. */
const placesOf = (pool: number): number[] =>
  Object.entries(table('treasurepool')).flatMap(([id, { type }]) => (type === pool ? Number(id) : []));

/**
 * A pavilion has either a ranking or ticket packs, depending on whether RANKS names it. The pool
 * must not have more rows than prizesOf has prizes, or a row would be left without one.
 */
function rulesFrom(pavilion: Pavilion, firstDay: number): Rule[] {
  const { actId, pool, ticket, chest } = pavilion;
  const prizes = prizesOf(pavilion, firstDay);
  const milestone = (goal: number, id: number, count: number) => rules.milestone({ goal }, [[id, count]]);
  return [
    ...(RANKS[actId] ? spenderPrizes(firstDay) : []),
    milestone(10, ticket, 1),
    milestone(30, ticket, 2),
    milestone(60, chest, 1),
    milestone(100, ticket, 3),
    milestone(200, prizes[0][0], 1),
    ...(RANKS[actId] ? [] : GIFTS).map(([limit, recharge, count]) =>
      rules.gift({ limit, recharge }, [[ticket, count]]),
    ),
    ...placesOf(pool).map((row, place) => rules.prize({ row }, [prizes[place]])),
  ];
}

/** Prizes that are equally rare, by the very chances that the player is told. */
function gradesOf(season: string, sure: number): Grade<Pick<Rule, 'reward'>>[] {
  const prizes = rulesOf(season, rules.prize);
  return POOL.map(({ rate }, grade) => {
    // Rows are sorted into grades by their rate alone, so the rates in POOL must differ from each
    // other, or a row would count twice. Two rows with a rate of 50 would make a grade with a
    // chance of 1 percent.
    const alike = prizes.filter(({ row }) => table('treasurepool')[row].rate === rate);
    // The first grade, at index 0, is the one that comes for certain after enough misses.
    return { chance: (rate * alike.length) / 100, prizes: alike, sure: grade ? undefined : sure };
  });
}

// `open` is hoisted, but constants it reads, such as RANKS and FIRST_DATE, are not, so this loop
// has to stay below them.
for (const name of Object.keys(PAVILIONS) as PavilionName[]) open(name, PAVILIONS[name]);

/**
 * Wires up one pavilion. The names of its messages are built from `name`, so a key in PAVILIONS
 * must match the protocol: `Card` answers MsgCardDrawReq and MsgGetCardrecReq.
 */
function open(name: PavilionName, pavilion: Pavilion): void {
  const { actId, button, ticket, shop } = pavilion;
  const { name: title = '' } = table('buttonsort')[button];
  season({
    actId,
    every: 'month',
    from: FIRST_DATE,
    isDay: day => openOn(day).includes(actId),
    // A function, because the red and orange prizes change from one opening to the next.
    rules: firstDay => rulesFrom(pavilion, firstDay),
  });

  const { draw, missed } = luck(`${name}Pavilion`);
  const drawn = counter(actId);
  const milestones = goals({
    actId,
    rule: rules.milestone,
    // The goals measure draws, not something the person did, so the value comes from the counter.
    value: (_person, owner) => drawn.count(owner),
    letter: title,
  });
  opensWith(shop, drawn.count);
  const gifts = packs({
    actId,
    rule: rules.gift,
    packOf: ({ limit, recharge }) => ({ limit, recharge }),
    letter: title,
    tell,
  });
  // Ranks by what was spent on the season's days, whether or not it was spent in the pavilion.
  if (RANKS[actId]) {
    rankSeason({ actId, type: RANKS[actId], name: title, value: (person, ...days) => person.done('spent', ...days) });
  }

  const stateOf = (player: Player) => ({
    count: drawn.count(player),
    times: missed(player),
    list: gifts.states(player).map(({ recharge, status, count }) => ({ recharge, status, count })),
  });
  function tell(player: Player): void {
    player.send(Activity[`Msg${name}DrawInfoRsp`], stateOf(player));
  }
  answer(Activity[`Msg${name}DrawInfoReq`], tell);
  eachMorning(tell);

  answer(
    Activity[`Msg${name}DrawReq`],
    whileRuns(actId, button, (player, { id = 0 }) => {
      const { activity, times = 0, consume = [], limitid = 0 } = existing(table('treasure')[id]);
      // All pavilions share the table `treasure`. Without this check a row of another one could
      // set the price and the number of draws here.
      if (activity !== actId) throw new Refusal();
      // tickets pay for as many draws as there are of them
      const tickets = Math.min(times, owned(player, ticket));
      // Payment is in tickets or in gold, not mixed. With 3 tickets a request for ten takes those
      // 3 and draws three times; with none it takes the row's price and draws ten times.
      const take = tickets ? [{ id: ticket, count: tickets }] : readRewards(consume);
      const grades = gradesOf(seasonOf(player.realm, actId), limitid);
      const rewardList = Array.from({ length: tickets || times }, () => draw(player, grades)).flatMap(rewardsIn);
      trade(player, { take, give: rewardList });
      // Comes after the trade, so a payment that is refused is not counted. A prize is a single
      // entry, so the length equals the number of draws.
      drawn.add(player, rewardList.length);
      milestones.tell(player);
      player.send(Activity[`Msg${name}DrawInfoRsp`], { ...stateOf(player), rewardList });
    }),
  );

  answer(
    Activity[`MsgGet${name}recReq`],
    whileOpen(button, (player, { id = 0 }) => {
      // The client names a row of `recharge`, but a claim needs the pack's own number. A pavilion
      // that ranks spenders has no packs, so nothing is found there.
      const gift = existing(gifts.states(player).find(({ recharge }) => recharge === id));
      const rewardList = gifts.claim(player, gift.number);
      player.send(Activity[`Msg${name}DrawInfoRsp`], { ...stateOf(player), rewardList });
    }),
  );
}

const sendTickets = chore<number>('pavilionTickets', ({ game, realm }, roleId, actId) => {
  const role = realm.roles.byId(roleId);
  // The role can be gone by the time its turn comes, and one that cannot open the treasury yet
  // gets no ticket.
  if (!role || seenOf(role, 'passLv') < opensAt(BUTTON.monthTreasury)) return;
  const { ticket, button } = Object.values(PAVILIONS).find(pavilion => pavilion.actId === actId)!;
  const str = [`${table('buttonsort')[button].name}已开，特赠${table('item')[ticket].name}一枚，请主公一试手气。`];
  post(game, role, { titleStr: '月末宝库', str, attach: [{ id: ticket, count: 1 }] });
});

/** Everybody who can go there tries each of the two once for nothing. */
for (const [place, date] of [FIRST_DATE, FIRST_DATE + 3].entries()) {
  // Runs on the 25th for the first pavilion of the pair and on the 28th for the second. The pair
  // is looked up when the job runs, so it fits the month of that day.
  happens({
    at: [0],
    isDay: day => dateOf(day) === date,
    act: server => sendTickets(server, rolesOn(server), openOn(server.realm.clock.day())[place]),
  });
}
