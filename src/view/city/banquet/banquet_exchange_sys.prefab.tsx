import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import row from '../../common/shops/banquet_exchange_unit.prefab';
import { banquet_exchange_sys } from './banquet_exchange_sys';

export default prefab(banquet_exchange_sys, ui => (
  <Window view={ui} title="声望兑换">
    <Panel top={12} bottom={18} centerX={0}>
      <label bind={ui.txtPres} top={22} {...look.heading} />
      <List bind={ui.vwShop} item={row} spacing={8} width={664} top={76} bottom={16} centerX={0} />
    </Panel>
  </Window>
));
