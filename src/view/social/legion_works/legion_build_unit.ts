import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { giftsLeft } from './gifts';

const TEXT = { names: 1001201, growth: 1001202, contribution: 1001203, usedUp: 1001205, short: 1001001, ask: 1001218 };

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
    const { allianceExp = 0, contribution = 0 } = this.rowOf(type) ?? {};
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
    const { type, cost, wayName } = this;
    const name = Config('item')?.[cost.id]?.name ?? '';
    if (!giftsLeft()) tell(TEXT.usedUp);
    else if (!hasAll(cost)) tell(TEXT.short, name);
    else {
      kivra.ViewMgr.showAlert({
        describe: i18n(TEXT.ask, formatNumToBig(cost.count) + name, wayName),
        sureCallback: () => kivra.Net.request(Proto_MAP.Alliance.MsgContributeReq, { type }),
      });
    }
  }
}

register(legion_build_unit);
