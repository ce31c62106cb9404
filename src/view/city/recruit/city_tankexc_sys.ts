/*
 * Lists the heroes on offer once on load, and keeps the count of the player's points current. Each
 * row gets its `mall` entry as `mallCfg` and handles its own purchase, so this view only follows
 * the bag to repaint the count.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';
import type { city_tanklit_unit } from './city_tanklit_unit';
import { heroOffers } from './hero_offers';

/** The type that heroes have in `mall`. */
const HEROES = 12;
/**
 * The same text row as `TEXT.owned` on the draw page.
 */
const POINTS = 1001093;

/** Heroes of one's choice join for the points that recruitments bring. */
export class city_tankexc_sys extends view_base {
  txtPreScore!: Label;
  vwTank!: ScrollView<city_tanklit_unit>;

  override onLoad(): void {
    super.onLoad();
    this._initView();
    this.followBag(() => this._updateLeftScore());
    this._updateLeftScore();
  }

  private _initView(): void {
    this.vwTank.showItem(heroOffers(HEROES));
  }

  private _updateLeftScore(): void {
    this.txtPreScore.string = i18n(POINTS, kivra.NewStore.getData('roleInfo').roleData?.drawcoin ?? 0);
  }
}

register(city_tankexc_sys);
