/*
 * Hands the battles it was opened with to the list of the popup. `initWidget` reads them once, so
 * `initData` has to run before it, or the list stays empty.
 */
import type { History } from '../../../../content/made/messages';
import { register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import { view_base } from '../../view_base';
import type { city_duel4_unit } from './city_duel4_unit';

interface OpenData {
  list: readonly History.MsgBattleHisInfoRsp[];
}

/** The battles of a match. */
export class city_duel4_pop extends view_base {
  vexaScoll!: row_grid<city_duel4_unit>;
  private list: OpenData['list'] = [];

  override initData({ list }: OpenData): void {
    this.list = list;
  }

  override initWidget(): void {
    this.vexaScoll.showItem(this.list);
  }
}

register(city_duel4_pop);
