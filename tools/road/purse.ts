import type { Common } from '../../content/made/messages';
import { ACTIVITY } from '../../content/names';
import { CARD_GOLD, monthCard } from '../../content/rules/activities/month_card';
import { nobility } from '../../content/rules/activities/nobility';
import { payments } from '../../content/rules/activities/payments';
import { WHOLE } from '../../content/rules/attributes';
import { GROUP_BONUS, groupOf, OFFICES } from '../../content/rules/offices';
import type { Rule } from '../../content/rules/rule';
import { GOLD_PER_YUAN } from '../../content/rules/values';
import { readRewards } from '../../server/game/goods/gains';
import { UNLOCK } from '../../server/game/offers/nobility/rules';
import { rewardsIn, rulesOf } from '../../server/world/calendar';
import { table } from '../../server/world/tables';
import { times } from './errands';

const MONTH = 30;
const MONTH_CARD = 130;
/** Gold that packs are worth for each that their price would buy, with what comes on top for paying. */
const BARGAIN = 4.5;

const yuanOf = (recharge: number) => Number(table('recharge')[recharge].currency!.split(':')[1]);

/**
 * What somebody pays in a month, and what comes of it. The best bargains are bought first: the month card, then the
 * second rewards of 王侯晋升. All else goes into packs, a little every day.
 */
export class Purse {
  private readonly hasCard: boolean;
  private readonly hasTrack: boolean;
  /** Yuan that are paid with the first day of a month, and the rest. */
  private readonly atOnce: number;
  private readonly bitByBit: number;

  constructor(readonly yuan: number) {
    const [card, track] = [MONTH_CARD, UNLOCK].map(yuanOf);
    this.hasCard = yuan >= card;
    this.hasTrack = yuan >= card + track;
    this.atOnce = (this.hasCard ? card : 0) + (this.hasTrack ? track : 0);
    this.bitByBit = yuan - this.atOnce;
  }

  /** The value in gold of a day's packs. */
  get packs(): number {
    return (this.bitByBit * GOLD_PER_YUAN * BARGAIN) / MONTH;
  }

  /** How many times as much experience and coin the march brings. */
  marchShare(day: number): number {
    const rank = OFFICES.filter(({ price }) => price <= this.paidBy(day)).length;
    const card = this.hasCard ? table('monthcard')[1].exp! / WHOLE : 0;
    return (1 + card) * (1 + (GROUP_BONUS[groupOf(rank) - 1] ?? 0) / 100);
  }

  /** What comes on a day besides packs. */
  brings(day: number): Common.Reward[] {
    const isFirst = (price: number, since = day) => this.paidBy(since) >= price && this.paidBy(since - 1) < price;
    const often = (rules: readonly Pick<Rule, 'reward'>[], days: number) =>
      rules.flatMap(rule => times(rewardsIn(rule), 1 / days));
    const card = rulesOf(ACTIVITY.monthCard, monthCard.gold);
    const { atOnce, daily } = CARD_GOLD[1];
    const track = rulesOf(ACTIVITY.nobility, nobility.paid);
    return [
      ...(this.hasCard ? [...often([card[atOnce]], MONTH), ...often([card[daily]], 1)] : []),
      ...(this.hasTrack ? often(track, MONTH) : []),
      ...rulesOf(ACTIVITY.firstRecharge, payments.first)
        .filter(rule => isFirst(rule.yuan, day + 1 - rule.day))
        .flatMap(rewardsIn),
      ...Object.values(table('officialrank')).flatMap(({ price = 0, reward }) =>
        isFirst(price) ? readRewards(reward!) : [],
      ),
    ];
  }

  private paidBy(day: number): number {
    return this.atOnce * Math.ceil(day / MONTH) + (this.bitByBit * day) / MONTH;
  }
}
