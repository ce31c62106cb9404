import { ITEM } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { tab_bar } from '../../../kit/tab_bar';
import { view_base } from '../../view_base';
import { heroOffers } from '../recruit/hero_offers';
import type { hero_stand } from '../recruit/hero_stand';
import type { camp_banner } from './camp_banner';
import type { elite_tanklit_unit } from './elite_tanklit_unit';

/** Of the table `mall`, for the first camp. */
const HEROES = 21;
const POINTS = 1002299;

/** Heroes of each camp join for the points that its draws bring. */
export class elite_tankexc_sys extends view_base {
  camp!: camp_banner;
  tabs!: tab_bar;
  txtPreScore!: Label;
  vwTank!: ScrollView<elite_tanklit_unit>;
  /** The first of those who can be had. */
  hero!: hero_stand;

  override initWidget(): void {
    this.followBag(() => this._updateLeftScore());
    this._updateLeftScore();
    this.tabs.choose(0);
  }

  showCamp(place: number): void {
    this.camp.setCamp(place + 1);
    const offers = heroOffers(HEROES + place);
    const [first] = getRewardItemData(offers[0]?.mallCfg.itemModelId ?? 0, false);
    this.hero.node.active = !!first;
    if (first) this.hero.setThing(first.id);
    this.vwTank.showItem(offers, 0);
  }

  private _updateLeftScore(): void {
    this.txtPreScore.string = i18n(POINTS, kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.elitePoint));
  }
}

register(elite_tankexc_sys);
