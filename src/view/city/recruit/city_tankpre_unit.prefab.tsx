/*
 * Lays out a pressable hero; his name ends at 7 + 162 + 2 + 36 = 207, within the 216 of the frame.
 */
import { prefab } from '../../../engine';
import { city_tankpre_unit } from './city_tankpre_unit';
import { Alcove } from './hero_stands';

export default prefab(city_tankpre_unit, ui => (
  <button frame="row" width={159} height={216} click={ui.didClickTank}>
    <Alcove bind={ui.hero} size={0.78} top={7} centerX={0} width={145} height={162} />
  </button>
));
