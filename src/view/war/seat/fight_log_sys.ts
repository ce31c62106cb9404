import type { CountryFight } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { fight_log_unit } from './fight_log_unit';

/** Who has fought for the seat of a city, and how that went. */
export class fight_log_sys extends view_base {
  svWin!: ScrollView<fight_log_unit>;
  svFail!: ScrollView<fight_log_unit>;
  /** Where nobody has won, and nobody has lost. */
  ndNone!: Node[];
  private cityId = 0;

  override initData({ cityId }: { cityId: number }): void {
    this.cityId = cityId;
  }

  override initWidget(): void {
    this.addStateLister((log: CountryFight.MsgGetOwnerBattleLogRsp) => this.showLog(log), 'MsgGetOwnerBattleLogRsp');
    kivra.Net.request(Proto_MAP.CountryFight.MsgGetOwnerBattleLogReq, { cityId: this.cityId });
  }

  private showLog({ win = [], fail = [] }: CountryFight.MsgGetOwnerBattleLogRsp): void {
    this.svWin.showItem(win);
    this.svFail.showItem(fail);
    for (const [place, list] of [win, fail].entries()) this.ndNone[place].active = !list.length;
  }
}

register(fight_log_sys);
