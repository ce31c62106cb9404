import type { MainCity } from '../../../../content/made/messages';
import { CURRENCY, ITEM, SETTING, VIEW } from '../../../../content/names';
import { SAGES } from '../../../../content/rules/sages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { thingText } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { dress } from '../../../kit/dress';
import type { cost_line } from '../../../kit/things/cost_line';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { setting } from '../../../tables/setting';
import type { common_item2_unit } from '../../common/units/common_item2_unit';
import { view_base } from '../../view_base';
import type { sage_place } from './sage_place';

const LAST = 4;
/** Seconds between two searches that follow by themselves. */
const PAUSE = 0.4;
const TEXT = {
  short: 1001001,
  full: 1001451,
  last: 1001460,
  automatic: 1001411,
  stop: 1001412,
  rules: 1001409,
  finds: 1001410,
  rulesTitle: 1001115,
};

const owned = (id: number) => kivra.DataMgr.getDataInst('Bag').getItemCount(id);

/** Four sages live on the way up a mountain; each search brings something, and sometimes leads to the next of them. */
export class city_search_sys extends view_base {
  btnFour!: sage_place[];
  vwItem!: ScrollView<common_item2_unit>;
  txtEmpty!: Label;
  costs!: cost_line;
  txtBtnName!: Label;
  /** Its looks tell whether it can be used. */
  spSearch!: Sprite;
  txtSearch!: Label;
  spTake!: Sprite;
  txtTake!: Label;
  private sage = 0;
  private price = 0;
  /** Finds at the last reply. */
  private found = 0;
  private isAuto = false;
  private pause: number | undefined;

  override initWidget(): void {
    this.addStateLister((reply: MainCity.MsgSageInfoRsp) => this._updateItem(reply), 'MsgSageInfoRsp');
    this.addStateLister(() => this._getItem(), 'MsgSageUnderstandRsp');
    this.addStateLister(() => this.setAuto(false), 'MsgError');
    this.setAuto(false);
    this._updateItem();
  }

  private get finds() {
    return kivra.NewStore.getData('SageInfo').sageRwd ?? [];
  }

  _updateItem(reply?: MainCity.MsgSageInfoRsp): void {
    this._updateBtn(reply);
    this.costs.setCosts([
      { id: ITEM.sageOrder, count: 1 },
      { id: CURRENCY.coin, count: this.price },
    ]);
    this._updateItemList();
  }

  private _updateBtn(reply?: MainCity.MsgSageInfoRsp): void {
    const { sage } = kivra.NewStore.getData('SageInfo');
    this.sage = sage || 1;
    this.price = Config('searchsage')?.[1]?.consume[this.sage - 1] ?? 0;
    for (const [place, button] of this.btnFour.entries()) button.setCurrent(place + 1 === this.sage);
    const hasGrown = this.finds.length > this.found;
    this.found = this.finds.length;
    if (!reply || !hasGrown) return;
    this.btnFour[this.sage - 1].beat();
    if (!this.isAuto) return;
    if (this.sage < LAST) this.pause = PAUSE;
    else {
      tell(TEXT.last);
      this.setAuto(false);
    }
  }

  private _updateItemList(): void {
    const { finds } = this;
    this.vwItem.showItem(finds, finds.length - 1);
    this.txtEmpty.node.active = !finds.length;
    dress(this.spTake, this.txtTake, finds.length ? 'jade' : 'off');
  }

  // ---- searching

  private setAuto(on: boolean): void {
    this.isAuto = on;
    this.pause = undefined;
    this.txtBtnName.string = i18n(on ? TEXT.stop : TEXT.automatic);
    dress(this.spSearch, this.txtSearch, on ? 'off' : 'red');
  }

  private _reqSearchStand(): void {
    if (!owned(ITEM.sageOrder) && owned(CURRENCY.coin) < this.price) {
      tell(TEXT.short, lang.TongQian);
      this.setAuto(false);
    } else if (this.finds.length >= setting(SETTING.mostSages, 0)) {
      tell(TEXT.full);
      this.setAuto(false);
    } else kivra.Net.request(Proto_MAP.MainCity.MsgSearchSageReq, {});
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.pause === undefined) return;
    this.pause -= dt;
    if (this.pause > 0) return;
    this.pause = undefined;
    this._reqSearchStand();
  }

  private _getItem(): void {
    kivra.ViewMgr.showRewardGet(kivra.NewStore.getData('SageInfo').storeRwd ?? []);
    this.found = 0;
    this._updateItemList();
  }

  // ---- buttons

  didClickPlease(): void {
    if (!this.isAuto) this._reqSearchStand();
  }

  didClickAuto(): void {
    if (this.isAuto) this.setAuto(false);
    else if (this.sage === LAST) tell(TEXT.last);
    else {
      this.setAuto(true);
      this._reqSearchStand();
    }
  }

  didClickGet(): void {
    if (this.finds.length) kivra.Net.request(Proto_MAP.MainCity.MsgSageUnderstandReq, {});
  }

  didClickReward(): void {
    kivra.ViewMgr.showRule(`${i18n(TEXT.finds)}\n${SAGES.map(chancesOf).join('\n')}`, TEXT.rulesTitle);
  }

  didClickDetail(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }

  didClickHeart(): void {
    openDesignatedUI(VIEW.souls);
  }
}

function chancesOf({ name, finds }: (typeof SAGES)[number]): string {
  const things = finds.map(([[id, count], chance]) => `${thingText({ id, count })}（${chance}%）`);
  return `${name}：${things.join('、')}`;
}

register(city_search_sys);
