import { prefab, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import bracket from '../tournament/picker';
import { city_duel6_pop } from './city_duel6_pop';

export default prefab(city_duel6_pop, ui => (
  <Popup view={ui} title="选择选手" height={966}>
    {set(ui.pfChild, bracket)}
    <node node={ui.ndChild} width={548} height={768} top={54} centerX={0} />
    <TextButton text="确定" width={258} height={84} bottom={34} centerX={0} click={ui.didClickSule} />
  </Popup>
));
