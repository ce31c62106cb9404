import type { History } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { city_duel4_unit } from './city_duel4_unit';

interface OpenData {
  list: readonly History.MsgBattleHisInfoRsp[];
}

/** The battles of a match. */
export class city_duel4_pop extends view_base {
  vexaScoll!: ScrollView<city_duel4_unit>;
  private list: OpenData['list'] = [];

  override initData({ list }: OpenData): void {
    this.list = list;
  }

  override initWidget(): void {
    this.vexaScoll.showItem(this.list);
  }
}

register(city_duel4_pop);
