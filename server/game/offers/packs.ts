import type { Common } from '../../../content/made/messages';
import type { RuleReader } from '../../../content/rules/rule';
import { allRulesOf, rewardsIn, rulesOf, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { multiplied, showGains } from '../goods/gains';
import { totals, trade } from '../goods/trade';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { type Absent, type Again, byMail, roundOf } from './late';
import { onPurchase } from './purchases';

/** `status` of a pack: for sale, to be claimed, none left. */
export const [FOR_SALE, READY, TAKEN] = [0, 1, 2];

/** How the pack of a rule is sold. */
interface Pack {
  /** The row of `recharge` that pays for it. */
  recharge?: number;
  /** Or what it costs in the game. */
  price?: readonly Common.Reward[];
  /** So many in a season, or in each day or week of it. */
  limit: number;
  every?: Again;
}

interface Sale<Named extends object> {
  actId: number;
  /** The rules that have a pack each. */
  rule: RuleReader<Named>;
  packOf(rule: Named): Pack;
  /** What is inside, if not always what the rule says. `choice` came with the purchase. */
  contentsOf?(player: Player, number: number, choice: number): Common.Reward[];
  /** Whether this player is offered the pack now. */
  isOffered?(player: Player, number: number): boolean;
  /** What was paid for is given at once. Else it waits to be claimed, as long as the season lasts. */
  atOnce?: boolean;
  /** Title of the letter that brings what nobody has claimed by then. */
  letter: string;
  /** After each purchase. */
  tell(player: Player): void;
}

interface Seller {
  actId: number;
  /** The number of the pack that a row of `recharge` pays for. */
  numberFor(player: Player, recharge: number): number | undefined;
  sell(player: Player, number: number, choice: number): void;
}

const sellers: Seller[] = [];

// activities that take turns sell the same rows
onPurchase((player, { id, choice }) => {
  const those = sellers.filter(({ numberFor }) => numberFor(player, id));
  const running = those.find(({ actId }) => seasonOf(player.realm, actId, false, player.role));
  const seller = running ?? those[0];
  seller?.sell(player, seller.numberFor(player, id)!, choice);
});

/** The packs that an activity sells, for yuan or for what the game has. Their numbers are those of its rules, from 1. */
export function packs<Named extends object>(sale: Sale<Named>) {
  const { actId, rule, packOf, isOffered = () => true, tell } = sale;
  const season = (player: Player) => roundOf(player, actId) || actId;
  const { contentsOf = (player, number) => rewardsIn(allRulesOf(season(player))[number - 1]) } = sale;
  const soldTo = (player: Player) => rulesOf(season(player), rule).map(each => ({ ...packOf(each), number: each.key }));
  const kept = part(`packs${actId}`, () => ({
    /** How many were bought, and in which round. */
    bought: {} as Record<number, { round: string; count: number }>,
    season: '',
    /** What was paid for in that season and is still to be claimed. */
    waiting: {} as Record<number, Common.Reward[]>,
  }));

  function countOf(player: Player, { number, every }: Pack & { number: number }): number {
    const { round = '', count = 0 } = kept(player.role).bought[number] ?? {};
    return round === roundOf(player, actId, every) ? count : 0;
  }

  /** In the order of the rules, with how many were bought. */
  function states(player: Player) {
    const { waiting } = kept(player.role);
    return soldTo(player).map(pack => {
      const { number, recharge = 0, limit } = pack;
      const count = countOf(player, pack);
      const isLeft = count < limit && isOffered(player, number);
      return { number, recharge, count, status: waiting[number] ? READY : isLeft ? FOR_SALE : TAKEN };
    });
  }

  /** Sells some, if so many are left. What is paid for in the game is taken and given at once. */
  function sell(player: Player, number: number, choice = 0, times = 1): void {
    const pack = soldTo(player).find(each => each.number === number);
    if (!seasonOf(player.realm, actId, false, player.role)) throw new Refusal(ErrorId.Over);
    const count = pack && countOf(player, pack);
    if (!pack || count! + times > pack.limit || !isOffered(player, number)) throw new Refusal(ErrorId.SoldOut);
    if (times < 1) throw new Refusal(ErrorId.NothingChosen);
    const { price, every } = pack;
    const things = multiplied(contentsOf(player, number, choice), times);
    if (price || sale.atOnce) {
      trade(player, { take: price && multiplied(price, times), give: things });
      if (things.length) showGains(player, things);
    } else keep(player, number, things);
    kept(player.role).bought[number] = { round: roundOf(player, actId, every), count: count! + times };
    tell(player);
  }

  /** What was paid for waits to be claimed. */
  function keep(owner: Absent, number: number, things: readonly Common.Reward[]): void {
    mailLate(owner);
    const own = kept(owner.role);
    own.season = roundOf(owner, actId);
    own.waiting[number] = totals([...(own.waiting[number] ?? []), ...things]);
  }

  const mailLate = byMail(sale.letter, owner => {
    const own = kept(owner.role);
    if (own.season === roundOf(owner, actId)) return [];
    const late = Object.values(own.waiting).flat();
    own.waiting = {};
    return late;
  });

  /** Gives all that waits of a pack, and tells what that was. */
  function claim(player: Player, number: number): Common.Reward[] {
    const { waiting } = kept(player.role);
    const things = waiting[number];
    if (!things) throw new Refusal(ErrorId.NoReward);
    trade(player, { give: things });
    delete waiting[number];
    return things;
  }

  const numberFor = (player: Player, id: number) => soldTo(player).find(({ recharge }) => recharge === id)?.number;
  sellers.push({ actId, numberFor, sell });
  return { states, sell, keep, claim };
}
