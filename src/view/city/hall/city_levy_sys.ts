/*
 * Shows what a levy brings, how many tries are used and what the next one costs, and requests it
 * on a click. Each change of the counters works out price and isUsedUp anew, and the click relies
 * on these two instead of counting again. The reward is shown only once the answer arrives.
 */
import { COUNTER, CURRENCY } from '../../../../content/names';
import type { MaincityRow } from '../../../../content/tables/city/city.rows';
import { type Label, register } from '../../../engine';
import { getBuildDataById } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { hasAll } from '../../../helpers/things/prices';
import type { progress_bar } from '../../../kit/progress_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { view_base } from '../../view_base';

const HALL = 1;
const TEXT = { amount: 1001081, used: 1001080, usedUp: 1001079, tooPoor: 1001074 };

/** Brings copper coins at once: a few times a day free, then for gold. */
export class city_levy_sys extends view_base {
  txtCaption!: Label;
  rtTopCanGet!: Label;
  txtCountGold!: price_tag;
  txtCount!: progress_bar;
  private price = 0;
  private isUsedUp = false;

  override initWidget(): void {
    this.followState(() => this._updateCount(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.addStateLister(({ value }) => this._getReward(value), 'CityLevyRsp');
    this._setTopNum();
    this._updateCount();
  }

  private get hall(): Partial<MaincityRow> {
    // Without data of the building level 1 is taken, and without a table row an empty object, so
    // each reader brings its own default.
    const hall = getBuildDataById(HALL);
    return rowWith('maincity', { buildid: HALL, lv: hall ? hall.lv : 1 }) ?? {};
  }

  private _setTopNum(): void {
    const { passLv = 0 } = kivra.NewStore.getData('PassLv');
    const stages = Config('mainpass');
    // The stage after passLv sets the amount; where the table ends, passLv itself does, and
    // without either row the amount is 0.
    const { levycoin = 0 } = stages?.[passLv + 1] ?? stages?.[passLv] ?? {};
    const { effect = 1 } = this.hall;
    this.txtCaption.string = i18n(TEXT.amount, '');
    // Rounded down after the hall's factor is applied: 1001 coins at 1.25 make 1251.
    this.rtTopCanGet.string = String(Math.floor(levycoin * effect));
  }

  private _updateCount(): void {
    const left = (type: number) => getOneTypeCount(type)?.today ?? 0;
    const all = (type: number) => Config('globalcount')?.[type]?.count ?? 0;
    const total = all(COUNTER.levy) + all(COUNTER.freeLevy);
    // The counters hold the tries still left, not those made. If 5 paid and 3 free ones are
    // allowed, and 4 and 0 are left, used is 8 - 4 - 0 = 4 and the bar reads 4/8.
    const used = total - left(COUNTER.levy) - left(COUNTER.freeLevy);
    this.isUsedUp = used >= total;
    this.txtCount.setProgress(used / total, i18n(TEXT.used, `${used}/${total}`));
    // Free tries go first; gold is asked only when none is left, and a row without levyconsume
    // costs nothing.
    this.price = left(COUNTER.freeLevy) > 0 ? 0 : (this.hall.levyconsume ?? 0);
    this.txtCountGold.setPrice({ id: CURRENCY.gold, count: this.price });
  }

  didClickLevy(): void {
    // Comes before the check of the gold, since the price no longer matters when no try is left.
    if (this.isUsedUp) tell(TEXT.usedUp);
    else if (!hasAll({ id: CURRENCY.gold, count: this.price })) tell(TEXT.tooPoor);
    else kivra.Net.request(Proto_MAP.MainCity.MsgCityLevyReq);
  }

  /**
   * Shows the value from the answer, not the amount worked out in _setTopNum.
   */
  private _getReward(value: number): void {
    kivra.ViewMgr.showRewardGet([{ id: CURRENCY.coin, count: value }]);
  }
}

register(city_levy_sys);
