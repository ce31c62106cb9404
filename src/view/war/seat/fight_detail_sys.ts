import type { CountryFight } from '../../../../content/made/messages';
import { register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import { view_base } from '../../view_base';
import type { fight_detail_unit } from './fight_detail_unit';

interface Contest {
  logList: readonly CountryFight.OwnerFight[];
  /** Of the challenger and of the governor. */
  names: readonly string[];
}

/** The battles of a contest. */
export class fight_detail_sys extends view_base {
  svFights!: row_grid<fight_detail_unit>;
  private contest!: Contest;

  override initData(contest: Contest): void {
    this.contest = contest;
  }

  override initWidget(): void {
    const { logList, names } = this.contest;
    this.svFights.showItem(logList.map(fight => ({ fight, names })));
  }
}

register(fight_detail_sys);
