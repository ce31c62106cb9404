/*
 * Shows one way of giving with its gains and price, and sends the gift on a click. Before sending,
 * the click passes the daily limit, the price and a question that the player can silence for the
 * day. That choice is kept in storage per way, while the gifts left and the items come from the
 * player's data.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getStorageInfo, setStorageInfo } from '../../../helpers/storage';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { dayOf, getServTime } from '../../../helpers/time';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { giftsLeft } from './gifts';

const TEXT = { names: 1001201, growth: 1001202, contribution: 1001203, usedUp: 1001205, short: 1001001, ask: 1001218 };

const nameOf = (id: number) => Config('item')?.[id]?.name ?? '';

/** One way to give something to the legion. */
export class legion_build_unit extends BaseComponent {
  spWay!: Sprite;
  lbName!: Label;
  lbGrowthName!: Label;
  lbGrowth!: Label;
  lbContributionName!: Label;
  lbContribution!: Label;
  price!: price_tag;
  private type = 0;

  initData(_index: number, { type }: { type: number }): void {
    // The row is looked up by the argument because the field still holds the former type here; a
    // missing row shows zeros.
    const { allianceExp = 0, contribution = 0 } = this.rowOf(type) ?? {};
    // From here on the name and the cost can be read, as both go by this field.
    this.type = type;
    this.autoSetSprite(this.spWay, `art/scene/donate-${type}`);
    this.lbName.string = this.wayName;
    this.lbGrowthName.string = i18n(TEXT.growth);
    this.lbGrowth.string = String(allianceExp);
    this.lbContributionName.string = i18n(TEXT.contribution);
    this.lbContribution.string = String(contribution);
    this.price.setPrice(this.cost);
  }

  private rowOf(type: number) {
    return rowWith('alliancedonation', { type, count: 1 });
  }

  private get wayName(): string {
    return i18n(TEXT.names).split('|')[this.type - 1] ?? '';
  }

  private get cost() {
    return getItemDataAtStr(this.rowOf(this.type)?.consume, false)[0];
  }

  didClickGive(): void {
    const { cost } = this;
    // Giving needs a gift left and the full price, even when questions are off. A stored day other
    // than today does not match, so the silence ends by itself at the change of day by server
    // time.
    if (!giftsLeft()) tell(TEXT.usedUp);
    else if (!hasAll(cost)) tell(TEXT.short, nameOf(cost.id));
    else if (getStorageInfo(this.quietKey) === dayOf(getServTime())) this.give();
    else this.ask();
  }

  /** Holds the day on which the player wants no more questions about this way. */
  private get quietKey(): string {
    return `legionGift${this.type}`;
  }

  private ask(): void {
    const { cost, wayName } = this;
    // Belongs to this one question: it starts off at each asking, and the toggle alone stores
    // nothing.
    let isQuiet = false;
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.ask, formatNumToBig(cost.count) + nameOf(cost.id), wayName),
      togCallback: () => {
        isQuiet = !isQuiet;
      },
      sureCallback: () => {
        // The day is taken when the player confirms, so a question left open past the change of
        // day silences the new day.
        if (isQuiet) setStorageInfo(this.quietKey, dayOf(getServTime()));
        this.give();
      },
    });
  }

  private give(): void {
    kivra.Net.request(Proto_MAP.Alliance.MsgContributeReq, { type: this.type });
  }
}

register(legion_build_unit);
