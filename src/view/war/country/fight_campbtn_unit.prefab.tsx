import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { fight_campbtn_unit } from './fight_campbtn_unit';

export default prefab(fight_campbtn_unit, ui => (
  <sprite bind={ui.spBoard} type="sliced" sizeMode="custom" width={236} height={168}>
    <sprite bind={ui.spStandard} left={14} top={8} />
    <label bind={ui.txtName} {...look.plate} x={52} y={30} />
    <label bind={ui.txtCount} {...look.accent} fontSize={44} x={52} y={-22} />
  </sprite>
));
