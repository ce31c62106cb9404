import { VIEW } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { TaskViewNum } from '../../../global/views';
import { dataOf } from '../../../helpers/data';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { city_general_unit } from './city_general_unit';

/** Famous generals: groups of heroes who belong together. */
export class city_general_sys extends view_base {
  vwGeneral!: ScrollView<city_general_unit>;

  override initWidget(): void {
    this.addStateLister(() => this._initView(), 'MsgFamousCardRsp');
    this.setBackViewData({ backViewId: VIEW.hall });
    kivra.ViewMgr.hideUI<string>(TaskViewNum[VIEW.hall].viewName ?? '');
    kivra.Net.request(Proto_MAP.MainCity.MsgFamousCardInfoReq, {});
  }

  private _initView(): void {
    const { list } = kivra.NewStore.getData('FamousCard');
    const groups = Object.values(Config('fetter') ?? {});
    this.vwGeneral.showItem(groups.map(cfgInfo => ({ cfgInfo, fetInfo: dataOf(list, 'id', cfgInfo.id) })));
  }
}

register(city_general_sys);
