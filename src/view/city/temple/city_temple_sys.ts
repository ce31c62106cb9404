import { CURRENCY } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { minToMaxSort } from '../../../helpers/things/sorting';
import { Config } from '../../../tables/config';
import { yielding_base } from '../buildings/yielding_base';
import type { city_temple_unit } from './city_temple_unit';

const TEMPLE = 10;
const TEXT = { rules: 1001116, title: 1001115 };

/** Raises the temple, and the blessings that it gives. */
export class city_temple_sys extends yielding_base {
  vwTemple!: ScrollView<city_temple_unit>;
  txtSupport!: Label;
  txtBless!: Label;
  override _buildId = TEMPLE;
  protected override hint = 1001113;

  override initWidget(): void {
    super.initWidget();
    this.followState(() => this.showPurse(), 'MsgRoleDataRsp', 'MsgRoleAttrUpdate');
    this.addStateLister(blessing => this.vwTemple.updateItemData(blessing.type, blessing), 'MsgBlessRsp');
    this.vwTemple.setKeyFinder(({ type }, key: number) => type === key);
    this.addStateLister(() => this.showBlessings(), 'MsgTempleInfoRsp');
    this.showPurse();
    this.showBlessings();
  }

  private showBlessings(): void {
    const { list = [] } = kivra.NewStore.getData('TempleData');
    this.vwTemple.showItem([...list].sort(minToMaxSort('type')));
  }

  private showPurse(): void {
    const { support = 0, bless = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    const write = (id: number, count: number) => `${Config('item')?.[id]?.name}:${formatNumToBig(count, 1)}`;
    this.txtSupport.string = write(CURRENCY.support, support);
    this.txtBless.string = write(CURRENCY.blessing, bless);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.title);
  }
}

register(city_temple_sys);
