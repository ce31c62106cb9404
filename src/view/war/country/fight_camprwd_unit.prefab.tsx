import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { fight_camprwd_unit } from './fight_camprwd_unit';

export default prefab(fight_camprwd_unit, ui => (
  <sprite bind={ui.spBoard} type="sliced" sizeMode="custom" width={448} height={168}>
    <sprite bind={ui.spMedal} x={-176} scale={1.4} />
    <label bind={ui.txtRank} {...look.plate} top={14} x={-50} />
    <ItemRow bind={ui.rewards} size={90} left={122} top={58} />
  </sprite>
));
