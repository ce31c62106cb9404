/*
 * Shows what a resource building yields at its present level beside what the next level would
 * yield. The building id has to be in place before the widgets are set up, because the first
 * refresh already looks up rows with it. Captions are set once; everything else goes through one
 * refresh, which runs again on the building messages.
 */
import { OFFICE } from '../../../../content/rules/offices';
import { levelText } from '../../../../content/rules/terms';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRatioAdd } from '../../../helpers/things/items';
import { rowWith } from '../../../tables/row_with';
import { city_base } from './city_base';
import { followBuildings } from './follow_buildings';
import type { yield_card } from './yield_card';

const TEXT = { collect: 1001108, raise: 1001112 };

/** What a resource building brings, while there is nothing to collect. */
export class city_collect_sys extends city_base {
  txtTopName!: Label;
  txtNameAndLv!: Label;
  spBuild!: Sprite;
  txtTopDes!: Label;
  txtBotDes!: Label;
  ndLeft!: yield_card;
  ndRight!: yield_card;
  ndArrow!: Node;
  ndBotBtn!: Node;

  override initData({ buildId }: { buildId: number }): void {
    this._buildId = buildId;
  }

  override initWidget(): void {
    this.txtTopDes.string = i18n(TEXT.collect);
    this.txtBotDes.string = i18n(TEXT.raise);
    followBuildings(this, () => this._initView());
    this._initView();
  }

  private _initView(): void {
    // A building without a row gets an empty name instead of stopping the view.
    const { name = '', picture } = rowWith('maincityarr', { buildid: this._buildId }) ?? {};
    this.txtTopName.string = name;
    this.autoSetSprite(this.spBuild, `art/citybuild/${picture}`);
    const { now, next } = this._readBuilding();
    const title = (level: number) => `${name}·${levelText(level)}`;
    this.txtNameAndLv.string = title(this._buildLv);
    const ratio = getRatioAdd(OFFICE.city);
    if (now) this.ndLeft.setLevel(title(this._buildLv), now, ratio);
    // The title counts up by one, so level 9 is set against 10, while the numbers come from the
    // next row.
    if (next) this.ndRight.setLevel(title(this._buildLv + 1), next, ratio);
    else this.ndLeft.node.x = 0;
    // Set on each refresh, both ways: at the last level these vanish and the left card stands
    // alone in the middle.
    for (const node of [this.ndRight.node, this.ndArrow, this.ndBotBtn, this.txtBotDes.node]) node.active = !!next;
  }
}

register(city_collect_sys);
