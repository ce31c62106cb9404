/*
 * Lays out a clickable portrait card with the head inside its frame and the name along the lower
 * edge, shrunk when it is too long.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { city_head_unit } from './city_head_unit';

export default prefab(city_head_unit, ui => (
  <button width={134} height={144} click={ui.didClickThis}>
    <sprite bind={ui.spHead} sizeMode="custom" left={22} top={24} width={90} height={88} />
    <sprite bind={ui.spBgAll[0]} frame="portrait" />
    <label
      bind={ui.txtCardName}
      left={14}
      bottom={5}
      width={106}
      height={32}
      align="center"
      overflow="shrink"
      {...look.scene}
      fontSize={23}
    />
  </button>
));
