import type { CountryFight } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { fight_log_unit } from './fight_log_unit';

/** Who has fought for the seat of a city, and how that went. */
export class fight_log_sys extends view_base {
  svLog!: ScrollView<fight_log_unit>;
  ndNone!: Node;
  txtCity!: Label;
  private cityId = 0;

  override initData({ cityId }: { cityId: number }): void {
    this.cityId = cityId;
  }

  override initWidget(): void {
    this.txtCity.string = Config('countrycity')?.[this.cityId]?.name ?? '';
    this.addStateLister((log: CountryFight.MsgGetOwnerBattleLogRsp) => this.showLog(log), 'MsgGetOwnerBattleLogRsp');
    kivra.Net.request(Proto_MAP.CountryFight.MsgGetOwnerBattleLogReq, { cityId: this.cityId });
  }

  private showLog({ win = [], fail = [] }: CountryFight.MsgGetOwnerBattleLogRsp): void {
    const log = [...win, ...fail].sort((one, other) => numberOf(other) - numberOf(one));
    this.svLog.showItem(log);
    this.ndNone.active = !log.length;
  }
}

/** Battles are numbered as they come. */
const numberOf = ({ list = [] }: CountryFight.OwnerLog) => Math.max(0, ...list.map(({ hisId }) => hisId));

register(fight_log_sys);
