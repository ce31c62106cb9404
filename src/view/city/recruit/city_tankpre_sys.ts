/*
 * Fills one list with either heroes or troops, as `showType` says. `initData` stores the choice
 * and `initWidget` acts on it, so the data must be there first. Both kinds of row get the same
 * shape, a `cardId`.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import type { common_corps_unit } from '../../heroes/troop_draws/common_corps_unit';
import { view_base } from '../../view_base';
import type { city_tankpre_unit } from './city_tankpre_unit';

/** The type that troops have in `treasurepool`. */
const TROOPS = 5;

/** Shows who can be recruited, or with `showType` which troops. */
export class city_tankpre_sys extends view_base {
  lbTitle!: Label;
  vwTankPre!: ScrollView<city_tankpre_unit | common_corps_unit>;
  private showType = 0;

  override initData({ showType = 0 }: { showType?: number } = {}): void {
    this.showType = showType;
  }

  override initWidget(): void {
    if (this.showType) this.lbTitle.string = '兵种预览';
    // Chooses the prefab for each row. It is set before `showItem`, so the list has it when rows
    // are made; the value must be an index into the two prefabs.
    this.vwTankPre.getSubItemIndex = () => this.showType;
    const ids = this.showType ? troops() : heroes();
    this.vwTankPre.showItem(ids.map(cardId => ({ cardId })));
  }
}

const heroes = () => Object.values(Config('drawshow') ?? {}).flatMap(({ card }) => card ?? []);

/**
 * Takes the first thing of each reward, so every row of this type must give at least one.
 */
const troops = () =>
  Object.values(Config('treasurepool') ?? {})
    .filter(({ type }) => type === TROOPS)
    .map(({ reward }) => getItemDataAtStr(reward, false)[0].id);

register(city_tankpre_sys);
