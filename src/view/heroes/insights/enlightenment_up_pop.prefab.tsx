import { prefab, set } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import banquet_exchange_unit from '../../common/shops/banquet_exchange_unit.prefab';
import { enlightenment_up_pop } from './enlightenment_up_pop';

const WIDTH = 540;
const HEIGHT = 864;

export default prefab(enlightenment_up_pop, ui => (
  <Popup view={ui} title="开悟商店">
    {set(ui.width, WIDTH)}
    <label bind={ui.lbTips} {...look.value} />
    <List bind={ui.vwShop} item={banquet_exchange_unit} width={WIDTH} height={HEIGHT} maxHeight={HEIGHT} spacing={8} />
  </Popup>
));
