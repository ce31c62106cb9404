import { placesText } from '../../../../content/rules/terms';
import type { ArearankRow } from '../../../../content/tables/war/trials.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { rewardOf } from './city_arena_sys';
import type { city_arena2_unit } from './city_arena2_unit';

const HINT = 1001303;
/** Told of who has no place yet. */
const NO_PLACE = 1000;

/** What each place in the arena brings. */
export class city_arena_pop extends view_base {
  vexaScoll!: ScrollView<city_arena2_unit>;
  txtTips!: Label;
  txtRank!: Label;
  rewards!: item_row;

  override initWidget(): void {
    const rows: ArearankRow[] = Object.values(Config('arearank') ?? {});
    const { rank } = kivra.NewStore.getData('RaceInfo');
    this.txtTips.string = i18n(HINT);
    this.vexaScoll.showItem(rows);
    this.txtRank.string = placesText(rank || NO_PLACE);
    if (rank) this.rewards.setItems(rewardOf(rank));
  }
}

register(city_arena_pop);
