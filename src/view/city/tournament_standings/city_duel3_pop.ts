import type { FirstrwdRow } from '../../../../content/tables/war/trials.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import type { city_duel6_unit } from './city_duel6_unit';
import { tournament_stages } from './tournament_stages';

const TABS = [1001510, 1001511, 1001512];
const HINT = 1001519;
const TABLES = ['firstrwd', 'secrwd', 'finalrwd'] as const;

/** What the places of each stage bring. */
export class city_duel3_pop extends tournament_stages {
  vexaScoll!: ScrollView<city_duel6_unit>;

  override initWidget(): void {
    this.showStages(TABS, HINT);
  }

  protected override showList(): void {
    const rows: FirstrwdRow[] = Object.values(Config(TABLES[this.stage - 1]) ?? {});
    this.vexaScoll.showItem(
      rows.filter(({ group }) => group === this.group),
      0,
    );
  }
}

register(city_duel3_pop);
