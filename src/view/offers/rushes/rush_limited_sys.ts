/*
 * Lists the offers of a rush beside how many of each the player has bought. Offers come from the
 * rules, counts from the server: the page asks for them on opening, and a purchase goes out as the
 * same request with the offer's key. Each answer for this rush replaces the counts and redraws the
 * rows.
 */
import type { Activity } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import { rush } from '../../../../content/rules/activities/rushes';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { itemEnough } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import { rush_base_sys } from './rush_base_sys';
import type { rush_limited_unit } from './rush_limited_unit';

/** What is cheaper while a rush runs. */
export class rush_limited_sys extends rush_base_sys {
  svOffers!: ScrollView<rush_limited_unit>;
  private bought: Activity.KeyCount[] | undefined;

  override initWidget(): void {
    super.initWidget();
    this.addStateLister(({ actId, list = [] }) => {
      // Answers for another activity would overwrite the counts of this one.
      if (actId !== this.actId) return;
      this.bought = list;
      this.show();
    }, 'MsgLimiBuyRsp');
    this.addStateLister(() => this.show(), 'UpdateActData');
    this.ask(0);
  }

  /** Without a key it only hears what was bought. */
  private ask(key: number): void {
    kivra.Net.request(Proto_MAP.Activity.MsgLimiBuyReq, { actId: this.actId, key });
  }

  private show(): void {
    const { bought } = this;
    // Undefined means that no answer has come yet, unlike an empty list, which means nothing
    // bought. New activity data before that draws no rows, as they would wrongly seem unbought.
    if (!bought) return;
    const rows = this.rulesOf(rush.offer).map(({ key, limit, before: full, price, day, reward = [] }) => {
      const count = dataOf(bought, 'key', key)?.count ?? 0;
      return {
        items: reward,
        day,
        closed: this.whyClosed(day),
        full,
        price,
        count,
        limit,
        buy: () => this.buy(key, price),
      };
    });
    this.svOffers.showItem(rows);
  }

  private whyClosed(day: number): string | undefined {
    if (!this.active.isActivityOpen(this.actId)) return '已结束';
    // On day 2 an offer of day 3 reads 第3天起, while those of days 1 and 2 are open and get no text.
    return day > this.active.getActivityDay(this.actId) ? `第${day}天起` : undefined;
  }

  private buy(key: number, price: number): void {
    // The rush may have ended since the row was drawn, so this is asked again at the click, before
    // the gold is checked.
    if (isEndAct(this.actId)) return;
    if (itemEnough({ id: CURRENCY.gold, count: price, showpop: true })) this.ask(key);
  }
}

register(rush_limited_sys);
