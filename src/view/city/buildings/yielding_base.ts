import { levelText } from '../../../../content/rules/terms';
import type { Label, Node } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { rowWith } from '../../../tables/row_with';
import { city_base } from './city_base';
import { followBuildings } from './follow_buildings';

const YIELD = 1001111;

/** The base of views whose building also pays by itself: at their foot stands what the next level adds to that. */
export abstract class yielding_base extends city_base {
  txtPreLv!: Label;
  txtNextLv!: Label;
  txtPreSpeed!: Label;
  txtNextSpeed!: Label;
  txtTopDes!: Label;
  ndLeft!: Node;
  ndArrow!: Node;
  ndRight!: Node;
  ndBotBtn!: Node;
  /** Row of `i18n`: what the building is good for. */
  protected abstract hint: number;

  override initWidget(): void {
    followBuildings(this, () => this._initView());
    this._initView();
  }

  /** What the player's office makes of the yield. */
  protected ratio(): number {
    return 1;
  }

  protected _initView(): void {
    const { name = '' } = rowWith('maincityarr', { buildid: this._buildId }) ?? {};
    const { now, next } = this._readBuilding();
    const title = (level: number) => `${name}·${levelText(level)}`;
    const paid = (row = now) =>
      i18n(YIELD, Math.floor((getItemDataAtStr(row?.loopreward, false)[0]?.count ?? 0) * this.ratio()));
    this.txtTopDes.string = i18n(this.hint);
    this.txtPreLv.string = title(this._buildLv);
    this.txtPreSpeed.string = paid();
    for (const node of [this.ndArrow, this.ndRight, this.ndBotBtn]) node.active = !!next;
    if (!next) {
      this.ndLeft.x = 0;
      return;
    }
    this.txtNextLv.string = title(this._buildLv + 1);
    this.txtNextSpeed.string = paid(next);
  }
}
