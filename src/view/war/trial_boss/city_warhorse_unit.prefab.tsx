import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { city_warhorse_unit } from './city_warhorse_unit';

const SIZE = 84;
const HEAD = { top: 9, size: 66 };

export default prefab(city_warhorse_unit, ui => (
  <node width={SIZE} height={SIZE + 34}>
    <sprite bind={ui.spFrame} frame="cell-1" top={0} width={SIZE} height={SIZE} />
    <sprite bind={ui.spHead} sizeMode="custom" top={HEAD.top} width={HEAD.size} height={HEAD.size} />
    <label
      bind={ui.txtName}
      bottom={0}
      width={SIZE + 6}
      height={30}
      align="center"
      overflow="shrink"
      {...look.value}
      fontSize={21}
    />
  </node>
));
