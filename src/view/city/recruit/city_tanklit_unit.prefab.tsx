import { prefab } from '../../../engine';
import { PriceButton } from '../../../kit/offers/price';
import { city_tanklit_unit } from './city_tanklit_unit';
import { Alcove } from './hero_stands';

export default prefab(city_tanklit_unit, ui => (
  <node frame="row" width={216} height={306}>
    <button top={8} centerX={0} width={198} height={216} click={ui.didClickTank}>
      <Alcove bind={ui.hero} size={0.87} top={0} left={0} width={198} height={180} />
    </button>
    <PriceButton bind={ui.price} bottom={9} centerX={0} click={ui.didClickExchange} />
  </node>
));
