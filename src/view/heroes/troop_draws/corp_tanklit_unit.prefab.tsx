import { prefab } from '../../../engine';
import { PriceButton } from '../../../kit/offers/price';
import { TroopCard } from '../troops/cards';
import { corp_tanklit_unit } from './corp_tanklit_unit';

export default prefab(corp_tanklit_unit, ui => (
  <node frame="row" width={212} height={342}>
    <TroopCard bind={ui.card} top={10} centerX={0} click={ui.didClickTank} />
    <PriceButton bind={ui.price} bottom={8} centerX={0} click={ui.didClickExchange} />
  </node>
));
