import { prefab, set } from '../../../engine';
import { Countdown } from '../../../kit/controls/time';
import { CurrencyPill } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import row from '../../common/shops/banquet_exchange_unit.prefab';
import { abacus_shop_sys } from './abacus_shop_sys';

const ROW = 552;

export default prefab(abacus_shop_sys, ui => (
  <Popup view={ui} title="幸运商店" height={800}>
    {set(ui.width, ROW)}
    <CurrencyPill icon="itemicon/ingot-bare" amount={ui.lbOwned} left={44} top={62} />
    <layout type="horizontal" right={40} top={68}>
      <label {...look.note} string="剩余时间：" />
      <Countdown bind={ui.time} {...look.value} />
    </layout>
    <List bind={ui.vwShop} item={row} spacing={8} width={ROW} top={118} bottom={32} centerX={0} />
  </Popup>
));
